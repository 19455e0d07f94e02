/*
 * Creates what the game puts on the field, and keeps the fruits in a list from creation to
 * destruction. A tap reaches Smash through the fruit's OnActionClick; Smash tells the listeners,
 * leaves a splash and makes the fruit vanish. Pictures and colours come from the repository.
 */
namespace KAVRO.MiniGames.FruitTap;

/// <summary>Makes fruits, splashes and warning signs. A pause holds only the fruits.</summary>
public sealed class ManagerFruits : ManagerOfContainer<RepositoryManagerFruits>
{
    /// <summary>
    /// Whoever wants only live fruits from this list has to ask each for IfShown.
    /// </summary>
    readonly List<ControllerFruitBase> fruitsCreatedList = [];

    /// <summary>Told while the fruit is still whole.</summary>
    public event Action<ControllerFruitBase>? OnActionFruitSmash;

    protected override void PauseInherit() => fruitsCreatedList.ForEach(fruit => fruit.Pause());
    protected override void ResumeInherit() => fruitsCreatedList.ForEach(fruit => fruit.Resume());

    /// <summary>The oldest first; those that are vanishing too.</summary>
    public List<ControllerFruitBase> GetFruitsCreatedList() => fruitsCreatedList;

    public ControllerFruitBase? CreateControllerFruit(TFruit tFruit, Vector3 position)
    {
        ControllerFruitBase? fruit = tFruit switch
        {
            TFruit.Apple => CreateController<ControllerFruitApple>(position),
            TFruit.Blueberry => CreateController<ControllerFruitBlueberry>(position),
            TFruit.Cherry => CreateController<ControllerFruitCherry>(position),
            TFruit.Pear => CreateController<ControllerFruitPear>(position),
            TFruit.Strawberry => CreateController<ControllerFruitStrawberry>(position),
            TFruit.Tomato => CreateController<ControllerFruitTomato>(position),
            _ => null,
        };
        // TFruit.None, or a kind without a case above, ends here and is not listed.
        if (fruit == null)
            return null;
        fruitsCreatedList.Add(fruit);
        fruit.SetTFruit(tFruit);
        // A fruit leaves the list at its destruction, a second after Hide or Smash, so callers can
        // hide fruits while they walk the list.
        fruit.OnDestroyAction += _ => fruitsCreatedList.Remove(fruit);
        fruit.OnActionClick += () => Smash(fruit);
        return fruit;
    }

    void Smash(ControllerFruitBase fruit)
    {
        // Listeners come first because they use the fruit as it was hit: its kind, its place and
        // its object, from which the points fly.
        OnActionFruitSmash?.Invoke(fruit);
        CreateControllerFruitSmash(fruit.GetTFruit(), fruit.Node.Position);
        fruit.Smash();
    }

    public ControllerFruitSmash CreateControllerFruitSmash(TFruit tFruit, Vector3 position)
    {
        var smash = Create<ControllerFruitSmash>(position);
        smash.SetSprite(repository.GetSmashSprite(tFruit));
        smash.SetSpray(RepositoryManagerFruits.GetLook(tFruit));
        return smash;
    }

    public ControllerWarningSign CreateControllerWarningSign(Vector3 position)
    {
        var sign = Create<ControllerWarningSign>(position);
        // The order and the choice of picture depend on the position, so both follow the creation.
        sign.UpdateOrder();
        sign.Settle();
        return sign;
    }
}
