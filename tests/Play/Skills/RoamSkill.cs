using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>In the rooms: taps the card of a task, which leads to where it is done.</summary>
[Skill(SkillLayer.Scene)]
sealed class RoamSkill : Skill
{
    public override bool IsRunning => IsRoaming;

    public override void Play() => Hands.Rest(Hands.Tap(Eyes.Tappable<ControllerQuest>(card => !card.IfCompleted())) ? 2 : 0.3f);

    /// <summary>All ways out end here.</summary>
    public override void Leave() { }

    /// <summary>Where the dog is in the house, in hundredths.</summary>
    [Number("petX")]
    static int PetX() => (int)MathF.Round(100 * InHome.Pet.Node.Position.X);

    /// <summary>What an activity should have taken along when it ended.</summary>
    public static string? Leftover() =>
        ObjectReferences.mainCameraController?.IfItemMoveingToItem() == true ? "the camera stays at a thing"
        : ObjectReferences.playerController?.IfSleeping() == true ? "the dog stays asleep"
        : IsOpen<PanelClose>() ? "the close button stays"
        : IsOpen<PanelDinnerTable>() ? "the table stays laid"
        : World.Find<ControllerQuestProgressBar>() != null ? "a progress bar stays"
        : null;
}
