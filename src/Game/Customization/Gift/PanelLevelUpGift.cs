/*
 * Shows the present and whatever comes out of it, while the owner decides what is given and when.
 * Build makes the tree and fills the fields, and EnableInherit hides the content and forgets its
 * type, so the SetMoneyGift, SetGiftIcons and SetGiftToys calls belong after it. Each of those
 * records a GiftType. ActivateGiftView with a delay arms a timer, and when FixedUpdateInherit sees
 * it run out, the container of that type appears, provided the box has burst. Taps are only passed
 * on through OnGiftClickAction; the owner answers with ActivateExplosion.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Customization;

/// <summary>The new level in a wreath of light, and a present to open.</summary>
public sealed class PanelLevelUpGift : PanelBase
{
    /// <summary>
    /// Says which of the three containers appears. None shows nothing, which is the case while the
    /// content's pictures are still awaited.
    /// </summary>
    public enum GiftType { None, Money, Customization, Toys }

    const float GlowSpeed = 30;
    /// <summary>
    /// Scale per second: from 1 to 1.2 takes about 0.57 s, and the way back as long.
    /// </summary>
    const float PulseSpeed = 0.35f;
    const float PulseScale = 1.2f;

    /// <summary>
    /// Holds one picture, shared by all panels. The same look gets it again, and another look
    /// replaces it.
    /// </summary>
    static (DogLook Look, Sprite Picture)? portrait;

    [Set] UiImage dog;
    [Set] UiRect toysBackdrop;
    [Set] UiRect levelGlow;
    [Set] UiRect levelContainer;
    [Set] UiRect moneyGift;
    [Set] UiRect giftContainer;
    [Set] UiImage element;
    [Set] UiImage item;
    [Set] UiRect toysTitle;
    [Set] UiRect toysGistContainer;
    [Set] UiImage toysGistSlot;
    [Set] UiImage toysGistInventory;
    [Set] UiText level;
    [Set] UiText money;
    [Set] UiText gems;
    [Set] UiText moneyGiftLabel;
    [Set] ControllerGiftBox controllerGiftBox;
    [Set] ButtonController buttonGift;
    /// <summary>
    /// The star's pulse has two phases: this flag is set while it grows, levelNormalize while it
    /// shrinks. With both down it rests.
    /// </summary>
    bool levelAttractAttention;
    bool levelNormalize;
    GiftType giftType;
    /// <summary>
    /// A new wait replaces the one before, so the delay counts from the latest call.
    /// </summary>
    KAVRO_Timer? activateGiftViewTimer;

    public event Action? OnGiftClickAction;

    /// <summary>The player's own dog, beside itself with joy. Ask for it ahead: it is a photograph.</summary>
    public static Sprite Portrait(DogLook look)
    {
        // With nothing taken yet, the missing look differs from the one asked for, so the first
        // call takes the picture too.
        if (portrait?.Look != look)
            portrait = (look, HubPictures.DogWins(look));
        return portrait.Value.Picture;
    }

    protected override void InitializeInherit() => buttonGift.OnClickAction += _ => OnGiftClickAction?.Invoke();

    protected override void EnableInherit()
    {
        Get<Animator>()!.Trigger("ActionShow");
        dog.Sprite = Portrait(GetSelector().GetSettings<SettingsCustomizationPlayer>().GetLook());
        // Starts the pulse, which UpdateInherit carries on frame by frame.
        levelAttractAttention = true;
        // Clears the type of an earlier gift, so that a check made before new content is set shows
        // nothing.
        giftType = GiftType.None;
        moneyGift.Object.Active = false;
        giftContainer.Object.Active = false;
        toysGistContainer.Object.Active = false;
        toysTitle.Object.Active = false;
        toysBackdrop.Object.Active = false;
        var levels = GetSelector().GetSettings<SettingsLevel>();
        // The current level less what GetLevelUpAction returns: 5 and 1 would show "4".
        level.Text = $"{levels.GetCurrentLevel() - levels.GetLevelUpAction()}";
    }

    protected override DestroyRules DestroyInherit()
    {
        Get<Animator>()!.Trigger("ActionHide");
        // Puts off the removal for as long as the fade-out lasts, or the hiding animation would be
        // cut short.
        return new() { delayTime = UiBackdrop.FadeOutSeconds };
    }

    /// <summary>What there is besides the box.</summary>
    public void SetMoney(int coins, int gems)
    {
        money.Text = $"+{coins}";
        this.gems.Text = $"+{gems}";
    }

    /// <summary>In the box.</summary>
    public void SetMoneyGift(int value)
    {
        // Only remembered here. The container stays hidden until ActivateGiftView finds the box
        // open.
        giftType = GiftType.Money;
        moneyGiftLabel.Text = $"+{value}";
    }

    /// <summary>A look in the box, and the element that it belongs to.</summary>
    public void SetGiftIcons(Sprite? elementIcon, Sprite? itemIcon)
    {
        // Either picture may be null: it is then set as it is, and nothing is asked for ahead.
        giftType = GiftType.Customization;
        element.Sprite = elementIcon;
        item.Sprite = itemIcon;
        // they are made while the box waits
        elementIcon?.Picture.Ask();
        itemIcon?.Picture.Ask();
    }

    /// <summary>A toy's item in the box; it has nothing to do with the player's level.</summary>
    public void SetGiftToys(Sprite slotIcon, Sprite? itemIcon)
    {
        giftType = GiftType.Toys;
        // The level's star and its rays give way to the toys' title, and a second backdrop sets
        // the screen apart from that of a level gift.
        levelGlow.Object.Active = false;
        levelContainer.Object.Active = false;
        toysTitle.Object.Active = true;
        toysBackdrop.Object.Active = true;
        toysGistSlot.Sprite = slotIcon;
        toysGistInventory.Sprite = itemIcon;
        itemIcon?.Picture.Ask();
    }

    /// <summary>Shows what was in the box, if it is open by then.</summary>
    public void ActivateGiftView(float delay) => activateGiftViewTimer = new KAVRO_Timer().Wait(delay);

    public void ActivateGiftView()
    {
        // A wait that ends before the box is open shows nothing and isn't repeated here. That is
        // why the owner arms another after the burst, as ModuleCustomizationGift does on a click.
        if (!controllerGiftBox.IfExplosion())
            return;
        // The three comparisons exclude each other, so at most one container is active, and one
        // left from another type is hidden.
        moneyGift.Object.Active = giftType == GiftType.Money;
        giftContainer.Object.Active = giftType == GiftType.Customization;
        toysGistContainer.Object.Active = giftType == GiftType.Toys;
    }

    public void ActivateExplosion()
    {
        // Has no check of its own for a box that is already open; the caller asks
        // IfGiftExplosionState first.
        controllerGiftBox.ActivateExplosion();
        ManagerMusic.Play(MusicType.box_open);
    }

    public bool IfGiftExplosionState() => controllerGiftBox.IfExplosion();

    protected override void FixedUpdateInherit()
    {
        // Runs on until the wait is over, and without a wait goes no further.
        if (!KAVRO_Timer.IfRunOut(ref activateGiftViewTimer))
            return;
        ActivateGiftView();
    }

    protected override void UpdateInherit()
    {
        // Multiplied by the frame's time, so that the rays turn equally fast at any frame rate.
        levelGlow.LocalRotation *= Turn.Euler(0, 0, GlowSpeed * Clock.Delta);
        var scale = levelContainer.LocalScale.X;
        if (levelAttractAttention)
        {
            // Math.Min makes the last step land exactly on PulseScale, and the equality test below
            // relies on that. From 1.195, a frame of 0.02 s would give 1.202, which is cut to 1.2:
            // growing ends and shrinking begins.
            scale = Math.Min(scale + PulseSpeed * Clock.Delta, PulseScale);
            levelAttractAttention = scale < PulseScale;
            levelNormalize = scale == PulseScale;
        }
        else if (levelNormalize)
        {
            // Cut off at 1 in the same way, which lowers the last flag and ends the pulse.
            scale = Math.Max(scale - PulseSpeed * Clock.Delta, 1);
            levelNormalize = scale > 1;
        }
        levelContainer.LocalScale = new(scale);
    }

    // --- how it looks

    static readonly Machine content = Machine.Loop("GiftContent", new("Pop", 0.75f,
        new Track("", Channel.Scale,
            new(0, Vector3.Zero),
            new(0.2f, new(1.2f, 1.1f, 1)),
            new(0.38f, new(0.93f, 1.06f, 1)),
            new(0.55f, new(1.04f, 0.98f, 1)),
            new(0.75f, Vector3.One))));

    /// <summary>
    /// The tracks find their target by name, so "Jump" must match the child rectangle in Build. The
    /// dog is up at 0.25 s, lands at 0.5 s and squashes just after, at 0.54 s. First and last keys
    /// are equal in both tracks, so the loop has no visible seam.
    /// </summary>
    static readonly Machine hops = Machine.Loop("GiftDog", new("Hops", 0.9f,
        new Track("Jump", Channel.Place,
            new(0, default, Ease.Out),
            new(0.25f, new(0, 46, 0), Ease.In),
            new(0.5f, default),
            new(0.9f, default)),
        new Track("Jump", Channel.Scale,
            new(0, new(1.05f, 0.94f, 1)),
            new(0.12f, new(0.98f, 1.03f, 1)),
            new(0.42f, Vector3.One),
            new(0.54f, new(1.06f, 0.93f, 1)),
            new(0.7f, Vector3.One),
            new(0.9f, new(1.05f, 0.94f, 1)))) { Loops = true });

    /// <summary>
    /// The runtime runs this before other code of the assembly's module is used, so Build is known
    /// to LinkPanel without anyone calling it.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>
    /// Fields are assigned in the middle of the tree, so a part that is moved or removed must keep
    /// its assignment, or the methods above meet an empty field. The dog's picture has its pivot at
    /// the bottom edge, so the squash of its hop keeps the feet in place. The button is a
    /// colourless image over the box, there only to take taps.
    /// </summary>
    public static PanelLevelUpGift Build()
    {
        var panel = new PanelLevelUpGift();
        _ = new UiRect("PanelLevelUpGift")
        {
            panel,
            new UiGroup(),
            new Animator(UiBackdrop.Fades),
            new UiBackdrop(Palette.Violet),
            // two gifts in a row don't look like one
            (panel.toysBackdrop = new UiBackdrop(Palette.Gem)),
            new UiSign(Roadside.Podium, 0, -530, 820),
            (panel.levelGlow = new UiRect("levelGlow", 0, 650, 1150, 1150) { new UiImage(Signs.Rays) { Colour = Palette.Sun.WithAlpha(0.9f) } }),
            (panel.levelContainer = new UiRect("levelContainer", 0, 650, 380, 380)
            {
                new UiImage(Signs.Large(Signs.Star, 380)),
                new UiRect(panel.level = new("1", 170), 0, -14, 260, 200),
            }),
            (panel.toysTitle = new UiRect("toysTitle", 0, 560, 800, 110)
            {
                new UiSign(Signs.Large(ToySigns.Teddy, 300), 0, 190, 300),
                new UiRect("Ribbon", 0, 0, 800, 110) { new UiImage(Plates.Ribbon(Palette.Orange)) },
                new UiRect("Text", 0, 6, 600, 100) { new UiLabel("For your toys!", 62, 0) },
            }),
            new UiRect("Money", 0, 410, 460, 110)
            {
                new UiImage(Plates.Counter(Palette.Plate)),
                new UiSign(Signs.Coin, -160, 0, 92), new UiRect(panel.money = UiLabel.Ink("", 66), -55, 2, 130, 90),
                new UiSign(Signs.Gem, 60, 0, 92), new UiRect(panel.gems = UiLabel.Ink("", 66), 155, 2, 100, 90),
            },
            new UiRect("Dog", 0, -440, 0, 0)
            {
                new Animator(hops),
                new UiRect("Jump", 0, 0, 0, 0) { new UiRect("Picture", 0, 0, 665, 770) { (panel.dog = new()) }.PivotAt(0.5f, 0) },
            },
            ControllerGiftBox.Build(panel.controllerGiftBox = new(), 0, -480),
            (panel.moneyGift = new UiRect("moneyGift", 0, -260, 420, 420)
            {
                new Animator(content),
                new UiSign(Signs.Large(Signs.CoinPiles[1], 520), 0, -10, 520),
                new UiRect(panel.moneyGiftLabel = new("", 120), 0, 330, 400, 150),
            }),
            (panel.giftContainer = new UiRect("giftContainer", 0, -260, 520, 520)
            {
                new Animator(content),
                new UiImage(Plates.Board(Palette.Coin)),
                new UiRect("item", 0, 0, 430, 430) { (panel.item = new(null)) },
                new UiRect("Element", -245, 235, 170, 170)
                {
                    new UiImage(Plates.Round(Palette.Plate)),
                    new UiRect("element", 0, 0, 124, 124) { (panel.element = new(null)) },
                },
            }),
            (panel.toysGistContainer = new UiRect("toysGistContainer", 0, -250, 420, 420)
            {
                new Animator(content),
                new UiRect("Rays", 0, 0, 1000, 1000) { new UiImage(Signs.Rays) { Colour = Palette.Sun }, new Animator(PanelMotions.Spin) },
                new UiRect(panel.toysGistSlot = new(), 0, 0, 400, 400),
                new UiRect(panel.toysGistInventory = new(), 0, 0, 340, 340),
            }),
            new UiRect(panel.buttonGift = new(), 0, -290, 560, 560) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } },
        }.Stretch();
        return panel;
    }
}
