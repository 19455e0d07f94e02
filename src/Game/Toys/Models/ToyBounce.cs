namespace KAVRO.Toys;

/// <summary>Squashes and stretches a toy or an item, to show what is new.</summary>
static class ToyBounce
{
    static readonly (float Height, float Seconds)[] phases = [(0.8f, 0.35f), (1.2f, 0.35f), (1, 0.5f)];

    public static void Play(ControllerBase thing, int times)
    {
        var scale = thing.GetModifier<ModifierScaleChangeTime>();
        // only the height changes, so the depth tells the true size even in the middle of another bounce
        var size = thing.Node.LocalScale with { Y = thing.Node.LocalScale.Z };
        Phase(0);

        void Phase(int number)
        {
            if (number >= times * phases.Length)
                return;
            var (height, seconds) = phases[number % phases.Length];
            scale.Activate(size with { Y = size.Y * height }, seconds, OnActionComplete: _ => Phase(number + 1));
        }
    }
}
