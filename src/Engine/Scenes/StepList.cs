namespace KAVRO.Engine;

/// <summary>
/// Components in the order they came. One that leaves leaves a gap, so a walk may add and remove freely;
/// newcomers wait for the next walk, unless it takes them, too. The scene's driver steps before all others.
/// </summary>
sealed class StepList(StepList.Slot slotOf)
{
    public delegate ref int Slot(Component component);

    Component?[] items = new Component?[64];
    int count;
    int gaps;
    int drivers;
    int walks;

    public void Set(Component component, bool on)
    {
        ref var slot = ref slotOf(component);
        if (on == slot >= 0)
            return;
        if (on)
        {
            if (count == items.Length)
                Array.Resize(ref items, count * 2);
            slot = count;
            items[count++] = component;
        }
        else
        {
            items[slot] = null;
            slot = -1;
            gaps++;
        }
        if (component is ISceneDriver)
            drivers += on ? 1 : -1;
    }

    public void Run(Action<Component> step, bool newcomersToo = false)
    {
        if (gaps > 32 && walks == 0)
            Close();
        walks++;
        var end = count;
        var hasDriver = drivers > 0;
        if (hasDriver)
            for (var i = 0; i < end; i++)
                if (items[i] is { Started: true } and ISceneDriver)
                    Guarded(step, items[i]!);
        for (var i = 0; i < (newcomersToo ? count : end); i++)
            if (items[i] is { Started: true } component && !(hasDriver && component is ISceneDriver))
                Guarded(step, component);
        walks--;
    }

    static void Guarded(Action<Component> step, Component component)
    {
        try
        {
            step(component);
        }
        catch (Exception e)
        {
            Log.Error($"{component}: {e}");
        }
    }

    void Close()
    {
        var to = 0;
        for (var i = 0; i < count; i++)
            if (items[i] is { } component)
            {
                slotOf(component) = to;
                items[to++] = component;
            }
        Array.Clear(items, to, count - to);
        count = to;
        gaps = 0;
    }
}
