/*
 * Shows quest cards, wish clouds and the gift at chosen moments. Put builds a card, fills it and
 * activates it on the canvas; the clouds need one as well, so they get a card placed far below the
 * screen. Since a picture shows only the state at its end, the exhibits get different moments
 * either by starting things one after another, as Cards does, or by running for different lengths
 * of time, as the Gift exhibits do.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Pet;
using KAVRO.Quests;
using KAVRO.Workshop;

namespace KAVRO.Play;

static class QuestExhibits
{
    /// <summary>In rows: at rest, with a hand for a newcomer, hopping; then one that is paid, moment by moment.</summary>
    [Exhibit("QuestCards")]
    static void Cards(Stage stage)
    {
        stage.Canvas.Add(new UiRect("Wall", 0, 0, 1200, 2000) { new UiImage { Colour = Palette.Wall } });
        var hand = Template.Clone(new RepositoryQuests().GetControllerHandHelperUi());
        // This card is at rest except for the hand, which becomes its child and is placed relative
        // to it.
        Put(stage, new(TQuest.Food) { tFood = TFood.Apple }, -340, 620).Node.Add(hand.Node);
        hand.Rect.AnchoredPosition = new(147, -54);
        hand.Node.LocalEuler = new(0, 0, 65);
        Put(stage, new(TQuest.Shower), 0, 620);
        Put(stage, new(TQuest.Tickle), 340, 620);
        stage.Run(2);
        float[] moments = [0.1f, 0.25f, 0.45f, 0.6f, 0.75f, 0.9f];
        for (var i = 0; i < moments.Length; i++)
        {
            var card = Put(stage, new(TQuest.PatACake), i % 3 * 340 - 340, 50 - i / 3 * 620);
            // the later ones begin first
            card.GetModifier<ModifierMoveTo>().Activate(new(card.Rect.AnchoredPosition, 0), new());
        }
        stage.Run(2);
        // Skips the three cards of the upper row. This relies on World.All giving cards in the
        // order they were added, so that cards[i] belongs to moments[i].
        var cards = World.All<ControllerQuest>().Skip(3).ToArray();
        for (var i = cards.Length - 1; i >= 0; i--)
        {
            cards[i].Complete();
            // The last card is paid first, and each wait is the difference to the next younger
            // one, so in the end card i was paid moments[i] seconds ago. Card 5 gets 0.15 + 0.15 +
            // 0.15 + 0.2 + 0.15 + 0.1 = 0.9, card 0 only the final 0.1. The moments have to
            // ascend, or a wait would be negative.
            stage.Run(i > 0 ? moments[i] - moments[i - 1] : moments[0]);
        }
    }

    /// <summary>Over the pet's head, as in free roam.</summary>
    [Exhibit("WishCloud")]
    static void Cloud(Stage stage)
    {
        stage.Camera.FieldOfView = 60;
        stage.Look(new(0, 7.28f, -25), new(0, 7.28f, 0));
        var pet = ControllerPlayer.Build();
        World.Add(new SceneNode("Managers") { new MainManager(), new ManagerSettings(), new RoomSettings() });
        stage.Put(pet.Node, z: -8);
        // The cloud has to be given a card, but only the cloud is to be seen, so the card is put
        // out of view.
        var card = Put(stage, new(TQuest.Food) { tFood = TFood.Apple }, 0, -2000);
        var cloud = World.Add(ControllerWishCloud.Build().Node).Object.Get<ControllerWishCloud>()!;
        var motions = pet.AnimationController<PlayerAnimationLocomotion>();
        cloud.SetPlayer(pet);
        stage.Run(0.1f);
        cloud.Activate(Wishes.Picture("Food/Apple"), card, motions);
        motions.PlayWishAnimation(TQuest.Food);
        stage.Run(1.5f);
    }

    /// <summary>Each food in its cloud.</summary>
    [Exhibit("WishClouds")]
    static void Clouds(Stage stage)
    {
        // The first value of TFood is left out.
        var foods = Enum.GetValues<TFood>()[1..];
        // Rounds up, so that an unfilled row counts too: 11 foods need 15 / 5 = 3 rows.
        var rows = (foods.Length + 4) / 5;
        // The camera moves back in proportion to the rows: 62 away for six, 31 for three.
        stage.Look(new(0, 0, -62 * rows / 6f), default);
        var pet = ControllerPlayer.Build();
        // One pet serves all the clouds and stands far below the view.
        stage.Put(pet.Node, y: -100);
        var motions = pet.AnimationController<PlayerAnimationLocomotion>();
        foreach (var (i, food) in foods.Index())
        {
            var cloud = World.Add(ControllerWishCloud.Build().Node).Object.Get<ControllerWishCloud>()!;
            cloud.SetPlayer(pet);
            cloud.Activate(Wishes.Picture($"Food/{food}"), Put(stage, new(TQuest.Food) { tFood = food }, 0, -2000), motions);
            // Switched off after its activation, the cloud no longer updates itself and stays
            // where the next line puts it. The animator is a component of its own, so it is
            // triggered directly.
            cloud.SwitchedOn = false;
            // Rows are 6.4 apart and centred on y = 0: three of them are at 6.4, 0 and -6.4.
            cloud.Node.LocalPosition = new(i % 5 * 4.6f - 10.6f, rows * 3.2f - 3.2f - i / 5 * 6.4f, 0);
            cloud.Object.Get<Animator>()!.Trigger("ShowAction");
        }
        stage.Run(1);
    }

    /// <summary>The box as it stands, bursts, and what was in it.</summary>
    [Exhibit("Gift")]
    static void Gift(Stage stage) => Gift(stage, 1.35f);

    [Exhibit("GiftOpens")]
    static void GiftOpens(Stage stage) => Gift(stage, 4.3f);

    [Exhibit("GiftOpened")]
    static void GiftOpen(Stage stage) => Gift(stage, 5.5f);

    /// <summary>
    /// The three exhibits differ only in how long the scene has run before the picture is taken.
    /// </summary>
    static void Gift(Stage stage, float seconds)
    {
        Scenes.Register("Gift", () => SceneBuilder.Scene(new GiftScene(), [new CanvasNode(new GalleryCanvas()) { new UiRect("Wall") { new UiImage { Colour = Palette.Wall } }.Stretch(-40) }], new("Scene")));
        Scenes.Open("Gift");
        stage.Run(seconds);
    }

    sealed class GiftScene : GameEngineBase
    {
        /// <summary>
        /// Asking for the module is all this scene does to set the gift going.
        /// </summary>
        protected override void InitializeInherit() => GetSelector().GetModule<ModuleCustomizationGift>();
    }

    static ControllerQuest Put(Stage stage, SettingsQuests.QuestValues quest, float x, float y)
    {
        var card = ControllerQuest.Build();
        stage.Canvas.Add(card.Node);
        // below the middle cards count as hidden, and wouldn't be paid
        card.Rect.Anchor(0.5f, 0);
        // The anchor is at the bottom edge, while callers give y from the middle of the canvas,
        // hence the 960: a card at -570 gets 390, and one at -2000 gets -1040, below the edge.
        card.Rect.AnchoredPosition = new(x, y + 960);
        card.SetQuestData(quest);
        card.SetBackground(Wishes.Card(quest.tQuest == TQuest.Food ? $"Food/{quest.tFood}" : quest.tQuest.ToString()));
        card.Activate(animated: false);
        return card;
    }
}
