/*
 * Holds the pictures the riddles draw from and the templates they copy. Most lists are built once
 * from the picture classes and shared through getters, and Pictures gathers them for preloading.
 * Several lists belong together by position, such as shapes and outlines or questions and answers,
 * so a riddle draws one index and uses it for both. AtOrLast keeps such an index inside the
 * shorter list.
 */
namespace KAVRO.Journey.Collecting;

/// <summary>The pictures of most riddles. Every list has at least three that can't be taken for each other.</summary>
[FullName("KAVRO.Mossgroves.Repositories.RepositoryJourneyCollectingDifferent")]
public sealed class RepositoryJourneyCollectingDifferent : RepositoryBase
{
    static readonly Sprite[] foodArray = Array.ConvertAll(
    [
        "Apple", "Banana", "Pineapple", "Watermelon", "Carrot", "Corn", "Chicken",
        "FrenchFries", "Hamburger", "Pizza", "Cake", "Donuts", "Icecream", "Lollipop",
    ], (string name) => Foods.Of(name));

    /// <summary>
    /// Zip pairs by position and stops at the shorter list: five jams with four labels would give
    /// four holders.
    /// </summary>
    static readonly JuiceHolder[] juiceHolderArray =
        [.. JamPictures.All.Zip(RiddlePictures.JamLabels, (jam, label) => new JuiceHolder(jam.Jam, label))];

    /// <summary>
    /// One group for each friend, with one icon for each colour of its skin. Only the place of a
    /// colour is used, not its value.
    /// </summary>
    static readonly Toys[] toysArray = Array.ConvertAll(Toybox.Friends, kind =>
        new Toys([.. Toybox.Colours("Skin" + kind).Select((_, colour) => Toybox.Icon("Skin" + kind, colour))]));

    static readonly Sprite[] questIconsButtons = Array.ConvertAll(RiddlePictures.Pairs, pair => pair.Question);
    /// <summary>
    /// Made from the same pairs as the questions, so the places agree without further care.
    /// </summary>
    static readonly Sprite[] questIcons = Array.ConvertAll(RiddlePictures.Pairs, pair => pair.Answer);

    /// <summary>
    /// Built once for each repository and never shown itself: the riddles put clones on the buttons
    /// and destroy only those.
    /// </summary>
    readonly ControllerToyCombination controllerToyCombination = Template.Of(ControllerToyCombination.Build);
    readonly ControllerImagesSet controllerImagesSet = Template.Of(ControllerImagesSet.Build);

    public sealed record JuiceHolder(Sprite juiceSprite, Sprite labelSprite);

    /// <summary>
    /// Two of these are equal only if they hold the very same array, which is enough for the toy
    /// riddle to leave out the family it drew.
    /// </summary>
    public sealed record Toys(Sprite[] toysArray);

    /// <summary>All that the riddles of a walk can show.</summary>
    public static Preload Pictures() => new()
    {
        RiddlePictures.Shapes,
        RiddlePictures.Outlines,
        RiddlePictures.ShapeTile,
        RiddlePictures.Papers,
        RiddlePictures.PaperPiece,
        RiddlePictures.Puzzles.SelectMany(pieces => pieces),
        RiddlePictures.JamLabels,
        RiddlePictures.Blots,
        RiddlePictures.Toy,
        RiddlePictures.Swords,
        RiddlePictures.Shields,
        RiddlePictures.Hats,
        RiddlePictures.Weapons,
        RiddlePictures.Arrow,
        RiddlePictures.Blank,
        ButterflyPictures.Styles.SelectMany(wings => new[] { wings.Big, wings.Small }),
        juiceHolderArray.Select(juice => juice.juiceSprite),
        foodArray,
        questIconsButtons,
        questIcons,
    };

    /// <summary>
    /// Draws a style anew on each call, so the wings of one butterfly can be of different styles.
    /// </summary>
    public Sprite GetButterflyWings1Random() => Chance.Of(ButterflyPictures.Styles).Big;
    public Sprite GetButterflyWings2Random() => Chance.Of(ButterflyPictures.Styles).Small;
    public Sprite GetShapeBackground() => RiddlePictures.ShapeTile;
    public Sprite GetWallpaperPart() => RiddlePictures.PaperPiece;
    /// <summary>
    /// Hands out the shared array itself, as do the getters for toys, foods and icons. A caller
    /// that sorted or changed it would change it for all.
    /// </summary>
    public JuiceHolder[] GetJuiceHolderArray() => juiceHolderArray;
    public Toys[] GetToysArray() => toysArray;
    public Sprite[] GetFoodArray() => foodArray;
    public Sprite[] GetShieldsArray() => RiddlePictures.Shields;
    public Sprite[] GetSwordsArray() => RiddlePictures.Swords;

    /// <summary>The questions; each has its answer at the same place of <see cref="GetQuestIcons"/>.</summary>
    public Sprite[] GetQuestIconsButtons() => questIconsButtons;
    public Sprite[] GetQuestIcons() => questIcons;
    /// <summary>
    /// Must keep the order of the fruits, as the colour riddle uses one index for both.
    /// </summary>
    public Sprite[] GetCrushwickColors() => RiddlePictures.Blots;
    public Sprite GetArrowImage() => RiddlePictures.Arrow;
    public ControllerToyCombination GetControllerToyCombination() => controllerToyCombination;
    public ControllerImagesSet GetControllerImagesSet() => controllerImagesSet;
}

/// <summary>
/// Keeps shapes and their outlines in two lists, where the same index means the same figure.
/// </summary>
[FullName("KAVRO.Mossgroves.Repositories.RepositoryShapes")]
public sealed class RepositoryShapes : RepositoryBase
{
    public readonly Sprite[] shapes = RiddlePictures.Shapes;
    public readonly Sprite[] shapesPerimeter = RiddlePictures.Outlines;

    /// <summary>
    /// Drawn from the shapes but used for the outlines too. If there were fewer outlines, the last
    /// would stand for all the shapes beyond it.
    /// </summary>
    public int GetShapesRandomIndex() => shapes.PickRandomIndex();
    public Sprite GetShape(int index) => shapes.AtOrLast(index);
    public Sprite GetShapePerimeter(int index) => shapesPerimeter.AtOrLast(index);
}

/// <summary>
/// The papers serve both as the torn background and as the choices.
/// </summary>
[FullName("KAVRO.Mossgroves.Repositories.RepositoryColoredPaper")]
public sealed class RepositoryColoredPaper : RepositoryBase
{
    public readonly Sprite[] coloredPaper = RiddlePictures.Papers;

    public int GetColoredPaperRandomIndex() => coloredPaper.PickRandomIndex();
    public Sprite GetColoredPaper(int index) => coloredPaper.AtOrLast(index);
}

[FullName("KAVRO.Mossgroves.Repositories.RepositoryJourneyCollectingPictures")]
public sealed class RepositoryJourneyCollectingPictures : RepositoryBase
{
    /// <summary>The pieces of any one picture.</summary>
    public Sprite[] GetImagesRandom() => Chance.Of(RiddlePictures.Puzzles);
}

static class RiddleLists
{
    /// <summary>
    /// In a list of six, 2 stays 2 and 999 becomes 5. Only the upper end is held: a negative index
    /// fails, and so does an empty list, where the index becomes -1.
    /// </summary>
    public static T AtOrLast<T>(this IReadOnlyList<T> list, int index) => list[Math.Min(index, list.Count - 1)];
}
