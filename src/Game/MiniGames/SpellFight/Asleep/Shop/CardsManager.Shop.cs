/*
 * Sells spells and bonuses to two teams. ShowCardsClassicMode fills two shelves for each team,
 * hands out two free spells and switches on the physics step, which then tries to buy for team 2
 * once a second. A sale raises OnBuyEvent, whose handler takes the signs, counts the sale,
 * delivers the card through BuyCard and passes a higher price to the shelf. BuyCard sends a
 * player's spell to the panel of team 1 or the bots of team 2, and a bonus to the fighters of the
 * team. Before the opening the shelf lookup gives null, and its callers here then do nothing.
 */
using KAVRO.MiniGames.SpellFight.Hud;
using static KAVRO.MiniGames.SpellFight.SpellType;
using Offer = KAVRO.MiniGames.SpellFight.CardsContainer.SpellProperty;

namespace KAVRO.MiniGames.SpellFight;

// the shop of the older display, where teams buy cards with their signs; no match opens it
partial class CardsManager
{
    public const int UsualPrepareDelay = 9;

    const int FirstPrice = 200;
    const int PriceStep = 100;
    const int PassivePrepareDelay = 10;
    const int PassiveHealth = 30;
    const float PassiveStrength = 0.35f;
    const float PassiveShield = 0.06f;
    const float Team2BuyCardCheckDelay = 1;

    readonly KAVRO_Timer team2BuyCardTimer = new();
    readonly Dictionary<(int Team, GameObjectType Kind), CardsContainer> containers = [];
    (int Team1, int Team2) activeCardsBoughtCount;

    /// <summary>It counts what was paid for, from either shelf.</summary>
    (int Team1, int Team2) passiveCardsBoughtCount;

    IEnumerable<HudSpellInfoController> Widgets => GetCardsContainer(1, GameObjectType.PLAYER)?.GetWidgets() ?? [];

    public static int GetSpellPrepareDelayForAi(SpellType spellType) => GetLongPrepareDelay(spellType) ?? UsualPrepareDelay;

    /// <summary>
    /// Null means that the spell has no long wait, which GetSpellPrepareDelayForAi turns into
    /// UsualPrepareDelay. MASS_POISON gives 12 here, while FALL_FIRE_BULLET gives null and so ends
    /// up with 9.
    /// </summary>
    public static int? GetLongPrepareDelay(SpellType spellType) => spellType switch
    {
        MASS_POISON or MASS_SPEED_REDUCE or MASS_SPEED_INCREASE => 12,
        MASS_SHILD_INCREASE => 13,
        _ => null,
    };

    /// <summary>
    /// The free spells are in this count too, because BuyCard does the counting. After the opening
    /// and one paid spell a team has 3 here and 1 in GetPassiveCardsCount.
    /// </summary>
    public (int Team1, int Team2) GetActiveCardsCount() => activeCardsBoughtCount;
    public (int Team1, int Team2) GetPassiveCardsCount() => passiveCardsBoughtCount;

    /// <summary>A team's shelf of spells for its player, or of bonuses for all; none before the shop is open.</summary>
    public CardsContainer? GetCardsContainer(int team, GameObjectType kind) => containers.GetValueOrDefault((team, kind));

    // --- opening

    protected override void OnStart() => SwitchedOn = containers.Count > 0;

    /// <summary>Sets the shelves up, and gives each team the fire ball and one other spell.</summary>
    public void ShowCardsClassicMode()
    {
        foreach (var team in (int[])[1, 2])
        {
            var spells = Offers(FirstPrice,
                MASS_POISON, MASS_HEAL, FORCE_MASS_PULL, MASS_SPEED_REDUCE, LIGHTNING_ELECTRIC, LIGHTNING_HEAL,
                FALL_HEAL_BULLET, MASS_SPEED_INCREASE, MASS_SHILD_INCREASE);
            // The lists are built anew for each team, so a gift taken from one team's offers stays
            // on sale for the other. It goes before the shelf is made, which leaves eight of the
            // nine spells to buy.
            var gift = Chance.Of(spells);
            spells.Remove(gift);
            var bonuses = Offers(0, PASSIVE_HELTH_INCREASE, PASSIVE_STRENGTH_INCREASE, PASSIVE_SHILD_INCREASE);
            AddContainer(team, GameObjectType.PLAYER, spells,
                new(isVisual: team == 1, showCount: 3, defaultPositionX: team == 1 ? -68 : -75, canBuyCount: 4));
            AddContainer(team, GameObjectType.ALL_HUMANOIDS, bonuses,
                new(isVisual: false, showCount: 0, defaultPositionX: -46, canBuyCount: 3));
            // Both gifts go straight to BuyCard and not through the shelf, so they take no signs,
            // raise no price and stay out of passiveCardsBoughtCount.
            BuyCard(FALL_FIRE_BULLET, team, GameObjectType.PLAYER);
            BuyCard(gift.GetSpellType(), team, GameObjectType.PLAYER);
        }
        team2BuyCardTimer.Wait(Team2BuyCardCheckDelay);
        SwitchedOn = true;
    }

