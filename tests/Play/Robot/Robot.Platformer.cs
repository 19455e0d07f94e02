namespace KAVRO.Play;

// steps for the platformer
partial class Robot
{
    /// <summary>steer pointer, steer keys: with what the platformer's buttons are pressed from now on. Keys, otherwise.</summary>
    void DoSteer(Step step) => PlatformerSkill.UsePointer(step.OneOf(0, "keys", "pointer") == "pointer");
}
