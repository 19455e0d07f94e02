/*
 * While the pointer is held, the manager spawns pairs of small particle effects beside it, at
 * least a quarter of a second apart. InitializeInherit must come first: it sets up a pool fed from
 * the repository's template and opens the panel. UpdateInherit then creates the effects and hangs
 * them in that panel, and each effect ends itself.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Services;

/// <summary>Lets small things fly off where the player's finger rests or moves.</summary>
public sealed class ManagerScreenTouchEffect : ManagerBase
{
    const float createTimerDelay = 0.25f;

    readonly KAVRO_Timer createTimer = new();
    CanvasBase canvas;
    PanelScreenTouchEffect panelScreenTouchEffect;

    protected override void InitializeInherit()
    {
        canvas = GetSelector().InterfaceCanvas;
        var container = CreateContainerUi("ManagerScreenTouchEffectContainer");
        AddControllersForCreate(GetSelector().Repository<RepositoryManagerScreenTouchEffect>(), container, usePool: true);
        panelScreenTouchEffect = canvas.OpenPanel<PanelScreenTouchEffect>();
        panelScreenTouchEffect.Enable();
    }

    protected override DestroyRules? DestroyInherit()
    {
        panelScreenTouchEffect.Destroy();
        return null;
    }

    protected override void UpdateInherit()
    {
        if (!Input.Held() || !createTimer.IfReady())
            return;
        // At most four pairs a second, and each effect lives 2.5 seconds, so about 20 are alive
        // while a finger rests.
        createTimer.Wait(createTimerDelay);
        // beside the finger, where it can be seen
        var place = new Vector3(canvas.GetCanvas().FromScreen(Input.PointerPosition) + new Vector2(100, -100), 0);
        for (var i = 0; i < 2; i++)
        {
            var effect = Create<ControllerScreenTouchEffect>(place);
            effect.SetParent(panelScreenTouchEffect, resetTransform: false, worldPositionStays: false);
            // Set again because the place is meant within the panel, which became the parent only
            // after Create.
            effect.Node.LocalPosition = place;
        }
    }
}

public sealed class ControllerScreenTouchEffect : ControllerUiBase
{
    protected override void EnableInherit() => Destroy(2.5f);
}

/// <summary>Holds the effects, above the panels that were there before.</summary>
public sealed class PanelScreenTouchEffect : PanelBase
{
    /// <summary>
    /// The runtime runs this as the module loads, so the factory is known before InitializeInherit
    /// opens the panel.
    /// </summary>
    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(() =>
    {
        var panel = new PanelScreenTouchEffect();
        _ = new UiRect("PanelScreenTouchEffect") { panel };
        return panel;
    });
}

[FullName("KAVRO.Managers.ManagerScreenTouchEffect.RepositoryManagerScreenTouchEffect")]
public sealed class RepositoryManagerScreenTouchEffect : RepositoryBase
{
    /// <summary>
    /// There must be a burst set "Touch" with an entry in it; the first one is used.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerScreenTouchEffect))]
    readonly ControllerScreenTouchEffect controllerScreenTouchEffect = Template.Of(() =>
    {
        var effect = new ControllerScreenTouchEffect();
        _ = new UiRect("ScreenTouchEffect") { effect, new Particles(Bursts.Get("Touch")![0]) };
        return effect;
    });
}
