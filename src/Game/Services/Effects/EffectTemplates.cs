/*
 * Builds the template of each TEffect but None. Register runs as the module loads and files a
 * builder under the path that RepositoryManagerEffects later asks for; Build then picks the method
 * that puts the nodes together. Effects of the interface hang on a UiRect and the others on a
 * SceneNode, and by that ManagerEffects chooses their container. The builders return the
 * controller and not the root, which is reached through the controller's Node.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Services;

/// <summary>How the particle effects are put together. Their looks are recipes of the workshop, by the same names.</summary>
static class EffectTemplates
{
    [ModuleInitializer]
    internal static void Register()
    {
        foreach (var tEffect in Enum.GetValues<TEffect>())
            if (tEffect != TEffect.None)
                Resources.Register(RepositoryManagerEffects.GetParticlePath(tEffect), () => Template.Of(() => Build(tEffect)));
    }

    /// <summary>
    /// GameWin and the ToyHit effects take the last case, so a new member without a case of its own
    /// needs a class named ControllerEffect plus its name.
    /// </summary>
    static ControllerEffectBase Build(TEffect tEffect) => tEffect switch
    {
        TEffect.CoinsAdd => Flying(new ControllerEffectCoinsAdd(), Signs.Coin, tEffect),
        TEffect.GemsAdd => Flying(new ControllerEffectGemsAdd(), Signs.Gem, tEffect),
        TEffect.ExpAdd => Flying(new ControllerEffectExpAdd(), Signs.Star, tEffect),
        TEffect.ExpAdd2 => Star(),
        TEffect.NewItemOpened => NewItemOpened(),
        _ => InScene(tEffect),
    };

    static ControllerEffectBase InScene(TEffect tEffect)
    {
        // The class is found by name: GameWin gives KAVRO.Services.ControllerEffectGameWin. A
        // missing class throws here.
        var effect = (ControllerEffectBase)Activator.CreateInstance(Type.GetType($"{typeof(ControllerEffectBase).Namespace}.ControllerEffect{tEffect}", throwOnError: true)!)!;
        var node = new SceneNode($"{tEffect}") { effect };
        // a burst stands out towards the eye, clear of the floor and of the toy that it hits
        var ahead = tEffect is >= TEffect.ToyHitAOE_DeathSmog and <= TEffect.ToyHitAOE_HealRay ? Vector3.Zero : new(0, 1.4f, -1.3f);
        // explosions are shown twice as large as blows, and mustn't hide the whole team
        var scale = tEffect >= TEffect.ToyHitDiabolicExplosion ? 0.5f : 1;
        foreach (var recipe in Bursts.Get($"{tEffect}")!)
            node.Add(new SceneNode("Particles", ahead.X, ahead.Y, ahead.Z) { new Particles(recipe) { Scale = scale } });
        return effect;
    }

    static UiRect OnCanvas(string name, string effect)
    {
        var node = new UiRect(name);
        foreach (var recipe in Bursts.Get(effect)!)
            node.Add(new UiRect("Particles") { new Particles(recipe) });
        return node;
    }

    static ControllerEffectAdd Flying(ControllerEffectAdd effect, Sprite sign, TEffect tEffect)
    {
        // The animator scales the node named Sign alone. Landing is a branch of its own, so that
        // ControllerEffectAdd can keep it inactive until Destroy turns it on.
        _ = new UiRect($"{tEffect}")
        {
            effect,
            (effect.animator = new(flying)),
            OnCanvas("Glitter", $"{tEffect}"),
            new UiRect("Sign") { new UiSign(sign, 0, 0, 96) },
            (effect.landing = OnCanvas("Landing", "Landing")),
        };
        return effect;
    }

    /// <summary>Pops up; goes in a wink, for what it stands for is counted already.</summary>
    static readonly Machine flying = Popping("EffectAdd", "Show", shrink: 0.2f);

    /// <summary>
    /// The first state is Idle because ControllerEffectExpAdd2 plays that name; the shrinking takes
    /// 0.5 seconds, well within the 2 of its FadeSeconds.
    /// </summary>
    static readonly Machine star = Popping("EffectExpAdd2", "Idle", shrink: 0.5f);

    /// <summary>
    /// Sign grows from nothing to full size in 0.25 seconds, and ActionHide shrinks it to nothing
    /// again. State, trigger and node are matched by their names, so a change here must be made in
    /// the controllers and builders too.
    /// </summary>
    static Machine Popping(string name, string shown, float shrink) => new(name, triggers: ["ActionHide"], layers:
    [
        new(
        [
            new(shown, new Clip(shown, 0.25f, new Track("Sign", Channel.Scale, new(0, Vector3.Zero, Ease.Back), new(0.25f, Vector3.One)))),
            new("Hide", new Clip("Hide", shrink, new Track("Sign", Channel.Scale, new(0, Vector3.One), new(shrink, Vector3.Zero)))),
        ],
        [
            new(shown, "Hide", "ActionHide"),
        ]),
    ]);

    static ControllerEffectExpAdd2 Star()
    {
        // The background gets a node of its own inside Sign: the animator scales Sign and SetScale
        // the background, and on one node each would overwrite the other.
        var effect = new ControllerEffectExpAdd2();
        _ = new UiRect("ExpAdd2")
        {
            effect,
            (effect.animator = new(star)),
            (effect.trail = OnCanvas("Trail", "ExpAdd2")),
            new UiRect("Sign") { new UiRect(effect.background = new(Signs.Star), 0, 0, 110, 110) },
        };
        // Must follow the nodes above, as effect.trail is assigned while they are built.
        effect.trail.Add(effect.ribbon = new()
        {
            Sprite = Motes.Comet,
            Width = 64,
            Life = 0.3f,
            Leap = 80,
            Colours = [Palette.Coin.Top.WithAlpha(0.9f), Palette.Orange.Top.WithAlpha(0)],
        });
        return effect;
    }

    static ControllerEffectNewItemOpened NewItemOpened()
    {
        var effect = new ControllerEffectNewItemOpened();
        var node = OnCanvas("NewItemOpened", "NewItemOpened");
        node.Add(effect);
        // OnCanvas puts each recipe on a child, so the search goes below the node; without a
        // recipe there would be no glowDot.
        effect.glowDot = node.Object.GetBelow<Particles>(inactive: true)!;
        return effect;
    }
}
