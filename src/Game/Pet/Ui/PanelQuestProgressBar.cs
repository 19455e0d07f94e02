using System.Runtime.CompilerServices;
using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Pet.Ui;

/// <summary>Makes a bar for each activity, and celebrates when one is full.</summary>
public sealed class PanelQuestProgressBar : PanelBase
{
    protected override void InitializeInherit()
    {
        var template = GetSelector().GetRepository<RepositoryQuests>()!.GetControllerQuestProgressBar();
        AddControllerForCreate(template, Node, usePool: true);
    }

    /// <summary>A new bar, still below the screen.</summary>
    public ControllerQuestProgressBar CreateQuestProgressBar()
    {
        var bar = Create<ControllerQuestProgressBar>(new(0, -160, 0));
        bar.OnCompleteAction += ListenerComplete;
        return bar;
    }

    void ListenerComplete(ControllerQuestProgressBar bar)
    {
        ManagerMusic.Play(MusicType.magic_sound_1);
        GetSelector().GetManager<ManagerEffectsSpritesAnimation>().GetControllerEffectsUi(TSpriteAnimation.light_1)
            .SetParent(Node).SetLocalPosition(bar.Node.LocalPosition).SetLocalScale(new(6)).SetColor(new(1, 0.847f, 0)).SetDestroyOnFinalSpriteShownAction(true);
    }

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelQuestProgressBar Build()
    {
        var panel = new PanelQuestProgressBar();
        new UiRect("PanelQuestProgressBar") { panel }.Stretch();
        return panel;
    }
}
