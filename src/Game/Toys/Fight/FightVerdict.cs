using KAVRO.Services;

namespace KAVRO.Toys;

/// <summary>The ribbon that tells how a fight went. It comes and goes by itself, and takes no taps.</summary>
static class FightVerdict
{
    static readonly Machine comeAndGo = new("FightVerdict", layers:
    [
        new(
        [
            new("Show", new Clip("Show", 2.6f,
                new("Body", Channel.Scale, new(0, default, Ease.Back), new(0.35f, Vector3.One)),
                new("Body", Channel.Opacity, new(2.3f, Vector3.One), new(2.6f, Vector3.Zero)))),
        ], []),
    ]);

    /// <summary>
    /// In a free room it stands below the dog's needs; in a held one, above the offer of the next fight, or below it
    /// where a guest has that offer high up.
    /// </summary>
    public static UiRect Build(bool isWon, bool isRoomFree)
    {
        // at a neighbour's both sides are toys
        var isGuest = PermissionsSystem.GetInstance().IfGuest();
        var victory = isGuest ? "Your toys win!" : "The toys win!";
        var opponent = isGuest ? Signs.Friends : ToySigns.Monster;
        var y = isRoomFree ? 140 : isGuest ? -70 : 500;
        var verdict = new UiRect(isWon ? "FightWon" : "FightLost", 0, y, 0, 0) { new Animator(comeAndGo) };
        // behind the words
        if (isWon)
            verdict.Add(new UiRect("Confetti", 0, 0, 0, 0) { new Particles(Bursts.Get("Confetti")![0]) });
        verdict.Add(new UiRect("Body", 0, 0, 0, 0)
        {
            new UiGroup(),
            new UiSign(isWon ? ToySigns.Teddy : opponent, 0, 136, 170),
            new UiRect("Ribbon", 0, 0, 720, 130)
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
}
