/*
 * Sets up a scene in which effects can be tried by hand. The module initializer registers it, and
 * the scene's builder has PanelEffects.Build lay out counters and one button for each effect. Once
 * enabled, the panel ties the buttons to Show, which reads from a button's name what to start.
 * Effects that fly to a counter raise it through Count.
 */
using System.Runtime.CompilerServices;
using KAVRO.Framework;
using KAVRO.Services;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>A board with a button for each effect, and marks for those that fly.</summary>
sealed class EffectsBoard : GameEngineBase
{
    /// <summary>
    /// Runs by itself when the assembly is first used, so nobody has to call it. The scene is built
    /// only when the registered function is called.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => Scenes.Register(nameof(EffectsBoard), () => SceneBuilder.Scene(
        new EffectsBoard(), [new CanvasNode(new GalleryCanvas()) { PanelEffects.Build() }],
        new("Scene") { SceneBuilder.MainCamera(new() { Sky = Palette.Blue.Top, FieldOfView = 40 }, new(0, 0, -20)) }));

    protected override void InitializeInherit()
    {
        GetSelector().Panel<PanelEffects>().Enable();
        GetSelector().GetManager<ManagerScreenTouchEffect>();
    }
}

sealed class PanelEffects : PanelBase
{
    /// <summary>
    /// Build fills these fields while it lays out the nodes, before InitializeInherit and Show use
    /// them.
    /// </summary>
    [Set] ButtonControllerScalable buttonBreak = null!;
    [Set] ButtonControllerScalable buttonCoins = null!;
    [Set] ButtonControllerScalable buttonGems = null!;
    [Set] ButtonControllerScalable buttonStars = null!;
    [Set] UiText textCoins = null!;
    [Set] UiText textGems = null!;
    [Set] UiText textStars = null!;
    [Set] UiRect coin = null!;
    [Set] UiRect gem = null!;
    [Set] UiRect star = null!;
    [Set] UiRect buttons = null!;
    /// <summary>
    /// The true sums; the texts only show them. A text without an entry counts as 0, which agrees
    /// with the "0" that Build writes.
    /// </summary>
    readonly Dictionary<UiText, int> counts = [];

    public static UiRect Build()
    {
        var panel = new PanelEffects();
        UiCounter
            coins = new(panel.buttonCoins = new(), Signs.Coin, panel.textCoins = UiLabel.Ink("0", 58), 165, -90, 260),
            gems = new(panel.buttonGems = new(), Signs.Gem, panel.textGems = UiLabel.Ink("0", 58), 445, -90, 260),
            stars = new(panel.buttonStars = new(), Signs.Star, panel.textStars = UiLabel.Ink("0", 58), 725, -90, 260);
        // The icons of the counters are the goals that flying effects head for.
        panel.coin = coins.Icon;
        panel.gem = gems.Icon;
        panel.star = stars.Icon;
        panel.buttons = new("Buttons", 0, 430, 1040, 800) { new UiGrid { Columns = 6, Cell = new(164, 104), Gap = new(8) } };
        panel.buttons.Anchor(0.5f, 0);
        // The first value of the enum gets no button. Colours follow the order of the enum: from
        // ToyHitEffect1 on they are orange.
        foreach (var effect in Enum.GetValues<TEffect>().Skip(1))
            panel.buttons.Add(Button($"{effect}", effect < TEffect.ToyHitEffect1 ? Palette.Go : Palette.Orange));
        foreach (var effect in Enum.GetValues<TSpriteAnimation>())
            panel.buttons.Add(Button($"{effect}", Palette.Violet));
        return new UiRect("PanelEffects")
        {
            panel, coins.Anchor(0, 1), gems.Anchor(0, 1), stars.Anchor(0, 1), panel.buttons,
            new UiButton(panel.buttonBreak = new(), -100, -90, 130, Palette.Violet, Signs.Advert).Anchor(1, 1),
        }.Stretch();
    }

    /// <summary>
    /// The full name of the effect goes to the button, because Show parses it back. Only the label
    /// is shortened: ToyHitEffect1 reads "Hit 1", and ToyHitAOE_DeathSmog reads "DeathSmog".
    /// </summary>
    static UiButton Button(string effect, (Colour, Colour) colours) => new(new ButtonControllerScalable(), 0, 0, 164, 104, colours, effect)
    {
        new UiRect("Name") { new UiText(effect.Replace("ToyHit", "").Replace("Effect", "Hit ").Replace("AOE_", "").Replace("Explosion", ""), 30) }.Stretch(12),
    };

