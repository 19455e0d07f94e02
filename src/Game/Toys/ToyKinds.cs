/*
 * Sorts kinds and items into groups by ranges of numbers, and derives skins and slots from a
 * position inside the group. GetSkin adds a kind's index in Friends or Monsters to the first skin
 * of that group, and GetSlotType leads on from item to slot. This holds only while the skins have
 * no gaps and follow the order of the kinds and slots.
 */
using static KAVRO.Toys.TToyInventory;

namespace KAVRO.Toys;

/// <summary>The groups into which kinds and items fall.</summary>
public static class ToyKinds
{
    /// <summary>
    /// GetValues sorts by number, so Cat has index 2 here and GetSkin gives 10 + 2, SkinCat.
    /// </summary>
    public static readonly TToyType[] Friends = Array.FindAll(Enum.GetValues<TToyType>(), IfFriend);
    public static readonly TToyType[] Monsters = Array.FindAll(Enum.GetValues<TToyType>(), IfMonster);

    public static bool IfFriend(this TToyType kind) => kind is >= TToyType.Bear and <= TToyType.Monkey;
    public static bool IfMonster(this TToyType kind) => kind is >= TToyType.OctopusA and <= TToyType.RabbyYoung;

    public static bool IfFriendSkin(this TToyInventory item) => item is >= SkinBear and <= SkinMonkey;
    public static bool IfMonsterSkin(this TToyInventory item) => item is >= SkinOctopusA and <= SkinRabbyYoung;
    public static bool IfWand(this TToyInventory item) => (int)item is >= 2000 and < 3000;
    public static bool IfWeapon(this TToyInventory item) => (int)item is >= 2000 and < 5000;

    /// <summary>Hats too.</summary>
    public static bool IfAccessory(this TToyInventory item) =>
        (int)item is (>= 300 and < 1000) or (>= 5000 and < 6000);

    /// <summary>The skin of a friend or a monster.</summary>
    public static TToyInventory GetSkin(this TToyType kind) =>
        kind.IfFriend() ? SkinBear + Array.IndexOf(Friends, kind)
        : kind.IfMonster() ? SkinOctopusA + Array.IndexOf(Monsters, kind)
        : None;

    /// <summary>
    /// SkinDog gives slot 10 + 3, SlotSkinDog, while monster skins share one.
    /// </summary>
    public static TToyInventorySlotType GetSlotType(this TToyInventory item) =>
        item.IfFriendSkin() ? TToyInventorySlotType.SlotSkinBear + (item - SkinBear)
        : item.IfMonsterSkin() ? TToyInventorySlotType.SlotSkinMonsterDefault
        : item.IfWeapon() ? TToyInventorySlotType.Weapon0
        : item.IfAccessory() ? TToyInventorySlotType.Accessory0
        : TToyInventorySlotType.None;
}
