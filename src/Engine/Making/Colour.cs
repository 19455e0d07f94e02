using System.Globalization;

namespace KAVRO.Engine;

/// <summary>A colour with parts from 0 to 1, not multiplied by its opacity.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1);
    public static readonly Colour Black = new(0, 0, 0);
    public static readonly Colour Clear = new(1, 1, 1, 0);

    /// <summary>Reads "E9A25B" or "E9A25B80"; a leading # is allowed.</summary>
    public static Colour Hex(string text)
    {
        var digits = text.AsSpan().TrimStart('#');
        if (digits.Length is not (6 or 8))
            throw new FormatException($"Not a colour: {text}");
        float Part(ReadOnlySpan<char> s, int at) => byte.Parse(s.Slice(at, 2), NumberStyles.HexNumber) / 255f;
        return new(Part(digits, 0), Part(digits, 2), Part(digits, 4), digits.Length == 8 ? Part(digits, 6) : 1);
    }

    public Colour WithAlpha(float alpha) => new(R, G, B, alpha);

    /// <summary>Lighter for positive amounts, darker for negative ones (-1 to 1).</summary>
    public Colour Shade(float amount) => amount >= 0
        ? Lerp(this, new(1, 1, 1, A), amount)
        : Lerp(this, new(0, 0, 0, A), -amount);

    public static Colour Lerp(Colour a, Colour b, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);
    }

    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Vector4 ToVector() => new(R, G, B, A);
}
