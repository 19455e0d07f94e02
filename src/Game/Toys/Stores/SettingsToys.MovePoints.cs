namespace KAVRO.Toys;

// the places between which toys stroll; who stands where isn't stored
partial class SettingsToys
{
    public sealed class MovePointHolder(Vector3 position)
    {
        public readonly Vector3 position = position;
        public ControllerToyBase? toy;
        public KAVRO_Timer? blockTimer;
    }

    public sealed class MovePoints(RoomType roomType, float floor, params (float X, float Z)[] places)
    {
        const float BlockSeconds = 1;

        /// <summary>No way through a room is longer: a toy that is farther away has given its place up.</summary>
        const float HoldReach = 16;

        /// <summary>So far to either side of a host, his head hides what stands behind him.</summary>
        const float HostHides = 3.2f;

        public readonly RoomType roomType = roomType;
        public readonly MovePointHolder[] positions =
            Array.ConvertAll(places, at => new MovePointHolder(new(at.X, floor, at.Z)));

        /// <summary>A place that is the toy's from now on; when none is free, any.</summary>
        /// <param name="hostX">Where a host stands; the places behind him are the last to be given.</param>
        public MovePointHolder GetMovePointHolder(ControllerToyBase toy, float? hostX = null)
        {
            foreach (var point in positions)
                if (point.toy == toy || point.blockTimer?.IfReady() != false && !IfHeld(point))
                    point.toy = null;
            var free = Array.FindAll(positions, point => point.toy == null);
            if (free.Length == 0)
                return Chance.Of(positions);
            var inSight = Array.FindAll(free, point => hostX is not { } x || MathF.Abs(point.position.X - x) > HostHides);
            var chosen = Chance.Of(inSight.Length > 0 ? inSight : free);
            chosen.toy = toy;
            chosen.blockTimer = new KAVRO_Timer().Wait(BlockSeconds);
            return chosen;
        }

        static bool IfHeld(MovePointHolder point) =>
            point.toy?.IfEnabled() == true && point.toy.GetFlatDistance(point.position) <= HoldReach;
    }

    readonly MovePoints[] movePointsArray =
    [
        new(RoomType.NURSERY, 0.76f,
            (66.1f, -2.69f), (64.28f, -4.25f), (73.63f, -2.73f), (66.99f, -6.06f), (72.31f, -0.45f), (70.88f, -4.45f)),
        new(RoomType.YARD, FloorOfYard,
            (39.57f, -8.77f), (39.4f, -3.26f), (38.92f, 1.99f), (30.1f, -4.72f), (32.85f, -5.98f), (37.39f, -6.04f)),
        new(RoomType.KITCHEN, FloorOfRooms,
            (-4.78f, -5.71f), (-3.1f, -4.89f), (1.72f, -4.36f), (3.64f, -6.01f), (-6.6f, -4.6f), (5.62f, -1.83f)),
        new(RoomType.BEDROOM, FloorOfRooms,
            (-25.85f, -6.14f), (-23.44f, -5.96f), (-16.12f, -4.82f), (-16.01f, 0.08f), (-18.93f, -1.94f), (-19.7f, -3.25f)),
        new(RoomType.BATHROOM, FloorOfRooms,
            (-48.67f, -0.83f), (-46.63f, -5.12f), (-45.05f, -0.81f), (-38.27f, -5.13f), (-39.13f, -0.48f), (-41.23f, -2.06f)),
    ];

    public MovePoints GetMovePoints(RoomType roomType) =>
        Array.Find(movePointsArray, points => points.roomType == roomType) ?? new(roomType, 0);
}
