/*
 * Reads, blends and writes one animated channel of a scene node, with every kind of value packed
 * into a Vector4 so that the same maths serves them all. Place, turn, scale and opacity are
 * written relative to Rest, whereas the other channels take the value as it is. Rest therefore has
 * to hold what Read gave before the first Write, or offsets would pile up. Mix and Add work on
 * values not yet joined with Rest.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Engine;

/// <summary>One channel of one node. While a clip writes it, it is held and its rest is remembered.</summary>
struct Slot
{
    public Channel Channel;
    public string Value;
    public SceneNode? Node;
    /// <summary>
    /// For Opacity a UiGroup or an ITinted, for channels without a case of their own an IClipValue;
    /// the casts throw on anything else.
    /// </summary>
    public object? Part;
    public Vector4 Rest;
    public Vector4 Mixed;
    public bool Held;
    public bool Touched;

    public readonly Vector4 Read() => Channel switch
    {
        Channel.Place => Node is UiRect rect ? new(rect.AnchoredPosition, 0, 0) : new(Node!.LocalPosition, 0),
        Channel.Turn => Unsafe.BitCast<Quaternion, Vector4>(Node!.LocalRotation),
        Channel.Scale => new(Node!.LocalScale, 0),
        Channel.Opacity => Vector4.UnitX * (Part is UiGroup group ? group.Opacity : ((ITinted)Part!).Colour.A),
        Channel.Active => Node!.Object.Active ? Vector4.UnitX : default,
        _ => Vector4.UnitX * ((IClipValue)Part!).GetClipValue(Value),
    };

    /// <summary>What a clip would write to leave the node at rest.</summary>
    public readonly Vector4 Still => Channel switch
    {
        Channel.Place => Vector4.Zero,
        Channel.Turn => Vector4.UnitW,
        Channel.Scale => new(Vector3.One, 0),
        Channel.Opacity => Vector4.UnitX,
        _ => Rest,
    };

    /// <summary>
    /// Undoes nothing by itself: writing Still brings the rest back. With a rest opacity of 0.8, a
    /// value of 0.5 gives 0.4.
    /// </summary>
    public readonly void Write(Vector4 value)
    {
        switch (Channel)
        {
            case Channel.Place when Node is UiRect rect:
                rect.AnchoredPosition = new(Rest.X + value.X, Rest.Y + value.Y);
                break;
            case Channel.Place:
                Node!.LocalPosition = (Rest + value).AsVector3();
                break;
            case Channel.Turn:
                // The order matters: the clip's turn is applied first, within the rest rotation.
                Node!.LocalRotation = Unsafe.BitCast<Vector4, Quaternion>(Rest) * Unsafe.BitCast<Vector4, Quaternion>(value);
                break;
            case Channel.Scale:
                Node!.LocalScale = (Rest * value).AsVector3();
                break;
            case Channel.Opacity when Part is UiGroup group:
                group.Opacity = Rest.X * value.X;
                break;
            case Channel.Opacity:
                var tinted = (ITinted)Part!;
                tinted.Colour = tinted.Colour.WithAlpha(Rest.X * value.X);
                break;
            case Channel.Active:
                Node!.Object.Active = value.X > 0.5f;
                break;
            default:
                ((IClipValue)Part!).SetClipValue(Value, value.X);
                break;
        }
    }

    /// <summary>
    /// Part isn't clamped below 0. Quaternion.Lerp takes the shorter way round and normalises,
    /// which a plain sum wouldn't.
    /// </summary>
    public static Vector4 Mix(Channel channel, Vector4 a, Vector4 b, float part) =>
        part >= 1 ? b
        : channel != Channel.Turn ? a + (b - a) * part
        : Unsafe.BitCast<Quaternion, Vector4>(Quaternion.Lerp(
            Unsafe.BitCast<Vector4, Quaternion>(a), Unsafe.BitCast<Vector4, Quaternion>(b), part));

    /// <summary>
    /// Joins as Write does, b upon a; where values can't be joined, b replaces a.
    /// </summary>
    public static Vector4 Add(Channel channel, Vector4 a, Vector4 b) => channel switch
    {
        Channel.Place => a + b,
        Channel.Turn => Unsafe.BitCast<Quaternion, Vector4>(
            Unsafe.BitCast<Vector4, Quaternion>(a) * Unsafe.BitCast<Vector4, Quaternion>(b)),
        Channel.Scale or Channel.Opacity => a * b,
        _ => b,
    };
}
