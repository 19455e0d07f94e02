namespace KAVRO.Engine;

/// <summary>A finger or the mouse: what it did in this frame, and whom it tells.</summary>
sealed class Finger(int id)
{
    PointerEvent e = new() { Id = id };
    SceneObject? pressed;
    SceneObject? clicked;
    SceneObject? dragged;
    SceneObject? hovered;
    Vector2 changedAt;

    public readonly int Id = id;
    public Vector2 Position;
    public Vector2 Last;
    public bool Down;
    public bool Changed;

    public TouchPhase Phase => Changed ? Down ? TouchPhase.Began : TouchPhase.Ended
        : Position != Last ? TouchPhase.Moved : TouchPhase.Held;

    public void Set(bool down, Vector2 at)
    {
        if (Down == down)
            return;
        Down = down;
        Changed = true;
        changedAt = at;
        if (down)
            Last = at;
    }

    public void EndFrame() => (Last, Changed) = (Position, false);

    /// <summary>Tells what happened in this frame, in its order: way, press or release, and the rest of the way.</summary>
    public void Tell()
    {
        if (Changed)
        {
            Move(changedAt);
            if (Down)
                Press();
            else
                Release();
        }
        Move(Position);
        if (Down || Changed)
            LateClicks.Note(Position);
    }

    void Move(Vector2 to)
    {
        e.Delta = to - e.Position;
        if (e.Delta == Vector2.Zero)
            return;
        e.Position = to;
        Look();
        if (dragged == null)
            return;
        Send<IPointerDrag>(dragged, static (it, e) => it.OnPointerDrag(e));
        if (!e.Scrolls || clicked == null && pressed == null)
            return;
        // the scroll view takes the finger away from what it had pressed
        var left = pressed;
        pressed = clicked = null;
        Send<IPointerUp>(left, static (it, e) => it.OnPointerUp(e));
    }

    void Press()
    {
        e = new() { Id = Id, Position = e.Position, PressPosition = e.Position, Held = true };
        Look();
        e.Pressed = e.Over;
        pressed = Nearest<IPointerDown>(e.Over) ?? Nearest<IPointerUp>(e.Over);
        clicked = Nearest<IPointerClick>(e.Over);
        dragged = Nearest<IPointerDrag>(e.Over);
        dragged?.Get<UiScroll>()?.Catch(e);
        var isLate = LateClicks.Expects(e.Position);
        if (isLate)
            Input.Trace("a late click");
        else
            LateClicks.Trust();
        // what the finger moves begins with its press
        if (e.Scrolls || isLate && (dragged == null || dragged != pressed))
            pressed = clicked = null;
        Send<IPointerDown>(pressed, static (it, e) => it.OnPointerDown(e));
    }

    void Release()
    {
        Look();
        e.Held = false;
        // a press that began before something ended is no click on what comes after it
        var isClick = clicked != null && clicked == Nearest<IPointerClick>(e.Over) && !LateClicks.Expects(e.Position);
        var (up, click) = (pressed, isClick ? clicked : null);
        pressed = clicked = dragged = null;
        if (Input.IsTraced)
            Input.Trace($"taken by {click?.Path ?? "nobody"}");
        Send<IPointerUp>(up, static (it, e) => it.OnPointerUp(e));
        if (click is { ActiveInHierarchy: true })
        {
            Send<IPointerClick>(click, static (it, e) => it.OnPointerClick(e));
            if (!e.NextCounts)
                LateClicks.Take(e.Position);
        }
        if (Id != 0)
            Hover(null);
    }

    void Look()
    {
        e.Over = Input.Find(e.Position, out var point);
        e.Point = point;
        Hover(Nearest<IPointerEnter>(e.Over) ?? Nearest<IPointerExit>(e.Over));
    }

    void Hover(SceneObject? over)
    {
        if (over == hovered)
            return;
        var left = hovered;
        hovered = over;
        Send<IPointerExit>(left, static (it, e) => it.OnPointerExit(e));
        Send<IPointerEnter>(over, static (it, e) => it.OnPointerEnter(e));
    }

    /// <summary>The object itself or the nearest above it that listens, past those whose group doesn't react.</summary>
    static SceneObject? Nearest<T>(SceneObject? from) where T : class
    {
        SceneObject? found = null;
        for (var node = from?.Node; node != null; node = node.Parent)
        {
            if (found == null && node.Object.Get<T>() != null)
                found = node.Object;
            if (node.Object.Get<UiGroup>() is { Interactable: false })
                found = null;
        }
        return found;
    }

    void Send<T>(SceneObject? to, Action<T, PointerEvent> tell) where T : class
    {
        // whoever is told may destroy the object or switch it off
        for (var i = 0; to is { ActiveInHierarchy: true } && i < to.Components.Count; i++)
            if (to.Components[i] is T listener)
                try
                {
                    tell(listener, e);
                }
                catch (Exception error)
                {
                    Log.Error($"{to.Components[i]}: {error}");
                }
    }
}