    static List<Offer> Offers(int cost, params SpellType[] spells) => [.. spells.Select(spell => new Offer(spell, cost))];

    void AddContainer(int team, GameObjectType kind, List<Offer> offers, CardsContainer.ShowProperty showProperty)
    {
        var container = containers[(team, kind)] = new(team, showProperty, offers);
        container.OnBuyEvent += (shelf, card) =>
        {
            ObjectReferences.topRightAnchor?.GetSignsPanel().ReduceValue(team, card.cost);
            Count(ref passiveCardsBoughtCount, team);
            BuyCard(card.spellType, team, kind);
            // The new price builds on the one just paid: a first spell at 200 passes on 300, a
            // first bonus at 0 passes on 100. It goes to the shelf that made the sale, not to the
            // team's other one.
            shelf.UpdateSpellsPrice(card.cost + PriceStep);
        };
    }

    /// <summary>
    /// The tuple is a value, so it must come by ref or the increment would be lost in a copy. A
    /// team other than 1 is counted as team 2.
    /// </summary>
    static void Count(ref (int Team1, int Team2) counts, int team) => (team == 1 ? ref counts.Team1 : ref counts.Team2)++;

    // --- buying

    protected override void OnPhysicsStep()
    {
        if (!team2BuyCardTimer.IfReady() || team2BuyCardTimer.IfPaused())
            return;
        // The wait starts again before the purchase, so a check that ends in no sale also takes
        // its full turn.
        team2BuyCardTimer.Wait(Team2BuyCardCheckDelay);
        GetCardsContainer(2, GameObjectType.PLAYER)?.BuyCardRandom(2);
    }

    public void BuyCard(SpellType spellType, int team, GameObjectType gameObjectType)
    {
        if (gameObjectType == GameObjectType.ALL_HUMANOIDS)
            GiveBonus(spellType, team);
        // A bonus has done its work by now and leaves here, so activeCardsBoughtCount holds
        // players' spells alone.
        if (gameObjectType != GameObjectType.PLAYER || team is not (1 or 2))
            return;
        Count(ref activeCardsBoughtCount, team);
        if (team == 1)
        {
            ObjectReferences.bottomAnchor?.GetPanelPlayerSpells().CreateHudSpellInfoController(spellType);
            return;
        }
        var delay = GetSpellPrepareDelayForAi(spellType);
        playerTeam2SpellProperties.Add(new(spellType, delay));
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.GetAlliesTeamList(team))
            if (fighter is BotController avatar && avatar.GetGameObjectType() == GameObjectType.PLAYER)
                avatar.GetPlayerAi()?.AddSpell(spellType, delay, autoGenerate: true, count: 1);
    }

    void GiveBonus(SpellType spellType, int team)
    {
        var health = spellType == PASSIVE_HELTH_INCREASE ? PassiveHealth : 0;
        var strength = spellType == PASSIVE_STRENGTH_INCREASE ? PassiveStrength : 0;
        var shield = spellType == PASSIVE_SHILD_INCREASE ? PassiveShield : 0;
        // At most one of the three values differs from 0, so the sum carries strength or shield
        // unmixed: a shield bonus stores 0 + 0.06.
        GetSpellProperties(GameObjectType.ALL_HUMANOIDS, team).Add(new(spellType, PassivePrepareDelay, health, strength + shield));
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.GetAlliesTeamList(team))
        {
            fighter.IncreaseStrength(strength);
            fighter.IncreaseShild(shield);
            // The total rises before the heal, so that the 30 added points have room. The other
            // two bonuses have a health of 0 and skip the heal.
            fighter.IncreaseTotalHealth(health);
            if (health > 0)
                fighter.Heal(health, spellType, team);
        }
    }

    // --- for the shelf on the screen

    public void Pause()
    {
        team2BuyCardTimer.Pause();
        ForWidgets(widget => widget.Pause());
    }

    public void Resume()
    {
        team2BuyCardTimer.Resume();
        ForWidgets(widget => widget.Resume());
    }

    public void ShowSpellsFaqButton() => ForWidgets(widget => widget.ShowFaqButton());
    public void HideSpellsFaqButton() => ForWidgets(widget => widget.HideFaqButton());

    /// <summary>
    /// The widgets are copied into an array first, so an action that changes the shelf's own
    /// collection can't upset the loop.
    /// </summary>
    void ForWidgets(Action<HudSpellInfoController> action) => Array.ForEach([.. Widgets], action);
}
