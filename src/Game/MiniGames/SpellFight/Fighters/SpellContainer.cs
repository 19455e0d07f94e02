/*
 * Keeps a count for each spell type and refills some types over time. AddSpell and RemoveSpell
 * change the counts and raise events, while Update drives the refills and has to be called
 * regularly. A refill adds its spell through AddSpell, so listeners hear of it just as they do of
 * a spell given by hand.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A stock of ready spells, some of which come back by themselves.</summary>
public sealed class SpellContainer
{
    /// <summary>Refills never take less than a tenth of their time.</summary>
    const float MostSpeedUp = 0.9f;

    /// <summary>
    /// Holders stay in the list when their count drops to 0, which keeps the order of
    /// GetReadySpells stable.
    /// </summary>
    readonly List<SpellHolder> spellHolders = [];
    readonly List<AutoGenerateSpell> autoGenerateSpells = [];
    float increasePrepareSpeedPercent;

    /// <summary>How far a refill has come, from 0 to 1.</summary>
    public event Action<SpellType, float>? OnAutoGenerateSpellUpdate;
    public event Action<SpellType>? OnAddContainerSpellAction;
    public event Action<SpellType>? OnRemoveContainerSpellAction;

    sealed class SpellHolder(SpellType spellType)
    {
        public readonly SpellType spellType = spellType;
        public int count;
    }

    sealed record AutoGenerateSpell(SpellType spellType, int maxCount, float createSpeed)
    {
        public KAVRO_Timer? prepareTimer;
    }

    public void AddSpell(SpellType spellType, int count)
    {
        if (GetSpellFromContainers(spellType) is not { } holder)
            spellHolders.Add(holder = new(spellType));
        holder.count += count;
        OnAddContainerSpellAction?.Invoke(spellType);
    }

    public void RemoveSpell(SpellType spellType, int count)
    {
        // Taking 3 from a stock of 2 leaves 0. The event is raised even when the type was never
        // held.
        if (GetSpellFromContainers(spellType) is { } holder)
            holder.count = Math.Max(0, holder.count - count);
        OnRemoveContainerSpellAction?.Invoke(spellType);
    }

    /// <summary>One is there at once.</summary>
    public void AddAutoGenerateSpell(SpellType spellType, int maxCount, float createSpeed)
    {
        // Keeps to one refill per type; a second call replaces the limit and time, and still adds
        // a spell.
        RemoveAutoGenerateSpell(spellType);
        AddSpell(spellType, 1);
        autoGenerateSpells.Add(new(spellType, maxCount, createSpeed));
    }

    public void RemoveAutoGenerateSpell(SpellType spellType) =>
        autoGenerateSpells.RemoveAll(refill => refill.spellType == spellType);

    SpellHolder? GetSpellFromContainers(SpellType spellType)
    {
        foreach (var holder in spellHolders)
            if (holder.spellType == spellType)
                return holder;
        return null;
    }

    public int GetSpellsCount(SpellType spellType) => GetSpellFromContainers(spellType)?.count ?? 0;
    public bool IfHasSpells(SpellType spellType) => GetSpellsCount(spellType) > 0;
    public int GetAllSingleSpellsCount() => spellHolders.Sum(holder => holder.count);

    /// <summary>In the order in which they first came.</summary>
    public IEnumerable<SpellType> GetReadySpells() =>
        from holder in spellHolders where holder.count > 0 select holder.spellType;

    /// <summary>
    /// Takes a fraction, so 0.5 turns a refill of 10 seconds into 5. A new value replaces the last
    /// one.
    /// </summary>
    public void IncreasePrepareSpeed(float percent) => increasePrepareSpeedPercent = percent > 1 ? MostSpeedUp : percent;
    public void NormalizePrepareSpeed() => increasePrepareSpeedPercent = 0;

    public void Update()
    {
        // Listeners called from this loop must not add or remove refills, because changing the
        // list while it is being walked throws.
        foreach (var refill in autoGenerateSpells)
        {
            // The limit holds back refills only; AddSpell can go past it. A full type reports no
            // progress.
            if (GetSpellsCount(refill.spellType) >= refill.maxCount)
                continue;
            // The speed-up is read when a timer starts, so a change leaves a running refill alone
            // and counts from the next one.
            refill.prepareTimer ??= new KAVRO_Timer().Wait(refill.createSpeed * (1 - increasePrepareSpeedPercent));
            if (KAVRO_Timer.IfRunOut(ref refill.prepareTimer))
                AddSpell(refill.spellType, 1);
            // A refill that has just run out has no timer any more and reports 1; the next Update
            // starts a new one if there is still room.
            OnAutoGenerateSpellUpdate?.Invoke(refill.spellType, (float)(refill.prepareTimer?.GetPassedTimeInPercent() ?? 1));
        }
    }

    public void Pause() => autoGenerateSpells.ForEach(refill => refill.prepareTimer?.Pause());
    public void Resume() => autoGenerateSpells.ForEach(refill => refill.prepareTimer?.Resume());
}
