/*
 * Gives three rooms as bare named nodes, with nothing placed inside.
 */
namespace KAVRO.Home;

partial class Rooms
{
    static SceneNode Bedroom() => new("Bedroom");
    static SceneNode Bathroom() => new("Bathroom");
    static SceneNode Nursery() => new("Nursery");
}
