/*
 * Keeps static references to the anchors of the display; each read goes through OrNone and may
 * give null, so callers use ?. on it.
 */
using KAVRO.MiniGames.SpellFight.Hud;

namespace KAVRO.Framework;

// a fight needn't have the older display
partial class ObjectReferences
{
    public static BottomAnchor? bottomAnchor { get => field.OrNone(); set; }
    public static BottomRightAnchor? bottomRightAnchor { get => field.OrNone(); set; }
    public static TopLeftAnchor? topLeftAnchor { get => field.OrNone(); set; }
    public static TopRightAnchor? topRightAnchor { get => field.OrNone(); set; }
}
