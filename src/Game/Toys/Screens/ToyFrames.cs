namespace KAVRO.Toys;

/// <summary>What the cells of the toy screens have in common.</summary>
static class ToyFrames
{
    public static readonly Colour Free = Colour.Hex("848484");
    public static readonly Colour Lit = Colour.Hex("CDCDCD");
    public static readonly Colour Chosen = Colour.Hex("91FF70");

    /// <summary>Of the enemies that will fight, as their health bars.</summary>
    public static readonly Colour ChosenEnemy = Colour.Hex("FF7468");

    /// <summary>To be tinted with one of these.</summary>
    public static readonly Sprite Frame = Plates.Frame((Colour.White, Colour.Hex("F2F2F2")));

    /// <summary>Over what is locked.</summary>
    public static readonly Sprite Fader = Plates.BarFill((Colour.Hex("3B2F6B50"), Colour.Hex("2B205070")));

    static readonly (Colour, Colour) friends = (Colour.Hex("D8F3FF"), Colour.Hex("8FD0F5"));
    static readonly (Colour, Colour) enemies = (Colour.Hex("F3E2FF"), Colour.Hex("C9A4F5"));

    public static Sprite Ground(TToyTeam team) => Plates.Card(team == TToyTeam.Enemies ? enemies : friends);

    /// <summary>Grows only a little under the finger: its column is narrow.</summary>
    public sealed class Face : ButtonControllerScalable
    {
        public override float GetMaxScale() => 1.08f;
    }
}
