/*
 * Chooses and remembers the formation in which each side of a fight stands, and gives the centre
 * of the fight in a room. GetFightSlots returns the stored formation for a team and container, or
 * lets DrawPattern choose one and stores it as JSON; DeleteFightSlots makes the next request draw
 * anew. Guests have keys with a prefix of their own, so a visit doesn't touch the formations of
 * the player's home.
 */
using KAVRO.Pet;

namespace KAVRO.Toys;

// where the two sides stand in a fight
partial class SettingsToys
{
    const string GuestPrefix = "Guests_";
    const float FloorOfRooms = 0.53f;
    const float FloorOfYard = -0.35f;
    const float FightZ = -7.16f;

    /// <summary>A place in a side's grid: x counts the columns back from the front, z is the lane.</summary>
    public sealed record FightSlot(float positionX, float positionZ);

    public sealed record FightSlots(FightSlot[] slots);

    /// <summary>
    /// The patterns from C on are built from earlier ones, and static fields are set in the order
    /// they are written. Moving one above its source would spread a null and fail when the class is
    /// first used.
    /// </summary>
    static readonly FightSlot[] patternA = [new(0, 0.5f), new(1, 0.5f)];
    static readonly FightSlot[] patternB = [new(0, 0.5f), new(0, -0.5f)];
    static readonly FightSlot[] patternC = [.. patternB, new(1, 0.5f)];
    static readonly FightSlot[] patternD = [.. patternB, new(1, -0.5f)];
    static readonly FightSlot[] patternE = [.. patternC, new(1, -0.5f)];
    static readonly FightSlot[] patternF = [.. patternE, new(2, 0.5f)];
    static readonly FightSlot[] patternG = [.. patternE, new(2, -0.5f)];
    static readonly FightSlot[] patternH = [.. patternF, new(2, -0.5f)];
    static readonly FightSlot[] patternS = [new(0, 0)];
    static readonly FightSlot[][] patterns = [patternA, patternB, patternC, patternD, patternE, patternF, patternG, patternH];

    static bool IfGuest() => PermissionsSystem.GetInstance().IfGuest();
    static string SlotsKeyOf(string container) => IfGuest() ? GuestPrefix + container : container;

    public FightSlots GetFightSlots(TToyTeam team, TRoom tRoom) => GetFightSlots(team, tRoom.ToString());

    /// <summary>Drawn once, and the same until it is deleted. On a visit both sides share one.</summary>
    public FightSlots GetFightSlots(TToyTeam team, string container)
    {
        // On a visit, both teams in the kitchen read the key Friends with "Guests_Kitchen", which
        // is how they come to share one formation.
        string[] key = [(IfGuest() ? TToyTeam.Friends : team).ToString(), SlotsKeyOf(container)];
        // A stored record without slots counts as none and is drawn again.
        if (StoredRecords.Read<FightSlots>(GetPref(Key.FightSlots, "", key)) is { slots.Length: > 0 } stored)
            return stored;
        var drawn = new FightSlots([.. DrawPattern(container)]);
        SetPref(Key.FightSlots, KAVRO_HelperJson.ToJson(drawn), key);
        return drawn;
    }

    FightSlot[] DrawPattern(string container)
    {
        // The single place in the middle, patternS, can be drawn only on a visit.
        if (IfGuest())
            return Chance.Of([.. patterns, patternS]);
        if (settingsLevel.IfNewcomer())
            return container switch
            {
                nameof(TRoom.Kitchen) => patternA,
                nameof(TRoom.Bedroom) => patternE,
                _ => Chance.Of(patterns),
            };
        // The first bathroom draw gives patternC and sets the flag; later ones are left to chance.
        // A newcomer returns above, so the flag stays unset until then.
        if (container != nameof(TRoom.Bathroom) || GetPref(Key.GenerateFightSlotsBathroomFight0, false))
            return Chance.Of(patterns);
        SetPref(Key.GenerateFightSlotsBathroomFight0, true);
        return patternC;
    }

    public void DeleteFightSlots(TToyTeam team, TRoom tRoom) => DeleteFightSlots(team, tRoom.ToString());
    public void DeleteFightSlots(TToyTeam team, string container) =>
        Delete(Key.FightSlots, team.ToString(), SlotsKeyOf(container));

    /// <summary>
    /// A room outside the range from Bathroom to Yard has no fight position and gives zero.
    /// </summary>
    public Vector3 GetRoomFightPositionCenter(TRoom tRoom) => tRoom is < TRoom.Bathroom or > TRoom.Yard
        ? Vector3.Zero
        : new(InHome.Rooms.GetRoomCenter(tRoom.Parse()), tRoom == TRoom.Yard ? FloorOfYard : FloorOfRooms, FightZ);
}
