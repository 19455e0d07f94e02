namespace KAVRO.Engine;

/// <summary>A number drawn anew for each speck. Written as one number, or as (least, most).</summary>
public readonly record struct Between(float Least, float Most)
{
    public static implicit operator Between(float exact) => new(exact, exact);
    public static implicit operator Between((float Least, float Most) range) => new(range.Least, range.Most);
}

public enum Source
{
    /// <summary>Anywhere within a ball or box of the <see cref="Recipe.Area"/>'s size, or on its outer ring (about z on canvases, else about y).</summary>
    Ball, Box, Ring,
}

/// <summary>
/// How a cloud of specks behaves, as plain numbers. Lengths are those of its node: scene units in the scene,
/// canvas units on a canvas. A burst of stars:
/// <code>new Recipe(Signs.Star) { Burst = 12, Speed = (3, 5), Gravity = 6, Size = (0.3f, 0.6f), Sizes = [0, 1, 1, 0] }</code>
/// </summary>
public sealed record Recipe(params Sprite[] Sprites)
{
    /// <summary>How many come at once when it begins (and at each new round of a loop), and how many each second.</summary>
    public int Burst { get; init; }
    public float Rate { get; init; }

    /// <summary>Seconds during which specks come; a loop then begins anew.</summary>
    public float Length { get; init; } = 1;
    public bool Loops { get; init; }

    /// <summary>Seconds from activation to the first speck.</summary>
    public float Delay { get; init; }

    public Between Life { get; init; } = 1;

    public Source Source { get; init; }
    public Vector3 Area { get; init; }

    /// <summary>The way they set out, and how many degrees they stray from it: 180 is every way.</summary>
    public Vector3 Way { get; init; } = Vector3.UnitY;
    public float Spread { get; init; } = 180;
    /// <summary>Away from the middle of the source instead.</summary>
    public bool Outwards { get; init; }

    public Between Speed { get; init; }
    /// <summary>Pull downwards, per second; below 0 they rise.</summary>
    public float Gravity { get; init; }
    /// <summary>How much of the speed the air takes: 1 halves it in 0.7 seconds.</summary>
    public float Drag { get; init; }
    /// <summary>Degrees per second round the middle: for whirls. Needs <see cref="Follows"/>.</summary>
    public float Swirl { get; init; }

    /// <summary>Width of a speck. <see cref="Sizes"/> multiplies it over its life, in equal steps from birth to end.</summary>
    public Between Size { get; init; } = 1;
    public float[] Sizes { get; init; } = [1];

    /// <summary>Colours over the life, in equal steps; <see cref="Tints"/> gives each speck one of its own besides.</summary>
    public Colour[] Colours { get; init; } = [Colour.White, Colour.White, Colour.White.WithAlpha(0)];
    public Colour[] Tints { get; init; } = [Colour.White];
    /// <summary>From 0 (paint) to 1 (light added to what is behind).</summary>
    public float Glow { get; init; }

    /// <summary>Degrees at birth, and per second.</summary>
    public Between Turn { get; init; }
    public Between Spin { get; init; }
    /// <summary>Turns over like paper, so often a second.</summary>
    public Between Flutter { get; init; }
    /// <summary>Upwards of the picture points where the speck flies.</summary>
    public bool Heads { get; init; }

    /// <summary>Specks move with the node; else they stay where they were let go.</summary>
    public bool Follows { get; init; }
}
