/*
 * Carries one chest from its closed state to its open one. Enabling picks a look at random, Fill
 * then sets the open picture of that look, Activate grows the chest and pops it up, and
 * ActivateOpenState swaps the closed sprite for the opened one. A tap opens nothing by itself: it
 * is only passed on through OnClickAction, and the listener decides. The sprites are reached
 * through the holder of the current look, so a look has to be set before they can be filled,
 * opened or tinted.
 */
namespace KAVRO.Toys;

/// <summary>
/// The looks must follow Chests1 without gaps, since Build adds an index to it and Fill subtracts
/// it to get one.
/// </summary>
public enum TTreasureChest { None, Chests1, Chests2, Chests3, Chests4, Chests5, Chests6, Chests7, Chests8, Chests9 }

/// <summary>A chest in one of nine looks: it pops up, can hardly wait, and springs open.</summary>
public sealed partial class ControllerTreasureChest : Controller2DBase, IPointerClick
{
    public sealed record TreasureChestHolder(TTreasureChest tTreasureChest, SpriteRenderer openedState, SpriteRenderer closedState);

    const float GrowSeconds = 0.5f;

    static readonly Colour passedOver = new(0.3f, 0.3f, 0.3f);

    [Set] TreasureChestHolder[] treasureChestHolders;
    [Set] Animator hand;
    [Set] Animator body;

    TTreasureChest tTreasureChest;
    bool isTutorialShown;

    public event Action<ControllerTreasureChest>? OnClickAction;

    /// <summary>
    /// Chests are pooled, so this clears what an earlier use left behind: the hand, the opened
    /// sprite and the dark tint.
    /// </summary>
    protected override void EnableInherit()
    {
        hand.Object.Active = false;
        isTutorialShown = false;
        Show(EnumExtensions<TTreasureChest>.PickRandom(TTreasureChest.None));
    }

    /// <summary>
    /// Stops a growth that Activate may have left running.
    /// </summary>
    protected override void DestroyInherit() => GetModifier<ModifierScaleChangeTime>().Deactivate();

    public void OnPointerClick(PointerEvent e) => OnClickAction?.Invoke(this);

    /// <summary>
    /// Null while the look is None; the callers then do nothing.
    /// </summary>
    public TreasureChestHolder? GetTreasureChestHolder() =>
        Array.Find(treasureChestHolders, holder => holder.tTreasureChest == tTreasureChest);

    public void Show(TTreasureChest tTreasureChest)
    {
        this.tTreasureChest = tTreasureChest;
        foreach (var (look, opened, closed) in treasureChestHolders)
        {
            opened.Object.Active = false;
            closed.Object.Active = look == tTreasureChest;
            if (look == tTreasureChest)
                closed.Sprite?.Picture.Ask();
        }
        Tint(Colour.White);
    }

    /// <summary>Whether it will show a heap of coins, or the cushion on which a gift lay.</summary>
    public void Fill(bool withCoins)
    {
        if (GetTreasureChestHolder() is not { } holder)
            return;
        // Chests3 minus Chests1 is 2, the third entry. None would give -1, but it has no holder
        // and has already returned above.
        var open = (withCoins ? Chests.Open : Chests.OpenOnCushion)[tTreasureChest - TTreasureChest.Chests1];
        holder.openedState.Sprite = open;
        open.Picture.Ask();
    }

    /// <summary>
    /// The growth takes 0.5 s and runs alongside the pop of the body, which takes 0.95 s. A
    /// negative x in the scale mirrors the chest.
    /// </summary>
    public void Activate(Vector3 scale)
    {
        GetModifier<ModifierScaleChangeTime>().Activate(scale, GrowSeconds);
        body.Trigger("Pop");
    }

    public void ActivateOpenState()
    {
        if (GetTreasureChestHolder() is not { } holder)
            return;
        holder.closedState.Object.Active = false;
        holder.openedState.Object.Active = true;
        body.Trigger("Open");
    }

    public void ActivateDisableState() => Tint(passedOver);

    /// <summary>
    /// Colours both sprites, so it makes no difference whether the chest is darkened before or
    /// after it opens.
    /// </summary>
    void Tint(Colour colour)
    {
        if (GetTreasureChestHolder() is not { } holder)
            return;
        holder.openedState.Colour = colour;
        holder.closedState.Colour = colour;
    }

    public void ShowTutorial()
    {
        isTutorialShown = true;
        hand.Object.Active = true;
        hand.Trigger("ClickAnimation");
    }

    public void HideTutorial()
    {
        // Makes a call without a tutorial, or a second call, do nothing.
        if (!isTutorialShown || !hand.Object.Active)
            return;
        isTutorialShown = false;
        // The hand stays active, as the clip that shrinks it has to play to its end; EnableInherit
        // switches it off before the next use.
        hand.Trigger("HideAnimation");
    }
}
