/*
 * Sets up a fight by hand: the lambda in Register builds the field, the ground for taps and the
 * display, and InitializeInherit brings in the fighters and connects everything. Fighters report
 * bullets and changes of health through events, which go to the bullet manager and to a pool of
 * damage numbers. Cards for sale get their widgets here: a tap on one opens the popup, its yes
 * button leads to Buy, and Buy lays out the shelf again. The panels have to be initialized before
 * they are wired. The static methods at the end are readings for one team or for the whole
 * display.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.MiniGames.SpellFight.Hud;
using KAVRO.Workshop;
using static KAVRO.MiniGames.SpellFight.GameObjectType;

namespace KAVRO.Play;

/// <summary>
/// The arena with the fight's older display, its card shop, and an avatar and two soldiers for each team. Signs and
/// kill notices come at the tap of a button.
/// </summary>
sealed class OldFightScene : GameEngineBase
{
    public const int Health = 1000;

    readonly BuyProvementPopup popup = BuyProvementPopup.Build();
    readonly UiRect numbers = FloatingNumber.Layer();
    readonly UiRect desk = new UiRect("Desk").Stretch();
    /// <summary>
    /// Has no way to make an object until InitializeInherit gives it one, which therefore comes
    /// before the health event is connected.
    /// </summary>
    readonly PoolContainer<DamageInfoController> damages = new();
    int giveUps;
    int notices;

    public ManagerHumanoid Fighters => GetSelector().GetManager<ManagerHumanoid>();
    public ManagerBullets Bullets => GetSelector().GetManager<ManagerBullets>();
    /// <summary>
    /// The cast fails if another scene is open, so the readings below work only in this one.
    /// </summary>
    public static OldFightScene Open => (OldFightScene)Part<GameFramework>().GetGameEngineBase();
    static CardsManager Shop => ObjectReferences.cardsManager;
    static CardsContainer Shelf(int team) => Shop.GetCardsContainer(team, PLAYER) ?? throw new PlayException("The shop is closed");

    /// <summary>
    /// Looks among inactive objects too, so a hidden panel is found; only one that doesn't exist at
    /// all throws.
    /// </summary>
    public static T Part<T>() where T : class => World.Find<T>(inactive: true) ?? throw new PlayException($"No {typeof(T).Name}");

    [ModuleInitializer]
    internal static void Register() => Scenes.Register(nameof(OldFightScene), () =>
    {
        var engine = new OldFightScene();
        var root = Widgets.Root(Anchors.ActiveHeight, order: 1);
        root.Add(engine.numbers);
        root.Add(Anchors.Build());
        root.Add(engine.desk);
        root.Add(new UiRect("PopupAnchor", 0, 370, 0, 0) { engine.popup.Node }.Anchor(1, 0));
        // The box is 1.8 high around y -1, so its top lies at -0.1, just below the height at which
        // the fighters are placed. It needs the player's ground layer.
        var ground = new SceneNode("TapGround", 0, -1, 0) { new BoxCollider { Size = new(60, 1.8f, 60) } };
        ground.Object.Layer = MiniGames.SpellFight.Player.GroundLayer;
        var scene = new SceneNode("Scene")
        {
            FightScene.Field([.. CommonSettings.MatchBooks(), .. CommonSettings.OtherBooks()]),
            ground,
            new AvatarsSettings(new(0), new(1)),
            new Tolvex.PoolManager(),
            new Preload { HudIcons.Names.SelectMany(name => (Sprite[])[HudIcons.Get(name), HudIcons.Get(name + HudIcons.Disabled)]) },
        };
        return SceneBuilder.Scene(engine, [new CanvasNode(new CanvasInterface()) { PanelClicksListener.Build() }], scene).Append(root);
    });

    protected override void InitializeInherit()
    {
        ObjectReferences.cameraController.WrapToTarget();
        World.All<MiniGames.SpellFight.Hud.Panel>().ForEach(panel => panel.Initialize());
        damages.SetCreateObjectFunction(() =>
            KAVRO_Helper.Instantiate(ObjectReferences.commonSettings2.damageHudInfoPrefab, numbers, default));
        Fighters.OnActionCreateBullet += Bullets.CreateBullet;
        // An influence that changed nothing shows no number. What was tried only decides the flag,
        // while the number shown is what really changed.
        Fighters.OnHealthInfluenceAction += (fighter, tried, changed, _, _) =>
        {
            if (changed > 0)
                damages.GetObject()?.Activate(changed, tried > 0, fighter.GetPosition() + 2 * Vector3.UnitY);
        };
        foreach (var team in (int[])[1, 2])
        {
            Enter(Fighters.CreatePlayer(team), 0);
            Enter(Fighters.CreateSolder(team), -2);
            Enter(Fighters.CreateSolder(team), 2);
        }
        // The order matters: the cards have to be on the shelf before ShowOffers asks for the
        // active ones.
        Shop.ShowCardsClassicMode();
        ShowOffers();
        WirePanels();
        AddButton("Ours", "+200", Palette.Blue, () => Part<SignsPanel>().AddValue(1, 200));
        AddButton("Theirs", "+100", Palette.Alarm, () => Part<SignsPanel>().AddValue(2, 100));
        AddButton("TheirsMany", "+1200", Palette.Alarm, () => Part<SignsPanel>().AddValue(2, 1200));
        AddButton("Kill", "Kill", Palette.Stone, Notify);
        AddButton("Spells", "Spells", Palette.Violet, CastUnused);
    }

    protected override void UpdateInherit() => Part<PanelGameTimer>().SetValue((int)Clock.Now);

    void Enter(HumanoidController? fighter, float x)
    {
        // Passes over null and any fighter that isn't a BotController, so the calls in
        // InitializeInherit needn't check what they were given.
        if (fighter is not BotController pup)
            return;
        // Team 1 stands at x 0, -2 and 2 with z -6; team 2 is moved by one, to 1, -1 and 3, with z
        // 0.
        pup.Activate(new(x + pup.GetTeam() - 1, 0, pup.GetTeam() == 1 ? -6 : 0));
        pup.SetHealth(Health);
        pup.GetHumanoidAi().SetCurrentMoveToPoint(ObjectReferences.moveToPointManager.GetMoveToPoint("Point1"));
        pup.GetPlayerAi()?.SetManagerBullets(Bullets);
        // Only a fighter with a player gets past this point and shoots at a click on the panel;
        // the others are moved by their AI alone.
        if (pup.GetPlayer() is not { } player)
            return;
        player.SetManagerBullets(Bullets);
        Part<PanelClicksListener>().OnActionClick += player.ListenerShotButtonClickAction;
    }

    void WirePanels()
    {
        var extra = Part<ExtraPanel>();
        extra.ShowGiveUpButton();
        extra.ShowSettingsButton();
        extra.OnGiveUpButtonClick += () => giveUps++;
        popup.Initialize();
        popup.OnButtonYesClickEvent += Buy;
    }

    /// <summary>
    /// The arguments are worked out from left to right, so the status already sees the raised
    /// count. The first call gives 1, "Kill 1" and status 1, the second 2, "Kill 2" and status 2,
    /// the third 1, "Kill 3" and status 0.
    /// </summary>
    void Notify() => Part<KillInfoPanel>().CreateKillInfo(
        notices % 2 + 1, $"Kill {++notices}", (KillInfoPanel.KillInfoStatus)(notices % 3));

    /// <summary>Ice, poison, an effect for each fighter and the lines on the ground, all at once.</summary>
    void CastUnused()
    {
        var effect = ModifierType.HEAL;
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.GetAllActiveHumanoidControllers())
        {
            var bolt = fighter.GetTeam() == 1 ? BulletType.ICE_BULLET : BulletType.POISON_BULLET;
            Bullets.CreateBullet(fighter, bolt, null, fighter.GetPosition() + Vector3.UnitY, fighter.Node.Right, 1);
            // The first fighter gets HEAL and the third type after it, because effect has already
            // moved on when 2 is added; the next fighter gets the types one further. This leans on
            // the order of the members of ModifierType.
            fighter.AddModifier(effect++, -1);
            fighter.AddModifier(effect + 2, -1);
        }
        Bullets.Drop(null, 1, SpellType.FALL_ICE_BULLET, new(1, 0, 4));
        Bullets.Drop(null, 1, SpellType.FALL_POISON_BULLET, new(5, 0, 2));
        ObjectReferences.groundSignalsManager.GetAnimationPoolContainer<GroundSignalsDefaultRandom>()
            ?.GetObject()?.Activete(new(-1, 0.05f, -8), 1, 1);
    }

    /// <summary>The shelf makes no widgets for its cards.</summary>
    void ShowOffers()
    {
        var cards = Shelf(1).GetActiveCards();
        for (var i = 0; i < cards.Count; i++)
        {
            var place = Shelf(1).GetSlotPosition(i);
            // A card keeps the widget it has, so a second call only moves it to its new place. A
            // new card's widget starts beside the shelf at the same height and slides in.
            var widget = cards[i].hudSpellInfoController ??= NewOffer(cards[i], place with { X = CardsContainer.OffShelfX });
            // The name follows the slot and not the card, so after a purchase Offer1 is again the
            // first on the shelf.
            widget.Object.Name = $"Offer{i + 1}";
            widget.TaskShowForSale(place);
        }
    }

    HudSpellInfoController NewOffer(CardsContainer.Card card, Vector3 place)
    {
        var widget = KAVRO_Helper.Instantiate(
            ObjectReferences.commonSettings2.spellHudInfoPrefab, Part<PanelTeam1SingsCount>().GetShelf(), place);
        widget.SetSpellType(card.spellType);
        widget.SetTeam(1);
        widget.SetCost(card.cost);
        widget.OnClickAction += _ =>
        {
            if (widget.IfEnable())
                popup.Activate(widget);
            else
                Part<PanelTeam1SingsCount>().PointsAlarm();
        };
        return widget;
    }

    void Buy()
    {
        var widget = popup.GetHudSpellInfoController();
        // The popup knows only the widget, so the card is looked up by it. Nothing is bought if
        // there is no widget or its card is no longer on offer.
        if (widget == null || Shelf(1).GetActiveCards().Find(card => card.hudSpellInfoController == widget) is not { } bought)
            return;
        Shelf(1).BuyCard(bought);
        // The widget leaves sideways at its own height, and only then are the remaining cards laid
        // out.
        widget.TaskHideFromSale(widget.Node.LocalPosition with { X = CardsContainer.OffShelfX });
        ShowOffers();
    }

    void AddButton(string name, string text, (Colour, Colour) colours, Action action)
    {
        var button = new ButtonController();
        // The first button is 150 below the top and each next one 84 lower; with a height of 78
        // that leaves a gap of 6.
        var y = -150 - desk.Children.Count * 84;
        desk.Add(new UiButton(button, -90, y, 150, 78, colours, "button" + name) { new UiLabel(new UiText(text, 30)) }.Anchor(1, 1));
        button.OnClickAction += _ => action();
    }

    [Number("giveUps")]
    static int GiveUps() => Open.giveUps;

    [Number("offers")]
    static int Offers(int team) => Shelf(team).GetActiveCards().Count;

    /// <summary>
    /// The lowest price on the shelf. Min throws if no card is active, so ask for this only while
    /// something is on offer.
    /// </summary>
    [Number("offerPrice")]
    static int Price(int team) => Shelf(team).GetActiveCards().Min(card => card.cost);

    /// <summary>
    /// Any team other than 1 is read as team 2.
    /// </summary>
    [Number("cardsOwned")]
    static int Owned(int team) => team == 1 ? Shop.GetActiveCardsCount().Team1 : Shop.GetActiveCardsCount().Team2;

    /// <summary>The number of the notice that stands on top.</summary>
    [Number("topNotice")]
    static double TopNotice() =>
        Finder.NumberIn(World.All<HudKillInfo>().MaxBy(notice => notice.Node.LocalPosition.Y)?.Object.GetBelow<UiText>()?.Text) ?? 0;

    [Number("ballsDropped")]
    static int Balls(int team) => BattleStatisticObject.GetInstance().GetStats(team).damageBulletsShots.Count;
}
