/*
 * Builds the node tree of the customization screen and keeps references to the parts that the rest
 * of the class steers. Both public builders go through Build(float), which makes the panel, lets
 * Column and Row fill their own fields, and assigns the other nodes while the tree is being
 * written. The templates made in the field initializers are not placed in the tree: they are later
 * handed to AddControllerForCreate, and Create draws on them. InitializeInherit reads the fields
 * filled here, so the tree has to be complete before the panel is initialised.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Customization;

partial class PanelCustomization
{
    /// <summary>
    /// Offset of the save strip from the lower left corner. The tree uses only X;
    /// PositionateSaveCustomizationButtons adds the height that the buttons need.
    /// </summary>
    static readonly Vector2 stripFoot = new(356, 40);

    readonly ControllerHandHelperUi controllerHandHelperUi = Template.Of(ControllerHandHelperUi.Build);
    readonly PanelCustomizationSelectedItemSave panelCustomizationSelectedItemSave =
        Template.Of(PanelCustomizationSelectedItemSave.Build);
    readonly PanelCustomizationSelectedItemAdvMulti panelCustomizationSelectedItemAdvMulti =
        Template.Of(PanelCustomizationSelectedItemAdvMulti.Build);
    readonly PanelCustomizationSelectedItemAdv panelCustomizationSelectedItemAdv =
        Template.Of(PanelCustomizationSelectedItemAdv.Build);
    readonly PanelCustomizationSelectedItemMoney panelCustomizationSelectedItemMoney =
        Template.Of(PanelCustomizationSelectedItemMoney.Build);

    /// <summary>
    /// Build assigns these while it writes the tree, Row and Column included. InitializeInherit
    /// dereferences several of them without a null check, so a node dropped from the tree breaks
    /// the panel at its start.
    /// </summary>
    [Set] ButtonControllerScalable buttonClose;
    [Set] ButtonControllerScalable buttonPlayerSelectFinished;
    [Set] ButtonControllerScalable buttonLevel;
    [Set] ButtonItem buttonCoins;
    [Set] UiText textLevel;
    [Set] UiRect confetti;
    [Set] UiRect itemColumn;
    [Set] UiRect containerItemButtons;
    [Set] UiRect containerItemButtonsBorderBottom;
    [Set] UiRect containerItemButtonsBackground;
    [Set] UiRect containerItemButtonsScrollContainer;
    [Set] UiRect moreBelow;
    [Set] UiRect elementRow;
    [Set] UiRect containerElementButtons;
    [Set] UiRect containerSelectedElements;
    [Set] UiRect containerSelectPlayerAtStart;
    [Set] PanelCustomizationElementButton selectPlayerAtStartButtonItem1;
    [Set] PanelCustomizationElementButton selectPlayerAtStartButtonItem2;

    /// <summary>
    /// The runtime runs a module initializer before other code of the module is used, so the panel
    /// is registered without anyone calling this.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelCustomization Build() => Build(columnTop: -394);

    /// <summary>For <see cref="ActivateCharacterSelectState"/>: the column hangs clear of the large buttons.</summary>
    public static PanelCustomization BuildCharacterSelect() => Build(columnTop: -440);

    /// <summary>Of coat and eyes, from which the first choice begins.</summary>
    public static IEnumerable<Sprite> IconsAtStart(SettingsCustomizationPlayer.TSkin coat)
    {
        // The asset is loaded at once, but the icons are looked up only when the result is
        // enumerated, and again at each further enumeration. A missing asset or icon gives null,
        // which OfType drops, so the caller gets fewer sprites or none, but no null.
        var icons = Resources.Load<PanelCustomizationIconstAsset>(PanelCustomizationIconstAsset.ElementsPath);
        return new[] { TCustomizationElement.Skin, TCustomizationElement.Eyes }.Select(element => icons?.GetIcon(element, coat)).OfType<Sprite>();
    }

    /// <summary>All that it comes to show, but for the icons.</summary>
    public static Preload Pictures()
    {
        // A whole panel is built just to reach the images in its tree and in three of its
        // templates. The item button is added separately because it isn't one of the panel's
        // template fields.
        var panel = Build();
        return new()
        {
            panel,
            panel.panelCustomizationSelectedItemSave,
            panel.panelCustomizationSelectedItemAdv,
            panel.panelCustomizationSelectedItemMoney,
            PanelCustomizationItemButton.Build(),
        };
    }

    /// <summary>
    /// Only the column's height differs between the two screens: -440 hangs 46 units lower than
    /// -394.
    /// </summary>
    static PanelCustomization Build(float columnTop)
    {
        var panel = new PanelCustomization();
        _ = new UiRect("PanelCustomization")
        {
            panel,
            panel.Column(columnTop),
            panel.Row(),
            (panel.containerSelectPlayerAtStart = new UiRect("containerSelectPlayerAtStart", 0, -210, 0, 0)
            {
                (panel.selectPlayerAtStartButtonItem1 = PanelCustomizationElementButton.Build(-170, 290, 290)).Node,
                (panel.selectPlayerAtStartButtonItem2 = PanelCustomizationElementButton.Build(170, 290, 290)).Node,
            }.Anchor(0.5f, 1)),
            (panel.containerSelectedElements = new UiRect("containerSelectedElements", stripFoot.X, 0, 0, 0).Anchor(0, 0)),
            new UiRect(panel.buttonLevel = new(), 80, -74, 132, 132)
            {
                new UiImage(Signs.Star, takesTaps: true),
                new UiRect(panel.textLevel = new("1", 60), 0, -6, 84, 70),
            }.Anchor(0, 1),
            ButtonItem.Counter(panel.buttonCoins = new(TItem.Coins), -230, 884, 270),
            UiButton.Close(panel.buttonClose = new()),
            new UiButton(panel.buttonPlayerSelectFinished = new(), 680, -840, 190, Palette.Go, Signs.Ok),
            // over the piece that is being shown
            (panel.confetti = new("confetti", 110, 160, 0, 0) { new Particles(Bursts.Get("Confetti")![0]) }),
        }.Stretch();
        // Stays off until ClearCustomizationMustBuy switches it on to cheer.
        panel.confetti.Object.Active = false;
        return panel;
    }

    /// <summary>
    /// The inner container starts with no width; ActivateCustomization sizes it once the number of
    /// elements is known.
    /// </summary>
    UiRect Row()
    {
        containerElementButtons = new("containerElementButtons", 0, 0, 0, 0);
        elementRow = new UiList(new(), containerElementButtons, 0, -262, 1080, 220, vertical: false, nameof(elementRow));
        // the screen's edges cut it off, and a hand must hang out below
        elementRow.Object.Get<UiClip>()!.SwitchedOn = false;
        return elementRow.Anchor(0.5f, 1);
    }

    /// <summary>
    /// The lower border is moved onto a foot whose offset takes borderPlace away again and adds 6
    /// to Y. A border standing at borderPlace thus ends up at (0, 6) from the middle of the
    /// column's top edge. moreBelow is a child of the border, so it follows wherever the border is
    /// moved.
    /// </summary>
    UiRect Column(float top)
    {
        containerItemButtons = new("containerItemButtons", -ItemX, 0, 0, 0);
        var column = new UiColumn("itemColumn", 110, top, ColumnWidth, ColumnHeight, Palette.Orange, containerItemButtons);
        containerItemButtonsBackground = column.Background;
        containerItemButtonsScrollContainer = column.Window;
        containerItemButtonsBorderBottom = column.BorderBottom;
        var foot = new UiRect("Foot", -borderPlace.X, 6 - borderPlace.Y, 0, 0).Anchor(0.5f, 1);
        column.Add(foot);
        column.BorderBottom.SetParent(foot, keepWorld: false);
        column.BorderBottom.Add(moreBelow = new UiRect("moreBelow", 0, -44, 0, 0) { new UiSign(Signs.ArrowDown, 0, 0, 84) });
        return itemColumn = column.Anchor(0, 1);
    }
}
