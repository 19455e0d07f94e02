using KAVRO.Pet;

namespace KAVRO.Toys;

// a ring is laid for each fight, and the pet watches
partial class ModuleToys
{
    /// <summary>Behind the ropes, on the floor.</summary>
    const float SeatZ = -2.8f;

    /// <summary>To the left of the room's middle.</summary>
    const float PastWinners = 1.9f;

    /// <summary>From the edge of the mat to the middle of the first that doesn't fight.</summary>
    const float BesideMat = 0.9f;

    FightRing? ring;

    static PlayerAnimationRingside Spectator => InHome.Pet.AnimationController<PlayerAnimationRingside>();

    void OpenRing(FightScene fight)
    {
        var (left, right) = (fight.enemies.GetRear(), fight.friends.GetRear());
        var middle = settingsToys.GetRoomFightPositionCenter(fight.tRoom) with { X = (left + right) / 2 };
        var seat = GetSeat(middle);
        ring = FightRing.Lay(middle, right - left, fight.tRoom.Parse(), seat);
        foreach (var toy in fight.enemies.GetToys().Concat(fight.friends.GetToys()))
            toy.OnActionHealthChange += LookAtBlow;
        fight.OnEnemyBeaten += _ => Spectator.Cheer();
        PetToSeat(seat);
    }

    /// <summary>In two rows, the near one first.</summary>
    Vector3 GetPlaceBesideMat(int number)
    {
        var middle = ring!.Node.Position;
        return middle with
        {
            X = middle.X - ring.HalfWidth - BesideMat + number / 2 * DefensePitch,
            Z = DefenseZ + (number % 2 == 0 ? nextDefenseLine.Z : 0),
        };
    }

    /// <summary>Or as near to it as the furniture lets one sit.</summary>
    static Vector3 GetSeat(Vector3 middle)
    {
        var free = Floor.Nearest(new(middle.X, SeatZ));
        return new(free.X, middle.Y, free.Y);
    }

    static void PetToSeat(Vector3 seat)
    {
        var pet = InHome.Pet;
        pet.MoveTo3D(seat);
        pet.SetMoveSpeed(ControllerPlayer.MoveType.RUN);
        pet.RotateTo(180);
        Spectator.Watch(true);
    }

    /// <summary>Back to its walking line over the losers' half, which is empty now.</summary>
    static void PetPastWinners(RoomType room) =>
        InHome.Pet.MoveTo2D(new(InHome.Rooms.GetRoomCenter(room) - PastWinners, 0, 0));

    static void LookAtBlow(ControllerToyBase toy, int value, TToyHealthChangeAction action) => InHome.Pet.Watch(toy.Node);

    /// <summary>Of all that took part, in the order in which they were lined up.</summary>
    FightVerdict.Earned[] GetEarnings(FightScene fight) =>
    [
        .. from holder in fight.friends.holders.Concat(fight.friends.diedHolders)
           let toy = settingsToys.GetToy(holder.toy.GetToyIndex())
           where toy != null
           orderby holder.slot.positionX, holder.slot.positionZ
           select new FightVerdict.Earned(managerToys.GetToyIcon(toy), holder.expEarned, toy.GetLevelProgress()),
    ];

    void CloseRing(FightScene fight)
    {
        ring?.Fold();
        ring = null;
        foreach (var holder in new[] { fight.enemies, fight.friends }.SelectMany(team => team.holders.Concat(team.diedHolders)))
            holder.toy.OnActionHealthChange -= LookAtBlow;
        InHome.Pet.Watch(null);
        Spectator.Watch(false);
    }
}
