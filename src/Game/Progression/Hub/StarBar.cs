using KAVRO.Services;

namespace KAVRO.Progression;

/// <summary>An upright bar that fills with the points of a play, with three stars at the heights that earn them.</summary>
public sealed partial class StarBar : Component
{
    const float MarkerX = 300;
    const float Foot = 230;
    const float Height = 700;

    /// <summary>How far below a star that isn't reached the fill ends, or it would look full behind the star.</summary>
    const float Gap = 74;
    const float ShortestFlight = 0.3f;
    const float LongestFlight = 1.5f;

    /// <summary>The chords on F, G and C: the third star comes home.</summary>
    static readonly ManagerMusic.Settings[] notes = [new() { pitch = 2 / 3f }, new() { pitch = 3 / 4f }, new()];

    [Set] UiImage pointsProgressbarFront;
    [Set] ModifierImageFillAmountChange pointsProgressbarFrontFillAmountChange;
    [Set] StarHolder[] stars;

    int[] pointsArray = [0, 0, 0];

    /// <summary>Always three, and none below 0: a missing one is the same as the one before.</summary>
    public static int[] Normalize(int[]? thresholds) =>
    [
        .. from i in Enumerable.Range(0, 3)
           select thresholds is null or [] ? 0 : Math.Max(0, thresholds[Math.Min(i, thresholds.Length - 1)]),
    ];

    /// <param name="starsOwned">Won in earlier plays: lit from the start, and never new.</param>
    public void Activate(int[]? thresholds, int starsOwned)
    {
        pointsArray = Normalize(thresholds);
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].starContainer.AnchoredPosition = new(MarkerX, GetHeight(pointsArray[i]));
            stars[i].SetInactiveState();
            if (i < starsOwned)
                stars[i].SetActiveState(isAnimated: false);
        }
        pointsProgressbarFront.FillAmount = 0;
    }

    /// <summary>Where on the bar so many points stand.</summary>
    public float GetHeight(int points) =>
        pointsArray[^1] == 0 ? Foot : Foot + Height * Math.Min(1, (float)points / pointsArray[^1]);

    /// <summary>Fills up to the points and lights the stars that they reach.</summary>
    public void SetPoints(int points)
    {
        var reached = pointsArray.Length;
        while (reached > 0 && points < pointsArray[reached - 1])
            reached--;
        var height = GetHeight(points);
        if (reached < pointsArray.Length)
            height = Math.Min(height, GetHeight(pointsArray[reached]) - Gap);
        var fill = pointsArray[^1] == 0 ? 1 : (height - Foot) / Height;
        pointsProgressbarFrontFillAmountChange.Activate(pointsProgressbarFront, fill, 1);
        OpenStars(reached);
    }

    /// <summary>Lights the first so many, as new ones unless they are lit.</summary>
    public void OpenStars(int count)
    {
        if (count > GetStarsCount())
            ManagerMusic.Play(MusicType.star, notes[count - 1]);
        for (var i = 0; i < count; i++)
            stars[i].SetActiveState(isAnimated: true);
    }

    public int GetStarsCount() => stars.Count(star => star.IfActiveState());
    public int GetStarsEarnedCount() => stars.Count(star => star.IfEarned());

    public List<StarOpened> GetStarsNewList() =>
        [.. from star in stars where star.IfNew() select new StarOpened(star.starContainer)];

    /// <summary>Where points fly to: the first star that isn't lit, or the last.</summary>
    public StarHolder GetNextStar() => Array.Find(stars, star => !star.IfActiveState()) ?? stars[^1];

    /// <summary>Sends a mark from a place on the canvas, given in the world's units, to the next star.</summary>
    /// <param name="speed">At 1 it takes half a second.</param>
    public void FlyPoint(ManagerEffects managerEffects, Vector3 from, float speed, float delay)
    {
        if (managerEffects.CreateEffect(TEffect.ExpAdd, default) is not { } mark)
            return;
        var star = GetNextStar();
        mark.SetParent(Node, resetTransform: true, worldPositionStays: false);
        mark.Node.Position = from;
        speed = Math.Clamp(speed, 0.5f / LongestFlight, 0.5f / ShortestFlight);
        mark.ActivateMoveToTarget(ControllerEffectBase.MoveToType.DownWithoutScale, star.goal, Vector2.Zero, speed, delay,
            _ => star.starContainer.Object.GetOrAdd<ModifierScaleChangeJelly>().ActivateAttractAttentionOnce(3));
    }
}

/// <summary>A star lit for the first time.</summary>
public sealed record StarOpened(UiRect starContainer);
