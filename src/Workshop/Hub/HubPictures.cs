/*
 * Paints what a player sees around a game and after it: the bar of points with its tag, a heart in
 * two halves, and the pictures and dogs of the result. The fixed pictures are static sprites,
 * painted back to front by a lambda. The dogs depend on a DogLook, so they are methods, and they
 * go through Portrait. Some sprites are made to be laid over each other and share their measures,
 * as the bar's back and fill and the heart's halves do.
 */
using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>What surrounds a game: the bar of points, hearts, and the pictures on the result.</summary>
public static partial class HubPictures
{
    /// <summary>For a hollow in a board's cream ground.</summary>
    public static readonly Tone Hollow = (Colour.Hex("F0D5A9"), Colour.Hex("F8E6C6"));

    /// <summary>Tints what is locked.</summary>
    public static readonly Colour Locked = Colour.Hex("9C8E88");

    /// <summary>
    /// Shared by the tube, the tag, the stopwatch's face and the arrow of Resume, and also by the
    /// board's flowers and dots; a new tone changes them together.
    /// </summary>
    static readonly Tone Ivory = (Colour.White, Colour.Hex("FFE7C2"));

    // ---- points

    /// <summary>A tube of glass: what flies behind it can still be seen.</summary>
    public static readonly Sprite PointsBack = Drawing.Sprite("PointsBack", 90, 760, d => d
        .Fill(Box(38, 708, 19), Colour.White.WithAlpha(0.28f))
        .Fill(Box(5, 672, 2.5f).At(-7, 0), Colour.White.WithAlpha(0.45f))
        .Clay(Box(38, 708, 19).Ring(5), Ivory, line: 2.5f, rim: 0), fineness: 1.5f);

    /// <summary>
    /// Measured to lie in the tube of PointsBack: 30 by 700 inside 38 by 708 leaves 4 units on each
    /// side. Change both together.
    /// </summary>
    public static readonly Sprite PointsFill = Drawing.Sprite("PointsFill", 30, 700, d => d
        .Fill(Box(30, 700, 15), (Colour.Hex("FFE266"), Palette.Orange.Bottom))
        .Fill(Box(7, 672, 3.5f).At(-6, 0), Colour.White.WithAlpha(0.55f)), fineness: 1.5f);

    /// <summary>Points to the right, at the bar.</summary>
    public static readonly Sprite ScoreTag = Drawing.Sprite("ScoreTag", 124, 84, d =>
    {
        // The box is moved 9 to the left to make room for the tip: the tag then reaches from -54
        // to 56 and sits about in the middle. The tip's y of 2 is the box's own middle.
        var tag = Box(90, 58, 24).At(-9, 2).Join(Polygon(3, (28, 18), (56, 2), (28, -14)), 4);
        return d.Shadow(tag, down: 3, soft: 6).Clay(tag, Ivory, line: 4);
    });

    // ---- lives

    static readonly Shape leftOfCrack =
        Polygon(0, (-110, 110), (4, 110), (4, 52), (-14, 22), (12, -6), (-10, -36), (2, -62), (0, -110), (-110, -110));

    /// <summary>
    /// Both halves are cut from the same heart by the same crack, one keeping what the other loses.
    /// They also share size and middle, so laid over each other they make a whole heart.
    /// </summary>
    public static readonly Sprite HeartLeft = Drawing.Sprite("HeartLeft", 220, 220, d => d
        .Clay(Heart(196) & leftOfCrack, Palette.Pink, gloss: 0.6f));

    public static readonly Sprite HeartRight = Drawing.Sprite("HeartRight", 220, 220, d => d
        .Clay(Heart(196) - leftOfCrack, Palette.Pink, gloss: 0.6f));

    // ---- the result

    public static readonly Sprite Stopwatch = Drawing.Sprite("Stopwatch", 140, 140, d => d
        .Clay(Box(14, 20, 3).At(0, 46) + Box(34, 14, 6).At(0, 57) + Line(32, 32, 42, 42, 13), Palette.Coin)
        .Clay(Circle(52).At(0, -11), Palette.Orange)
        .Clay(Circle(38).At(0, -11), Ivory, line: 3, rim: 0)
        .Fill(Slice(33, -30, 90).At(0, -11), Palette.Go)
        .Fill(Line(0, -11, 0, 16, 7) + Circle(7).At(0, -11), Palette.Outline));

    /// <summary>One more little wizard for the player's team.</summary>
    public static readonly Sprite TeamMate = Drawing.Sprite("TeamMate", 136, 136, d => d.Pup(0, -12, 1.4f, ours: true));

    /// <summary>
    /// The bright disc is cut by a copy of itself 12 higher, which leaves a dark crescent at the
    /// lower edge, like the side of a thick button. The arrow reaches further right than left,
    /// since its corners must average about 0 to look centred.
    /// </summary>
    public static readonly Sprite Resume = Drawing.Sprite("Resume", 280, 280, d => d
        .Shadow(Circle(118), strength: 0.45f)
        .Clay(Circle(116), Colour.Hex("3C8F2E"), rim: 0)
        .Clay(Circle(116) & Circle(116).At(0, 12), Palette.Go, line: 0, rim: 0.7f, gloss: 0.45f)
        .Clay(Polygon(18, (-40, 74), (76, 4), (-40, -66)), Ivory));

    public static Sprite DogWins(DogLook look) => Portrait(look, "Wins", "Joy", 0.5f, "joyful");
    public static Sprite DogFails(DogLook look) => Portrait(look, "Fails", "Refuse", 0.2f, "sad");
    public static Sprite DogWaits(DogLook look) => Portrait(look, "Waits", "Beckon", 1, "smile 1; mouth 0.4");

    /// <summary>
    /// The name must differ for each of the three pictures, as it becomes part of the portrait's
    /// name. The pose is one moment of the motion, picked by time, and the mood is laid on after
    /// it.
    /// </summary>
    static Sprite Portrait(DogLook look, string name, string motion, float time, string mood) =>
        look.Portrait("ResultDog" + name, dog => dog.Pose(motion, time).Mood(mood), 380, 440, new() { Pitch = 4, Yaw = 192 });
}
