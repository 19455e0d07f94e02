/*
 * Keeps what is known of one toy and works out what follows from it. Strength and health come from
 * a fixed value where one is set, else from a row of Numbers.Levels chosen by level, while bonuses
 * from worn items are asked for apart. Experience comes in through AddExp, which raises the level
 * and counts the level-ups still to be shown. The setters change this object in memory and return
 * it, so that calls can be chained before the toy goes to the store.
 */
using ToyInventory = KAVRO.Toys.SettingsToysInventory.ToyInventory;

namespace KAVRO.Toys;

partial class SettingsToys
{
    /// <summary>A toy's identity for all its life, from 1 on.</summary>
    public readonly record struct ToyIndex(int index)
    {
        /// <summary>
        /// Numbers are handed out from 1, so 0 is left for the default value, which means no toy.
        /// </summary>
        public bool IfEmpty() => index == 0;
    }

    /// <summary>A friend or a monster as it is stored. A change counts once it went through <see cref="AddToySmart"/>.</summary>
    public sealed class Toy
    {
        /// <summary>
        /// Marks a fixed value as not set. A fixed 0 is a real value and wins over the level.
        /// </summary>
        const int ByLevel = -1;
        const int OwnLevel = -1;

        public TToyType tToyType;
        public TToyTeam tToyTeam;
        public ToyIndex toyIndex;
        /// <summary>
        /// A room's or container's name, or both joined by ContainerOf. Searches compare it as
        /// plain text, whole or by its beginning.
        /// </summary>
        public string container = "";
        /// <summary>
        /// Counts from 0, as a row of Numbers.Levels.
        /// </summary>
        public int level;
        /// <summary>
        /// Experience since this level began, not the sum of all: each level-up takes its price
        /// off.
        /// </summary>
        public int exp;

        /// <summary>Level-ups that the player hasn't seen yet.</summary>
        public int levelUpAction;

        public int constStrength = ByLevel;
        public int constHealth = ByLevel;
        public ToyInventory[] toyInventories = [];

        /// <summary>For reading a stored one.</summary>
        public Toy() { }

        public Toy(TToyType tToyType, TToyTeam tToyTeam, ToyIndex toyIndex)
        {
            this.tToyType = tToyType;
            this.tToyTeam = tToyTeam;
            this.toyIndex = toyIndex;
        }

        // --- health and strength

        public int GetHealth(int forLevel = OwnLevel) =>
            constHealth != ByLevel ? constHealth : Numbers.Levels[RowOf(forLevel)].Health;

        /// <summary>
        /// A fixed strength wins even when another level is asked for, so forLevel matters only
        /// without one. Weapons aren't counted in.
        /// </summary>
        public int GetStrength(int forLevel = OwnLevel) =>
            constStrength != ByLevel ? constStrength : Numbers.Levels[RowOf(forLevel)].Strength;

        /// <summary>
        /// The marker for its own level is swapped out before the range is checked. Monsters, and
        /// friends whose level lies outside the table, read row 0: with 10 rows, level 12 gives row
        /// 0 and not row 9.
        /// </summary>
        int RowOf(int forLevel)
        {
            var row = forLevel == OwnLevel ? level : forLevel;
            return tToyType.IfFriend() && row >= 0 && row < Numbers.Levels.Length ? row : 0;
        }

        /// <summary>
        /// Each accessory adds the same amount, whichever it is.
        /// </summary>
        public int GetHealthFromInventory() =>
            Numbers.HealthOfAccessory * toyInventories.Count(worn => worn.tToyInventory.IfAccessory());

        public int GetStrengthFromInventory() =>
            Numbers.StrengthOfWeapon * toyInventories.Count(worn => worn.tToyInventory.IfWeapon());

        public Toy SetConstStrength(int value)
        {
            constStrength = value;
            return this;
        }

        public Toy SetConstHealth(int value)
        {
            constHealth = value;
            return this;
        }

        // --- level

        public int GetCurrentLevel() => level;
        public int GetCurrentLevelExp() => exp;
        /// <summary>
        /// Levels start at 0, so a table of 10 rows ends at level 9.
        /// </summary>
        public int GetMaxLevel() => tToyType.IfFriend() ? Numbers.Levels.Length - 1 : Numbers.MonsterMaxLevel;
        public bool IfCurrentLevelMax() => level >= GetMaxLevel();

        /// <summary>
        /// The constant answers for levels outside the table, which a monster may have, its highest
        /// level not being tied to the table's length.
        /// </summary>
        public int GetCurrentLevelNeedExp() =>
            level >= 0 && level < Numbers.Levels.Length ? Numbers.Levels[level].NeedExp : Numbers.NeedExpAtMaxLevel;

