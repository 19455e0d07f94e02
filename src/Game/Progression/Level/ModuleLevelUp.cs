/*
 * Runs the road panel as a small sequence of tasks. InitializeInherit opens the panel and makes
 * its levels, then Activate chooses between looking and celebrating. In a celebration
 * UpdateInherit walks the pin to the next place, sets off the present and, after a pause, raises
 * OnCloseAction. The module doesn't close itself: whoever listens has to destroy it, which takes
 * the panel along.
 */
namespace KAVRO.Progression;

/// <summary>
/// The road of levels: to look at, or to celebrate a new level. Then the pet walks on by one place, the present there flies
/// up, and the road asks to be closed.
/// </summary>
public sealed class ModuleLevelUp : ModuleBase
{
    const int levels = 50;

    /// <summary>
    /// NONE leaves the road still; the other two follow each other and lead only forwards.
    /// </summary>
    enum Task { NONE, PLAYER_MOVE, PRESENT_MOVE }

    public event Action? OnCloseAction;

    PanelLevelUp panelLevelUp;
    float movePlayerSpeed;
    Vector2 nextLevelPosition;
    Task task;
    ControllerLevelHelper controllerLevelHelper;
    /// <summary>
    /// Null except during the pause after the present has set off.
    /// </summary>
    KAVRO_Timer? activateGiftManager;

    protected override void InitializeInherit()
    {
        movePlayerSpeed = 400;
        panelLevelUp = GetSelector().InterfaceCanvas.OpenPanel<PanelLevelUp>();
        panelLevelUp.Enable();
        panelLevelUp.OnCloseClickAction += () => OnCloseAction?.Invoke();
        panelLevelUp.CreateLevels(levels);
    }

    protected override void DestroyInherit() => panelLevelUp.Destroy();

    public void SetDogLook(DogLook look) => panelLevelUp.SetDogLook(look);

    /// <param name="currentLevel">For a level-up the level before it.</param>
    public void Activate(bool isLevelUpAction, int currentLevel)
    {
        // During a celebration the button is off, and the timer asks for closing instead.
        panelLevelUp.SetCloseButtonActive(!isLevelUpAction);
        task = isLevelUpAction ? Task.PLAYER_MOVE : Task.NONE;
        panelLevelUp.SetPlayerLevel(currentLevel);
        nextLevelPosition = panelLevelUp.GetLevelPositionForPlayer(currentLevel + 1);
        controllerLevelHelper = panelLevelUp.GetLevelController(currentLevel + 1);
    }

    protected override void UpdateInherit()
    {
        switch (task)
        {
            case Task.PLAYER_MOVE:
                var player = panelLevelUp.GetPlayerTransform();
                var way = nextLevelPosition - player.AnchoredPosition;
                var step = movePlayerSpeed * Clock.Delta;
                // Compares what is left with one frame's step: at 0.02 seconds that is 8 units.
                // Within a step the pin is put exactly on its goal, which prevents overshooting
                // and a division by a zero length.
                if (way.Length() > step)
                {
                    player.AnchoredPosition += way * (step / way.Length());
                    break;
                }
                player.AnchoredPosition = nextLevelPosition;
                task = Task.PRESENT_MOVE;
                controllerLevelHelper.HidePresent(true);
                // Shorter than the present's flight, so the request comes while the present is
                // still fading.
                activateGiftManager = new KAVRO_Timer().Wait(0.7f);
                ManagerMusic.Play(MusicType.star);
                break;
            case Task.PRESENT_MOVE when activateGiftManager?.IfReady() == true:
                // Cleared before the event, so that the request is made once although the task
                // stays PRESENT_MOVE.
                activateGiftManager = null;
                OnCloseAction?.Invoke();
                break;
        }
    }
}
