/*
 * Makes the rose wreath by handing its picture and seats to the shared Build.
 */
namespace KAVRO.Events.Butterflies;

public sealed class ControllerButterfliesContainer1 : ControllerButterfliesContainerBase
{
    internal static ControllerButterfliesContainer1 Build() =>
        Build<ControllerButterfliesContainer1>(ButterflyPictures.Roses, ButterflyPictures.RoseSeats);
}
