/*
 * Plays a whirl on the ground and, once in its course, hurts the living fighters of other teams
 * and throws them towards its middle. Everything is set going in the constructor; after that the
 * flip-book's events carry the spell. Its frame changes time the strike, and its last frame hides
 * the picture and hands it back a little later.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A whirl on the ground that hurts the other side and tumbles it together.</summary>
public sealed class SpellForceMassPull : SpellBase
{
    const int LastFrame = 14;
    const int StrikeFrame = 5;
    const int DamageInCore = 150;
    const int DamageAtEdge = 120;
    const int MostDamage = 100;
    const float Force = 750;
    const float LingerSeconds = 0.5f;

    readonly Vector3 position;
    readonly int team;
    readonly bool tutorialMode;
    bool isForceActivated;

    public SpellForceMassPull(Vector3 position, int team, bool tutorialMode) : base(SpellAnimationType.SPELL_2, LastFrame)
    {
        this.position = position;
        this.team = team;
        this.tutorialMode = tutorialMode;
        simpleSpellController
            // under the fighters' feet, not over them
            .SetSpriteLayer(SortingLayer.Default)
            .SetSpriteContainerRotation(Turn.Euler(90, 0, 0))
            .SetLocalPosition(position)
            .SetLocalScale(new(2.4f))
            .PlaySound(MusicType.Spell_Mass_Pull, 0.6f);
        simpleSpellController.OnSpriteChanged += ListenerSpriteChanged;
        simpleSpellController.OnFinalSpriteShownAction += ListenerFinalSpriteShownAction;
    }

    void ListenerSpriteChanged(SimpleSpellController sprite)
    {
        // Tests for frame 5 or later, so the flag is what keeps the following frames from striking
        // again.
        if (isForceActivated || sprite.GetCurrentFrame() < StrikeFrame)
            return;
        isForceActivated = true;
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.ActiveFromLast())
            if (!fighter.IfDead() && fighter.GetTeam() != team && !fighter.GetBotJumpMode().IfJumpModeActive())
                Strike(fighter);
    }

    void Strike(HumanoidController fighter)
    {
        // At distance 3 closeness is 0.55, which gives 0.55 * 120 = 66. At distance 2 it is 0.8,
        // and 0.8 * 150 = 120 is cut to 100.
        var damage = Math.Min(WaveDamage(position, fighter.GetPosition(), DamageInCore, DamageAtEdge), MostDamage);
        if (damage < 1)
            return;
        // In the tutorial the blow is real but isn't counted.
        if (!tutorialMode)
        {
            BattleStatisticObject.GetInstance().AddDamage(SpellType.FORCE_MASS_PULL, team, fighter.GetTeam(), damage);
            fighter.DamageMadeByPlayer(team);
        }
        fighter.Damage(damage, SpellType.FORCE_MASS_PULL, team);
        fighter.Throw((position - fighter.GetPosition()).Unit(), Force);
    }

    void ListenerFinalSpriteShownAction(SimpleSpellController sprite)
    {
        // The flip-book stays active for another half second while the sound ends, so the spell
        // lets go of it here.
        sprite.OnSpriteChanged -= ListenerSpriteChanged;
        sprite.OnFinalSpriteShownAction -= ListenerFinalSpriteShownAction;
        sprite.HideSprite();
        sprite.Deactivate(LingerSeconds);
    }
}
