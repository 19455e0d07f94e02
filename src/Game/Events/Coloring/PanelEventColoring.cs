/*
 * Lays out the colouring game and moves its parts in and out. CreateMainImage and
 * CreateSketchImage both go through Replace, which sends the former picture away and lets a new
 * one slide in from the same side. AddButtonColorPick fills the bar with pots, and a click on one
 * marks it and is passed on through OnActionColorSelect. ManagerEventColoring, fetched in
 * InitializeInherit, creates both pictures and pots, so that has to come first.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Coloring;

/// <summary>The sample, the picture under it, and the bar of paints.</summary>
public sealed class PanelEventColoring : PanelBase
{
    const float HiddenX = -1400;
    const float MainY = -243;
    const float SketchY = 377;
    const float SketchScale = 0.54f;
    const float ButtonPitch = 320;
    const float ButtonsLeavingSeconds = 1;
    const float DestroySeconds = 2.5f;

    static readonly Vector2 firstButtonPlace = new(200, -15);
    static readonly Vector3 barHiddenPlace = new(0, -570, 0);
    static readonly MoveToBase.Settings sliding = new() { moveSpeed = 1200 };

    [Set] UiRect panelImages;
    [Set] ModifierMoveTo panelColorsContainerModifierMoveTo;
    [Set] UiRect colorsContainer;

    /// <summary>
    /// In the order of the bar; its count gives the next pot's place and the width of the
    /// container.
    /// </summary>
    readonly List<ButtonColoringSelectColor> colorPickerList = [];
    ManagerEventColoring managerEventColoring;
    ControllerColoringPicture? mainPicture;
    ControllerColoringPicture? sketchPicture;

    public event Action<ButtonColoringSelectColor>? OnActionColorSelect;

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    /// <summary>The pictures hang above the pet's head, and the bar is so small that all paints are in view.</summary>
    internal static PanelEventColoring Build()
    {
        var panel = new PanelEventColoring();
        _ = new UiRect(nameof(PanelEventColoring))
        {
            panel,
            (panel.panelImages = new(nameof(panelImages), 0, 424) { LocalScale = new(0.85f) }),
            new UiRect(panel.panelColorsContainerModifierMoveTo = new(), 0, barHiddenPlace.Y, name: "Paints")
            {
                new UiRect("Shelf", 0, 110, 1040, 110) { new UiImage(Plates.Plate((Palette.Floor, Palette.Wood))) },
                (panel.colorsContainer = new(nameof(colorsContainer), 2, 180) { LocalScale = new(0.52f) }),
            }.Anchor(0.5f, 0),
        }.Stretch();
        return panel;
    }

    protected override void InitializeInherit() => managerEventColoring = GetSelector().GetManager<ManagerEventColoring>();
    /// <summary>
    /// The bar is built at barHiddenPlace, below its place in view, and slides up from there.
    /// </summary>
    protected override void EnableInherit() => panelColorsContainerModifierMoveTo.Activate(Vector3.Zero, sliding);

    protected override DestroyRules DestroyInherit()
    {
        panelColorsContainerModifierMoveTo.Activate(barHiddenPlace, sliding);
        // The pots, the pictures and the panel go at different times: the pots after a second,
        // each picture when it has arrived at HiddenX, and the panel last, so that it is still
        // there while they move.
        colorPickerList.ForEach(button => button.Destroy(ButtonsLeavingSeconds));
        colorPickerList.Clear();
        mainPicture?.Deactivate(new(HiddenX, MainY));
        sketchPicture?.Deactivate(new(HiddenX, SketchY));
        return new() { delayTime = DestroySeconds };
    }

    /// <summary>
    /// Null if no pot has that colour, and also once DestroyInherit has cleared the list.
    /// </summary>
    public ButtonColoringSelectColor? GetButton(Colour color) => colorPickerList.Find(button => button.GetColor() == color);
    public ControllerColoringPicture? GetMainPicture() => mainPicture;
    public ControllerColoringPicture? GetSketchPicture() => sketchPicture;

    public ControllerColoringPicture CreateMainImage(ColouringPage texture)
    {
        mainPicture = Replace(mainPicture, texture, MainY);
        // A picture ignores taps until this is set, and Deactivate takes it back when the picture
        // is replaced.
        mainPicture.SetDrawable(true);
        return mainPicture;
    }

    public ControllerColoringPicture CreateSketchImage(ColouringPage texture)
    {
        sketchPicture = Replace(sketchPicture, texture, SketchY);
        sketchPicture.SetDrawable(false);
        // Both pictures are built 730 units wide, so the sample becomes about 394, before the
        // scale of panelImages.
        sketchPicture.Node.LocalScale = new(SketchScale);
        return sketchPicture;
    }

    /// <summary>The new one comes in behind the former, whose colours are seen to the last.</summary>
    ControllerColoringPicture Replace(ControllerColoringPicture? former, ColouringPage texture, float y)
    {
        // From here the former picture takes no more colour and destroys itself on arrival, so the
        // field can pass to the new one at once. For the first picture there is none.
        former?.Deactivate(new(HiddenX, y));
        var picture = managerEventColoring.CreateControllerColoringPicture(texture, new(HiddenX, y), panelImages);
        picture.Node.SiblingIndex = 0;
        picture.Activate(new(0, y));
        return picture;
    }

    public void AddButtonColorPick(Sprite sprite, Colour color)
    {
        // Reckoned before the pot joins the list: the first stands at x = 200, the third at 200 +
        // 2 × 320 = 840.
        var place = firstButtonPlace + new Vector2(ButtonPitch * colorPickerList.Count, 0);
        var button = managerEventColoring.Create<ButtonColoringSelectColor>(place, colorsContainer);
        button.SetSprite(sprite);
        button.SetColor(color);
        button.SetChosen(false);
        button.OnClickAction += _ => ListenerColorClick(button);
        colorPickerList.Add(button);
        // Here the new pot is counted already, so three pots make the container 3 × 320 + 90 =
        // 1050 wide.
        colorsContainer.SizeDelta = new(ButtonPitch * colorPickerList.Count + 90, 200);
    }

    void ListenerColorClick(ButtonColoringSelectColor chosen)
    {
        // Going through all pots takes the brush from the former one. It is done before the event,
        // so a listener already finds the new choice marked.
        colorPickerList.ForEach(button => button.SetChosen(button == chosen));
        OnActionColorSelect?.Invoke(chosen);
    }

    public void PointAtColors() => colorPickerList.ForEach(button => button.AttractAttention());
}
