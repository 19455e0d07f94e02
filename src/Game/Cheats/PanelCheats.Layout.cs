/*
 * Lays out the cheat panel in code: three tab buttons on top and, below them, groups of rows with
 * a name, two arrow buttons and values. Register hands Build to LinkPanel, and Build makes the
 * panel, fills its fields while the tree is put together, then adds the rows. The rows come from
 * the needs and counters arrays, so a new entry there brings its own row, and Group sizes its
 * board by the same counts.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Cheats;

partial class PanelCheats
{
    const float rowHeight = 100;

    /// <summary>With the longest group open.</summary>
    const float Height = 1560;

    /// <summary>
    /// Another need also makes its board 100 taller, but Height is a constant and does not follow.
    /// </summary>
    static readonly PlayerParameterType[] needs =
        [PlayerParameterType.Sleep, PlayerParameterType.Feed, PlayerParameterType.Toilet, PlayerParameterType.Hygiene];

    /// <summary>
    /// The runtime calls this when the module is loaded, so nothing else has to; no panel is built
    /// yet.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    static PanelCheats Build()
    {
        var panel = new PanelCheats();
        // Goes before the tree, which reads cheatsContainerQuests at once and would not notice a
        // later assignment.
        panel.BuildQuests();
        _ = new UiRect("PanelCheats", 0, 0, 0, 0)
        {
            panel,
            new UiButton(panel.buttonShowCheatsParameters = new(), -310, 700, 290, 100, Palette.Violet) { new UiLabel(new UiText("Needs", 48)) },
            new UiButton(panel.buttonShowCheatsQuests = new(), 0, 700, 290, 100, Palette.Violet) { new UiLabel(new UiText("Tasks", 48)) },
            new UiButton(panel.buttonShowCheatsLevels = new(), 310, 700, 290, 100, Palette.Violet) { new UiLabel(new UiText("Counters", 48)) },
            Group(panel.cheatsContainerParameters = new("cheatsContainerParameters"), needs.Length),
            panel.cheatsContainerQuests,
            Group(panel.cheatsContainerLevels = new("cheatsContainerLevels"), counters.Length + 1),
        };

        panel.parametersControlHelper = Array.ConvertAll(needs, need =>
            new ParametersControlHelper(need, UiLabel.Ink(""), UiLabel.Ink(""), new ButtonControllerScalable(), new ButtonControllerScalable()));
        foreach (var need in panel.parametersControlHelper)
            panel.cheatsContainerParameters.Add(Row(need.parameters.ToString(), need.reduceButton, need.addButton, need.percent, need.leftTime));

        // Kept in the order of counters, since the Zip below pairs them by index.
        panel.counterRows = Array.ConvertAll(counters, _ => ((ButtonController)new ButtonControllerScalable(), (ButtonController)new ButtonControllerScalable(), UiLabel.Ink("")));
        foreach (var (counter, row) in counters.Zip(panel.counterRows))
            panel.cheatsContainerLevels.Add(Row(counter.name, row.Less, row.More, row.Text));
        // The one row without buttons; it is the + 1 in the group's size.
        panel.cheatsContainerLevels.Add(new UiRect("Experience", 0, 0, 900, rowHeight) { Word(UiLabel.Ink("Experience", align: Align.Left), -270, 320), Word(panel.levelExpLabel = UiLabel.Ink(""), 180, 300) });
        return panel;
    }

    static UiRect Group(UiRect group, int rows)
    {
        // Hung by its upper edge, a group grows downwards only: four rows give 4 * 100 + 60 = 460,
        // the 60 being the padding of 30 above and below.
        group.Pivot = new(0.5f, 1);
        group.AnchoredPosition = new(0, 620);
        group.SizeDelta = new(940, rows * rowHeight + 60);
        group.Add(new UiImage(Plates.Board(Palette.Violet), takesTaps: true));
        group.Add(new UiRow { Vertical = true, Padding = new(30) });
        group.Object.Active = false;
        return group;
    }

    static UiRect Row(string name, ButtonController less, ButtonController more, params UiText[] texts)
    {
        less.CountsEachClick = more.CountsEachClick = true;
        var row = new UiRect(name, 0, 0, 900, rowHeight)
        {
            Word(UiLabel.Ink(name, align: Align.Left), -270, 320),
            new UiButton(less, 20, 0, 84, Palette.Pink, Signs.ArrowLeft, $"button{name}Prev"),
            new UiButton(more, 385, 0, 84, Palette.Go, Signs.ArrowRight, $"button{name}Next"),
        };
        // The texts share 260 units around 200: a single one sits at 200, two sit at 135 and 265,
        // each 130 wide. The step stays 130, so three would no longer fit between the arrows.
        for (var i = 0; i < texts.Length; i++)
            row.Add(Word(texts[i], 200 + (i * 2 - texts.Length + 1) * 65, 260 / texts.Length, $"text{name}{i}"));
        return row;
    }

    static UiRect Word(UiText text, float x, float width, string name = "Text") => new(text, x, 0, width, 70, name);
}