        /// <summary>The part of the way to the next level. A level that hasn't been celebrated yet keeps it whole.</summary>
        public float GetLevelProgress() =>
            HasLevelUpAction() || IfCurrentLevelMax() ? 1 : exp / (float)GetCurrentLevelNeedExp();

        public Toy SetCurrentLevel(int value)
        {
            level = value;
            return this;
        }

        public Toy SetCurrentLevelExp(int value)
        {
            exp = value;
            return this;
        }

        /// <summary>At the highest level experience just grows.</summary>
        public void AddExp(int addExp)
        {
            exp += addExp;
            // One gain can bring several levels, and the need is read anew for each. With needs of
            // 100 and then 150, 290 points at the first level leave 190 and then 40, two levels
            // up.
            while (exp >= GetCurrentLevelNeedExp() && !IfCurrentLevelMax())
            {
                // Has to come before the level rises, as the need is that of the level being left.
                exp -= GetCurrentLevelNeedExp();
                level++;
                AddLevelUpAction();
            }
        }

        public int GetLevelUpAction() => levelUpAction;
        public bool HasLevelUpAction() => levelUpAction > 0;
        public void AddLevelUpAction() => levelUpAction++;
        /// <summary>
        /// Doesn't stop at 0, so ask HasLevelUpAction first.
        /// </summary>
        public void ReduceLevelUpAction() => levelUpAction--;

        // --- what it wears

        public TToyInventorySlotType[] GetTToyInventorySlotTypes() => tToyType switch
        {
            _ when tToyType.IfFriend() =>
                [tToyType.GetSkin().GetSlotType(), TToyInventorySlotType.Weapon0, TToyInventorySlotType.Accessory0],
            TToyType.OctopusA or TToyType.OctopusC => [TToyInventorySlotType.SlotSkinMonsterDefault],
            _ => [],
        };

        /// <param name="replacedToyInventory">What it wore in that slot, the last first.</param>
        public Toy AddToyInventory(ToyInventory toyInventory, out ToyInventory[] replacedToyInventory)
        {
            var slot = toyInventory.tToyInventorySlotType;
            // Must be gathered before the array is rebuilt below, which leaves these items out.
            // They are then in no list until the caller stores them.
            replacedToyInventory = Array.FindAll(toyInventories, worn => worn.tToyInventorySlotType == slot);
            replacedToyInventory.Flip();
            toyInventories = [.. toyInventories.Where(worn => worn.tToyInventorySlotType != slot), toyInventory];
            return this;
        }

        /// <summary>
        /// What was worn in that slot is dropped without a word, so this suits an empty slot or an
        /// item that may vanish.
        /// </summary>
        public Toy AddToyInventory(ToyInventory toyInventory) => AddToyInventory(toyInventory, out _);

        /// <summary>Takes off whatever it wears in that item's slot.</summary>
        public Toy RemoveToyInventory(ToyInventory toyInventory)
        {
            var slot = toyInventory.tToyInventorySlotType;
            // Only the slot is compared, not the item's number. An empty slot gives -1, and
            // nothing changes.
            var last = Array.FindLastIndex(toyInventories, worn => worn.tToyInventorySlotType == slot);
            if (last >= 0)
                toyInventories = toyInventories.RemoveAt(last);
            return this;
        }

        public ToyInventory? GetToyInventory(TToyInventorySlotType slotType) =>
            Array.Find(toyInventories, worn => worn.tToyInventorySlotType == slotType);

        public ToyInventory? GetToyInventoryWeaponItem() => GetToyInventory(TToyInventorySlotType.Weapon0);
        /// <summary>
        /// None stands for an empty weapon slot, which spares callers the test for null.
        /// </summary>
        public TToyInventory GetToyInventoryWeapon() => GetToyInventoryWeaponItem()?.tToyInventory ?? TToyInventory.None;
        public bool IfCanAttackRanged() => GetToyInventoryWeapon().IfWand();

        // --- where it belongs

        public Toy SetContainer(TToyContainer value) => SetContainer(value.ToString());
        /// <summary>
        /// Uses the same ContainerOf as the search by container and room, so both sides agree on
        /// the text.
        /// </summary>
        public Toy SetContainer(TToyContainer value, RoomType roomType) => SetContainer(ContainerOf(value, roomType));
        public Toy SetContainer(TRoom value) => SetContainer(value.ToString());

        public Toy SetContainer(string value)
        {
            container = value;
            return this;
        }
    }
}
