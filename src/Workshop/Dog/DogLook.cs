namespace KAVRO.Workshop;

/// <summary>What one dog wears, for its photographs. With nothing given it is the dog that every player begins with.</summary>
public sealed record DogLook(string Skin = "Skin1", string Suit = "Suit1", string Eyes = "Eyes1")
{
    /// <summary>Place and turn are told from the head bone.</summary>
    public (string Name, Vector3 Place, Vector3 Turn)? Hat { get; init; }

    public DogFigure Figure()
    {
        var dog = new DogFigure(Skin, Suit, Eyes);
        if (Hat is var (name, place, turn) && Dog.Hat(name, place, turn) is var (mesh, material))
        {
            var hat = new SceneNode(name) { new MeshRenderer(mesh, material) };
            hat.LocalPosition = place;
            hat.LocalEuler = turn;
            dog.Bone("head").Add(hat);
        }
        return dog;
    }

    /// <param name="name">Of the pose; the look is added, so that the cache tells the dogs apart.</param>
    public Sprite Portrait(string name, Func<DogFigure, DogFigure> pose, float width, float height, Shot shot) =>
        Photographer.Sprite($"{name}/{Skin}{Suit}{Eyes}{Hat?.Name}", () => pose(Figure()).Node, width, height, shot);
}
