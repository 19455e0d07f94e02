using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>
/// What "not stuck" means: from anywhere in the game the skills lead out to the rooms of the home; there nothing of an
/// activity is left over, and the floor or a task takes taps. A scene that is only for trying things has no way home: there
/// a button must be left to tap.
/// </summary>
sealed class WayOut(Robot robot)
{
    /// <summary>Seconds: some activities have to be played to their end.</summary>
    const float Patience = 300;

    /// <summary>Frames for the camera to come back, and for what is about to open to do so.</summary>
    const int Settling = 90;

    /// <summary>Frames in which a tap must have had its effect; a card may lead through several rooms first.</summary>
    const int Answering = 240;

    public void Find()
    {
        for (var end = robot.Elapsed + Patience; robot.Elapsed < end;)
        {
            using (var player = robot.NewPlayer("attentive"))
                while (robot.Elapsed < end && !IsOut(player.Skill))
                    player.Leave();
            robot.Frames(Settling);
            if (IsOut(Skill.Running()) && (IsTrial || RoamSkill.Leftover() == null && RoomsAnswer()))
                return;
        }
        throw new PlayException(Skill.Running() is RoamSkill
            ? RoamSkill.Leftover() ?? $"neither the floor nor a task takes taps; there is {Input.At(Floor(0.15f))}"
            : $"no way out; {Skill.Whereabouts()}");
    }

    static bool IsTrial => SettingsSceneLoader.GetSceneKey(Scenes.Current) == SettingsSceneLoader.Scenes.None;
    static bool IsOut(Skill? skill) => skill is RoamSkill || IsTrial && skill == null && Finder.LiveButtons().Count > 0;
    static Vector2 Floor(float across) => new Vector2(across, 0.17f) * Screen.Size;

    bool RoomsAnswer() =>
        Answers(Floor(0.15f), Walks)
        || Answers(Floor(0.85f), Walks)
        || World.All<ControllerQuest>().Exists(card => card.Alive() && Finder.Target(card.Node) is { } at && Answers(at, LeavesTheRooms));

    static bool Walks() => ObjectReferences.playerController?.IfMoveing() == true;
    static bool LeavesTheRooms() => Skill.Running() is not RoamSkill;

    bool Answers(Vector2 at, Func<bool> test)
    {
        // a tap into a screen that has opened meanwhile would prove nothing
        if (LeavesTheRooms())
            return false;
        robot.Tap(at);
        for (var waited = 0; waited < Answering && !test(); waited++)
            robot.Frames(1);
        return test();
    }
}
