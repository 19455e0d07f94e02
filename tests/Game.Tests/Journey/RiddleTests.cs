/*
 * Plays every kind of riddle but one many times and solves it from the images and texts shown,
 * without asking the game for the answer. For each seed a riddle is made, Seen gathers what the
 * question and the buttons show, and Fits applies the rule of that kind. That verdict is then
 * compared with the buttons' own IfCorrect, and the riddle is torn down before the next.
 */
using KAVRO.Journey.Collecting;
using KAVRO.Workshop;
using static KAVRO.Journey.SettingsJourneyCollectingQuests;
using static KAVRO.Journey.SettingsJourneyCollectingQuests.QuestType;

namespace KAVRO.Tests.Journey;

public class RiddleTests : WalkTest
{
    /// <summary>
    /// Enough rounds to meet rare combinations, while seeding by the round's number lets a failing
    /// one be repeated.
    /// </summary>
    const int Seeds = 1000;

    public static TheoryData<QuestType> Kinds => [.. Enum.GetValues<QuestType>().Except([None, QuestPicture2])];

    [Theory, MemberData(nameof(Kinds))]
    public void Exactly_one_button_looks_right_and_that_one_counts(QuestType kind)
    {
        Open();
        var walk = Walk;
        var panel = Riddle;
        var buttons = panel.GetButtonsAll();
        HashSet<int> places = [];
        for (var seed = 0; seed < Seeds; seed++)
        {
            Chance.Seed(seed);
            var module = walk.CreateQuestModule(kind);
            // Single throws when two riddles are active, so this relies on the previous round
            // having hidden and destroyed its own.
            var view = panel.Node.Children.Single(node => node.Object.Active && node.Object.Name.EndsWith("Riddle"));
            // The body is switched on by hand and has to be on before Seen collects the images,
            // which it does once, when constructed.
            view.Find("Body")!.Object.Active = true;
            var question = new Seen(view);
            // Fits mostly compares positions in picture arrays, so paired arrays such as Shapes
            // and Outlines must keep the same order. For arrows, a dot product above 0.9 allows
            // about 25 degrees of difference.
            var looksRight = buttons.Select(button => Fits(kind, question, new(button.GetFace()))).ToList();
            // Compared button by button, so a right answer marked on the wrong button fails too.
            Assert.Equal(buttons.Select(button => button.IfCorrect()), looksRight);
            Assert.Single(looksRight, isRight => isRight);
            places.Add(looksRight.IndexOf(true));
            module.ActionHide();
            module.Destroy();
        }
        // Over all seeds the right answer must have stood at each of the three buttons.
        Assert.Equal(3, places.Count);
        // Helpers made for a riddle must go with it, or they would pile up in the scene.
        Assert.Null(World.Find<ControllerImagesSet>());
        Assert.Null(World.Find<ControllerToyCombination>());
    }

    /// <summary>Judges by what is on the screen alone.</summary>
    static bool Fits(QuestType kind, Seen question, Seen answer) => kind switch
    {
        QuestShape => question.Which(RiddlePictures.Shapes) == answer.Which(RiddlePictures.Outlines),
        QuestShapePerimeter => question.Which(RiddlePictures.Outlines) == answer.Which(RiddlePictures.Shapes),
        QuestCountButterflies => answer.Sum == question.Count([ButterflyPictures.Body]),
        QuestColorWallpaper => question.Which(RiddlePictures.Papers) == answer.Which(RiddlePictures.Papers),
        QuestPicture1 or QuestJam or QuestSimilarToys => answer.Last.Sprite == question.Blacked.Sprite,
        QuestSearchFood => question.Count([answer.Last.Sprite!]) > 0,
        QuestCombinationToy => question.Which(RiddlePictures.Hats) == answer.Which(RiddlePictures.Hats)
            && question.Which(RiddlePictures.Weapons) == answer.Which(RiddlePictures.Weapons),
        QuestCountSimilarItems => answer.Sum == question.Count([.. RiddlePictures.Swords, .. RiddlePictures.Shields]),
        QuestAssociationsQuestIcons =>
            RiddlePictures.Pairs.Any(pair => question.Count([pair.Question]) > 0 && pair.Answer == answer.Last.Sprite),
        QuestColorCrushwick => question.Which(RiddlePictures.Fruits) == answer.Which(RiddlePictures.Blots),
        QuestSimilarItems => question.Count(RiddlePictures.Swords) > 0 == answer.Count(RiddlePictures.Swords) > 0,
        QuestArrows => Vector3.Dot(question.Blacked.Node.Right, answer.Last.Node.Right) > 0.9f,
        _ => question.Sum == answer.Count(RiddlePictures.Swords),
    };

    sealed class Seen(SceneNode node)
    {
        readonly List<UiImage> images = node.Object.AllBelow<UiImage>();

        public UiImage Last => images[^1];
        /// <summary>
        /// Throws unless exactly one image has the blacked colour.
        /// </summary>
        public UiImage Blacked => images.Single(image => image.Colour == ComponentPanelQuestBase.Blacked);
        /// <summary>
        /// Adds up a written sum, so "2+3" gives 5 and a lone number gives itself.
        /// </summary>
        public int Sum => node.Object.GetBelow<UiText>()!.Text.Split('+').Sum(int.Parse);

        public int Count(Sprite[] kinds) => images.Count(image => Array.IndexOf(kinds, image.Sprite) >= 0);
        /// <summary>
        /// Gives the index of the one image that belongs to the set. None or two of them throw, so
        /// a badly drawn riddle fails instead of being judged by a guess.
        /// </summary>
        public int Which(Sprite[] kinds) => images.Select(image => Array.IndexOf(kinds, image.Sprite)).Single(index => index >= 0);
    }
}
