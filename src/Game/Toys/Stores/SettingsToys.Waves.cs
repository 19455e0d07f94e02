using KAVRO.Quests;

namespace KAVRO.Toys;

// monsters come while the player is away, and are about as strong as his toys were a while ago
partial class SettingsToys
{
    const int roomOccupationCheckDelayInSeconds = 600;
    const int roomOccupationChance = 5;
    const int toysStrengthPrevMedianUpdateInSeconds = 600;
    const int toysStrengthPrevMedianUpdatePercent = 10;
    const int MostPeriods = 50;
    const int MostMonsters = 6;
    const int NewKindPercent = 40;
    const float StrengthScatter = 0.25f;
    const float MostStrengthPassedOn = 0.5f;
    const int AnyColour = -1;

    /// <summary>The rooms that monsters can take.</summary>
    public static readonly RoomType[] RoomsForEnemies = [RoomType.BEDROOM, RoomType.KITCHEN, RoomType.BATHROOM];

    public Toy[] GetEnemiesInRoom(RoomType roomType) => PermissionsSystem.GetInstance().IfGuest()
        ? GetToys(TToyTeam.Enemies, TToyContainer.GuestEnemies, roomType)
        : GetToys(TToyTeam.Enemies, roomType);

    /// <summary>With its skin and weapon; not stored yet.</summary>
    public Toy CreateToyMonster(TToyType kind, RepositoryManagerToysInventory repository, int skinIndex = AnyColour)
    {
        var toy = CreateToy(kind, TToyTeam.Enemies).SetContainer(TToyContainer.Default);
        if (kind.IfMonster())
            Wear(kind.GetSkin(), skinIndex);
        Wear(Numbers.MonsterWeapons.GetValueOrDefault(kind), AnyColour);
        return toy;

        void Wear(TToyInventory item, int colour)
        {
            if (repository.GetToyInventoryItem(item) is not { } asset)
                return;
            if (colour == AnyColour)
                colour = asset.GetRandomColorIndex();
            toy.AddToyInventory(settingsToysInventory.CreateToyInventory(item, item.GetSlotType(), colour));
        }
    }

    /// <summary>
    /// Brings the first wave, and then one roll of the dice for each period that has passed. Until a newcomer has learnt to
    /// fight no further room is taken: he would find the way to the food barred, and not know by what.
    /// </summary>
    public void RoomsOccupationCheck(RepositoryManagerToysInventory repository)
    {
        if (!GetPref(Key.EnemiesWave0Generated, false))
            GenerateFirstWave(repository);

        var free = RoomsForEnemies.Where(room => GetEnemiesInRoom(room).Length == 0).ToList();
        var canFight = GetSelector()!.GetSettings<SettingsQuests>().IfLessonPassed(TQuest.ToyFightRoom);
        if (free.Count == 0 || !canFight || !TimerLeftIfExists(Key.RoomOccupationCheckTimer))
        {
            RoomsOccupationTimerReset();
            return;
        }
        var periods = GetPeriodsPassed(Key.RoomOccupationCheckTimer, roomOccupationCheckDelayInSeconds);
        if (periods < 1)
            return;
        if (periods > MostPeriods)
            RoomsOccupationTimerReset();
        else
            SpendPeriods(Key.RoomOccupationCheckTimer, roomOccupationCheckDelayInSeconds);

        free.Shuffle();
        for (var roll = 0; roll < Math.Min(periods, MostPeriods) && free.Count > 0; roll++)
        {
            if (!Chance.Happens(roomOccupationChance))
                continue;
            RoomOccupationAction(free[0], GenerateEnemiesMonster(repository));
            free.RemoveAt(0);
        }
    }

    void GenerateFirstWave(RepositoryManagerToysInventory repository)
    {
        SetPref(Key.EnemiesWave0Generated, true);
        foreach (var (kind, room, strength, health) in Numbers.FirstWave)
            AddToySmart(
                CreateToyMonster(kind, repository).SetConstStrength(strength).SetConstHealth(health).SetContainer(room));
    }

    public void RoomsOccupationTimerReset() => TimerLeftSet(Key.RoomOccupationCheckTimer, 0, 0, 0);

