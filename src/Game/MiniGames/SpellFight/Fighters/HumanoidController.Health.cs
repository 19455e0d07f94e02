/*
 * Keeps a fighter's health and the numbers that weigh on it. Hits come in through Damage, which
 * applies the shield, and go on to ReduceHealth; healing goes through Heal to AddHealth. Both
 * change currHealth, refresh the bar if there is one, and raise OnHealthInfluenceAction. Modifiers
 * and passive bonuses change shield and strength by adding to them. SetHealth must give a total
 * above zero before percentages are asked for.
 */
namespace KAVRO.MiniGames.SpellFight;

// health, shield and strength
partial class HumanoidController
{
    const float PlayerDamageSeconds = 0.5f;

    readonly KAVRO_Timer damageMadeByPlayerTimer = new();
    ControllerCharacterHealth? controllerCharacterHealth;
    /// <summary>
    /// Has meaning while the timer beside it runs; read it through IfDamageMadeByPlayer.
    /// </summary>
    int damageMadeByPlayerTeam;
    int totalHealth;
    int currHealth;
    int minHealthValue;
    float minHealthValueAutoFillPercent;
    float healFactor = 1;

    /// <summary>The part of all damage that it is spared.</summary>
    float shild;

    /// <summary>What the damage of its bolts is multiplied with.</summary>
    float strength = 1;

    /// <param name="triedToChangeValue">Negative for damage.</param>
    /// <param name="changedValue">What there was room for; never negative.</param>
    public delegate void CharacterHealthDelegate(
        HumanoidController character, int triedToChangeValue, int changedValue, SpellType spellType, int spellOwnerTeam);

    /// <summary>For a deadly hit it comes after the death.</summary>
    public event CharacterHealthDelegate? OnHealthInfluenceAction;

    public void Damage(int value, SpellType spellType, int spellOwnerTeam)
    {
        // The cast drops the fraction: a shield of 0.5 makes 2 of a hit of 5, and nothing of a hit
        // of 1. A shield above 1 gives a negative number, which ReduceHealth ignores.
        if (!isDead && hashHumanoidJumpMode.IfJCanReceiveDamage())
            ReduceHealth((int)((1 - shild) * value), spellType, spellOwnerTeam);
    }

    public void Heal(int value, SpellType spellType, int spellOwnerTeam)
    {
        if (!isDead)
            AddHealth(value, spellType, spellOwnerTeam);
    }

    /// <summary>
    /// Takes the value as it is: the shield, the jump and the check for death are Damage's work and
    /// are passed by when this is called directly.
    /// </summary>
    public int ReduceHealth(int value, SpellType spellType, int spellOwnerTeam)
    {
        if (value <= 0)
            return 0;
        // Measured before the subtraction, so a hit of 50 on a health of 30 reports 30.
        var changed = Math.Min(currHealth, value);
        currHealth -= value;
        if (currHealth < minHealthValue)
        {
            // With a floor of 0 the check below sees 0 and the fighter dies; a floor above 0 keeps
            // it alive through any hit.
            currHealth = minHealthValue;
            if (minHealthValueAutoFillPercent > 0)
                AddHealth(totalHealth * (int)minHealthValueAutoFillPercent, SpellType.NONE, team);
        }
        if (currHealth <= 0)
            DeathAction();
        UpdateHealthViewController();
        OnHealthInfluenceAction?.Invoke(this, -value, changed, spellType, spellOwnerTeam);
        return changed;
    }

    public int AddHealth(int value, SpellType spellType, int spellOwnerTeam)
    {
        // A full fighter gains nothing, and no event is raised.
        var missing = totalHealth - currHealth;
        if (missing <= 0)
            return 0;
        var changed = Math.Min(value, missing);
        // The factor works on what there was room for: at 70 of 100, a heal of 50 with a factor of
        // 0.5 adds 15, while 30 is reported. The outer Min holds the total when the factor is
        // above 1.
        currHealth = Math.Min(currHealth + (int)(healFactor * changed), totalHealth);
        UpdateHealthViewController();
        OnHealthInfluenceAction?.Invoke(this, value, changed, spellType, spellOwnerTeam);
        return changed;
    }

    public void GameObjectCollisionAction(Component other)
    {
        if (other is BulletController bullet)
            BulletCollisionAction(bullet);
    }

