/*
 * Registers a scene with one panel that stands from the start and a second that is opened by its
 * type. PanelDesk builds its own nodes, keeps the coins and the nap in SettingsGallery, and looks
 * at its two timers in every update. Coins change only in Earn, which the coin button calls
 * directly and each star calls when it arrives. The star and sparkle templates have to be added in
 * the desk's InitializeInherit before Open can create controllers from them. PanelShop slides in
 * when enabled, and when closed it slides out and is destroyed.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Workshop;
using MusicType = KAVRO.Framework.SettingsManagerMusic.MusicType;

namespace KAVRO.Play;

/// <summary>A scene of its own with one of everything that the game's screens do.</summary>
sealed class InterfaceGallery : GameEngineBase
{
    [ModuleInitializer]
    internal static void Register()
    {
        Scenes.Register(nameof(InterfaceGallery), () => SceneBuilder.Scene(
            new InterfaceGallery(), [new CanvasNode(new GalleryCanvas()) { PanelDesk.Build() }], new("Scene")));
        // The shop is not in the scene at the start. The desk asks for it by type alone through
        // AddPanel, so its builder has to be known before that tap.
        LinkPanel.Register(PanelShop.Build);
    }

    protected override void InitializeInherit() => GetSelector().Panel<PanelDesk>().Enable();
}

sealed class GalleryCanvas : CanvasInterfaceBase;

[FullName("KAVRO.Play.SettingsGallery")]
sealed class SettingsGallery : SettingsBase
{
    public enum Key { Nap, Coins }
}

/// <summary>Stands in the scene from its beginning: a gift to tap, its stars, and buttons for all the rest.</summary>
sealed class PanelDesk : PanelBase
{
    [Set] ButtonControllerScalable buttonCoins = null!;
    [Set] ButtonControllerScalable buttonGift = null!;
    [Set] ButtonControllerScalable buttonShop = null!;
    [Set] ButtonControllerScalable buttonSleep = null!;
    [Set] ButtonControllerScalable buttonWait = null!;
    [Set] ButtonDefault buttonMusic = null!;
    [Set] UiText textCoins = null!;
    [Set] UiText textSleep = null!;
    [Set] UiImage fill = null!;
    [Set] UiRect rays = null!;
    [Set] UiRect gift = null!;
    [Set] UiRect coin = null!;
    [Set] ControllerPreloader preloader = null!;
    readonly KAVRO_Timer nap = new();
    SettingsGallery settings = null!;
    /// <summary>
    /// Null except during a pause; while it is set, the canvas takes no clicks.
    /// </summary>
    KAVRO_Timer? waitTimer;
    /// <summary>
    /// The seconds that the sleep label last stood for, kept so that UpdateInherit can tell a new
    /// second, and the moment the nap ends, from a repeat.
    /// </summary>
    int shownNap;

    public static UiRect Build()
    {
        // The panel has to exist before the tree, because the tree's expressions fill its fields
        // as they go. The counter is made apart from the rest, since its icon is needed as the
        // goal for the stars.
        var panel = new PanelDesk();
        var coins = new UiCounter(panel.buttonCoins = new(), Signs.Coin, panel.textCoins = UiLabel.Ink("0", 58), 190, -100, 300).Anchor(0, 1);
        panel.coin = ((UiCounter)coins).Icon;
        UiImage music = new(), spinner = new(Signs.Spinner);
        return new UiRect("PanelDesk")
        {
            panel,
            new UiRect("Wall") { new UiImage { Colour = Palette.Wall } }.Stretch(-40),
            new UiRect("Floor", 0, -80, 160, 760) { new UiImage(Plates.Plate((Palette.Floor, Palette.Wood))) }.Anchor(0, 0, 1, 0).PivotAt(0.5f, 0),
            (panel.rays = new("Rays", 0, 250, 1000, 1000) { new UiImage(Signs.Rays) { Colour = Palette.Sun.WithAlpha(0.8f) } }),
            new UiSign(Signs.Shade, 0, 66, 380) { LocalScale = new(1, 0.35f, 1) },
            new UiRect(panel.buttonGift = new(), 0, 250, 480, 480) { (panel.gift = new UiSign(Signs.Gift, 0, -20, 380)), new UiImage(null, true) { Colour = Colour.Clear } },
            coins,
            new UiBar(panel.fill = new() { FillAmount = 0.2f }, -220, -100, 270, 50, Palette.Pink).Anchor(1, 1),
            new UiSign(Signs.Heart, -360, -100, 110).Anchor(1, 1),
            new UiButton(panel.buttonMusic = new() { image = music }, -110, -250, 130, 130, Palette.Blue) { new UiRect(music, 0, 3, 86, 86) }.Anchor(1, 1),
            new UiButton(panel.buttonShop = new(), 0, 470, 560, 150, Palette.Go) { new UiLabel("Map", 64) }.Anchor(0.5f, 0),
            new UiButton(panel.buttonSleep = new(), -250, 280, 460, 140, Palette.Violet) { new UiLabel(panel.textSleep = new("", 56)) }.Anchor(0.5f, 0),
            new UiButton(panel.buttonWait = new(), 250, 280, 460, 140, Palette.Orange) { new UiLabel("Pause", 56) }.Anchor(0.5f, 0),
            new UiRect(panel.preloader = new() { mainModel = spinner }, 0, 120, 130, 130) { new UiRect(spinner).Stretch() }.Anchor(0.5f, 0),
        }.Stretch();
    }

    protected override void InitializeInherit()
    {
        settings = GetSelector().GetSettings<SettingsGallery>();
        textCoins.Text = $"{settings.GetPref(SettingsGallery.Key.Coins, 0)}";
        ReadNap();
        ShowMusic();
        AddControllerForCreate(ControllerStar.Template, Node, usePool: true);
        AddControllerForCreate(ControllerSparkle.Template, Node, usePool: true);
        buttonGift.OnClickAction += _ => Open();
        buttonCoins.OnClickAction += _ => Earn(250);
        buttonShop.OnClickAction += _ => Object.GetAbove<GalleryCanvas>()!.AddPanel<PanelShop>()!.Enable();
        buttonSleep.OnClickAction += _ =>
        {
            // The stored time is set first and then copied into the running timer. Without ReadNap
            // the label would go on counting the old time.
            settings.TimerLeftSet(SettingsGallery.Key.Nap, 0, 1, 0);
            ReadNap();
        };
        buttonWait.OnClickAction += _ =>
        {
            Object.GetAbove<GalleryCanvas>()!.DisableAllClicks();
            preloader.Active(4, 0);
            // Nothing else turns the clicks on again: UpdateInherit does it once this timer is
            // ready, and hides the preloader with it.
            waitTimer = new KAVRO_Timer().Wait(1.5);
        };
        buttonMusic.OnClickAction += _ =>
        {
            GameEngineBase.ManagerGlobal<ManagerMusic>().MusicChangeActive();
            ShowMusic();
        };
        buttonShop.AttractAttentionAnimationStart(2);
    }

    protected override void EnableInherit() =>
        ManagerMusic.Play(MusicType.background_motivation, new() { isBackground = true, loop = true, fadeIn = 2 });

    /// <summary>
    /// Starts from the seconds still left in the settings, not from a fixed length, so a nap begun
    /// before this panel was made goes on where it stands.
    /// </summary>
    void ReadNap() => nap.Wait(settings.TimerLeftGetInSeconds(SettingsGallery.Key.Nap), useRealTime: true);

    void ShowMusic() => buttonMusic.SetSprite(GetSelector().GetSettings<SettingsManagerMusic>().IfMusicActive() ? Signs.Music : Signs.MusicOff);

    /// <summary>Three stars fly from the gift to the coins.</summary>
    void Open()
    {
        gift.Object.GetOrAdd<ModifierScaleChangeJelly>().Activate(1, 5);
        CreateController<ControllerSparkle>(new(0, 330, 0))!.Play();
        ManagerMusic.Play(MusicType.magic_sound_1);
        // The stars start at x -130, 0 and 130, the middle one 90 higher, with delays of 0.25,
        // 0.37 and 0.49. Each pays 25 only on arrival, so one tap on the gift brings 75 in three
        // steps.
        for (var i = 0; i < 3; i++)
            CreateController<ControllerStar>(new(i * 130 - 130, 300 + i % 2 * 90, 0))!.Fly(coin, 0.25f + i * 0.12f, () => Earn(25));
        // From 0.2 the bar goes to 0.4, 0.6, 0.8 and 1, and the fifth tap takes it back to 0.2.
        // The limit is 0.95 and not 1 because sums of floats may fall slightly short.
        fill.Object.GetOrAdd<ModifierImageFillAmountChange>().Activate(fill, fill.FillAmount > 0.95f ? 0.2f : fill.FillAmount + 0.2f, 0.5f, true, 0.8f);
    }

    void Earn(int amount)
    {
        // Adds to the stored total and not to the number on the label, which may still be counting
        // up, so stars that land close together lose nothing.
        var coins = settings.GetPref(SettingsGallery.Key.Coins, 0) + amount;
        settings.SetPref(SettingsGallery.Key.Coins, coins);
        buttonCoins.GetModifier<ModifierTextAmountAnimatedChange>().Activate(textCoins, coins, 0.1f, 0.05f, textColorWhileChanging: Palette.Go.Bottom);
        coin.Object.GetOrAdd<ModifierScaleAttractAttention>().Activate(4);
        ManagerMusic.Play(MusicType.coin);
    }

    protected override void UpdateInherit()
    {
        rays.LocalRotation *= Turn.Euler(0, 0, -12 * Clock.Delta);
        // Without a timer the comparison is null == true, which is false. Clearing the timer
        // inside makes the block run once for each pause.
        if (waitTimer?.IfReady() == true)
        {
            waitTimer = null;
            preloader.Deactivate(4, 0);
            Object.GetAbove<GalleryCanvas>()!.EnableAllClicks();
        }
        var left = Math.Max(0, nap.GetLeftTimeInSeconds());
        // The text is written only when the second changes. The test for an empty text lets the
        // first update through, when an idle nap gives 0 and shownNap is 0 as well.
        if (left == shownNap && textSleep.Text != "")
            return;
        // Rings only on the step from a positive number to 0, so a scene that opens without a nap
        // stays quiet.
        if (left == 0 && shownNap > 0)
            textSleep.Object.GetOrAdd<TextAlarmUi>().SetText(textSleep).ActivateAlarm(6, 5);
        shownNap = left;
        textSleep.Text = left == 0 ? "Play".Localize() : nap.GetLeftTimeInStringFormat("{0}:{1}", 1, 2);
    }
}

/// <summary>Grows, flies to its goal, and is gone.</summary>
sealed class ControllerStar : ControllerUiBase
{
    public static readonly ControllerStar Template = Engine.Template.Of(() =>
    {
        var star = new ControllerStar();
        _ = new UiRect(star, 0, 0, 110, 110) { new UiImage(Signs.Star) };
        return star;
    });

    public void Fly(SceneNode goal, float delay, Action arrived)
    {
        // Starts from nothing and grows for 0.25, which is also the shortest delay that Open
        // gives, so a star has its full size before it sets off.
        Node.LocalScale = Vector3.Zero;
        GetModifier<ModifierScaleChangeTime>().Activate(Vector3.One, 0.25f);
        GetModifier<ModifierMoveTo>().Activate(goal.Position, new() { isLocalPosition = false, moveSpeed = 11, delay = delay },
            ModifierMoveTo.BehaviourOnMovingFinish.DestroyController, OnActionFinish: _ => arrived());
    }
}

/// <summary>Sparkles once.</summary>
sealed class ControllerSparkle : ControllerAnimationSpriteUi
{
    public static readonly ControllerSparkle Template = Engine.Template.Of(() =>
    {
        var sparkle = new ControllerSparkle();
        UiImage image = new();
        sparkle.spriteRenderer = image;
        _ = new UiRect(sparkle, 0, 0, 500, 500) { new UiRect(image, 0, 0, 500, 500) };
        return sparkle;
    });

    public void Play() => EnableAnimation(FlipBooks.Get("sparkle_1")!, 0, -1, 0.03f).SetColor(Palette.Coin.Top).SetDestroyOnFinalSpriteShownAction(true);
}

/// <summary>Opened by its class: the screen darkens, and a shelf to scroll slides in.</summary>
sealed class PanelShop : PanelBase
{
    [Set] ButtonControllerScalable buttonClose = null!;
    [Set] UiRect board = null!;
    [Set] UiImage dimmer = null!;

    public static PanelShop Build()
    {
        var panel = new PanelShop();
        var shelf = new UiRect("Content") { new UiGrid { Columns = 3, Cell = new(240, 240), Gap = new(24, 24), Padding = new(10) } };
        // Three cards of 240, two gaps of 24 and a padding of 10 on both sides make 788, which
        // fits the list's width of 830.
        foreach (var food in Foods.All)
            shelf.Add(new UiCard(new ButtonControllerScalable(), 0, 0, 240, 240, Palette.Blue, food.Name) { new UiSign(food, 0, 0, 180) });
        _ = new UiRect("PanelShop", 0, 0, Screen.Width, Screen.Height)
        {
            panel,
            new UiRect(panel.dimmer = new(null, takesTaps: true) { Colour = Plates.Dimmer.WithAlpha(0) }, 0, 0, 3000, 3000),
            (panel.board = new UiBoard("Board", 0, 0, 960, 1400, "Map", Palette.Orange, panel.buttonClose = new()) { new UiList(new(), shelf, 0, -30, 830, 1200) }),
        };
        return panel;
    }

    protected override void InitializeInherit() => buttonClose.OnClickAction += _ =>
    {
        Disable();
        Destroy(1);
    };

    protected override void EnableInherit()
    {
        // Put back to the right before each slide, so the board enters from there even if it last
        // left to the left.
        board.AnchoredPosition = new(1200, 0);
        Slide(0, Plates.Dimmer.A);
        ManagerMusic.Play(MusicType.WindowOpen);
    }

    protected override DisableRules DisableInherit()
    {
        Slide(-1200, 0);
        // The object is switched off in the callback, once the board's mover has stopped.
        // Switching it off at once would cut the slide short.
        return new() { methodDisableIfTrue = () => !board.Object.GetOrAdd<ModifierMoveTo>().IfActive(), callback = () => Object.Active = false };
    }

    void Slide(float to, float dark)
    {
        // A Lerp move slows down as it nears its goal, so stopDistance is what brings it to an
        // end. DisableInherit waits for that end before the panel goes.
        board.Object.GetOrAdd<ModifierMoveTo>().Activate(new(to, 0, 0), new() { moveMode = MoveToBase.MoveMode.Lerp, moveSpeed = 9, stopDistance = 2 });
        dimmer.Object.GetOrAdd<ModifierColorAlphaChange>().Activate(dimmer, dark, 2.5f);
    }
}
