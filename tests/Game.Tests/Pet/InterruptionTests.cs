/*
 * Breaks off four activities at eight moments each and checks that the pet recovers. Each round
 * starts the activity, lets it run for a while, switches to free roaming and waits until the pet
 * has stopped. Pose, direction, place and light must then be as before. The rounds share one
 * scene, so whatever one leaves behind meets the next.
 */
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

/// <summary>A new level or a gift may call the pet away from anything at any time: it must always come back on its feet.</summary>
public class InterruptionTests : HomeTest
{
    [Theory]
    [InlineData(nameof(TickleManager))]
    [InlineData(nameof(PatACakeManager))]
    [InlineData(nameof(BedItemManager))]
    [InlineData(nameof(ToiletItemManager))]
    public void Whatever_is_broken_off_the_pet_stands_as_before(string name)
    {
        Open();
        Seconds(1);
        // Bed and toilet are entered through their items, not by activating a manager, so the test
        // puts one of each into the scene.
        var (bed, toilet) = (new ControllerItem(ItemType.BED), new ControllerItemToilet());
        World.Add(new SceneNode("Bed") { bed });
        World.Add(new SceneNode("Toilet") { toilet });
        foreach (var after in (double[])[0.1, 0.7, 2.1, 3.3, 4.4, 5.5, 7, 9])
        {
            // Set again in each round, because the round before may have raised them.
            GameEngine.GetSettingsPlayerParameters().SetValue(PlayerParameterType.Sleep, 0.2f);
            GameEngine.GetSettingsPlayerParameters().SetValue(PlayerParameterType.Toilet, 0.2f);
            if (name == nameof(BedItemManager))
                bed.ActivateItem();
            else if (name == nameof(ToiletItemManager))
                toilet.ActivateItem();
            else
                Main.ActivateManager(World.All<Manager>().Find(manager => manager.GetType().Name == name)!);
            Seconds(after);
            Main.ActivateManager(FreeRoam);
            Until(() => !Pet.IfMoveing(), 12);
            Seconds(2.5);

            var animator = Pet.GetAnimator();
            // With needs this low a wish may come at any time, so wishes and idles pass as well as
            // standing.
            Assert.True(animator.StateName() is "Stand" or "TurnOnSpot" || animator.HasTag("Idle") || animator.HasTag("Wish"), $"After {after} s it is in {animator.StateName()}");
            // The animator's other layers have to be back at rest too, or a sleeping or sitting
            // pose would linger over the standing one.
            Assert.Equal("Up Rest Plain", $"{animator.StateName(1)} {animator.StateName(2)} {animator.StateName(3)}");
            Assert.Equal(180, Pet.Node.Euler.Y, 1);
            Assert.Equal(-8, Pet.Node.Position.Z, 0.3);
            Assert.True(World.Find<Sun>()!.Colour.R > 0.95f);
        }
    }
}
