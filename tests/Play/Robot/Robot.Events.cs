using KAVRO.Events;
using KAVRO.Framework;

namespace KAVRO.Play;

partial class Robot
{
    const float WaitForHome = 40;

    /// <summary>event Balloons 3: that level at once, as soon as the player is free in the rooms, and for no step.</summary>
    void DoEvent(Step step)
    {
        var tEvent = Enum.Parse<TEvent>(step.OneOf(0, Enum.GetNames<TEvent>()[1..]));
        Await(() => ObjectReferences.gameManager?.IfActive() == true, WaitForHome, () => $"no event can begin: {Skill.Whereabouts()}");
        Home.GameEngine._EventStart(tEvent, (int)step.Number(1, "the level"));
        Frames(1);
    }
}
