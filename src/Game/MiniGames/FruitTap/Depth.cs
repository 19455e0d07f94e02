namespace KAVRO.MiniGames.FruitTap;

static class Depth
{
    const float OrdersInUnit = 1000;

    /// <summary>What is lower on the field is nearer, and drawn later.</summary>
    public static int OrderOf(SceneNode node) => (int)(node.Position.Y * -OrdersInUnit);
}
