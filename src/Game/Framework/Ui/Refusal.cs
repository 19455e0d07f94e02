namespace KAVRO.Framework;

/// <summary>A tap that is refused is answered too: what was tapped shakes a little, with a soft thud.</summary>
public sealed class Refusal : Component
{
    const float Seconds = 0.4f;
    const float Degrees = 5;
    const float Swings = 3;

    static readonly ManagerMusic.Settings softly = new() { volume = 0.3f, pitch = 0.8f };

    float left;

    public static void Show(SceneNode tapped)
    {
        tapped.Object.GetOrAdd<Refusal>().left = Seconds;
        ManagerMusic.Play(MusicType.ball_ground_clap, softly);
    }

    protected override void OnFrame()
    {
        if (left == 0)
            return;
        left = Math.Max(0, left - Clock.Delta);
        var part = left / Seconds;
        Node.LocalEuler = new(0, 0, Degrees * part * MathF.Sin(Swings * MathF.Tau * part));
    }
}
