/*
 * Finds a food's picture by its name, "Food" followed by the food's own text, or null if none
 * matches.
 */
namespace KAVRO.Pet;

/// <summary>The pictures of the foods.</summary>
[FullName("KAVRO.Mossgroves.Repositories.RepositoryFood")]
public sealed class RepositoryFood : RepositoryBase
{
    readonly IReadOnlyList<Sprite> foodImages = Foods.All;

    public Sprite? GetFoodSprite(TFood food) => foodImages.FirstOrDefault(image => image.Name == "Food" + food);
}
