namespace KAVRO.Quests;

partial class ControllerCoin
{
    const float Size = 210;
    const float Thickness = 30;

    /// <summary>All that glows can be touched: a hand that comes late, or goes on after the end, doesn't reach what lies behind.</summary>
    const float GlowSize = 400;

    [Set] UiRect body;
    [Set] UiRect face;
    [Set] UiRect back;
    [Set] UiRect band;
    [Set] UiRect glint;

    /// <summary>Radians; half a round shows the same face again.</summary>
    float spin;

    public static ControllerCoin Build()
    {
        var coin = new ControllerCoin();
        _ = new UiRect("Coin", 0, 0, GlowSize, GlowSize)
        {
            coin,
            new UiImage(null, takesTaps: true) { Colour = Colour.Clear },
            new UiRect("Glow", 0, 0, GlowSize, GlowSize) { new UiImage(Signs.Glow) { Colour = Colour.Hex("FFF2B0") } },
            (coin.body = new("Body")
            {
                (coin.back = new UiSign(Fairground.CoinBack, 0, 0, Size)),
                (coin.band = new("Band", 0, 0, 0, Size) { new UiImage(Fairground.CoinBand) }),
                (coin.face = new UiSign(Fairground.CoinFace, 0, 0, Size)),
                (coin.glint = new UiSign(Fairground.Glint, -50, 55, 120)),
            }),
        };
        return coin;
    }

    protected override void UpdateInherit() => Spin();

    /// <summary>Held by the hand, it comes to rest with its face to the player.</summary>
    protected override void UpdatePausedInherit()
    {
        if (MathF.Abs(spin) > 0.05f)
            Spin();
    }

    void Spin()
    {
        var (edge, front) = MathF.SinCos(spin);
        // it hurries through the moments in which only its edge is seen
        spin += Clock.Delta * (2 + 6 * edge * edge);
        if (spin > MathF.PI / 2)
            spin -= MathF.PI;
        face.LocalScale = back.LocalScale = new(Math.Max(front, 0.06f), 1, 1);
        face.AnchoredPosition = new(edge * Thickness / 2, 0);
        back.AnchoredPosition = -face.AnchoredPosition;
        band.SizeDelta = new(MathF.Abs(edge) * Thickness, Size);
        glint.LocalScale = new(MathF.Pow(Math.Max(front, 0), 12));
        glint.LocalEuler = new(0, 0, spin * 90);
        body.LocalEuler = new(0, 0, moveX * -0.04f);
    }
}
