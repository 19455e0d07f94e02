/*
 * Draws further spell cards by handing a picture to Card, which adds the background and the frame.
 * The cards are methods rather than fields, since many take an argument, and that argument goes
 * into the name so that each variant has its own. Pair and Crew put the heads of those concerned
 * at the foot, using Pup from the other half of the class.
 */
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

// the cards that only the older display shows
partial class SpellCards
{
    /// <summary>
    /// A spoke reaches both ways but has its fork at one end only, so six copies are needed for a
    /// full snowflake.
    /// </summary>
    internal static Sprite Slow() => Card("Slow", helps: false, d => d
        .Clay((Box(14, 112, 7) + Line(0, 30, 18, 48, 10).Mirror()).Around(6).At(0, 48), Palette.Gem, line: 4)
        .Pair(ours: false));

    internal static Sprite Poison() => Card("Poison", helps: false, d => d
        .Clay(Drop(42, 124).At(0, 50), Colour.Hex("A6D82E"), line: 4, gloss: 0.5f)
        .Fill((Box(22, 6, 3).Turn(45) + Box(22, 6, 3).Turn(-45)).At(16, 34).Mirror(), Palette.Dark)
        .Pair(ours: false));

    internal static Sprite Haste(bool forAll) => Card($"Haste{forAll}", helps: true, d => d
        .Clay(Chevron().At(-30, 48) + Chevron().At(26, 48), Palette.Coin, line: 4)
        .Crew(forAll));

    internal static Sprite Shield(bool forAll) => Card($"Shield{forAll}", helps: true, d => d
        .Clay(Buckler(), Palette.Coin, line: 4, gloss: 0.4f)
        .Put(Signs.Paw, 0, 54, 62)
        .Crew(forAll));

    /// <summary>
    /// The crack starts above the top edge at 100 and ends just below the tip at -2, so it runs the
    /// full height.
    /// </summary>
    internal static Sprite BrokenShield() => Card("BrokenShield", helps: false, d => d
        .Clay(Buckler() - Polygon(0, (-14, 120), (14, 120), (-2, 76), (20, 52), (0, -4), (2, 46), (-22, 74)), Palette.Stone, line: 4)
        .Pup(0, -72, 1, ours: false));

    internal static Sprite Bonus(Sprite sign) => Card("Bonus" + sign.Name, helps: true, d => d
        .Put(sign, 0, 48, 132)
        .Crew(forAll: false)
        .Plus(60, -20, 36));

    /// <summary>
    /// The general's head is smaller and 20 lower, to make room for the star.
    /// </summary>
    internal static Sprite Soldier(bool isGeneral) => Card($"Soldier{isGeneral}", helps: true, d => isGeneral
        ? d.Pup(0, -30, 1.9f, ours: true).Put(Signs.Star, 0, 76, 80)
        : d.Pup(0, -10, 2, ours: true));

    /// <summary>
    /// Aerial and fists come before the body, which covers their inner ends.
    /// </summary>
    internal static Sprite Robot(bool heals) => Card($"Robot{heals}", helps: true, d => d
        .Clay(Box(8, 40).At(0, 56) + Circle(12).At(0, 80), Palette.Coin, line: 4)
        .Clay(Circle(17).At(68, -52).Mirror(), Palette.Stone, line: 4)
        .Clay(Box(128, 116, heals ? 58 : 26).At(0, -6), Palette.Blue, line: 4, gloss: 0.4f)
        .Fill(Box(92, 42, 21).At(0, 6), Palette.Dark)
        .Fill(Circle(10).At(21, 6).Mirror(), Palette.Gem)
        .Fill((heals ? SpellBooks.Cross(30) : Box(50, 10, 5)).At(0, -38), Colour.White));

    static Shape Chevron() => Line(-18, 42, 20, 0, 24) + Line(-18, -42, 20, 0, 24);
    static Shape Buckler() => Polygon(10, (-44, 88), (0, 100), (44, 88), (40, 30), (0, -2), (-40, 30));

    static Drawing Pair(this Drawing d, bool ours) => d.Pup(-40, -70, 0.9f, ours).Pup(40, -76, 0.9f, ours);
    static Drawing Crew(this Drawing d, bool forAll) => forAll ? d.Pair(ours: true) : d.Pup(0, -72, 1, ours: true);
}
