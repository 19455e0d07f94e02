namespace KAVRO.Toys;

/// <summary>A skin, weapon or accessory with the colours in which it comes.</summary>
public sealed class ToyInventoryItem(TToyInventory tToyInventory, ToyInventoryItem.ToyMaterial[] toyInventoryMaterials)
{
    public sealed record ToyMaterial(Material material, Sprite icon);

    public readonly TToyInventory tToyInventory = tToyInventory;

    /// <summary>It colours the toy's own body and has no model.</summary>
    public readonly bool isSkin = tToyInventory.IfFriendSkin() || tToyInventory.IfMonsterSkin();

    public readonly ToyMaterial[] toyInventoryMaterials = toyInventoryMaterials;

    /// <summary>The nearest colour that there is.</summary>
    public int ClampColorIndex(int index) => Math.Clamp(index, 0, toyInventoryMaterials.Length - 1);

    public ToyMaterial GetToyMaterial(int index) => toyInventoryMaterials[ClampColorIndex(index)];
    public int GetRandomColorIndex() => toyInventoryMaterials.PickRandomIndex();
    public int GetRandomColorIndexExcept(int[] exceptIndexes) => toyInventoryMaterials.PickRandomIndex(exceptIndexes);
}
