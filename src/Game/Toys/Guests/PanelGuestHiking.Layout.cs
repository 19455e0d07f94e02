/*
 * Builds the map on which the pet hops towards a neighbour. Build lays out the map, plants, houses
 * and pet once, without a selector, so the face has no picture yet. ShowWay supplies it, moves the
 * rays to the goal and fades the panel in. Pictures makes a panel and a face ahead of time for the
 * board.
 */
using System.Runtime.CompilerServices;
using KAVRO.Customization;

namespace KAVRO.Toys;

partial class PanelGuestHiking
{
    /// <summary>
    /// Rises to 46 by 0.17 and is down again at 0.34. Place and scale both end as they began,
    /// squashed to 1.1 by 0.88, so the loop has no visible jump.
    /// </summary>
    static readonly Machine hop = Machine.Loop("Hop",
        new("Hop", 0.34f,
            new("", Channel.Place,
                new(0, default, Ease.Out),
                new(0.17f, new(0, 46, 0), Ease.In),
                new(0.34f, default)),
            new("", Channel.Scale,
                new(0, new(1.1f, 0.88f, 1)),
                new(0.12f, new(0.96f, 1.05f, 1)),
                new(0.28f, Vector3.One),
                new(0.34f, new(1.1f, 0.88f, 1))))
        {
            Loops = true,
        });

    /// <summary>From back to front.</summary>
    static readonly (Sprite Plant, float X, float Y)[] plants =
    [
        (Flora.Trees[5], -470, 760), (Flora.Trees[4], 470, 780), (Flora.Trees[0], -330, 690), (Flora.Trees[6], 330, 660),
        (Flora.Trees[5], 470, 540), (Flora.Trees[4], -460, 470), (Flora.Bushes[0], 190, 770), (Flora.Flowers[0], -200, 790),
        (Flora.Trees[7], -150, 170), (Flora.Flowers[1], 130, 250), (Flora.Trees[1], 170, 110), (Flora.Bushes[1], 500, -130),
        (Flora.Trees[4], 330, -250), (Flora.Flowers[2], 250, -330), (Flora.Trees[5], 500, -370), (Flora.Bushes[2], -500, -480),
        (Flora.Flowers[0], 10, -500), (Flora.Trees[2], 10, -660), (Flora.Trees[6], 490, -860), (Flora.Trees[4], -480, -900),
        (Flora.Flowers[1], -150, -880), (Flora.Bushes[0], 170, -890),
    ];

    [Set] Animator animator;
    [Set] UiImage face;
    [Set] UiRect goalRays;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>For the board: they are made while the pet runs to the gate.</summary>
    public static Preload Pictures(SelectorBase selector) => new() { Build(), Face(selector) };

    /// <summary>
    /// Drawn from the pet's present look, so ask again after the look may have changed.
    /// </summary>
    static Sprite Face(SelectorBase selector) => Neighbourhood.Face(selector.GetSettings<SettingsCustomizationPlayer>().GetLook());

    static PanelGuestHiking Build()
    {
        var panel = new PanelGuestHiking();
        var map = new UiRect("Container", 0, 0, 1080, 1920)
        {
            new UiGroup(),
            new UiImage(Neighbourhood.Map),
            (panel.goalRays = new("goalRays", 0, 0, 520, 520) { new UiImage(Signs.Rays), new Animator(PanelMotions.Spin) }),
        };
        // Added in the order of the table, which decides what overlaps what; each is sized by its
        // own picture, 5% over its height.
        foreach (var (plant, x, y) in plants)
            map.Add(new UiSign(plant, x, y, plant.Size.Y * 1.05f));
        // The pet's home is put in front, so it takes Houses[0] and the first neighbour Houses[1].
        // Zip stops at the shorter list, so a neighbour without a house picture would be missing
        // from the map.
        foreach (var (place, house) in Neighbourhood.Neighbours.Prepend(Neighbourhood.Home).Zip(Neighbourhood.Houses))
            map.Add(new UiSign(house, place.X, place.Y, 330));
        // Added after plants and houses, so that the pet is drawn over them.
        map.Add(new UiRect(panel.player = new(), 0, 0)
        {
            new UiRect("Shadow", 0, -76, 190, 60) { new UiImage(Signs.Glow) { Colour = Palette.Outline.WithAlpha(0.7f) } },
            new UiRect("Hop", 0, -50)
            {
                new Animator(hop),
                new UiRect(panel.face = new(), 0, 100, 220, 200),
                new UiSign(Neighbourhood.Collar, 0, -6, 150),
            },
        });
        // The result can be dropped because the panel is itself part of this tree and leads to it.
        // The clear image catches taps that would otherwise reach what lies behind.
        _ = new UiRect("PanelGuestHiking")
        {
            panel,
            (panel.animator = new(PanelMotions.Fade)),
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            map,
        }.Stretch();
        return panel;
    }

    /// <summary>
    /// The face is taken anew here, as the panel may have been built before the look was changed.
    /// The rays go 50 above the goal: for (100, 200) they stand at (100, 250).
    /// </summary>
    void ShowWay(Vector2 goal)
    {
        face.Sprite = Face(GetSelector());
        goalRays.AnchoredPosition = goal + new Vector2(0, 50);
        animator.SetShown(true);
    }
}
