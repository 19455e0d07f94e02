/*
 * Builds the three answer buttons and stands between them and the game. InitializeInherit listens
 * to each button, and a click goes on through OnActionAnswerSelect only if that button is active.
 * The game sets the values by button number, then activates the buttons, and reads back which are
 * still active to count misses and points.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Butterflies;

/// <summary>The three answers to how many butterflies there are.</summary>
public sealed class PanelEventButterflies : PanelBase
{
    const float DisableSeconds = 2;

    [Set] ButtonAnswerButterflies answerButton1;
    [Set] ButtonAnswerButterflies answerButton2;
    [Set] ButtonAnswerButterflies answerButton3;

    /// <summary>Only of buttons that are in play.</summary>
    public event Action<ButtonAnswerButterflies>? OnActionAnswerSelect;

    /// <summary>
    /// A new list at each call, always in the order of the numbers 1 to 3 that GetButton takes.
    /// </summary>
    List<ButtonAnswerButterflies> Buttons => [answerButton1, answerButton2, answerButton3];

    [ModuleInitializer]
    internal static void Register() => LinkPanel.Register(Build);

    internal static PanelEventButterflies Build()
    {
        var panel = new PanelEventButterflies();
        _ = new UiRect(nameof(PanelEventButterflies))
        {
            panel,
            ButtonAnswerButterflies.Build(panel.answerButton1 = new(), nameof(answerButton1), -330, Palette.Blue),
            ButtonAnswerButterflies.Build(panel.answerButton2 = new(), nameof(answerButton2), 0, Palette.Violet),
            ButtonAnswerButterflies.Build(panel.answerButton3 = new(), nameof(answerButton3), 330, Palette.Orange),
        }.Stretch();
        return panel;
    }

    protected override void InitializeInherit()
    {
        foreach (var button in Buttons)
            button.OnActionClick += ListenerButtonClick;
    }

    protected override DisableRules DisableInherit()
    {
        // Taps stop counting at once, while the object itself stays for another two seconds.
        DeactivateAllButtons();
        return new() { delayTime = DisableSeconds, callback = () => Object.Active = false };
    }

    void ListenerButtonClick(ButtonAnswerButterflies button)
    {
        // A button already answered wrongly is inactive, so tapping it again can't cost another
        // try.
        if (button.IfActive())
            OnActionAnswerSelect?.Invoke(button);
    }

    /// <param name="buttonId">1 to 3.</param>
    public ButtonAnswerButterflies GetButton(int buttonId) => Buttons[buttonId - 1];
    public void SetButtonValue(int buttonId, int value) => GetButton(buttonId).SetValue(value);
    /// <summary>
    /// FindAll makes a list of its own, so buttons may be deactivated while a caller goes through
    /// it.
    /// </summary>
    public List<ButtonAnswerButterflies> GetActiveButtons() => Buttons.FindAll(button => button.IfActive());
    public void ActivateAllButtons() => Buttons.ForEach(button => button.Activate());
    public void DeactivateAllButtons() => Buttons.ForEach(button => button.Deactivate());
}
