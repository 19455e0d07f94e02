/*
 * Shows the customization icons in a grid on the canvas, and the dressing room and the delivery
 * box as models before the camera.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>What the dog and its home are chosen from, and where.</summary>
static class LookExhibits
{
    [Exhibit("LookIcons")]
    static void ShowIcons(Stage stage)
    {
        const int columns = 10;
        const float pitch = 106;
        var icons = Resources.LoadAll<PanelCustomizationIconstAsset>("Ui/Customization").SelectMany(asset => asset.GetIcons(SettingsCustomizationPlayer.TSkin.Skin1));
        // Ten columns centred on x = 0, with a gap of 4 between icons: icon 23 is in column 3 of
        // row 2, at x = -1.5 * 106 = -159 and y = 900 - 212 = 688.
        foreach (var (i, icon) in icons.Index())
            stage.Canvas.Add(new UiRect(icon.Name, (i % columns - 4.5f) * pitch, 900 - i / columns * pitch, 102, 102)
            {
                new UiImage(icon),
            });
    }

    [Exhibit("DressingRoom")]
    static void ShowDressingRoom(Stage stage)
    {
        foreach (var prop in DressingRoom.Props())
            stage.Put(prop.Node(), turn: 0);
        stage.Put(new DogFigure().Pose("Stand", 0).Node);
        stage.Camera.FieldOfView = 60;
        stage.Camera.Node.Position = new(-0.66f, 4.7f, -13);
    }

    [Exhibit("DeliveryBox")]
    static void ShowBox(Stage stage)
    {
        stage.Put(DeliveryBox.Body().Node(), turn: 15);
        // The lid rests on the body's upper edge and needs the same turn, or their corners would
        // not meet.
        stage.Put(DeliveryBox.Lid().Node(), y: DeliveryBox.Height, turn: 15);
        stage.Look(new(0, 7.6f, -16), new(0, 2.5f, 0));
    }
}
