using KAVRO.MiniGames.SpellFight.Hud;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>One shelf of the card shop: a few of its offers, drawn at random, for so many purchases.</summary>
public sealed class CardsContainer
{
    public sealed class SpellProperty(SpellType spellType, int cost)
    {
        public int cost = cost;

        public SpellType GetSpellType() => spellType;
        public int GetCost() => cost;
    }

    public sealed class Card(SpellProperty spellProperty)
    {
        public readonly SpellProperty spellProperty = spellProperty;
        public readonly SpellType spellType = spellProperty.GetSpellType();
        public int cost = spellProperty.GetCost();

        /// <summary>The shelf makes none; whoever shows the card puts it here.</summary>
        public HudSpellInfoController? hudSpellInfoController;
    }

    public sealed record ShowProperty(bool isVisual, int showCount, float defaultPositionX, int canBuyCount);

    /// <summary>Cards come from there, and go back.</summary>
    public const float OffShelfX = 60;

    readonly List<SpellProperty> leftSpellProperties;
    readonly List<Card> activeCards = [];
    readonly ShowProperty showProperty;
    readonly int team;
    int canBuyCount;

    public event Action<CardsContainer, Card>? OnBuyEvent;

    /// <param name="spellProperties">Used up as cards are drawn.</param>
    public CardsContainer(int team, ShowProperty showProperty, List<SpellProperty> spellProperties)
    {
        this.team = team;
        this.showProperty = showProperty;
        leftSpellProperties = spellProperties;
        canBuyCount = showProperty.canBuyCount;
        for (var i = 0; i < showProperty.showCount; i++)
            Draw();
    }

    public int GetTeam() => team;
    public List<Card> GetActiveCards() => activeCards;

    /// <summary>Where the widget of the card with that index belongs.</summary>
    public Vector3 GetSlotPosition(int index) => new(showProperty.defaultPositionX, 165 + 144 * index, 0);

    public IEnumerable<HudSpellInfoController> GetWidgets() => activeCards
        .Select(card => card.hudSpellInfoController.OrNone())
        .OfType<HudSpellInfoController>()
        .Where(_ => showProperty.isVisual);

    /// <summary>Picks first and counts the signs then: a cheaper card doesn't help.</summary>
    public void BuyCardRandom(int team)
    {
        if (activeCards.PickRandom() is { } card && ObjectReferences.topRightAnchor?.GetSignsPanel().GetSingsCount(team) >= card.cost)
            BuyCard(card);
    }

    public void BuyCard(Card card)
    {
        OnBuyEvent?.Invoke(this, card);
        activeCards.Remove(card);
        if (--canBuyCount != 0)
        {
            Draw();
            return;
        }
        foreach (var widget in GetWidgets())
            widget.TaskHideFromSale(widget.Node.LocalPosition with { X = OffShelfX });
        activeCards.Clear();
    }

    public void UpdateSpellsPrice(int cost)
    {
        activeCards.ForEach(card => card.cost = cost);
        leftSpellProperties.ForEach(offer => offer.cost = cost);
        foreach (var widget in GetWidgets())
        {
            widget.SetCost(cost);
            widget.UpdateCard();
        }
    }

    void Draw()
    {
        if (leftSpellProperties.PickRandom() is not { } offer)
            return;
        leftSpellProperties.Remove(offer);
        activeCards.Add(new(offer));
    }
}
