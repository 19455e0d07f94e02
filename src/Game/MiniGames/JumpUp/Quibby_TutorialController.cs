/*
 * Runs a tilt tutorial: OnFrame counts tilts to alternating sides, the left first, until the count
 * equals countSlopes. That or a tap leads to DisableTutorials, which activates the panels,
 * switches this object off and lifts the pause.
 */
namespace KAVRO.MiniGames.JumpUp;

/// <summary>Asks for left, right, left; a tap ends it, too.</summary>
public sealed class Quibby_TutorialController : Component, IPointerClick
{
    const float sensitivity = 0.5f;

    int counter;

    /// <summary>The next tilt is to the right.</summary>
    public bool changeCounter { get; private set; }

    public Quibby_GameManager? GetGameManager() => Quibby_ObjectReferences.gameManager;

    protected override void OnFrame()
    {
        // A tilt held to one side counts once: after -0.6 only a value above 0.5 passes.
        if (changeCounter ? Quibby_GameManager.Tilt > sensitivity : Quibby_GameManager.Tilt < -sensitivity)
        {
            changeCounter = !changeCounter;
            counter++;
            ManagerMusic.Play(MusicType.button_click_1);
        }
        Get<Animator>()?.Set("Right", changeCounter);
        // Without settings this compares with null and returns, so only a tap ends it.
        if (counter != Quibby_ObjectReferences.gameManagerSettings?.countSlopes)
            return;
        counter = 0;
        DisableTutorials();
    }

    public void OnPointerClick(PointerEvent e) => OnClick();
    public void OnClick() => DisableTutorials();

    public void DisableTutorials()
    {
        GetGameManager()?.ActivatePanels();
        Object.Active = false;
        Quibby_GameManager.pause = false;
    }
}
