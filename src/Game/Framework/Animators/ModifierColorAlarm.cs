namespace KAVRO.Framework;

/// <summary>Blinks between a thing's own colour and an alarm colour, and ends on its own.</summary>
public sealed class ModifierColorAlarm : ModifierBase
{
    ITinted target;
    Colour colorDefault;
    Colour colorAlarm;
    bool isAlarmToColorAlarm;
    float speed;
    int times;
    int currentTimes;

    /// <summary>
    /// <paramref name="times"/> counts the ways there and back. Colours not given are the thing's own and red; while it
    /// blinks they stay, and only count, speed and delay are new.
    /// </summary>
    public void Activate(ITinted target, Colour colorAlarm = default, float speed = 6, int times = 5, Colour colorDefault = default, float delay = 0)
    {
        this.target = target;
        this.speed = speed;
        this.times = times;
        currentTimes = 0;
        if (colorDefault != default || !isActive)
            this.colorDefault = colorDefault != default ? colorDefault : target.Colour;
        if (colorAlarm != default || !isActive)
            this.colorAlarm = colorAlarm != default ? colorAlarm : new(1, 0, 0);
        if (!isActive)
            isAlarmToColorAlarm = true;
        Begin(delay);
    }

    /// <summary>Turns back to the thing's own colour and ends there.</summary>
    public override void Deactivate() => (isAlarmToColorAlarm, currentTimes) = (false, times);

    protected override void Step()
    {
        var goal = isAlarmToColorAlarm ? colorAlarm : colorDefault;
        target.Colour = CalculateValue(target.Colour, goal, speed);
        if (target.Colour != goal)
            return;
        currentTimes++;
        if (currentTimes < times || isAlarmToColorAlarm)
            isAlarmToColorAlarm = !isAlarmToColorAlarm;
        else
            isActive = false;
    }
}
