namespace KAVRO.Events.Guess;

public sealed class ManagerEventGuess : ManagerEventBase<RepositoryManagerEventGuess>
{
    public ControllerEventGuessCard CreateControllerEventGuessCard(Vector2 position, SceneNode parent, bool isCorrect)
    {
        var card = Create<ControllerEventGuessCard>(position, parent);
        card.SetMaterial(isCorrect ? repository.GetCardCorrect() : repository.GetCardEmpty());
        card.SetCorrectCard(isCorrect);
        return card;
    }
}

[FullName("KAVRO.Mossgroves.Managers.ManagerEventGuess.RepositoryManagerEventGuess")]
public sealed class RepositoryManagerEventGuess : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerEventGuess))]
    readonly ControllerEventGuessCard controllerEventGuessCard = Template.Of(ControllerEventGuessCard.Build);

    public Sprite GetCardCorrect() => CardPictures.Bone;
    public Sprite GetCardEmpty() => CardPictures.EmptyBowl;
}
