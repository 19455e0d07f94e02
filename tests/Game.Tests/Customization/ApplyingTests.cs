/*
 * Checks what ManagerCustomization does to the scene when looks are shown, reset or loaded for a
 * wearer. Open builds the home and hands back the manager. One test then reads the table models
 * from the manager's container node, the other reads the calls that reached two Wearer objects.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Tests.Framework;
using static KAVRO.Customization.SettingsCustomizationKitchen;

namespace KAVRO.Tests.Customization;

public class ApplyingTests : SceneTest
{
    /// <summary>
    /// Writes down a call as "element material item". A null material or item leaves its gap, so a
    /// skin without an item ends in a space and a hat without a material has two spaces in the
    /// middle.
    /// </summary>
    sealed class Wearer : ICustomizablePlayer
    {
        public readonly List<string> Worn = [];
        public void ApplyCustomization(TCustomizationElement tElement, Material? material, SceneNode? item) => Worn.Add($"{tElement} {material} {item?.Name}");
    }

    /// <summary>
    /// The scene and SocCommon must get the same rooms object, so it is built once and passed to
    /// both.
    /// </summary>
    ManagerCustomization Open()
    {
        var rooms = Rooms.Build();
        return OpenScene(scene: new SceneNode("Home") { rooms, new SocCommon(rooms) }).GetSelector().GetManager<ManagerCustomization>(true);
    }

    /// <summary>The models of the kitchen's tables: those on show with their material, the hidden ones in brackets.</summary>
    static string Tables() => string.Join(" ", World.Roots.First(root => root.Name == "ManagerCustomizationContainer").Children
        .Where(item => item.Name.StartsWith("Table")).Select(item => item.Object.Active ? $"{item.Name}:{item.Object.Get<MeshRenderer>()!.Materials[0]}" : $"({item.Name})"));

    [Fact]
    public void Looks_of_one_model_share_it_and_the_one_before_stays_at_hand()
    {
        var manager = Open();
        void Show(TTable table) => manager.ShowCustomization(TCustomization.Kitchen, TCustomizationElement.Table, table);
        // Table1 and Table2 share TableDefault, so going from one to the other changes the
        // material and adds no model. A look with another model hides the one before: after
        // TableFruit1 that is TableDefault, and after TableSea1 it is TableFruit, with
        // TableDefault gone.
        Show(TTable.Table1);
        Show(TTable.Table2);
        Assert.Equal("TableDefault:Kitchen/Table2", Tables());
        Show(TTable.TableFruit1);
        Assert.Equal("(TableDefault) TableFruit:Kitchen/TableFruit1", Tables());
        Show(TTable.TableSea1);
        Assert.Equal("(TableFruit) TableSea:Kitchen/TableSea1", Tables());
        // The reset brings back Table1 on TableDefault and leaves no hidden table behind.
        manager.ResetCustomizations(TCustomization.Kitchen);
        Assert.Equal("TableDefault:Kitchen/Table1", Tables());
    }

    [Fact]
    public void Each_runner_wears_its_own()
    {
        var manager = Open();
        Wearer one = new(), other = new();
        manager.LoadCurrentCustomizationForItem(TCustomization.Player, TCustomizationElement.Skin, one);
        manager.LoadCurrentCustomizationForItem(TCustomization.Player, TCustomizationElement.Skin, other);
        // The hat is loaded for one wearer, so the other must still have nothing but its skin.
        manager.LoadCurrentCustomizationForItem(TCustomization.Player, TCustomizationElement.Head, one);
        Assert.Equal(["Skin Skin1 ", "Head  Hat1"], one.Worn);
        Assert.Equal(["Skin Skin1 "], other.Worn);
    }
}
