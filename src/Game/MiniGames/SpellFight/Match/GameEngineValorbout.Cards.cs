using static KAVRO.MiniGames.SpellFight.SpellType;

namespace KAVRO.MiniGames.SpellFight;

// the player's two cards: offered, chosen, aimed and cast
partial class GameEngineValorbout
{
    const float FirstOfferDelay = 2.5f;
    const float OfferDelay = 2;

    /// <summary>A tap so soon after the card's is taken for a slip.</summary>
    const float BlockClickSeconds = 0.2f;
    const float CastDelay = 0.1f;
    const float HandScale = 0.4f;
    const int HandOrders = 200;

    static readonly SpellType[] attacks = [FALL_FIRE_BULLET, LIGHTNING_ELECTRIC, FORCE_MASS_PULL];
    static readonly SpellType[] helps = [FALL_HEAL_BULLET, LIGHTNING_HEAL, MASS_HEAL];

    /// <summary>
    /// From their corners: where the left card is shown and the right one hidden, and the other way round.
    /// </summary>
    static readonly Vector2 rightOfCorner = new(150, 300);
    static readonly Vector2 leftOfCorner = new(-150, 300);
    static readonly Vector3 cardHandPlace = new(0, -160, 0);
    static readonly Vector3 handOffset = new(0.11f, 0, -0.66f);
    static readonly Vector3 handTurn = new(90, 25, 0);

    readonly KAVRO_Timer shotButtonBlockClickTimer = new();
    readonly List<ControllerHandHelperUi> cardHands = [];
    RepositoryCards repositoryCards;
    ControllerCardUi leftCard;
    ControllerCardUi rightCard;
    KAVRO_Timer? createCardsTimer;
    KAVRO_Timer? shotButtonClickTimer;
    Vector2 useSpellScreenPoint;
    SpellType useSpellSpellType;
    int createCardsIncrementer;

    /// <summary>The team that the chosen card is meant for, or 0.</summary>
    int humanoidTeamCreateHandHelper;

    static int TeamFor(SpellType card) => attacks.Contains(card) ? Theirs : helps.Contains(card) ? Ours : 0;

    // --- the offer

    void OfferCards()
    {
        AddHand(rightCard, inwards: -1);
        AddHand(leftCard, inwards: 1);
        var isFirst = createCardsIncrementer++ == 0;
        ShowLeftCard(isFirst ? FALL_FIRE_BULLET : Chance.Of(attacks));
        ShowRightCard(isFirst ? FALL_HEAL_BULLET : Chance.Of(helps));
    }

    /// <summary>It points at the card's inner corner: below the card there is no room for a whole hand.</summary>
    void AddHand(ControllerCardUi card, int inwards) =>
        cardHands.Add(managerHandHelper.GetControllerHandHelperUi(cardHandPlace, card.Node, 0, 1)
            .PointAt(new(inwards * 105, -100), angle: inwards * 50));

    public void ShowLeftCard(SpellType spellType) => Show(leftCard, spellType, rightOfCorner);
    public void ShowRightCard(SpellType spellType) => Show(rightCard, spellType, leftOfCorner);
    public void HideLeftCard() => leftCard.Deactivate(leftOfCorner);
    public void HideRightCard() => rightCard.Deactivate(rightOfCorner);

    void Show(ControllerCardUi card, SpellType spellType, Vector2 place)
    {
        card.SetCardIcon(repositoryCards.GetSpell(spellType)?.card);
        card.SetSpellType(spellType);
        card.Activate(place);
    }

    public void ResetSpells()
    {
        HideLeftCard();
        HideRightCard();
        useSpellSpellType = NONE;
        createCardsTimer = new KAVRO_Timer().Wait(OfferDelay);
    }

    // --- the choice

    void ListenerCardClickAction(ControllerCardUi card)
    {
        shotButtonClickTimer = null;
        shotButtonBlockClickTimer.Wait(BlockClickSeconds);
        useSpellSpellType = card.GetSpellType();
        leftCard.SetChosen(card == leftCard);
        rightCard.SetChosen(card == rightCard);
        cardHands.ForEach(hand => hand.Destroy());
        cardHands.Clear();
        if (useSpellSpellType != MASS_HEAL)
        {
            PointAt(TeamFor(useSpellSpellType));
            return;
        }
        UseSpell(default, MASS_HEAL);
        Registry.GetAlliesTeamList(Ours).FirstOrDefault()?.PlaySound(MusicType.Spell_Mass_Heal, 0.35f);
    }

    /// <summary>A hand for each fighter of that team, and for nobody else.</summary>
    void PointAt(int team)
    {
        humanoidTeamCreateHandHelper = team;
        var order = 1;
        foreach (var fighter in Registry.GetAllActiveHumanoidControllers())
        {
            if (fighter.GetTeam() == team)
                HumanoidCreateControllerHandHelper(fighter, order);
            else
                fighter.DestroyControllerHandHelper();
            order++;
        }
    }

    public void HumanoidCreateControllerHandHelper(HumanoidController humanoid, int sortingOrder)
    {
        if (humanoid.IfHasControllerHandHelper())
            return;
        humanoid.SetControllerHandHelper(managerHandHelper.GetControllerHandHelper(humanoid.GetPosition() + handOffset)
            .SetParent(humanoid.Node, handOffset)
            .SetScale(new(HandScale))
            .SetRotation(handTurn)
            .SetSortingLayer(nameof(SortingLayer.MagicFront), sortingOrder));
    }

    // --- the cast

    void ListenerFieldClick(Vector2 screenPoint)
    {
        useSpellScreenPoint = screenPoint;
        if (shotButtonBlockClickTimer.IfReady())
            shotButtonClickTimer = new KAVRO_Timer().Wait(CastDelay);
    }

    protected override void UpdateInherit()
    {
        if (!isGamePaused && KAVRO_Timer.IfRunOut(ref shotButtonClickTimer))
            UseSpell(useSpellScreenPoint, useSpellSpellType);
    }

    /// <summary>Beside the field, or with nobody for a lightning to reach for, the card stays chosen.</summary>
    public void UseSpell(Vector2 screenPoint, SpellType spellType)
    {
        if (TeamFor(spellType) == 0
            || !new SpellCaster(Ours, null, managerBullets).CastAtPixel(spellType, screenPoint, FightLayers.Ground))
            return;
        PointAt(0);
        ResetSpells();
    }
}
