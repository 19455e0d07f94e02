/*
 * Builds an answer button, keeps the number that it stands for, and passes a click on with itself
 * as the argument, so that a listener can read GetValue and GetTapAnswer. SetValue gives it both
 * number and text.
 */
namespace KAVRO.Events.Butterflies;

/// <summary>One answer, as a number or as a sum, with the star that it is still worth.</summary>
public sealed class ButtonAnswerButterflies : ButtonAnswerBase
{
    const int SumPercent = 50;

    [Set] UiText textValue;
    [Set] TapAnswer answer;

    int value;

    public event Action<ButtonAnswerButterflies>? OnActionClick;

    internal static UiRect Build(ButtonAnswerButterflies answer, string name, float x, (Colour Top, Colour Bottom) colours) =>
        new UiRect(name, x, HiddenY, 280, 200)
        {
            answer,
            TapAnswer.Build(answer.answer = new(),
                new UiButton(answer.button = new(), 0, -20, 280, 200, colours) { new UiLabel(answer.textValue = new("", 124)) },
                BonusStar.Build(answer.star = new(), 0, 98, 96, isShown: true)),
        }.Anchor(0.5f, 0);

    protected override void EnableInherit()
    {
        base.EnableInherit();
        answer.Rest();
        button.OnClickAction += _ => OnActionClick?.Invoke(this);
    }

    public int GetValue() => value;
    public TapAnswer GetTapAnswer() => answer;

    public void SetValue(int value)
    {
        this.value = value;
        // The halves add up for odd numbers too, since the first is rounded up and the second
        // down: 7 becomes 4+3, and 2 becomes 1+1. Below 2 a sum would need a zero, so the plain
        // number stays.
        textValue.Text = value >= 2 && Chance.Happens(SumPercent) ? $"{(value + 1) / 2}+{value / 2}" : $"{value}";
    }
}
