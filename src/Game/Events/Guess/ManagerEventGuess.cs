/*
 * Creates a card from its template and gives it the face picture and the flag together, so that
 * what it shows and how it counts agree.
 */
namespace KAVRO.Events.Guess;

public sealed class ManagerEventGuess : ManagerOfContainerUi<RepositoryManagerEventGuess>
{
    public ControllerEventGuessCard CreateControllerEventGuessCard(Vector2 position, SceneNode parent, bool isCorrect)
    {
        var card = Create<ControllerEventGuessCard>(position, parent);
        card.SetMaterial(isCorrect ? repository.GetCardCorrect() : repository.GetCardEmpty());
        card.SetCorrectCard(isCorrect);
        return card;
    }
}