    public void BulletCollisionAction(BulletController bullet)
    {
        // The hit goes in without spell or team, so listeners get NONE and 0 for it. It comes
        // before the modifiers below, so the bolt's own damage is not affected by the ice it
        // brings.
        Damage(bullet.GetDamage(), SpellType.NONE, 0);
        if (bullet.GetBulletType() == BulletType.FIRE_BULLET)
            this.PlaySound(MusicType.Bullet_fire_explosian, 0.6f);
        else if (bullet.GetBulletType() == BulletType.POISON_BULLET)
            AddModifier(ModifierType.POISON, -1);
        else if (bullet.GetBulletType() == BulletType.ICE_BULLET)
            AddModifier(ModifierType.SPEED_REDUCE, -1);
    }

    /// <summary>
    /// A new strike replaces the team and starts the half second again.
    /// </summary>
    public void DamageMadeByPlayer(int playerTeam)
    {
        damageMadeByPlayerTeam = playerTeam;
        damageMadeByPlayerTimer.Wait(PlayerDamageSeconds);
    }

    /// <summary>The team whose card has just struck it, or -1.</summary>
    public int IfDamageMadeByPlayer() => damageMadeByPlayerTimer.IfReady() ? -1 : damageMadeByPlayerTeam;

    /// <summary>
    /// Adds to what is there, so it belongs after the starting values and once per life; a second
    /// call would add everything again. The health bonus also fills the fighter up: 100 and a bonus
    /// of 20 give 120 of 120.
    /// </summary>
    void TakePassiveBonuses()
    {
        foreach (var bonus in ObjectReferences.cardsManager.GetSpellProperties(GameObjectType.ALL_HUMANOIDS, team))
            if (bonus.spellType == SpellType.PASSIVE_HELTH_INCREASE)
                SetHealth(totalHealth + bonus.additionalIntValue);
            else if (bonus.spellType == SpellType.PASSIVE_STRENGTH_INCREASE)
                IncreaseStrength(bonus.additionalFloatValue);
            else if (bonus.spellType == SpellType.PASSIVE_SHILD_INCREASE)
                IncreaseShild(bonus.additionalFloatValue);
    }

    // --- the numbers

    public int GetHealth() => currHealth;
    public int GetTotalHealth() => totalHealth;
    /// <summary>
    /// Whole numbers, rounded down: 1 of 150 gives 0 though the fighter lives, so this is no test
    /// for death. A total of 0 would throw.
    /// </summary>
    public int GetHealthInPercent() => currHealth * 100 / totalHealth;
    public float GetHealthInPercentFloat() => currHealth / (float)totalHealth;
    public void SetHealth(int value) => totalHealth = currHealth = value;
    /// <summary>
    /// Raises the ceiling alone; current health stays, so the percentage falls.
    /// </summary>
    public void IncreaseTotalHealth(int value) => totalHealth += value;

    public void ReduceTotalHealth(int value)
    {
        totalHealth -= value;
        // Current health may not stand above the new total, or AddHealth would see no room and the
        // bar would pass its end.
        currHealth = Math.Min(currHealth, totalHealth);
    }

    public void SetHealthMin(int value, float autoFillPercent)
    {
        minHealthValue = value;
        minHealthValueAutoFillPercent = autoFillPercent;
    }

    public float GetHealFactor() => healFactor;
    public void SetHealFactor(float value) => healFactor = value;

    public float GetShild() => shild;
    /// <summary>
    /// Clamped here but not in the two methods below, so an effect that takes the shield past 0 or
    /// 1 can be taken back by the same amount.
    /// </summary>
    public void SetShild(float value) => shild = Math.Clamp(value, 0, 1);
    public void IncreaseShild(float value) => shild += value;
    public void ReduceShild(float value) => shild -= value;

    public float GetStrength() => strength;
    public void SetStrength(float value) => strength = value;
    public void IncreaseStrength(float value) => strength += value;
    public void ReduceStrength(float value) => strength -= value;

    // --- the bar

    public ControllerCharacterHealth? GetControllerHealth() => controllerCharacterHealth;

    public void SetControllerHealth(ControllerCharacterHealth bar)
    {
        controllerCharacterHealth = bar;
        // Shows the present health at once, as the bar would otherwise wait for the next hit or
        // heal.
        UpdateHealthViewController();
    }

    public void ShowBotWorldInfoInfo() => controllerCharacterHealth?.Show();
    public void HideBotWorldInfoInfo() => controllerCharacterHealth?.Hide();
    public void UpdateHealthViewController() => controllerCharacterHealth?.SetHealthInPercent(GetHealthInPercentFloat(), true);
}
