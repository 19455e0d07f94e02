using KAVRO.Customization;

namespace KAVRO.MiniGames.FruitTap;

/// <summary>The player's dog in its garden: it shows where fruit will come from, and then lives with the play.</summary>
public sealed partial class ControllerGardener : ControllerDogBase
{
    /// <summary>So many hits, each so soon after the one before, make it jump.</summary>
    const int HitsToCheer = 3;
    const float QuickSeconds = 1.4f;

    readonly KAVRO_Timer quickTimer = new();
    ControllerFruitBase? watched;
    int quickHits;
    Vector3 expected;

    /// <summary>Until fruit is in sight it points to the place on the field where that will come from.</summary>
    public void Expect(Vector3 source)
    {
        var way = Camera.Main!.ToScreen(source) - eye.ToScreen(figure.Bone("head").Position);
        animator.Set("PointTo", float.RadiansToDegrees(MathF.Atan2(way.Y, MathF.Abs(way.X))));
        animator.Set("IsBehind", way.X < 0);
        animator.Set("IsExpecting", true);
        expected = source;
    }

    /// <summary>Its eyes stay on a fruit until that is gone. Say it in every frame.</summary>
    public void Watch(List<ControllerFruitBase> fruits)
    {
        if (watched == null || !IfInSight(watched))
            watched = fruits.Find(IfInSight);
        if (watched != null)
            animator.Set("IsExpecting", false);
        figure.Life.LookAt = Behind(watched?.Node.Position ?? expected);
    }

    public void SeeHit()
    {
        quickHits = quickTimer.IfReady() ? 1 : quickHits + 1;
        quickTimer.Wait(QuickSeconds);
        if (quickHits < HitsToCheer)
            return;
        quickHits = 0;
        Cheer();
    }

    public void Cheer() => animator.Trigger("Cheer");

    /// <summary>It hangs its head until it is told otherwise.</summary>
    public void SetSad(bool value) => figure.Life.Gloom = value ? 1 : 0;

    public void Duck()
    {
        quickHits = 0;
        animator.Trigger("Duck");
    }
}
