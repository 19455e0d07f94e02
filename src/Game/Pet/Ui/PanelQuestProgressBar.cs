/*
 * Hands out progress bars to the activities and plays the sound, hearts and light when one fills
 * up. An activity asks for a bar with CreateQuestProgressBar, slides it in with the bar's Activate
 * and feeds it values; the bar then calls ListenerComplete by its event.
 */
using System.Runtime.CompilerServices;
using KAVRO.Quests;
using KAVRO.Services;

namespace KAVRO.Pet.Ui;

/// <summary>Makes a bar for each activity, and celebrates when one is full.</summary>
public sealed class PanelQuestProgressBar : PanelBase
{
    const int Hearts = 9;
    static readonly Vector3 aboveHead = new(0, 4.5f, 0.5f);

    protected override void InitializeInherit()
    {
        var template = GetSelector().Repository<RepositoryQuests>().GetControllerQuestProgressBar();
        AddControllerForCreate(template, Node, usePool: true);
    }

    /// <summary>A new bar, still below the screen.</summary>
    /// <param name="tQuest">The task that the activity would complete.</param>
    /// <param name="isPaid">Also when nobody has asked for it.</param>
    public ControllerQuestProgressBar CreateQuestProgressBar(TQuest tQuest, bool isPaid = false)
    {
        var bar = Create<ControllerQuestProgressBar>(new(0, -160, 0));
        // The bar shows a star if the caller says so or the running quests return something for
        // this task; without running quests only isPaid counts.
        bar.SetPaid(isPaid || ManagerQuests.Running?.GetQuestFirstActivate(tQuest) != null);
        bar.OnCompleteAction += ListenerComplete;
        return bar;
    }

    void ListenerComplete(ControllerQuestProgressBar bar)
    {
        ManagerMusic.Play(MusicType.magic_sound_1);
        // Hearts stand in for the star, so a paid bar gets none.
        if (!bar.IfPaid() && ObjectReferences.playerController is { } pet)
            ObjectReferences.heartManager?.CreateHarts(pet.Node.Position + aboveHead, Hearts);
        // Hung on the panel, not on the bar, so the light can play on while the bar slides out and
        // is destroyed.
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