    public void RoomOccupationAction(RoomType roomType, Toy[] wave)
    {
        foreach (var toy in wave)
            AddToySmart(toy.SetContainer(roomType.Parse()));
    }

    /// <summary>One to six monsters that share the strength of some of the friends. They are in no room yet.</summary>
    public Toy[] GenerateEnemiesMonster(RepositoryManagerToysInventory repository)
    {
        var friends = GetToys(TToyTeam.Friends);
        var ratio = GetStrengthMedianPercent();
        var count = Chance.Int(1, MostMonsters + 1);
        var total = friends
            .PickRandomToArray(Chance.Int(1, friends.Length + 1))
            .Sum(friend => (int)(ratio * friend.GetStrength() * Chance.Real(1 - StrengthScatter, 1 + StrengthScatter)));

        var wave = new List<Toy>();
        var kind = Chance.Of(ToyKinds.Monsters);
        while (wave.Count < count)
        {
            if (Chance.Happens(NewKindPercent))
                kind = Chance.Of(ToyKinds.Monsters);
            wave.Add(CreateToyMonster(kind, repository));
        }

        // each passes some of its share on to the next, so that they differ
        var first = Chance.Int(count);
        var carry = 0;
        for (var visit = 0; visit < count; visit++)
        {
            var share = total / count + carry;
            carry = visit < count - 1 ? (int)(Chance.Real(0, MostStrengthPassedOn) * share) : 0;
            var strength = Math.Max(1, share - carry);
            wave[(first + visit) % count].SetConstStrength(strength)
                .SetConstHealth(Numbers.MonsterHealthForStrength * strength);
        }
        wave.Shuffle();
        return [.. wave];
    }

    /// <summary>
    /// A monster that has won is weaker next time, down to half the strongest friend: one that heals itself still beats two
    /// who are as strong as it is. It could else hold its room for ever, and with it every task that leads there.
    /// </summary>
    public void TireMonster(ToyIndex index)
    {
        if (GetToy(index, TToyTeam.Enemies) is not { } monster)
            return;
        var least = GetToys(TToyTeam.Friends).Select(friend => friend.GetStrength()).DefaultIfEmpty(2).Max() / 2;
        var strength = Math.Max(least, monster.GetStrength() * Numbers.StrengthAfterWinPercent / 100);
        if (strength < monster.GetStrength())
            AddToySmart(monster.SetConstStrength(strength).SetConstHealth(Numbers.MonsterHealthForStrength * strength));
    }

    /// <summary>Below 1 for a while after the friends have grown: the monsters catch up by a tenth in each period.</summary>
    public float GetStrengthMedianPercent()
    {
        const Key timer = Key.ToysStrengthPrevMedianUpdateTimer;
        var total = GetToys(TToyTeam.Friends).Sum(toy => toy.GetStrength());
        if (GetPref(Key.ToysStrengthPrevMedian, 0) == 0)
            SetPref(Key.ToysStrengthPrevMedian, total);
        var lag = GetPref(Key.ToysStrengthPrevMedian, 0);
        if (lag >= total)
        {
            TimerLeftSet(timer, 0, 0, 0);
            return 1;
        }

        long steps = GetPeriodsPassed(timer, toysStrengthPrevMedianUpdateInSeconds);
        var gain = toysStrengthPrevMedianUpdatePercent * (total - lag) * steps / 100;
        if (gain >= 1)
        {
            lag = (int)Math.Min(total, lag + gain);
            SetPref(Key.ToysStrengthPrevMedian, lag);
            SpendPeriods(timer, toysStrengthPrevMedianUpdateInSeconds);
        }
        return (float)lag / total;
    }

    /// <summary>Time by which the clock was set back counts as passed.</summary>
    int GetPeriodsPassed(Key timer, int period) => Math.Abs(TimerLeftGetInSeconds(timer) / period);

    /// <summary>The period that has begun goes on; after a clock set back all begins anew, so that it counts only once.</summary>
    void SpendPeriods(Key timer, int period) => TimerLeftSet(timer, 0, 0, Math.Min(0, TimerLeftGetInSeconds(timer) % period));
}
