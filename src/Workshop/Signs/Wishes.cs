using static KAVRO.Workshop.Shape;
using Tone = (KAVRO.Engine.Colour Top, KAVRO.Engine.Colour Bottom);

namespace KAVRO.Workshop;

/// <summary>What the pet wishes for: as a card on the screen, and as a picture in the cloud above its head.</summary>
public static class Wishes
{
    /// <summary>Named as the quests name them: the kind, and for some a detail.</summary>
    static readonly Dictionary<string, (Sprite Picture, Tone Ground)> kinds = new()
    {
        ["Shower"] = (Signs.Shower, Palette.Blue),
        ["Toilet"] = (Signs.Toilet, Palette.Violet),
        ["Sleep"] = (Signs.Sleep, Palette.Violet),
        ["CustomizationBuy"] = (Signs.Sofa, Palette.Coin),
        ["Wardrobe"] = (Signs.Hanger, Palette.Pink),
        ["CleanTeeth"] = (Signs.Toothbrush, Palette.Gem),
        ["PatACake"] = (Signs.Paws, Palette.Go),
        ["PlayBall"] = (Signs.Ball, Palette.Go),
        ["Tickle"] = (Signs.Feather, Palette.Orange),
        ["ToyInventorySelect"] = (Signs.Block, Palette.Coin),
        ["ToyFightRoom"] = (Signs.Sword, Palette.Violet),
        ["WheelOfFortune"] = (Signs.Wheel, Palette.Blue),
        ["CoinsFall"] = (Signs.Coins, Palette.Gem),
        ["RateUs"] = (Signs.Thumb, Palette.Pink),
        ["WatchAdv"] = (Signs.Advert, Palette.Orange),
        ["Event/Default"] = (Signs.Calendar, Palette.Orange),
        ["Event/Balloons"] = (Signs.Balloon, Palette.Blue),
        ["Event/Hockey"] = (Signs.Hockey, Palette.Gem),
        ["Event/Memory"] = (Signs.Cards, Palette.Violet),
        ["Event/Coloring"] = (Signs.Paints, Palette.Pink),
        ["Event/Butterflies"] = (Signs.Butterfly, Palette.Coin),
        ["Event/Guess"] = (Signs.Question, Palette.Orange),
        ["Event/Search"] = (Signs.Magnifier, Palette.Pink),
        ["Event/Jam"] = (Signs.Jam, Palette.Violet),
        ["Game/Bramblit"] = (Signs.Platforms, Palette.Gem),
        ["Game/Valorbout"] = (Signs.Wand, Palette.Pink),
        ["Game/Crushwick"] = (Signs.Berries, Palette.Coin),
        ["Online/Run1"] = (Signs.Race, Palette.Violet),
        ["Online/Run2"] = (Signs.Race, Palette.Orange),
        ["Guests/Default"] = (Signs.Friends, Palette.Go),
        ["Journey/Journey1"] = (Signs.Map, Palette.Blue),
        ["Journey/Journey2"] = (Signs.Compass, Palette.Go),
    };

    static readonly Tone[] grounds = [Palette.Blue, Palette.Pink, Palette.Go, Palette.Violet, Palette.Gem];

    /// <summary>All names, those of foods as "Food/Apple".</summary>
    public static IEnumerable<string> Names => kinds.Keys.Concat(Foods.All.Select(food => "Food/" + food.Name["Food".Length..]));

    /// <summary>A card with frame, 280 units square.</summary>
    public static Sprite Card(string name)
    {
        var (picture, ground) = Find(name);
        return Drawing.Sprite("Card/" + name, 280, 280, d =>
        {
            var inside = Box(226, 226, 26);
            d.Shadow(Box(252, 252, 40)).Clay(Box(252, 252, 40).At(0, 2), (Colour.White, Palette.Plate.Bottom), line: 6)
                .Clay(inside.At(0, 2), ground, line: 2, rim: -0.5f, lineColour: Palette.Outline.WithAlpha(0.3f))
                .Fill(Polygon(0, (0, 0), (-22, 180), (22, 180)).Around(9).Turn(8) & inside, Colour.White.WithAlpha(0.16f))
                .Fill(Circle(66), Colour.White.WithAlpha(0.35f), 70)
                .Fill(Oval(70, 13).At(0, -88) & inside, Palette.Outline.WithAlpha(0.3f), 16);
            // the game lays the item that is asked for on this one
            return name == "ToyInventorySelect" ? d : d.Put(picture, 0, 4, 184);
        }, fineness: 1.5f);
    }

    /// <summary>For the cloud. Foods are half as large as others: the cloud shows them at twice their size.</summary>
    public static Sprite Picture(string name) =>
        new("Wish/" + name, Find(name).Picture.Picture, new(name.StartsWith("Food/") ? 100 : 190));

    /// <summary>The cloud itself: it rises to the right of its pivot, and pictures stand in it 1.24 to the right and 1 up.</summary>
    public static readonly Sprite Cloud = Drawing.Sprite("WishCloud", 400, 380, d =>
    {
        var cloud = Oval(128, 102).At(20, 30) + Circle(62).At(-84, 22) + Circle(66).At(112, 38) + Circle(60).At(-26, 96) + Circle(64).At(58, 92)
            + Circle(58).At(-22, -34) + Circle(60).At(62, -34);
        var all = cloud + Circle(22).At(-104, -92) + Circle(13).At(-140, -132);
        return d.Shadow(all, down: 8, soft: 18, strength: 0.25f).Clay(all, (Colour.White, Colour.Hex("E6F4FB")), line: 7);
    }, fineness: 1, pivot: new Vector2(200 + 20 - 124, 190 + 30 - 100) / new Vector2(400, 380));

    internal static (Sprite Picture, Tone Ground) Find(string name)
    {
        if (kinds.TryGetValue(name, out var found))
            return found;
        if (!name.StartsWith("Food/"))
            throw new ArgumentException($"No picture of the wish {name}");
        var food = Foods.Of(name["Food/".Length..]);
        return (food, grounds[food.Name.Length % grounds.Length]);
    }
}
