/*
 * Holds shared references to managers, each set from elsewhere and read through OrNone, so a
 * caller must be ready to get null, even for one that it has seen set before.
 */
using KAVRO.Home;
using KAVRO.Toys;

namespace KAVRO.Framework;

partial class ObjectReferences
{
    public static CloudsSettings? cloudsSettings { get => field.OrNone(); set; }
    public static SlotMachineManager? slotMachineManager { get => field.OrNone(); set; }
    public static JourneyMapManager? journeyMapManager { get => field.OrNone(); set; }
    public static GlobeManager? globeManager { get => field.OrNone(); set; }
    public static ToysListAttractAttentionManager? toysListAttractAttentionManager { get => field.OrNone(); set; }
    public static CloudsManager? cloudsManager { get => field.OrNone(); set; }
}
