/*
 * Looks up the sprite name and price of a spell's card in one table, and turns a kind of humanoid
 * into the spell that stands for it. The shelves of ShowCardsClassicMode don't read these prices:
 * MASS_SPEED_REDUCE is 100 here and starts at FirstPrice, 200, there.
 */
using static KAVRO.MiniGames.SpellFight.SpellType;

namespace KAVRO.MiniGames.SpellFight;

// what the card of each spell shows and costs in the shop
partial class CommonSettings
{
    static readonly Dictionary<SpellType, (string Icon, int Price)> cards = new()
    {
        [HEAL] = ("Spells5", 0),
        [POISON] = ("Spells6", 0),
        [FALL_FIRE_BULLET] = ("Spells10", 150),
        [FALL_ICE_BULLET] = ("Spells2", 0),
        [FALL_POISON_BULLET] = ("Spells3", 0),
        [FALL_HEAL_BULLET] = ("Spells11", 150),
        [SHIELD_INCREASE] = ("Spells7", 0),
        [SHIELD_REDUCE] = ("Spells8", 0),
        [SPEED_INCREASE] = ("Spells9", 0),
        [SPEED_REDUCE] = ("Spells10", 0),
        [STRENGTH_INCREASE] = ("Spells2", 0),
        [STRENGTH_REDUCE] = ("Spells3", 0),
        [FORCE_MASS_PUSH] = ("Spells5", 0),
        [FORCE_MASS_PULL] = ("Spells3", 200),
        [MASS_HEAL] = ("Spells6", 150),
        [MASS_POISON] = ("Spells5", 150),
        [MASS_SPEED_REDUCE] = ("Spells1", 100),
        [MASS_SPEED_INCREASE] = ("Spells7", 100),
        [MASS_SHILD_INCREASE] = ("Spells4", 200),
        [LIGHTNING_ELECTRIC] = ("Spells2", 100),
        [LIGHTNING_HEAL] = ("Spells12", 100),
        [PASSIVE_HELTH_INCREASE] = ("Spells31", 0),
        [PASSIVE_STRENGTH_INCREASE] = ("Spells32", 0),
        [PASSIVE_SHILD_INCREASE] = ("Spells30", 0),
        [HUMANOID_SOLDER] = ("HumanoidSolder", 200),
        [HUMANOID_GENERAL] = ("HumanoidGeneral", 0),
        [HUMANOID_ROBOT] = ("HumanoidRobot", 150),
        [HUMANOID_ROBOT_SUPPORT] = ("HumanoidRobotSupport", 100),
    };

    /// <summary>
    /// The offset from SOLDER is added to HUMANOID_SOLDER, so both enums must list these humanoids
    /// in the same order and without gaps. SOLDER has offset 0 and gives HUMANOID_SOLDER; a type
    /// outside the range gives NONE.
    /// </summary>
    public static SpellType GameObjectTypeToSpellType(GameObjectType gameObjectType) =>
        gameObjectType is >= GameObjectType.SOLDER and <= GameObjectType.ROBOT_SUPPORT
            ? HUMANOID_SOLDER + (gameObjectType - GameObjectType.SOLDER)
            : NONE;

    /// <summary>
    /// A spell missing from the table yields the default pair, so its price is 0, just like that of
    /// a listed free card, and its sprite name is "".
    /// </summary>
    public static int GetCardPrice(SpellType spellType) => cards.GetValueOrDefault(spellType).Price;
    public static string GetHudSpriteName(SpellType spellType) => cards.GetValueOrDefault(spellType).Icon ?? "";
}
