/*
 * Keeps at most one glow: Show does nothing while one runs, and End, called by the owner or at the
 * last frame, clears the way for the next.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The glow on a fighter who heals or is healed: one at a time.</summary>
public sealed class HealGlow
{
    const int LastFrame = 21;
    const float ChangeDelay = 0.03f;

    SimpleSpellController? sprite;

    public void Show(SceneNode on, Vector3 place, float scale)
    {
        if (sprite != null)
            return;
        sprite = ObjectReferences.spellsManager
            .Play(SpellAnimationType.HEAL_GROUND_EXPLOSION_1, 0, LastFrame, ChangeDelay)
            .SetParent(on)
            .SetLocalPosition(place)
            .SetLocalScale(new(scale))
            .FaceCamera();
        // Without this the field would stay filled and block each later Show.
        sprite.OnFinalSpriteReachedAction += _ => End();
    }

    public void FaceCamera() => sprite?.FaceCamera();

    public void End()
    {
        sprite?.Deactivate();
        sprite = null;
    }
}
