using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// What the desktop shows of the game, around its picture.
public static partial class Signs
{
    /// <summary>The game's icon, so many pixels wide and high.</summary>
    public static Picture Icon(int size) =>
        Drawing.Sprite($"Icon{size}", 128, 128, d => Dog(d, 0, 0, 0.97f, Palette.Fur, Palette.Ear), size / 128f).Picture;

    /// <summary>A tile of paws, bones and hearts, tone in tone, so that it never draws the eye from the game.</summary>
    public static readonly Picture Wallpaper = Drawing.Sprite("Wallpaper", 400, 400, d =>
    {
        var bone = Line(-26, 0, 26, 0, 17).Join((Circle(12).At(30, 9) + Circle(12).At(30, -9)).Mirror(), 4);
        var light = Colour.Hex("F3D9B3");
        var dark = Colour.Hex("E2BD8E");
        return d.Fill(Box(420, 420), Colour.Hex("EBCBA0"))
            .Fill(PawPrint.Scale(0.8f).Turn(18).At(-150, 150), dark)
            .Fill(PawPrint.Scale(0.8f).Turn(-20).At(50, -50), dark)
            .Fill(bone.Turn(-30).At(50, 150), light)
            .Fill(bone.Turn(35).At(-150, -50), light)
            .Fill(Heart(36).Turn(-12).At(-50, 50), light)
            .Fill(Heart(36).Turn(12).At(150, -150), light)
            .Fill(Star(5, 18, 11, 4).Turn(-12).At(-50, -150), dark)
            .Fill(Star(5, 18, 11, 4).Turn(12).At(150, 50), dark);
    }, fineness: 1.25f).Picture;
}
