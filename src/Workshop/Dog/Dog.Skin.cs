using static KAVRO.Workshop.Clay;

namespace KAVRO.Workshop;

// where things cling to it
static partial class Dog
{
    /// <summary>The oval of eyes, nose and mouth, seen from the front.</summary>
    static readonly Vector2 faceMiddle = new(0, 4.2f);
    static readonly Vector2 faceRadii = new(1.5f, 1.08f);

    /// <summary>
    /// The place on head or body that a line of sight meets, or passes most closely. Eyes, nose and mouth are spared.
    /// All is told as seen from the bone "head" or "spine".
    /// </summary>
    public static Vector3 SkinAt(string bone, Vector3 eye, Vector3 way)
    {
        const float Step = 0.1f;
        const float Depth = 3;

        var onHead = bone == "head";
        // the body is slim: what clings to its very edge would make it look wider
        var skin = onHead ? head : Join(0.3f, trunk, leg.Twin()).Grow(-0.3f);
        var origin = PlaceOf(bone);
        var passing = origin + eye - way * Vector3.Dot(eye, way);
        var best = passing;
        var least = float.MaxValue;
        for (var along = -Depth; along < Depth && least > 0; along += Step)
        {
            var place = passing + way * along;
            var distance = skin.Distance(place);
            if (distance >= least)
                continue;
            least = distance;
            best = place;
        }
        best = skin.Nearest(best);
        return (onHead ? skin.Nearest(BesideFace(best)) : best) - origin;
    }

    static Vector3 BesideFace(Vector3 place)
    {
        var off = (new Vector2(place.X, place.Y) - faceMiddle) / faceRadii;
        if (off.Length() >= 1)
            return place;
        var way = off == default ? Vector2.UnitY : Vector2.Normalize(off);
        return new(faceMiddle + way * faceRadii, 0.9f);
    }
}
