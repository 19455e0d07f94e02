namespace KAVRO.Toys;

partial class ControllerToyBase
{
    /// <summary>The size in which toys stand in the home.</summary>
    public const float HomeScale = 2.5f;

    public static ControllerToyBase Build(TToyType kind, ControllerToyBase toy)
    {
        var figure = new ToyFigure($"{kind}");
        toy.Take(figure);
        new SceneNode($"Toy{kind}")
        {
            toy,
            (toy.hashAnimator = new(kind.IfFriend() ? ToyMotions.Friend : ToyMotions.Monster)),
            (toy.boxCollider = new() { Centre = new(0, 0.33f, 0), Size = new(0.5f, 0.66f, 0.5f) }),
            figure.Node,
        }.LocalScale = new(HomeScale);
        return toy;
    }

    protected virtual void Take(ToyFigure figure) => mainModelMeshRenderer = figure.Body;
}
