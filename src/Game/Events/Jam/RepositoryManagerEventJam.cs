/*
 * Gives the manager its templates for berries and jars, and the panel the pictures and juice of
 * each kind.
 */
using static KAVRO.Events.Jam.ControllerBerry;

namespace KAVRO.Events.Jam;

/// <summary>
/// The name is written out and is not the class's own namespace, so moving the class does not
/// change it.
/// </summary>
[FullName("KAVRO.Mossgroves.Managers.ManagerEventJam.RepositoryManagerEventJam")]
public sealed class RepositoryManagerEventJam : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerEventJam))]
    readonly ControllerBerry controllerBerry = Template.Of(ControllerBerry.Build);

    [AttributeRepositoryController(typeof(ManagerEventJam))]
    readonly ControllerJar controllerJar = Template.Of(ControllerJar.Build);

    static readonly Dictionary<BerryType, Preserve> berryParameters = new()
    {
        [BerryType.Carrot] = JamPictures.Carrot,
        [BerryType.Cherry] = JamPictures.Cherry,
        [BerryType.Cone] = JamPictures.Cone,
        [BerryType.Raspberry] = JamPictures.Raspberry,
        [BerryType.Strawberry] = JamPictures.Strawberry,
    };

    /// <summary>
    /// Throws for a kind without an entry, so a new BerryType needs one above.
    /// </summary>
    public Preserve GetBerryParameters(BerryType type) => berryParameters[type];
}
