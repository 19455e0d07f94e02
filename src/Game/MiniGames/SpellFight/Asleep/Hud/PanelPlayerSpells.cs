/*
 * Builds the row of slots and fills it from the left with spell cards.
 * CreateHudSpellInfoController takes the slot that currentCardId points to, starts a card below it
 * and passes the card's clicks on through the panel's own events. Once the card has arrived its
 * slot is destroyed. Enabling and disabling run over both the slots, which change size, and the
 * cards. Initialize must come first, as it hands each slot its sprite.
 */
using Card = KAVRO.MiniGames.SpellFight.Hud.HudSpellInfoController;

namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>The player's hand: six slots, into which cards rise in the order of their coming.</summary>
public sealed class PanelPlayerSpells : Panel
{
    const int Slots = 6;
    const int SlotsShown = 4;
    const float RiseFromY = -300;

    /// <summary>Each is destroyed when its card has come.</summary>
    readonly UiSpriteModifier[] slots = new UiSpriteModifier[Slots];
    readonly List<Card> hudSpellInfoControllers = [];
    /// <summary>
    /// Number of the next slot, counted from 1. It only rises until Reset, so losing a card frees
    /// no slot.
    /// </summary>
    int currentCardId = 1;
    bool isSpellsDeactivated;

    public event Action<Card>? OnSpellClickEvent;
    public event Action<Card>? OnSpellFaqClick;

    public static PanelPlayerSpells Build()
    {
        var panel = new PanelPlayerSpells();
        var row = new UiRect(nameof(PanelPlayerSpells), 0, 92, 0, 0) { panel };
        // Centres six slots on the row, 128 apart: i = 0 gives -320, i = 2 gives -64 and i = 5
        // gives 320.
        for (var i = 0; i < Slots; i++)
            row.Add(new UiRect($"card{i + 1}", (i - 2.5f) * 128, 0, Card.FullSize.X, Card.FullSize.Y)
            {
                new UiImage(HudIcons.Slot),
                (panel.slots[i] = new()),
            });
        return panel;
    }

    protected override void InitializeInherit()
    {
        foreach (var slot in slots.Where(slot => slot.Alive()))
            slot.SetUiSprite(slot.Require<UiImage>());
        Reset();
    }

    public void Reset()
    {
        hudSpellInfoControllers.ForEach(card => card.Object.Destroy());
        hudSpellInfoControllers.Clear();
        currentCardId = 1;
        // The last two slots start hidden but still take cards, since cards go by currentCardId
        // alone.
        for (var i = 0; i < Slots; i++)
            slots[i].Object.Active = i < SlotsShown;
    }

    /// <summary>None when all slots are taken.</summary>
    public Card? CreateHudSpellInfoController(SpellType spellType)
    {
        if (currentCardId > Slots)
            return null;
        var slot = slots[currentCardId - 1].Node;
        var template = ObjectReferences.commonSettings2.spellHudInfoPrefab;
        var card = KAVRO_Helper.Instantiate(template, Node, slot.LocalPosition with { Y = RiseFromY });
        card.SetSpellType(spellType);
        card.SetSlotId(currentCardId++);
        card.OnClickAction += tapped => OnSpellClickEvent?.Invoke(tapped);
        card.OnFaqClickAction += asked => OnSpellFaqClick?.Invoke(asked);
        card.OnDestroyEvent += gone => hudSpellInfoControllers.Remove(gone);
        // Subscribed before TaskShowActiveSpell starts the move, so its end can't be missed. The
        // lambda holds this slot's node, as currentCardId has moved on by then.
        card.OnMoveToStopEvent += _ => slot.Object.Destroy();
        card.TaskShowActiveSpell(slot.LocalPosition);
        hudSpellInfoControllers.Add(card);
        return card;
    }

    public void ActivateAllSpells()
    {
        isSpellsDeactivated = false;
        // The array keeps slots that were destroyed when their card came; for those the call only
        // sets plain fields.
        foreach (var slot in slots)
            slot.Activate(Card.FullSize, Card.DimSpeed, Card.Accuracy);
        hudSpellInfoControllers.ForEach(card => card.Enable());
    }

    public void DeactivateAllSpells() => DeactivateAllSpellsExcept(null);

    public void DeactivateAllSpellsExcept(Card? spared)
    {
        isSpellsDeactivated = true;
        foreach (var slot in slots)
            slot.Deactivate(Card.SmallSize, Card.DimSpeed, Card.Accuracy);
        // With null no card matches, so all of them are disabled.
        foreach (var card in hudSpellInfoControllers.Where(card => card != spared))
            card.Disable();
    }

    public void Pause() => hudSpellInfoControllers.ForEach(card => card.Pause());
    public void Resume() => hudSpellInfoControllers.ForEach(card => card.Resume());
    public void ShowSpellsFaqButton() => hudSpellInfoControllers.ForEach(card => card.ShowFaqButton());
    public void HideSpellsFaqButton() => hudSpellInfoControllers.ForEach(card => card.HideFaqButton());
    /// <summary>
    /// Throws when the hand is empty, as GetSecondHudSpell does with fewer than two cards; check
    /// GetActiveSpellsCount first.
    /// </summary>
    public Card GetFirstHudSpell() => hudSpellInfoControllers[0];
    public Card GetSecondHudSpell() => hudSpellInfoControllers[1];
    public int GetActiveSpellsCount() => hudSpellInfoControllers.Count;
    public bool IfSpellsDeactivated() => isSpellsDeactivated;
}
