/*
 * Keeps the pet's need gauges sorted by urgency and decides which of them are shown. A timer
 * drives UpdateParametersView, which reads the values, ranks them and gives each bar its place,
 * size and depth. UpdateView compares the current task with each need's threshold and sends bars
 * in or out. The settings hold the values; the bars only show them, apart from UpdateView, which
 * empties the needs that are still away.
 */
using System.Runtime.CompilerServices;
using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Home.Ui;

/// <summary>
/// The pet's needs in a stack: the emptiest stands in front, the fuller ones step back. Needs that the first tasks haven't
/// spoken of yet stay away, and empty, so that they are pressing when their turn comes.
/// </summary>
public sealed class PanelParametersMain() : PanelAtEdge(0, HideX)
{
    const float updateParametersTimerDelay = 2.5f;
    const float updateParametersTimerDelayIfParametersManagerActive = 0.5f;
    const float HideX = -440;

    /// <summary>From this task on everything is open.</summary>
    const int AllFrom = 13;

    /// <summary>
    /// Indexed by rank, front first. There must be at least as many places as bars, or the refresh
    /// runs past the end.
    /// </summary>
    static readonly (Vector2 Position, float Scale)[] places = [(new(0, 0), 1), (new(40, -70), 0.8f), (new(80, -130), 0.6f), (new(120, -180), 0.4f)];

    readonly List<(ControllerInfoMainParametersBase controller, float value, int index)> order = [];
    readonly KAVRO_Timer updateParametersTimer = new();
    [Set] ControllerInfoMainParametersBase[] parameters;
    SettingsPlayerParameters settingsPlayerParameters;
    SettingsQuests settingsQuests;
    SettingsLevel settingsLevel;
    /// <summary>
    /// The first refresh sets the bars in place at once; later ones let them glide. It is never set
    /// again, so reopening the panel glides too.
    /// </summary>
    bool isUpdateParametersViewFirst = true;

    protected override void InitializeInherit()
    {
        settingsLevel = GetSelector().GetSettings<SettingsLevel>();
        settingsPlayerParameters = GetSelector().GetSettings<SettingsPlayerParameters>();
        settingsQuests = GetSelector().GetSettings<SettingsQuests>();
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // The base may have left the panel disabled; then there is nothing to refresh.
        if (!IfEnable())
            return;
        updateParametersTimer.Wait(updateParametersTimerDelay);
        UpdateParametersView();
        UpdateView();
    }

    protected override void FixedUpdateInherit()
    {
        if (!updateParametersTimer.IfReady())
            return;
        // With no manager active the type is null, which matches none of these, so the slow pace
        // applies. While the pet is being cared for, the gauges follow every 0.5 seconds instead
        // of 2.5.
        var isCaredFor = ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType()
            is ManagerType.SHOWER or ManagerType.BED or ManagerType.DINNER_TABLE or ManagerType.FRIDGE or ManagerType.TOILET;
        updateParametersTimer.Wait(isCaredFor ? updateParametersTimerDelayIfParametersManagerActive : updateParametersTimerDelay);
        UpdateParametersView();
    }

    /// <summary>Puts the needs in order.</summary>
    public void UpdateParametersView()
    {
        order.Clear();
        for (var i = 0; i < parameters.Length; i++)
            order.Add((parameters[i], settingsPlayerParameters.GetValue(parameters[i].GetPlayerParameterType()), i));
        // Sort isn't stable, so the index settles ties; otherwise equal bars could swap places
        // between refreshes. With Sleep 0.4, Feed 0, Toilet 0 and Hygiene 0.9 the order is Feed,
        // Toilet, Sleep, Hygiene.
        order.Sort(static (a, b) => a.value != b.value ? a.value.CompareTo(b.value) : a.index - b.index);
        for (var rank = 0; rank < order.Count; rank++)
        {
            var (position, scale) = places[rank];
            var (bar, value, _) = order[rank];
            bar.SetValue(value, position, scale, !isUpdateParametersViewFirst);
            // Later siblings are drawn on top, so of four bars the emptiest gets index 3 and the
            // fullest 0.
            bar.Node.SiblingIndex = order.Count - 1 - rank;
            bar.SetCanBeMet(IfCanBeMet(bar.GetPlayerParameterType()));
        }
        isUpdateParametersViewFirst = false;
    }

    /// <summary>A beginner can only feed: the furniture answers later.</summary>
    bool IfCanBeMet(PlayerParameterType need) =>
        need == PlayerParameterType.Feed || settingsLevel.GetCurrentLevel() >= HudRule.OpenFromLevel;

    /// <summary>Lets those come that the tasks have reached.</summary>
    public void UpdateView()
    {
        var quest = settingsQuests.GetQuestSid(-1);
        foreach (var bar in parameters)
            if (quest >= AllFrom || quest > LastTaskBefore(bar.GetPlayerParameterType()))
                bar.Activate();
            else
            {
                // Measured inside the panel, whose scale of 1.35 makes it 594 units to the left.
                bar.Deactivate(HideX);
                // Emptied again at each call while the need is away. The gauge itself follows at
                // the next refresh.
                settingsPlayerParameters.SetValue(bar.GetPlayerParameterType(), 0);
            }
    }

    /// <summary>
    /// The need appears once the task number is greater than this: at task 6 Feed and Toilet are
    /// in, Hygiene joins at 9 and Sleep at 12. A need not listed is shown from the start.
    /// </summary>
    static int LastTaskBefore(PlayerParameterType need) => need switch
    {
        PlayerParameterType.Sleep => 11,
        PlayerParameterType.Feed => 1,
        PlayerParameterType.Toilet => 5,
        PlayerParameterType.Hygiene => 8,
        _ => int.MinValue,
    };

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    public static PanelParametersMain Build()
    {
        var panel = new PanelParametersMain
        {
            parameters =
            [
                ControllerInfoMainParametersBase.Build(PlayerParameterType.Sleep, Signs.Sleep),
                ControllerInfoMainParametersBase.Build(PlayerParameterType.Feed, Signs.Apple),
                ControllerInfoMainParametersBase.Build(PlayerParameterType.Toilet, Signs.Toilet),
                ControllerInfoMainParametersBase.Build(PlayerParameterType.Hygiene, Signs.Soap),
            ],
        };
        var rect = new UiRect("PanelParametersMain", HideX, HudPlaces.NeedsY, 110, 110) { panel };
        foreach (var bar in panel.parameters)
            rect.Add(bar.Node);
        // With the pivot at the left middle the enlargement grows to the right, away from the
        // screen's edge. It multiplies the bars' own scales: the last one ends at 0.4 × 1.35 =
        // 0.54.
        rect.Anchor(0, 1).PivotAt(0, 0.5f).LocalScale = new(1.35f);
        rect.Object.Active = false;
        return panel;
    }
}
