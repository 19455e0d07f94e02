namespace KAVRO.MiniGames.Platformer;

// In a level that has no star yet, a hand shows which button a new kind of move wants: each one until it is pressed then.
partial class ModuleGameLevelBase
{
    protected const float PulseDelay = 2;
    const float HandDistance = 355;

    readonly List<ButtonPlayerControl> learnt = [];
    ButtonPlayerControl? lesson;
    ControllerButtonClickTrainings? lessonHand;
    bool isNewToPlayer;

    /// <summary>The button that the next move wants, where the level has moves of its own.</summary>
    protected virtual ButtonPlayerControl? GetLesson() => null;

    void StartLessons()
    {
        var settingsGames = GetSelector().GetSettings<SettingsGames>();
        var level = settingsGames.GetLastPlayedLevel(TGame.Bramblit);
        isNewToPlayer = settingsGames.GetStarsOpenedCountForLevel(TGame.Bramblit, [level]) == 0;
    }

    void Teach()
    {
        if (!isNewToPlayer)
            return;
        var next = GetLesson();
        if (next != null && learnt.Contains(next))
            next = null;
        if (next == lesson)
            return;
        EndLesson();
        lesson = next;
        if (next == null)
            return;
        next.OnDownAction += ListenerLessonButtonDownAction;
        next.AttractAttentionAnimationStart(PulseDelay);
        // above the button as the player sees it, whichever way that is turned
        var above = Vector3.Transform(IfScreenOrientationHorizontal() ? Vector3.UnitY : -Vector3.UnitX, Quaternion.Inverse(next.Node.LocalRotation));
        lessonHand = GetSelector().GetManager<ManagerTrainingsHelper>().GetControllerButtonClickTrainings(above * HandDistance, next);
        lessonHand.Node.LocalEuler = new(0, 0, float.RadiansToDegrees(MathF.Atan2(-above.Y, -above.X)));
    }

    void ListenerLessonButtonDownAction(ButtonController button)
    {
        learnt.Add((ButtonPlayerControl)button);
        EndLesson();
    }

    void EndLesson()
    {
        if (lesson == null)
            return;
        lesson.OnDownAction -= ListenerLessonButtonDownAction;
        lesson.AttractAttentionAnimationStop();
        lesson = null;
        lessonHand?.Destroy();
        lessonHand = null;
    }
}
