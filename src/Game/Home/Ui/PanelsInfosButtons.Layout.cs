/*
 * Builds the column of activity buttons in code and hands the finished panel to LinkPanel through
 * a module initializer, which the runtime calls without any caller here. The local function Button
 * makes one holder with its glow, face, sign and two badges, and adds it to the column. The
 * buttons begin at the hidden position, and SetState in the other half of the class slides them
 * in.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Home.Ui;

partial class PanelsInfosButtons
{
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelsInfosButtons Build()
    {
        var panel = new PanelsInfosButtons();
        var column = new UiRect("PanelsInfosButtons", HideX, HudPlaces.FirstActivityY, 0, 0) { panel };
        // Keep the order of the enum: the gift icon below finds its button by using
        // ButtonType.Events as an index. The place on screen doesn't depend on this order.
        panel.buttonsArray =
        [
            Button(ButtonType.Events, ActivitySteps.Events, Signs.Calendar, Palette.Orange),
            Button(ButtonType.Games, ActivitySteps.Games, Signs.Gamepad, Palette.Pink),
            Button(ButtonType.Journey, ActivitySteps.Journey, Signs.Map, Palette.Blue),
            Button(ButtonType.Online, ActivitySteps.Online, Signs.Race, Palette.Violet),
            Button(ButtonType.Guests, ActivitySteps.Guests, Signs.Friends, Palette.Go),
        ];
        panel.buttonsArray[(int)ButtonType.Events].button.Node.Add(panel.giftIcon = new("giftIcon", -52, 36)
        {
            new Animator(PanelMotions.Bob),
            new UiSign(Signs.Gift, 0, 0, 72),
        });
        column.Anchor(1, 1).Object.Active = false;
        return panel;

        ButtonHolder Button(ButtonType type, ActivitySteps steps, Sprite sign, (Colour, Colour) colours)
        {
            const float size = HudPlaces.ButtonSize;
            var glow = new UiRect("glowEffect", 0, 0, 290, 290) { new UiImage(Signs.Glow) { Colour = Palette.Coin.Top } };
            glow.Add(new UiRect("Ring", 0, 0, size + 22, size + 22) { new UiImage(Plates.Round(Palette.Coin)) });
            glow.Object.Active = false;
            // The row is the number of types that come earlier by LastTaskBefore: Events (4) gets
            // 0, Guests (5) gets 1, Journey (6) gets 2, Games (10) gets 3 and Online (15) gets 4.
            var holder = new ButtonHolder(type, steps, new(), UiLabel.Ink(""), UiLabel.Ink(""), glow.Object);
            // in the order in which the tasks bring them, so that the column never has a gap
            var row = Enum.GetValues<ButtonType>().Count(other => LastTaskBefore(other) < LastTaskBefore(type));
            column.Add(new UiRect(holder.button, ButtonHideX, -row * HudPlaces.ActivityPitch, size, size, "button" + type)
            {
                glow,
                new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
                new UiRect("Face") { new UiImage(Plates.Round(colours)) }.Stretch(),
                new UiSign(sign, 0, 4, 80),
                new UiBadge(holder.count, 48, -28, Palette.Plate, 48, takesTaps: true, "count"),
                new UiBadge(holder.timer, 0, -38, Palette.Stone, 42, takesTaps: true, "timer") { SizeDelta = new(108, 42) },
            });
            return holder;
        }
    }
}
