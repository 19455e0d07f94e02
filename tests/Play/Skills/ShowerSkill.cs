using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using static KAVRO.Pet.ManagerTypes;
using static KAVRO.Pet.ControllerPlayer;

namespace KAVRO.Play;

/// <summary>Soaps the head, soaps the body, rinses, and so on until the bar is full.</summary>
[Skill(SkillLayer.Activity)]
sealed class ShowerSkill : Skill
{
    /// <summary>Seconds of one stroke, and how far it goes to each side, in the scene's units.</summary>
    const float Stroke = 3;
    const float Reach = 1.1f;

    int strokes;

    public override bool IsRunning => AtHome == ManagerType.SHOWER;

    public override void Play()
    {
        if (Eyes.First<ControllerQuestProgressBar>() == null || Eyes.First<ControllerPlayer>() is not { } pet)
            return;
        var turn = strokes++ % 3;
        var middle = pet.GetBoneTransform(turn == 1 ? BoneType.SHOWER_BODY : BoneType.SHOWER_HEAD)!.Position;
        if (turn < 2)
            Hands.Stroke(Stroke, time => Eyes.PixelOf(middle + Reach * Scribble(time)));
        else
            Hands.Rub(Finder.PixelOf(ObjectReferences.showerSettings!.GetTap()), Eyes.PixelOf(middle), Stroke);
    }

    /// <summary>Foam only comes where there is none yet.</summary>
    static Vector3 Scribble(float time) => new(MathF.Sin(time * 7), MathF.Sin(time * 2.1f), 0);

    public override void Leave() => Hands.Press(KeyName.Escape);
}
