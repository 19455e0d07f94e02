/*
 * Creates the foods and dishes of the table through pools and owns the one crumb emitter that all
 * bites share. InitializeInherit must run first, as it registers both templates and builds the
 * emitter. Taps on single foods are passed on through one event, so a listener subscribes here
 * once and not to each food.
 */
namespace KAVRO.Pet;

/// <summary>Makes the foods and dishes on the table, and what falls from the pet's mouth.</summary>
public sealed class ManagerDinnerTable : ManagerBase
{
    Particles crumbs;

    /// <summary>A food is tapped.</summary>
    public event Action<ControllerDinnerTableFoodElement>? OnClickAction;

    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryDinnerTable>();
        var container = CreateContainer("ManagerDinnerTableContainer");
        container.Add(new SceneNode("Crumbs") { (crumbs = new()) });
        AddControllerForCreate(repository.GetControllerDinnerTableFoodElement(), container, usePool: true);
        AddControllerForCreate(repository.GetControllerDinnerTableDish(), container, usePool: true);
    }

    public ControllerDinnerTableFoodElement GetControllerDinnerTableFoodElement(Vector3 position)
    {
        var food = Create<ControllerDinnerTableFoodElement>(position);
        food.OnClickAction += tapped => OnClickAction?.Invoke(tapped);
        return food;
    }

    public ControllerDinnerTableDish GetControllerDinnerTableDish(Vector3 position) => Create<ControllerDinnerTableDish>(position);

    /// <summary>While the pet chews.</summary>
    public void DropCrumbs(Sprite? food, Vector3 position)
    {
        var served = Foods.Serve(food);
        crumbs.Node.Position = position;
        // A drink plays the first recipe of "Drops", other food that of "Crumbs"; place, recipe
        // and colour are set before Play, since the emitter still carries those of the last bite.
        crumbs.Recipe = Bursts.Get(served.Drink ? "Drops" : "Crumbs")![0];
        crumbs.Colour = Colour.Hex(served.Crumbs);
        crumbs.Play();
    }
}
