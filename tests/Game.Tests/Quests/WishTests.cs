/*
 * Checks the cloud in which the pet asks for a card: when it may appear, how long it stays and
 * what makes it go. The constructor hides the row and adds two cards that nobody has asked for, so
 * a card becomes activated only through the cloud. The cloud exists for a while before it can be
 * seen, and many tests turn on the difference between Cloud being there and IfShown being true.
 */
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Quests;

namespace KAVRO.Tests.Quests;

public class WishTests : QuestTest
{
    static ControllerWishCloud? Cloud => World.Find<ControllerWishCloud>();
    /// <summary>
    /// The cloud grows into view, so it counts as shown from half its size on. Before that it may
    /// exist but be too small to see.
    /// </summary>
    static bool IfShown => Cloud is { } cloud && cloud.Node.Find("Cloud")!.LocalScale.X > 0.5f;

    public WishTests()
    {
        Open();
        Quests.HideQuests(null);
        Quests.CreateQuestFromCheats(new(TQuest.Shower));
        Quests.CreateQuestFromCheats(new(TQuest.Food) { tFood = TFood.Pineapple });
    }

    [Fact]
    public void The_pet_asks_for_one_new_card_after_the_other_then_reminds()
    {
        var asked = new List<TQuest>();
        for (var i = 0; i < 4; i++)
        {
            // The first two turns must take the new cards in the order they were added. The last
            // two can only be reminders, since both cards are active by then, and their order is
            // left open.
            Until(() => IfShown, 30);
            asked.Add(Cloud!.GetQuest()!.GetTQuest());
            Assert.True(Cloud.GetQuest()!.IfQuestActivated());
            Until(() => Cloud == null, 12);
        }
        Assert.Equal([TQuest.Shower, TQuest.Food], asked.Take(2));
    }

    [Fact]
    public void It_stands_over_the_pets_head_and_goes_when_the_pet_walks()
    {
        Until(() => IfShown, 30);
        var pet = ObjectReferences.playerController!;
        // The cloud sits at a fixed offset from the pet, 6.94 up and 0.32 to the side.
        Assert.Equal(pet.Node.LocalPosition + new Vector3(0.32f, 6.94f, 0), Cloud!.Node.LocalPosition);
        pet.MoveTo2D(new(20, 0, 0));
        Frames(20);
        Until(() => !IfShown, 1);
    }

    [Fact]
    public void It_does_not_begin_to_ask_on_its_way()
    {
        Quests.DeactivateWishes();
        Seconds(2);
        var pet = ObjectReferences.playerController!;
        pet.MoveTo2D(new(20, 0, 0));
        Frames(2);
        Quests.ActivateWishes();
        // Looks at each frame of the walk, so even a cloud that came and went on the way would be
        // caught.
        for (; pet.IfMoveing(); Frames(1))
            Assert.Null(Cloud);
    }

    /// <summary>Wherever in the turn the player comes back to it: the wish doesn't flash up, and isn't put off.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.3)]
    [InlineData(0.6)]
    public void A_pet_that_turns_to_the_player_asks_as_soon_as_it_stands(double turned)
    {
        // Wishes are stopped and given time to clear, so that the one tested begins at the chosen
        // moment of the turn.
        Quests.DeactivateWishes();
        Seconds(2);
        var pet = ObjectReferences.playerController!;
        World.Add(new SceneNode("Camera", 0, 7, -40) { new Camera() }).Object.Tag = Camera.MainTag;
        pet.SetRotation(0);
        pet.EnableLookAtMainCamera();
        Seconds(turned);
        Quests.ActivateWishes();
        Until(() => pet.IfRotateToMainCameraFinished(), 3);
        // Counts from the end of the turn. Four seconds later the cloud must still be there, which
        // fits its five-second stay only if this is one unbroken showing.
        Until(() => IfShown, 2.8);
        Seconds(4);
        Assert.True(IfShown);
    }

    [Fact]
    public void Leaving_free_roam_ends_a_wish_that_has_not_been_shown()
    {
        Until(() => Cloud != null, 5);
        Quests.DeactivateWishes();
        Assert.Null(Cloud);
        Seconds(10);
        Assert.Null(Cloud);
        // The cloud was removed before it could be seen, so the card must stay unasked and can be
        // wished for later.
        Assert.False(First!.IfQuestActivated());
    }

    [Fact]
    public void A_picture_that_comes_late_does_not_wake_a_cloud_that_has_gone()
    {
        Until(() => Cloud != null, 5);
        // Keeps hold of the old cloud, since Cloud can no longer find it once it is gone. The
        // second that follows gives its picture time to arrive, and the cloud must still have no
        // quest and stay inactive.
        var cloud = Cloud!;
        Quests.DeactivateWishes();
        Quests.ActivateWishes();
        Seconds(1);
        Assert.Null(cloud.GetQuest());
        Assert.False(cloud.Object.Active);
    }

    [Fact]
    public void The_cloud_stays_for_five_seconds()
    {
        Until(() => IfShown, 30);
        // Shown at 4.7 seconds and gone by 5.7, which brackets the five seconds.
        Seconds(4.7);
        Assert.True(IfShown);
        Until(() => !IfShown, 1);
    }
}
