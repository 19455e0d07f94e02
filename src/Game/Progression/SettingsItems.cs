namespace KAVRO.Progression;

/// <summary>
/// How much the player has of everything that is counted. Some items grow back with time, also while the game is
/// closed; what is due is added when the item is asked for.
/// </summary>
[FullName("KAVRO.Mossgroves.Settings.SettingsItems")]
public sealed class SettingsItems : SettingsBase
{
    const int NeverStored = -9999;

    public enum Key { RestoreItem, UnlimitedMode }

    /// <summary>While there are fewer than the most, so many more come every so many minutes.</summary>
    public sealed record ItemsRestore(TItem tItem, int amountMax, int restoreInMinutes, int restoreAmount);

    public sealed record Items(TItem tItem, int amount);

    /// <summary>A loss tells what was asked for, even when there was less.</summary>
    public delegate void ItemsAmountChangeDelegate(TItem tItem, int newAmount, int changedAmount);

    readonly Dictionary<TItem, ItemsRestore> itemsRestore = Numbers.Refills.ToDictionary(rule => rule.tItem);
    readonly Dictionary<TItem, int> itemsAtStart = Numbers.StartAmounts.ToDictionary(start => start.tItem, start => start.amount);
    readonly Dictionary<TItem, List<ItemsAmountChangeDelegate>> onAtionItemsAmountChangeDispatchers = [];

    protected override void ResetInherit()
    {
        foreach (var tItem in GetAllKeys<TItem>())
        {
            Delete(Key.RestoreItem, tItem.ToString());
            TimerLeftDelete(Key.UnlimitedMode, tItem.ToString());
        }
    }

    // --- amounts

    public int GetItem(TItem tItem)
    {
        RestoreItemGetSecondsLeft(tItem);
        return _GetItem(tItem);
    }

    /// <summary>Without what has grown back since.</summary>
    int _GetItem(TItem tItem)
    {
        var stored = GetPref(PrefKey.Of(tItem), NeverStored);
        if (stored == NeverStored)
            stored = itemsAtStart.GetValueOrDefault(tItem);
        return Math.Max(0, stored);
    }

    public bool IfEnough(TItem tItem, int amount) => _GetItem(tItem) >= amount;

    public void AddItem(TItem tItem, int amount)
    {
        var newAmount = (int)Math.Min((long)_GetItem(tItem) + amount, int.MaxValue);
        SetItem(tItem, newAmount);
        Tell(tItem, newAmount, amount);
    }

    /// <summary>Takes what there is when it isn't enough.</summary>
    public void SpendItem(TItem tItem, int amount)
    {
        if (IfUnlimitedMode(tItem))
            return;
        var newAmount = Math.Max(0, _GetItem(tItem) - amount);
        SetItem(tItem, newAmount);
        if (newAmount < GetItemsRestore(tItem)?.amountMax && GetRestoreStart(tItem) <= 0)
            SetRestoreStart(tItem, Clock.UnixSeconds);
        Tell(tItem, newAmount, -amount);
    }

    /// <summary>Tells nobody.</summary>
    public void SetItem(TItem tItem, int amount) => SetPref(tItem, amount);

    // --- growing back

    public ItemsRestore? GetItemsRestore(TItem tItem) => itemsRestore.GetValueOrDefault(tItem);

    /// <summary>Adds what is due and gives the seconds until more comes; 0 when nothing is on its way.</summary>
    public int RestoreItemGetSecondsLeft(TItem tItem)
    {
        if (GetItemsRestore(tItem) is not { } rule)
            return 0;
        var amount = _GetItem(tItem);
        var start = GetRestoreStart(tItem);
        if (start <= 0)
        {
            if (amount > 0)
                return 0;
            // spending begins the growth, and of what has run out nothing more can be spent
            SetRestoreStart(tItem, start = Clock.UnixSeconds);
        }
        if (amount >= rule.amountMax)
        {
            Delete(Key.RestoreItem, tItem.ToString());
            return 0;
        }
        long now = Clock.UnixSeconds, period = rule.restoreInMinutes * 60L;
        // the clock was wrong when it started
        if (start > now)
            SetRestoreStart(tItem, start = now);
        var steps = (now - start) / period;
        if (steps > 0)
        {
            SetRestoreStart(tItem, start += steps * period);
            AddItem(tItem, (int)Math.Min(rule.restoreAmount * steps, rule.amountMax - amount));
        }
        return amount + rule.restoreAmount * steps < rule.amountMax ? (int)(period + start - now) : 0;
    }

    /// <summary>0 while nothing grows, or when it can't be read.</summary>
    long GetRestoreStart(TItem tItem) => (long)GetPref(PrefKey.Of(Key.RestoreItem), 0d, Enum.GetName(tItem));

    void SetRestoreStart(TItem tItem, long second) => SetPref(Key.RestoreItem, (double)second, tItem.ToString());

    // --- for a while nothing is spent

    public bool IfUnlimitedMode(TItem tItem) => GetUnlimitedModeSecondsLeft(tItem) > 0;
    public int GetUnlimitedModeSecondsLeft(TItem tItem) => TimerLeftGetInSeconds(Key.UnlimitedMode, tItem.ToString());

    public void SetUnlimitedMode(TItem tItem, int minutes)
    {
        TimerLeftSet(Key.UnlimitedMode, 0, minutes, 0, tItem.ToString());
        Tell(tItem, _GetItem(tItem), 0);
    }

    public void DeleteUnlimitedMode(TItem tItem)
    {
        TimerLeftDelete(Key.UnlimitedMode, tItem.ToString());
        Tell(tItem, _GetItem(tItem), 0);
    }

    // --- listeners: the newest hears first; they live as long as the scene

    public void OnActionItemsAmountChangeAdd(TItem tItem, ItemsAmountChangeDelegate listener)
    {
        if (!onAtionItemsAmountChangeDispatchers.TryGetValue(tItem, out var listeners))
            onAtionItemsAmountChangeDispatchers[tItem] = listeners = [];
        listeners.Add(listener);
    }

    public void OnActionItemsAmountChangeRemove(TItem tItem, ItemsAmountChangeDelegate listener) =>
        onAtionItemsAmountChangeDispatchers.GetValueOrDefault(tItem)?.Remove(listener);

    void Tell(TItem tItem, int newAmount, int changedAmount)
    {
        if (!onAtionItemsAmountChangeDispatchers.TryGetValue(tItem, out var listeners))
            return;
        // anybody may leave meanwhile
        for (var i = listeners.Count - 1; i >= 0; i = Math.Min(i, listeners.Count) - 1)
            listeners[i](tItem, newAmount, changedAmount);
    }
}
