/*
 * Runs the choice of coat and eyes from the studio's set-up to the saving. Starting it reads the
 * saved looks into a dictionary, dresses the pet, places studio, pet and camera, and opens the
 * panel. Each pick is shown on the pet and noted in the dictionary, but nothing is saved until the
 * player confirms. Then both looks are stored and the finish event is raised.
 */
using KAVRO.Pet;
using static KAVRO.Customization.TCustomizationElement;

namespace KAVRO.Customization;

/// <summary>The first start: the player chooses the dog's coat and eyes in the studio.</summary>
public sealed class ModuleCharacterSelect : ModuleBase
{
    static readonly Vector3 cameraPosition = new(-300, 10, -52.9f);

    /// <summary>What was tried last; at first what is saved, so that a choice made earlier stays.</summary>
    readonly Dictionary<TCustomizationElement, Enum> chosen = [];

    PanelCustomization panelCustomization;

    public event Action? OnPlayerSelectFinishedClickAction;

    SettingsCustomization Settings => GetSelector().GetSettings<SettingsCustomization>();
    ManagerCustomization Looks => GetSelector().GetManager<ManagerCustomization>(true);

    protected override void InitializeInherit()
    {
        // Both keys are filled before the panel opens, so confirming without a pick saves the
        // present looks again. Each element must have a current look, for a missing one fails
        // here.
        foreach (var tElement in (TCustomizationElement[])[Skin, Eyes])
            chosen[tElement] = Settings.GetCustomizationInfoCurrent(TCustomization.Player, tElement)!.tItem;
        Looks.LoadCurrentCustomization(TCustomization.Player);
        StartCharacterSelectMode();
    }

    protected override void DestroyInherit() => panelCustomization.Destroy();

    void StartCharacterSelectMode()
    {
        GetSelector().GetManager<ManagerCharacterSelect>().GetBackground().LocalPosition = Studio.Place;
        var pet = InHome.Pet;
        pet.StartGameShow(true, Studio.PetPlace);
        pet.AnimationController<PlayerAnimationStartGame>().StartGameAnimationActivate();
        InHome.Camera.Node.LocalPosition = cameraPosition;

        var template = GetSelector().Repository<RepositoryCharacterSelect>().GetPanelCustomization();
        panelCustomization = GetSelector().InterfaceCanvas.AddPanel(template, Vector2.Zero);
        panelCustomization.Enable();
        panelCustomization.ActivateCharacterSelectState(Skin, Eyes);
        if (GetSelector().GetSettings<SettingsGames>().GetIsJourneyCollectingCompleted())
            panelCustomization.SkipCharacterSelectTraining();
        panelCustomization.OnItemSelectAction += ListenerItemSelectAction;
        panelCustomization.OnPlayerSelectFinishedClickAction += ListenerPlayerSelectFinishedClickAction;
    }

    void ListenerItemSelectAction(TCustomization tCustomization, TCustomizationElement tElement, Enum tItem)
    {
        // The keys are fixed at the start to Skin and Eyes; a pick for another element would be
        // shown but not saved.
        if (chosen.ContainsKey(tElement))
            chosen[tElement] = tItem;
        Looks.ShowCustomization(tCustomization, tElement, tItem);
        ObjectReferences.playerController?.GetAnimationController<PlayerAnimationCommon>()?.ShowOff(tElement == Eyes);
    }

    void ListenerPlayerSelectFinishedClickAction()
    {
        // With a new coat picked and the eyes untouched, this stores the new coat and the old
        // eyes. Saving comes before the event, so listeners already find the new looks in the
        // settings.
        foreach (var (tElement, tItem) in chosen)
        {
            Settings.SaveMakeCustomizationActive(TCustomization.Player, tElement, tItem);
            Settings.SaveMakeCustomizationOpened(TCustomization.Player, tItem);
        }
        OnPlayerSelectFinishedClickAction?.Invoke();
    }
}
