using KAVRO.Services;

namespace KAVRO.Toys;

/// <summary>The ribbon that tells how a fight went. It comes and goes by itself, and takes no taps.</summary>
static class FightVerdict
{
    /// <param name="Exp">0 for a toy that fell before the first monster did.</param>
    /// <param name="Progress">The part of the way to its next level, with that.</param>
    public readonly record struct Earned(Sprite? Toy, int Exp, float Progress);

    const float RibbonWidth = 720;
    const float CellWidth = 158;

    static readonly Machine comeAndGo = new("FightVerdict", layers:
    [
        new(
        [
            // the pet's face is there until the camera has left the ring
            new("Show", new Clip("Show", 2.95f,
                new("Confetti", Channel.Active, new(0, default, Ease.Hold), new(0.4f, Vector3.One)),
                new("Body", Channel.Scale, new(0.4f, default, Ease.Back), new(0.75f, Vector3.One)),
                new("Body", Channel.Opacity, new(2.65f, Vector3.One), new(2.95f, Vector3.Zero)))),
        ], []),
    ]);

    /// <summary>
    /// In a free room it stands below the dog's needs; in a held one, above the offer of the next fight, or below it
    /// where a guest has that offer high up. Winners stand on it, with what they earned.
    /// </summary>
    public static UiRect Build(bool isWon, bool isRoomFree, Earned[] winners)
    {
        // at a neighbour's both sides are toys
        var isGuest = PermissionsSystem.GetInstance().IfGuest();
        var victory = isGuest ? "Your toys win!" : "The toys win!";
        var opponent = isGuest ? Signs.Friends : ToySigns.Monster;
        var y = isRoomFree ? 20 : isGuest ? -70 : 500;
        var verdict = new UiRect(isWon ? "FightWon" : "FightLost", 0, y, 0, 0) { new Animator(comeAndGo) };
        // behind the words
        var confetti = new UiRect("Confetti", 0, 0, 0, 0);
        if (isWon)
            confetti.Add(new Particles(Bursts.Get("Confetti")![0]));
        verdict.Add(confetti);
        verdict.Add(new UiRect("Body", 0, 0, 0, 0)
        {
            new UiGroup(),
            isWon ? Row(winners) : new UiSign(opponent, 0, 136, 170),
            new UiRect("Ribbon", 0, 0, RibbonWidth, 130)
            {
                new UiImage(Plates.Ribbon(isWon ? Palette.Orange : Palette.Violet)),
                new UiRect("Text", 0, 10, 500, 100)
                {
                    new UiText(isWon ? victory : "Not this time!", 68),
                    new LocalizationUiText(),
                },
            },
        });
        return verdict;
    }

    static UiRect Row(Earned[] winners)
    {
        var row = new UiRect("Winners", 0, 70, 0, 0);
        for (var i = 0; i < winners.Length; i++)
            row.Add(Cell(winners[i], (i - (winners.Length - 1) / 2f) * CellWidth));
        row.LocalScale = new(Math.Min(1, RibbonWidth / (winners.Length * CellWidth)));
        return row;
    }

    static UiRect Cell(Earned winner, float x)
    {
        var cell = new UiRect("Winner", x, 0, 0, 0)
        {
            new UiRect("Card", 0, 102, 146, 146)
            {
                new UiImage(ToyFrames.Ground(TToyTeam.Friends)),
                new UiRect("Portrait", 0, 8, 122, 122) { new UiImage(winner.Toy) },
            },
            new UiBar(new UiImage { FillAmount = winner.Progress }, 0, 14, 138, 30, Palette.Coin, "Progress"),
        };
        if (winner.Exp == 0)
            return cell;
        cell.Add(new UiSign(Signs.Star, 36, 52, 66));
        cell.Add(new UiRect("Exp", -20, 52, 90, 60) { new UiText($"+{winner.Exp}", 48) });
        return cell;
    }
}
