/*
 * Drives the small hopping game by opening its scene, dismissing the tutorial and stepping frames,
 * then reading positions, labels and events. Two tests need less: the menu bar is put into the
 * world by itself, and the helper test adds a bare node beside the running scene. Input and game
 * state change only between steps, so each test first sets a tilt or calls a method, then lets
 * frames pass, then asserts.
 */
using KAVRO.Framework;
using KAVRO.MiniGames.JumpUp;
using KAVRO.MiniGames.Menus;
using KAVRO.Workshop;

namespace KAVRO.Tests.MiniGames;

public class JumpUpTests : WorldTest
{
    static Quibby_GameManager Game => Quibby_ObjectReferences.gameManager!;
    static HopperBody Hopper => World.Find<HopperBody>()!;

    /// <summary>
    /// Call this before using Game or Hopper. The tutorial is looked up only after two frames of
    /// the new scene, and a missing one ends the test with a null reference.
    /// </summary>
    static void Begin()
    {
        Scenes.Open("Hopwick");
        Frames(2);
        World.Find<Quibby_TutorialController>()!.OnClick();
    }

    /// <summary>
    /// Hidden labels are searched too, and the first with that name wins. A name that matches
    /// nothing throws instead of returning an empty text.
    /// </summary>
    static string Text(string label) => World.All<UiText>(inactive: true).Find(text => text.Node.Name == label)!.Text;

    [Fact]
    public void The_hopper_keeps_to_the_field_heeds_only_a_real_tilt_and_falls_no_faster_than_ten()
    {
        Begin();
        Input.Tilt = 0.09f;
        Seconds(1);
        Assert.Equal(0, Hopper.Node.Position.X);
        Input.Tilt = -0.5f;
        // Falling is a negative velocity, so the smallest value seen is the greatest falling
        // speed. Comparing exactly with -10 and -4.2 shows that speed and position are held at
        // their limits.
        var fastest = 0f;
        for (var frame = 0; frame < 300; frame++)
        {
            Frames(1);
            fastest = Math.Min(fastest, Hopper.Velocity);
        }
        Assert.Equal((-4.2f, -10), (Hopper.Node.Position.X, fastest));
    }

    [Fact]
    public void It_passes_a_platform_from_below_and_then_bounces_on_it_again_and_again()
    {
        Begin();
        // Sorted from the bottom up, the lowest platform goes to x 0 and the others to 4, out of
        // the way of a hopper that gets no tilt.
        var platforms = World.All<Quibby_CollisionPlatform>().OrderBy(platform => platform.Node.Position.Y).ToList();
        for (var i = 0; i < platforms.Count; i++)
            platforms[i].Node.Position = platforms[i].Node.Position with { X = i == 0 ? 0 : 4 };
        List<string> landings = [];
        Hopper.Landed += box => landings.Add(box.Node.Name);
        Seconds(5);
        Assert.Equal(["Floor", "Platform", "Platform", "Platform"], landings);
    }

    [Fact]
    public void The_bonus_counts_with_the_coins_and_a_coin_that_lapses_pays_nothing()
    {
        Begin();
        // The coin is made to lapse rather than being collected, and the total is read only after
        // it has gone, so any pay for it would already be in that number.
        var coin = World.All<Quibby_Coin>()[^1];
        coin.GetCoinAnimation().DestroyOnTimeCoin();
        Seconds(0.9);
        Assert.False(coin.Alive());
        var coins = int.Parse(Text("coinsLabel"));
        Game.Bonus();
        Game.Bonus();
        Game.TotalNumberOfCoins();
        Assert.Equal(("Bonus + 30", $"{30 + coins}"), (Text("countBonusLabel"), Text("countMoneyLabel")));
    }

    [Fact]
    public void The_small_helpers_load_keep_and_pulse_their_pictures()
    {
        Begin();
        // The sprite is read with no frame in between, so the loader must have set it by the time
        // the node is in the world.
        var node = World.Add(new SceneNode("Thing") { new MG_SpriteLoader("WishIcons/Sleep") });
        var sprite = node.Object.Get<SpriteRenderer>()!.Sprite!;
        var settings = Quibby_ObjectReferences.gameManagerSettings!;
        settings.AddSpriteToList(sprite);
        Assert.Equal((sprite, null), (settings.GetSpriteByName(sprite.Name), settings.GetSpriteByName("Other")));

        // Asked twice for the same object, the pulse must still bring the scale to 0.8 after one
        // second.
        MG_ObjectReferences.commonSettings!.AddTweenScale(node.Object);
        MG_ObjectReferences.commonSettings.AddTweenScale(node.Object);
        Seconds(1);
        Assert.Equal(0.8f, node.LocalScale.X, 0.01f);
    }

    /// <summary>
    /// An end of 1.4 stops at 1 and an end of -0.2 at 0. A start of 0.9 above an end of 0.5 drops
    /// to 0.5 within a frame or so. The two extra frames would reveal a second call of the finish
    /// action.
    /// </summary>
    [Theory]
    [InlineData(0, 1.4f, 1, 60)]
    [InlineData(0, -0.2f, 0, 1)]
    [InlineData(0.9f, 0.5f, 0.5f, 1)]
    public void A_menus_bar_ends_exactly_where_it_may_and_tells_once(float start, float end, float reached, int frames)
    {
        var image = new UiImage(Plates.BarBack);
        var bar = new ControllerProgressbar(image);
        World.Add(new UiRect("Bar") { bar, image });
        var told = 0;
        bar.OnFillFinishAction += _ => told++;
        bar.ActivateFill(start, new() { endFillAmount = end });
        Frames(frames + 2);
        Assert.Equal((reached, 1), (bar.GetFillAmount(), told));
    }
}
