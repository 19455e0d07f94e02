/*
 * Draws each picture of the display once, when the class is first used, and hands it out by name
 * through Get. A name ending in Disabled is cut back to the plain name, looked up again, and the
 * sprite found is turned grey and kept in greys. So a grey version need not be listed, and an
 * unknown name with the ending gives the grey slot.
 */
using System.Collections.Concurrent;
using static KAVRO.Workshop.Shape;

namespace KAVRO.Workshop;

/// <summary>The pictures of the fight's older display, most of them by name.</summary>
public static class HudIcons
{
    /// <summary>Behind any name: the same in grey.</summary>
    public const string Disabled = "_disabled";

    /// <summary>
    /// These four are reached only as fields. They are not in the table of names, so Get("Help")
    /// gives the empty slot.
    /// </summary>
    public static readonly Sprite Help = Button("Help", Palette.Violet, Signs.Question);
    public static readonly Sprite Open = Button("Open", Palette.Orange, Signs.ArrowLeft);
    public static readonly Sprite Again = Button("Again", Palette.Orange, Signs.Again);
    public static readonly Sprite Settings = Button("Settings", Palette.Violet, Signs.Gear);

    /// <summary>Where a card will be.</summary>
    public static readonly Sprite Slot = Drawing.Sprite("HudSlot", 120, 126, d => d
        .Fill(Box(94, 116, 16), Palette.Dark.WithAlpha(0.35f))
        .Fill(Box(94, 116, 16).Ring(4), Colour.White.WithAlpha(0.7f)));

    /// <summary>
    /// Names are matched exactly, capitals included: "hand" finds nothing here and falls back to
    /// Slot.
    /// </summary>
    static readonly Dictionary<string, Sprite> named = new()
    {
        ["Spells1"] = Icon(SpellCards.Slow()),
        ["Spells2"] = Icon(SpellCards.Lightning),
        ["Spells3"] = Icon(SpellCards.Pull),
        ["Spells4"] = Icon(SpellCards.Shield(forAll: true)),
        ["Spells5"] = Icon(SpellCards.Poison()),
        ["Spells6"] = Icon(SpellCards.MassHeal),
        ["Spells7"] = Icon(SpellCards.Haste(forAll: true)),
        ["Spells8"] = Icon(SpellCards.BrokenShield()),
        ["Spells9"] = Icon(SpellCards.Haste(forAll: false)),
        ["Spells10"] = Icon(SpellCards.Fire),
        ["Spells11"] = Icon(SpellCards.HealBall),
        ["Spells12"] = Icon(SpellCards.HealLightning),
        ["Spells30"] = Icon(SpellCards.Shield(forAll: false)),
        ["Spells31"] = Icon(SpellCards.Bonus(Signs.Heart)),
        ["Spells32"] = Icon(SpellCards.Bonus(Signs.Sword)),
        ["HumanoidSolder"] = Icon(SpellCards.Soldier(isGeneral: false)),
        ["HumanoidGeneral"] = Icon(SpellCards.Soldier(isGeneral: true)),
        ["HumanoidRobot"] = Icon(SpellCards.Robot(heals: false)),
        ["HumanoidRobotSupport"] = Icon(SpellCards.Robot(heals: true)),
        ["ButtonPlay"] = Button("Play", Palette.Go, Signs.Play),
        ["ButtonPause"] = Button("Pause", Palette.Blue, Signs.Pause),
        ["Hand"] = Signs.Hand,
        ["HandClick"] = Signs.HandPressed,
    };

    /// <summary>
    /// Keyed by the coloured sprite and not by its name, so the unknown names share one grey slot.
    /// </summary>
    static readonly ConcurrentDictionary<Sprite, Sprite> greys = [];

    /// <summary>
    /// Plain names only; the Disabled ones work in Get but are not listed.
    /// </summary>
    public static IEnumerable<string> Names => named.Keys;

    /// <summary>A name without a picture shows the empty slot.</summary>
    public static Sprite Get(string name) => name.EndsWith(Disabled, StringComparison.Ordinal)
        ? greys.GetOrAdd(Get(name[..^Disabled.Length]), Grey)
        : named.GetValueOrDefault(name, Slot);

    /// <summary>
    /// Has the same 120 by 126 as Slot, so a card and an empty place take equal room.
    /// </summary>
    static Sprite Icon(Sprite card) => Drawing.Sprite("Hud" + card.Name, 120, 126, d => d.Put(card, 0, 0, 126), fineness: 1.5f);

    static Sprite Button(string name, (Colour, Colour) colours, Sprite sign) =>
        Drawing.Sprite("HudButton" + name, 88, 88, d => d.Put(Plates.Round(colours), 0, 0, 88).Put(sign, 0, 2, 58));

    /// <summary>
    /// Keeps the width, height, size and pivot, so that the grey sprite can stand in for the
    /// coloured one without shifting.
    /// </summary>
    static Sprite Grey(Sprite sprite)
    {
        var name = sprite.Name + Disabled;
        return new(name, new Picture(name, sprite.Picture.Width, sprite.Picture.Height, Paint), sprite.Size) { Pivot = sprite.Pivot };

        Pixels Paint()
        {
            // The spread makes a new array, so the loop does not write into the coloured picture's
            // bytes.
            byte[] bytes = [.. sprite.Picture.MakeNow().Bytes];
            // Four bytes make a pixel. The first three all get the weighted sum, so 100, 50, 0
            // becomes 59, 59, 59; the fourth stays as it was.
            for (var i = 0; i < bytes.Length; i += 4)
                bytes.AsSpan(i, 3).Fill((byte)(0.3f * bytes[i] + 0.59f * bytes[i + 1] + 0.11f * bytes[i + 2]));
            return new(sprite.Picture.Width, sprite.Picture.Height, bytes);
        }
    }
}
