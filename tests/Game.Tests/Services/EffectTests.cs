/*
 * Flies effects about a small panel holding two rectangles and checks their place, size and the
 * moment they switch off. The constructor opens the scene anew for each test. A test asks the
 * manager for an effect by its kind, starts it, plays frames and looks at its node. Time passes
 * only as frames are played, 60 to the second, so a moment is pinned down by one check just before
 * it and one just after.
 */
using KAVRO.Services;
using KAVRO.Tests.Framework;
using static KAVRO.Services.ControllerEffectBase;

namespace KAVRO.Tests.Services;

public class EffectTests : SceneTest
{
    readonly UiRect coins = new("Coins", -300, 700, 80, 80);
    readonly UiRect stars = new UiRect("Stars", -100, -100, 80, 80).Anchor(1, 1);
    readonly TestEngine engine;
    readonly ManagerEffects effects;

    public EffectTests()
    {
        engine = OpenScene(panel: new("Panel", 0, 0, 1080, 1920) { coins, stars });
        effects = engine.Manager<ManagerEffects>();
    }

    [Theory]
    [InlineData(MoveToType.Up, 0.5f)]
    [InlineData(MoveToType.Down, 0.5f)]
    [InlineData(MoveToType.RandomWithoutScale, 1)]
    public void A_coin_flies_to_its_mark_and_ends_a_second_later(MoveToType type, float halfWay)
    {
        var coin = effects.CreateEffect(TEffect.CoinsAdd, new(200, -500, 0))!;
        ControllerEffectBase? arrived = null;
        coin.ActivateMoveToTarget(type, stars, new(5, 0), speed: 1, delay: 0.25f, it => arrived = it);
        // The delay takes 0.25 s, so here the coin is 0.25 s into its flight. It arrives within
        // the next 16 frames, which makes the flight about half a second long.
        Seconds(0.5);
        Assert.Equal(halfWay, coin.Node.LocalScale.X, 0.05f);
        Assert.Null(arrived);
        Seconds(0.27);
        Assert.Same(coin, arrived);
        Assert.True(Vector3.Distance(coin.Node.Position, stars.ToWorld(new(5, 0, 0))) < 0.01f);
        // 54 frames after the check of arrival the coin is still enabled, and after 12 more it is
        // not, which brackets the one second it stays.
        Seconds(0.9);
        Assert.True(coin.IfEnabled());
        Seconds(0.2);
        Assert.False(coin.IfEnabled());

        // the next one is the same object, as new
        coin.Node.LocalScale = new(0.1f);
        // The scale of 0.1 would live on in the reused object if CreateEffect didn't put it back
        // to one.
        Assert.Same(coin, effects.CreateEffect(TEffect.CoinsAdd, new(200, -500, 0)));
        Assert.Equal((new Vector2(200, -500), Vector3.One), (coin.Rect.AnchoredPosition, coin.Node.LocalScale));
    }

    [Fact]
    public void A_flight_without_a_way_to_its_end_is_given_up()
    {
        // With a speed of zero and no target the flight can't end by arriving, so only giving up,
        // with a warning, ends it.
        effects.CreateEffect(TEffect.GemsAdd, default)!.ActivateMoveToTarget(MoveToType.Up, null, default, speed: 0);
        Frames(1010);
        Assert.Contains("Circle Protector", Warnings);
    }

    [Fact]
    public void A_star_visits_its_targets_in_order()
    {
        var star = (ControllerEffectExpAdd2)effects.CreateEffect(TEffect.ExpAdd2, default)!;
        star.SetScale(0.35f);
        // There is one offset for two targets. The last stop has none, so the star must end near
        // the middle of the coins, not 40 to the side.
        star.Activate(coins, [stars, coins], [new(40, 0)]);
        Seconds(0.1);
        // The star becomes a child of the target it is bound for, so its parent tells which leg it
        // is on.
        Assert.Same(stars, star.Node.Parent);
        Seconds(1.5);
        Assert.Same(coins, star.Node.Parent);
        Assert.True(star.Rect.AnchoredPosition.Length() < 10);
        Seconds(2.1);
        Assert.False(star.IfEnabled());
    }

    [Fact]
    public void A_layer_is_given_back_and_what_is_no_effect_is_none()
    {
        var hit = effects.CreateEffect(TEffect.ToyHitSandExplosion, default)!;
        var particles = hit.Object.GetBelow<Particles>()!;
        hit.SetLayer("MagicFront");
        // A second layer is set over the first, so Destroy must go back to the layer from before
        // both, not to MagicFront.
        hit.SetLayer("UiEffects");
        Assert.Equal(SortingLayer.UiEffects, particles.SortingLayer);
        hit.Destroy();
        Assert.Equal(SortingLayer.Default, particles.SortingLayer);
        Assert.Null(effects.CreateEffect(TEffect.None, default));
        Assert.Null(effects.CreateEffect((TEffect)106, default));
        Assert.Empty(Warnings);
    }

    [Fact]
    public void Every_effect_has_a_class_of_its_own_and_something_to_show()
    {
        var kinds = Enum.GetValues<TEffect>().Skip(1).Select(kind => effects.CreateEffect(kind, default)!).ToArray();
        // Two kinds sharing a class would make the distinct count smaller than the number of
        // kinds.
        Assert.Equal(kinds.Length, kinds.Select(effect => effect.GetType()).Distinct().Count());
        Assert.All(kinds, effect => Assert.NotNull(effect.Object.GetBelow<Particles>()));
        var flipBooks = engine.Manager<ManagerEffectsSpritesAnimation>();
        foreach (var kind in Enum.GetValues<TSpriteAnimation>())
            Assert.NotNull(flipBooks.GetControllerEffects(kind).spriteRenderer.Sprite);
    }

    [Fact]
    public void A_finger_leaves_a_pair_of_small_things_each_quarter_of_a_second()
    {
        var touch = engine.Manager<ManagerScreenTouchEffect>();
        Input.PutButton(0, true, new(540, 960));
        // 59 frames leave time for pairs at about 0, 0.25, 0.5 and 0.75 s, hence eight things, and
        // stop short of a fifth pair.
        Seconds(0.99);
        Input.PutButton(0, false, new(540, 960));
        Frames(1);
        Assert.Equal(8, touch.GetControllersEnabledCount<ControllerScreenTouchEffect>());
        Assert.Equal(100, touch.GetControllersEnabled<ControllerScreenTouchEffect>()[7].Rect.AnchoredPosition.X, 0.01f);
        Seconds(1.8);
        Assert.Equal(4, touch.GetControllersEnabledCount<ControllerScreenTouchEffect>());
    }
}
