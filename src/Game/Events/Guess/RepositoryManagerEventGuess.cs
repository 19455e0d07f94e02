/*
 * Supplies the manager with the template that cards are made from and the two face pictures, one
 * for the marked card and one for the others.
 */
namespace KAVRO.Events.Guess;

[FullName("KAVRO.Mossgroves.Managers.ManagerEventGuess.RepositoryManagerEventGuess")]
public sealed class RepositoryManagerEventGuess : RepositoryBase
{
    [AttributeRepositoryController(typeof(ManagerEventGuess))]
    readonly ControllerEventGuessCard controllerEventGuessCard = Template.Of(ControllerEventGuessCard.Build);

    public Sprite GetCardCorrect() => CardPictures.Bone;
    public Sprite GetCardEmpty() => CardPictures.EmptyBowl;
}
