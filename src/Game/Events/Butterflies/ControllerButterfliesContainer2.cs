/*
 * Makes the daisy wreath; the shared Build turns the daisy seats into slots.
 */
namespace KAVRO.Events.Butterflies;

public sealed class ControllerButterfliesContainer2 : ControllerButterfliesContainerBase
{
    internal static ControllerButterfliesContainer2 Build() =>
        Build<ControllerButterfliesContainer2>(ButterflyPictures.Daisies, ButterflyPictures.DaisySeats);
}
