using KAVRO.MiniGames.SpellFight.Hud;
using static KAVRO.MiniGames.SpellFight.SpellType;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// Casts for the player's avatar from the older display: a spell for a whole side with the tap on its card, any other
/// with the next tap on the field.
/// </summary>
public sealed class Player(HumanoidController humanoidController) : Component
{
    /// <summary>The layer that its taps are looked for on.</summary>
    public const int GroundLayer = 8;

    const float SightRay = 50;
    const float SqrLightningReach = 160;
    const float AfterCastSeconds = 0.2f;
    const float OwnLifeTime = -1;

    readonly KAVRO_Timer timerAfterClickableUseSpell = new();
    HudSpellInfoController? selectedHudSpellInfoController;
    ManagerBullets? managerBullets;
    bool isActive;
    bool iaPause;

    int Team => humanoidController.GetTeam();
    static SpellsManager Spells => ObjectReferences.spellsManager;
    static PanelPlayerSpells? Hand => ObjectReferences.bottomAnchor?.GetPanelPlayerSpells();

    protected override void OnStart() => Hand?.OnSpellClickEvent += ListenerSpellClickEvent;
    protected override void OnEnd() => Hand?.OnSpellClickEvent -= ListenerSpellClickEvent;

    public void SetManagerBullets(ManagerBullets manager) => managerBullets = manager;
    public void Deactivate() => isActive = false;
    public void Pause() => iaPause = true;
    public void Resume() => iaPause = false;

    public void Activate()
    {
        Hand?.ActivateAllSpells();
        isActive = true;
        timerAfterClickableUseSpell.Complete();
    }

    public void DeathAction()
    {
        isActive = false;
        ResetSelectedSpell();
        Hand?.DeactivateAllSpells();
    }

    public void ResetSelectedSpell()
    {
        selectedHudSpellInfoController = null;
        Hand?.ActivateAllSpells();
    }

    /// <summary>A tap on the field belongs to a spell now, or did a moment ago.</summary>
    public bool IfUseSpellByClick() =>
        isActive && !iaPause && (!timerAfterClickableUseSpell.IfReady() || selectedHudSpellInfoController != null);

    public void ListenerSpellClickEvent(HudSpellInfoController card)
    {
        if (!isActive || iaPause)
            return;
        Hand?.ActivateAllSpells();
        selectedHudSpellInfoController?.DeactivateGlow();
        if (CastOnSide(card.GetSpellType()))
        {
            card.PrepareSpell();
            ResetSelectedSpell();
            return;
        }
        selectedHudSpellInfoController = card == selectedHudSpellInfoController ? null : card;
        selectedHudSpellInfoController?.ActivateGlow();
    }

    public void ListenerShotButtonClickAction(Vector2 screenPoint)
    {
        if (selectedHudSpellInfoController is not { } card || iaPause || !CastAt(card.GetSpellType(), screenPoint))
            return;
        card.PrepareSpell();
        timerAfterClickableUseSpell.Wait(AfterCastSeconds);
        ResetSelectedSpell();
    }

    bool CastOnSide(SpellType spellType)
    {
        if (spellType == MASS_HEAL)
            Spells.CreateeMassHeal(Team, tutorialMode: false);
        else if (spellType == MASS_POISON)
            Spells.CreateeMassPoison(Team, OwnLifeTime);
        else if (spellType == MASS_SPEED_REDUCE)
            Spells.CreateeMassSpeedReduce(Team, OwnLifeTime);
        else if (spellType == MASS_SPEED_INCREASE)
            Spells.CreateeMassSpeedIncrease(Team, OwnLifeTime);
        else if (spellType == MASS_SHILD_INCREASE)
            Spells.CreateeMassShieldIncrease(Team, OwnLifeTime);
        else
            return false;
        return true;
    }

    bool CastAt(SpellType spellType, Vector2 screenPoint)
    {
        if (GroundAt(screenPoint) is not { } spot)
            return false;
        if (spellType is >= FALL_FIRE_BULLET and <= FALL_HEAL_BULLET && managerBullets != null)
            managerBullets.Drop(humanoidController, Team, spellType, spot);
        else if (spellType == FORCE_MASS_PUSH)
            Spells.CreateeMassPush(spot);
        else if (spellType == FORCE_MASS_PULL)
            Spells.CreateeMassPull(spot, Team, tutorialMode: false);
        else
            return spellType is LIGHTNING_ELECTRIC or LIGHTNING_HEAL
                && CreateLightningSpell(screenPoint, isHeal: spellType == LIGHTNING_HEAL);
        return true;
    }

    public bool CreateLightningSpell(Vector2 screenPoint, bool isHeal)
    {
        if (GroundAt(screenPoint) is not { } spot)
            return false;
        var target = ObjectReferences.humanoidManagerSettings
            .FindClosest(spot, SqrLightningReach, fighter => fighter.GetTeam() == Team == isHeal);
        if (target != null)
            Spells.CreateSpellLightning(spot, target, isHeal, Team, tutorialMode: false);
        return target != null;
    }

    static Vector3? GroundAt(Vector2 screenPoint) =>
        KAVRO_Helper.CameraGetWorldPoint(out var spot, screenPoint, GroundLayer, SightRay) ? spot : null;
}
