using KAVRO.Pet;

namespace KAVRO.Customization;

/// <summary>The chosen dog is handed over: leaves close over the studio, and in the yard a box comes down.</summary>
public sealed class ModuleCharacterReceiveAfterSelect : ModuleBase
{
    const float SceneChangeDelay = 1.5f;
    const float BoxDelay = 2;
    const float HintDelay = 4.5f;
    const float HandScale = 0.5f;

    static readonly Vector3 cameraPosition = new(35, 7.28f, -30.0072f);
    static readonly Vector3 boxPosition = new(35, 2.8f, -15);
    static readonly Vector3 petPosition = new(35, 1, -8);
    static readonly Vector3 handOffset = new(0, -1.32f, 0);

    KAVRO_Timer? sceneChangeActionTimer;
    KAVRO_Timer? boxCreateTimer;
    KAVRO_Timer? boxCreateHelperTimer;
    ManagerHandHelper? managerHandHelper;

    /// <summary>The leaves cover the screen: the studio may go.</summary>
    public event Action? OnSceneChangeAction;

    /// <summary>The box has been tapped.</summary>
    public event Action? OnDestroyBoxAction;

    CanvasBase Canvas => GetSelector().InterfaceCanvas;
    ManagerCharacterReceiveAfterSelect Boxes => GetSelector().GetManager<ManagerCharacterReceiveAfterSelect>();

    protected override void InitializeInherit()
    {
        Canvas.DisableAllClicks();
        GetSelector().GetManager<ManagerUiLeaves>();
        sceneChangeActionTimer = new KAVRO_Timer().Wait(SceneChangeDelay);
    }

    protected override void FixedUpdateInherit()
    {
        if (KAVRO_Timer.IfRunOut(ref sceneChangeActionTimer))
            ChangeToYard();
        if (KAVRO_Timer.IfRunOut(ref boxCreateTimer))
            CreateBox();
        if (KAVRO_Timer.IfRunOut(ref boxCreateHelperTimer) && Boxes.GetBoxEnabled() is { } box)
            PointAt(box);
    }

    void ChangeToYard()
    {
        Canvas.EnableAllClicks();
        OnSceneChangeAction?.Invoke();
        InHome.Pet.Visible(false);
        InHome.Camera.Node.LocalPosition = cameraPosition;
        // into the pool, so that it is ready when it is wanted
        Boxes.GetControllerCharacterReceiveBox(Vector3.Zero).Destroy();
        GetSelector().GetManager<ManagerUiLeaves>().Destroy();
        boxCreateTimer = new KAVRO_Timer().Wait(BoxDelay);
    }

    void CreateBox()
    {
        boxCreateHelperTimer = new KAVRO_Timer().Wait(HintDelay);
        var boxes = Boxes;
        boxes.GetControllerCharacterReceiveBox(boxPosition);
        boxes.OnShowPlayerAction += ShowPet;
        boxes.OnDestroyBoxAction += boxes.Destroy;
        boxes.OnBoxClickAction += () =>
        {
            boxCreateHelperTimer = null;
            managerHandHelper?.Destroy();
            OnDestroyBoxAction?.Invoke();
            // the pet is still in the studio: a task that began now would take the camera there
            Canvas.DisableAllClicks();
        };
    }

    /// <summary>It has shot up out of the box, and lands behind it.</summary>
    void ShowPet()
    {
        Canvas.EnableAllClicks();
        var pet = InHome.Pet;
        pet.Visible(true, petPosition, Turn.Euler(0, 180, 0));
        pet.GetAnimationController<Pet.PlayerAnimationStartGame>()!.StartGameAnimationActivate();
    }

    void PointAt(ControllerCharacterReceiveBox box)
    {
        managerHandHelper = GetSelector().GetManager<ManagerHandHelper>();
        managerHandHelper.GetControllerHandHelper(Vector3.Zero)
            .SetParent(box.Node, handOffset)
            .SetSortingLayer("SpellsAndBullets", 0)
            .SetScale(new(HandScale));
    }
}
