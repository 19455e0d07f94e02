/*
 * Holds the templates for what ManagerFruits creates, and the look of each kind. Fruit builds a
 * fruit's template with the picture from smashHolder, and the manager takes splash pictures and
 * sprays from the same table. A new kind therefore needs a row there, a template field here, a
 * class of its own and a case in the manager's switch.
 */
namespace KAVRO.MiniGames.FruitTap;

[FullName("KAVRO.Crushwick.Managers.ManagerFruits.RepositoryManagerFruits")]
public sealed class RepositoryManagerFruits : RepositoryBase
{
    /// <summary>
    /// The first row is also GetLook's fallback, so TFruit.None gets the look of the apple; keep
    /// that in mind when reordering.
    /// </summary>
    static readonly SmashHolder[] smashHolder =
    [
        new(TFruit.Apple, FlyingFruits.Apple),
        new(TFruit.Blueberry, FlyingFruits.Blueberry),
        new(TFruit.Cherry, FlyingFruits.Cherry),
        new(TFruit.Pear, FlyingFruits.Pear),
        new(TFruit.Strawberry, FlyingFruits.Strawberry),
        new(TFruit.Tomato, FlyingFruits.Tomato),
    ];

    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerFruitSmash controllerFruitSmash = Template.Of(ControllerFruitSmash.Build);

    /// <summary>
    /// The field has the base type, but the template is made from the kind's own class, which is
    /// the one CreateController is asked for.
    /// </summary>
    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerFruitBase controllerFruitApple = Fruit<ControllerFruitApple>(TFruit.Apple);

    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerFruitBase controllerFruitBlueberry = Fruit<ControllerFruitBlueberry>(TFruit.Blueberry);

    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerFruitBase controllerFruitCherry = Fruit<ControllerFruitCherry>(TFruit.Cherry);

    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerFruitBase controllerFruitPear = Fruit<ControllerFruitPear>(TFruit.Pear);

    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerFruitBase controllerFruitStrawberry = Fruit<ControllerFruitStrawberry>(TFruit.Strawberry);

    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerFruitBase controllerFruitTomato = Fruit<ControllerFruitTomato>(TFruit.Tomato);

    [AttributeRepositoryController(typeof(ManagerFruits))]
    readonly ControllerWarningSign controllerWarningSign = Template.Of(ControllerWarningSign.Build);

    sealed record SmashHolder(TFruit tFruit, FruitLook look);

    public Sprite GetSmashSprite(TFruit tFruit) => GetLook(tFruit).Splash;

    /// <summary>The first one for a kind that has none.</summary>
    public static FruitLook GetLook(TFruit tFruit) =>
        (Array.Find(smashHolder, holder => holder.tFruit == tFruit) ?? smashHolder[0]).look;

    /// <summary>
    /// T and kind must mean the same fruit: the manager chooses by class, while the node's name and
    /// picture come from kind.
    /// </summary>
    static T Fruit<T>(TFruit kind) where T : ControllerFruitBase, new() =>
        Template.Of(() => ControllerFruitBase.Build<T>(kind, GetLook(kind)));
}
