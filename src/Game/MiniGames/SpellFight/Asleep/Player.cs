using KAVRO.MiniGames.SpellFight.Hud;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>
/// Casts for the player's avatar from the older display: a spell for a whole side with the tap on its card, any other
/// with the next tap on the field.
/// </summary>
public sealed class Player(HumanoidController humanoidController) : Component
{
    /// <summary>The layer that its taps are looked for on.</summary>
    public const int GroundLayer = 8;

    const float AfterCastSeconds = 0.2f;

    readonly KAVRO_Timer timerAfterClickableUseSpell = new();
    HudSpellInfoController? selectedHudSpellInfoController;
    ManagerBullets? managerBullets;
    bool isActive;
    bool iaPause;

    SpellCaster Caster => new(humanoidController.GetTeam(), humanoidController, managerBullets);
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
        if (SpellCaster.IfForWholeSide(card.GetSpellType()))
        {
            Caster.Cast(card.GetSpellType());
            card.PrepareSpell();
            ResetSelectedSpell();
            return;
        }
        selectedHudSpellInfoController = card == selectedHudSpellInfoController ? null : card;
        selectedHudSpellInfoController?.ActivateGlow();
    }

    public void ListenerShotButtonClickAction(Vector2 screenPoint)
    {
        if (selectedHudSpellInfoController is not { } card || iaPause
            || !Caster.CastAtPixel(card.GetSpellType(), screenPoint, GroundLayer))
            return;
        card.PrepareSpell();
        timerAfterClickableUseSpell.Wait(AfterCastSeconds);
        ResetSelectedSpell();
    }
}
