using KAVRO.Framework;
using KAVRO.MiniGames.FruitTap;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>Smashes the fruit that he has seen longest, where it will be, unless a tomato will be there too.</summary>
[Skill(SkillLayer.Game)]
sealed class FruitSkill : Skill
{
    /// <summary>In the scene's units: a tomato's box, and a little for the hand.</summary>
    const float Berth = 1.2f;

    /// <summary>Pixels that he keeps away from the screen's edges, and from the corner of the pause button.</summary>
    const float Margin = 30;
    const float Corner = 220;

    readonly List<ControllerFruitBase> seen = [];
    ControllerFruitBase? lastTapped;

    public override bool IsRunning => Scenes.Current == $"{TGame.Crushwick}" && !Scenes.IsLoading
        && World.Find<SocMain>() != null && !GamesBoardSkill.IsOver;

    public override void Play()
    {
        var flying = Eyes.All<ControllerFruitBase>().FindAll(fruit => fruit.IfShown() && !fruit.IfPaused() && fruit.Node.LocalScale.X == 1);
        seen.RemoveAll(fruit => !flying.Contains(fruit));
        seen.AddRange([.. flying.Except(seen)]);
        var tomatoes = Hands.IsCareless ? [] : flying.FindAll(fruit => fruit.GetTFruit() == TFruit.Tomato);
        var target = seen.Find(fruit => fruit != lastTapped && InReach(Eyes.PixelOf(Ahead(fruit)))
            && !tomatoes.Exists(tomato => Overlap(Ahead(tomato), Ahead(fruit))));
        // one that he has missed gets another try, once he can know of it
        lastTapped = target;
        if (target != null)
            Hands.Tap(Eyes.PixelOf(Ahead(target)));
    }

    public override void Leave() => Hands.Press(KeyName.Escape);

    Vector3 Ahead(ControllerFruitBase fruit) => fruit.Node.Position + fruit.Velocity * Hands.Delay;

    static bool Overlap(Vector3 one, Vector3 other) => MathF.Abs(one.X - other.X) < Berth && MathF.Abs(one.Y - other.Y) < Berth;

    static bool InReach(Vector2 pixel) =>
        pixel.X > Margin && pixel.X < Screen.Width - Margin && pixel.Y > Margin && pixel.Y < Screen.Height - Margin
        && (pixel.X > Corner || pixel.Y < Screen.Height - Corner);

    static List<ControllerFruitBase> Flying() => World.All<ControllerFruitBase>().FindAll(fruit => fruit.IfShown());

    [Number("fruits")]
    static int Fruits() => Flying().Count;

    /// <summary>Changes whenever a fruit moves.</summary>
    [Number("fruitPlaces")]
    static int FruitPlaces() => Flying().Sum(fruit => (int)(1000 * (fruit.Node.Position.X + 3 * fruit.Node.Position.Y)));

    /// <summary>Has the level that the last garden needs, and none behind him.</summary>
    [Prepared("gardener")]
    static void Gardener(SelectorForSettings stores)
    {
        Players.Level20(stores);
        stores.GetSettings<SettingsLevel>().SetCurrentLevel(30);
    }

    /// <summary>What the points so far are worth.</summary>
    [Number("fruitCoins")]
    static int FruitCoins() => Math.Min(35, World.Find<PanelGamesMainHorizontal>()!.GetPoints() * 32 / 100);
}
