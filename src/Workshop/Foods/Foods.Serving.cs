namespace KAVRO.Workshop;

static partial class Foods
{
    /// <summary>How a food is served.</summary>
    /// <param name="Foot">The height at which it begins above the lower edge of its picture.</param>
    /// <param name="Crumbs">The colour of what falls when it is eaten.</param>
    /// <param name="Wish">Where it stands in the wish cloud, and how large: some are tall, some lie low.</param>
    /// <param name="Drink">Drops instead of crumbs.</param>
    /// <param name="Lean">Degrees by which it is laid down on its plate, if it can't stand.</param>
    public readonly record struct Serving(
        float Foot, string Crumbs, (float X, float Y, float Scale) Wish, bool Drink = false, float Lean = 0)
    {
        /// <summary>On a shelf nothing is laid down, and what can't stand is about as tall as its picture.</summary>
        public float UprightFoot => Lean == 0 ? Foot : 12;
    }

    sealed record Dish(string Name, Serving Serving, Sprite Picture);

    /// <summary>Of a picture that isn't a food: nothing that needs care.</summary>
    public static Serving Serve(Sprite? food) => Serve(food?.Name["Food".Length..] ?? "");

    /// <summary>By the name of the food, like "Apple".</summary>
    public static Serving Serve(string name) =>
        Array.Find(dishes, dish => dish.Name == name)?.Serving ?? new(0, "FFFFFF", default);
}
