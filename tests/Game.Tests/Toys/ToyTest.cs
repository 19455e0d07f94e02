/*
 * Gives the toy tests one opened scene with short ways into its stores and managers. A test first
 * puts a toy into the store through Friend and then its model into the scene through Show, which
 * reads team, health and strength from the stored toy. Settings and managers come from the
 * selector of the same Engine.
 */
using KAVRO.Framework;
using KAVRO.Services;
using KAVRO.Tests.Framework;
using KAVRO.Toys;

namespace KAVRO.Tests.Toys;

/// <summary>The toys' stores and models, without a home around them.</summary>
public abstract class ToyTest : SceneTest
{
    protected readonly RepositoryManagerToysInventory Assets = new();
    protected TestEngine Engine;

    protected ToyTest()
    {
        PermissionsSystem.GetInstance().ActivatePlayer();
        Engine = OpenScene();
    }

    protected T Settings<T>() where T : SettingsBase, new() => Engine.GetSelector().GetSettings<T>();
    protected SettingsToys Toys => Settings<SettingsToys>();
    protected SettingsToysInventory Items => Settings<SettingsToysInventory>();
    protected ManagerToys Models => Engine.GetSelector().GetManager<ManagerToys>();

    protected SettingsToysInventory.ToyInventory Item(TToyInventory item, int colour = 0) =>
        Items.CreateToyInventory(item, item.GetSlotType(), colour);

    /// <summary>A stored friend.</summary>
    protected SettingsToys.Toy Friend(int level = 0, params TToyInventory[] worn)
    {
        var toy = Toys.CreateToy(TToyType.Bear, TToyTeam.Friends).SetCurrentLevel(level);
        // The items go on before the toy is stored, so AddToySmart already gets it fully dressed.
        foreach (var item in worn)
            toy.AddToyInventory(Item(item));
        Toys.AddToySmart(toy);
        return toy;
    }

    /// <summary>Its model, whose hits land.</summary>
    protected ControllerToyBase Show(SettingsToys.Toy toy, float x = 0, float z = 0)
    {
        var model = Models.CreateToy(toy, new(x, 0, z))!;
        model.SetTToyTeam(toy.tToyTeam);
        // Health and strength are the toy's own plus what its worn items add.
        model.SetHealth(toy.GetHealth() + toy.GetHealthFromInventory());
        model.SetStrength(toy.GetStrength() + toy.GetStrengthFromInventory());
        // The model only announces a hit through this event; the handler turns it into a change of
        // the target.
        model.OnActionAttack += (attacker, target, damage, _, action, effect, scale) => ToysFightDamageAction.DamageAction(
            attacker, target, damage, action, effect, Engine.GetSelector().GetManager<ManagerEffects>(), scale, Models);
        return model;
    }
}
