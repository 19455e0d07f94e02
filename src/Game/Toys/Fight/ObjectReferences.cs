/*
 * Adds two shared manager references, each passing its stored value through OrNone when read.
 */
using KAVRO.Toys;

namespace KAVRO.Framework;

partial class ObjectReferences
{
    public static ToysAttackManager? toysAttackManager { get => field.OrNone(); set; }
    public static GuestHikingManager? guestHikingManager { get => field.OrNone(); set; }
}
