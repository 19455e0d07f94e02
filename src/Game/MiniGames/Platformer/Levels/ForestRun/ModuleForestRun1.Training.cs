/*
 * Runs the lessons as a small state machine over the queue nextTrains, which CreateObstacle fills.
 * TryPrompt takes a prompt when the hero comes near its obstacle, and IfPressCounts ends the
 * standstill at the right press. A jump is then done with, but a crawl goes on until the hero has
 * passed stopTrainsX, which FixedUpdateInherit watches. EndPrompt frees the buttons after the last
 * lesson.
 */
namespace KAVRO.MiniGames.Platformer.ForestRun;

// The training: the game stands still before each of two harmless obstacles, until the button that is pointed at is pressed.
partial class ModuleForestRun1
{
    sealed record Prompt(Vector3 Obstacle, bool IsJump);

    const float LessonLife = 60;
    const float PromptDistance = 4;

    /// <summary>A hero that is further past a prompt is put back.</summary>
    const float nextTrainActivateInfelicityX = 1;

    /// <summary>The crawl must last until so far behind the tree.</summary>
    const float CrawlBeyond = 2;
    const float EarlyReleaseDelay = 0.4f;
    const float SafeAfterJump = 2;

    readonly Queue<Prompt> nextTrains = [];
    /// <summary>
    /// Whether the scripted obstacles become lessons; set once, in StartGame.
    /// </summary>
    bool isTrainsAcceptable;
    bool trainsDisableButtons;
    bool trainsClickRightButton;
    /// <summary>
    /// Set only while a crawl is being taught: the place up to which the left button must be held.
    /// </summary>
    float? stopTrainsX;
    KAVRO_Timer colliderIgnoreTimer;
    /// <summary>
    /// Runs after a release that came too early.
    /// </summary>
    KAVRO_Timer? trainsPauseTimer;
    ControllerButtonClickTrainings? trainPointerUi;
    ControllerPointerTranings? trainPointer2D;

    void TryPrompt()
    {
        if (!nextTrains.TryPeek(out var prompt) || HeroPlace.X <= prompt.Obstacle.X - PromptDistance)
            return;
        nextTrains.Dequeue();
        // For an obstacle at 30 the prompt comes past 26, and a hero that a long frame took to
        // 27.5 is put back to 27.
        var latest = prompt.Obstacle.X - PromptDistance + nextTrainActivateInfelicityX;
        player.Node.LocalPosition = HeroPlace with { X = Math.Min(HeroPlace.X, latest) };
        trainsClickRightButton = prompt.IsJump;
        if (prompt.IsJump)
        {
            PointAt(prompt.Obstacle + new Vector3(-1.24f, 3.18f, 0), angle: 289);
            PointAt(panelPlayerControl.GetButtonBottomRight(), new(-355, -45, 0), angle: 0);
        }
        else
        {
            PointAt(prompt.Obstacle + new Vector3(-3.73f, 1.55f, 0), angle: 325);
            PointAt(panelPlayerControl.GetButtonBottomLeft(), new(355, 21, 0), angle: 180);
            stopTrainsX = prompt.Obstacle.X + CrawlBeyond;
        }
        BeginPrompt();
    }

    void BeginPrompt()
    {
        TrainsStar();
        WakeButtons();
    }

    /// <summary>Those sleep that would do nothing, but for the one that has just done something.</summary>
    void WakeButtons()
    {
        var isJumping = player.GetPlayerState() == ControllerPlayer.PlayerState.JUMP;
        panelPlayerControl.SetButtonsAwake(
            left: !trainsDisableButtons || stopTrainsX != null,
            right: !trainsDisableButtons || isJumping || IfTrainsEnabled() && trainsClickRightButton);
    }

    void PointAt(Vector3 place, float angle) =>
        trainPointer2D = GetSelector().GetManager<ManagerTrainingsHelper>().GetControllerPointerTranings(place, angle);

    void PointAt(ButtonPlayerControl button, Vector3 place, float angle)
    {
        trainPointerUi = GetSelector().GetManager<ManagerTrainingsHelper>().GetControllerButtonClickTrainings(place, button);
        trainPointerUi.Node.LocalEuler = new(0, 0, angle);
        button.AttractAttentionAnimationStart(PulseDelay);
    }

    void DestroyPointers()
    {
        // The fields are cleared as well, so a second call, as from DestroyInherit, does nothing.
        trainPointerUi?.Destroy();
        trainPointer2D?.Destroy();
        trainPointerUi = null;
        trainPointer2D = null;
    }

    /// <summary>At a prompt only its own button counts, and ends it; between the prompts none does.</summary>
    bool IfPressCounts(bool isJump)
    {
        if (!IfTrainsEnabled())
            return !trainsDisableButtons;
        if (isJump != trainsClickRightButton)
            return false;
        // A pending early release would otherwise open the prompt again after this press.
        trainsPauseTimer = null;
        TrainsFinish();
        if (isJump)
        {
            // A crawl keeps its pointers here, since it is over only behind the tree.
            EndPrompt();
            colliderIgnoreTimer.Wait(SafeAfterJump);
        }
        return true;
    }

    void EndPrompt()
    {
        DestroyPointers();
        // An empty queue is not enough: after the bush the tree may not have been made yet, and
        // its lesson would start with free buttons.
        if (nextTrains.Count == 0 && managerForestObstacle.GetCreateIncrementer() >= nextObstacleTop.Length)
            trainsDisableButtons = false;
    }

    protected override void FixedUpdateInherit()
    {
        base.FixedUpdateInherit();
        // Repeated each step, because the right button's state follows the hero's jump.
        if (trainsDisableButtons)
            WakeButtons();
        if (stopTrainsX == null)
            return;
        if (HeroPlace.X < stopTrainsX)
        {
            // The crawl goes on for 0.4 after an early release; then the game stops again and asks
            // for the same button.
            if (KAVRO_Timer.IfRunOut(ref trainsPauseTimer))
                BeginPrompt();
            return;
        }
        // Cleared before the calls below, which read it: the left button may sleep again, and the
        // release must not start a new timer.
        stopTrainsX = null;
        EndPrompt();
        WakeButtons();
        // A release less than 0.4 before the end was held back, so it is passed on now that the
        // buttons may be free.
        if (trainsPauseTimer != null)
            ListenerControllerLeftUpAction();
        trainsPauseTimer = null;
    }
}