    protected override void InitializeInherit()
    {
        // Coins are counted only for an advert that was finished; another outcome changes nothing.
        buttonBreak.OnClickAction += _ => GameEngineBase.ManagerGlobal<ManagerAd>().ShowAd(SettingsAd.ShowAdAction.QuestWatchTv, (_, state) =>
        {
            if (state == ManagerAd.ShowAdState.Finished)
                Count(textCoins, 50);
        });
        // Looks only below the grid, so the counters and the advert button don't reach Show, where
        // their names would have to be those of effects.
        foreach (var button in buttons.Object.AllBelow<ButtonController>())
            button.OnClickAction += _ => Show(button.Rect);
    }

    /// <summary>
    /// Stores the new sum and shows it in one step.
    /// </summary>
    void Count(UiText text, int amount) => text.Text = $"{counts[text] = counts.GetValueOrDefault(text) + amount}";

    void Show(UiRect button)
    {
        // Sprite animations are tried first, so a name found in both enums would start the
        // animation. A name found in neither makes Enum.Parse below throw.
        if (Enum.TryParse<TSpriteAnimation>(button.Name, out var flipBook))
        {
            var effect = GetSelector().GetManager<ManagerEffectsSpritesAnimation>().GetControllerEffectsUi(flipBook);
            effect.SetLocalPosition(new(0, 330, 0)).SetLocalScale(new(5)).SetDestroyOnFinalSpriteShownAction(true);
            return;
        }
        var effects = GetSelector().GetManager<ManagerEffects>();
        switch (Enum.Parse<TEffect>(button.Name))
        {
            case TEffect.CoinsAdd: Fly(TEffect.CoinsAdd, coin, textCoins); break;
            case TEffect.GemsAdd: Fly(TEffect.GemsAdd, gem, textGems); break;
            case TEffect.ExpAdd: Fly(TEffect.ExpAdd, star, textStars); break;
            // Gets two goals, coin and star, and no callback, so the counters stay as they are.
            case TEffect.ExpAdd2:
                ((ControllerEffectExpAdd2)effects.CreateEffect(TEffect.ExpAdd2, default)!).Activate(button, [coin, star]);
                break;
            case TEffect.NewItemOpened:
                var opened = (ControllerEffectNewItemOpened)effects.CreateEffect(TEffect.NewItemOpened, new(0, 330, 0))!;
                opened.SetGlowDotScale(260);
                opened.Destroy(2);
                break;
            case TEffect.GameWin:
                var cannon = effects.CreateEffect(TEffect.GameWin, new(4.5f, 2, 0))!;
                cannon.Node.LocalEuler = new(0, -90, 0);
                cannon.Node.LocalScale = new(2);
                cannon.Destroy(4);
                break;
            // Whatever has no case of its own is shown as a hit in the scene.
            case var inScene:
                var hit = effects.CreateEffect(inScene, new(0, 2.5f, 0))!;
                // The smaller scale goes by a range of the enum: a value put between DeathSmog and
                // HealRay gets it too.
                hit.Node.LocalScale = new(inScene is >= TEffect.ToyHitAOE_DeathSmog and <= TEffect.ToyHitAOE_HealRay ? 0.6f : 2);
                hit.Destroy(2);
                break;
        }

        // Sends five marks, alternately up and down, with delays from 0 to 0.6 in steps of 0.15.
        // Each callback counts 10, so one press adds 50.
        void Fly(TEffect kind, UiRect goal, UiText text)
        {
            for (var i = 0; i < 5; i++)
            {
                var effect = effects.CreateEffect(kind, default)!;
                // Resetting the transform puts the mark on the pressed button, from where it sets
                // out; the position given at creation doesn't matter.
                effect.SetParent(button, resetTransform: true, worldPositionStays: false);
                effect.ActivateMoveToTarget(i % 2 == 0 ? ControllerEffectBase.MoveToType.Up : ControllerEffectBase.MoveToType.Down,
                    goal, default, 0.5f, i * 0.15f, _ => Count(text, 10));
            }
        }
    }
}
