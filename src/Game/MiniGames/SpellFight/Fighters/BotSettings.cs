/*
 * Holds the fixed numbers for how fighters move, see and start, as one component that puts itself
 * into ObjectReferences on waking. Movement and sight each read their half through an interface,
 * while health and the limit on modifiers are reached through the class itself.
 */
namespace KAVRO.MiniGames.SpellFight;

public interface IHumanoidMoveSettings
{
    float GetRotateSpeed();
    float GetBlendSpeed();
    float GetMaxAngle();
    float GetMoveSpeed();
    float GetRootMotionWeight();
}

public interface IHumanoidSightSettings
{
    /// <summary>
    /// In milliseconds, unlike the second-based timers elsewhere: 500 is half a second.
    /// </summary>
    int GetTargetCheckSpeedInMs();
    int GetTargetMaxDist();
    int GetTargetAngleDethZone();
    float GetThcSightHeight();
    float GetThcStepLength();
    int GetThcMaxStepCount();
    bool GetThcDebug();
    SceneNode? GetThcDebugPoint();
}

/// <summary>How all fighters turn and see.</summary>
public sealed class BotSettings : Component, IHumanoidMoveSettings, IHumanoidSightSettings
{
    protected override void OnWake() => ObjectReferences.botSettings = this;

    public float GetRotateSpeed() => 7;
    public float GetBlendSpeed() => 10;

    /// <summary>Degrees that the face may lag behind where it shall look.</summary>
    public float GetMaxAngle() => 90;
    public float GetMoveSpeed() => 1.5f;
    public float GetRootMotionWeight() => 0;

    public int GetHealthOnStart() => 100;
    public int GetMaxModifyersCount() => 3;
    public int GetTargetCheckSpeedInMs() => 500;
    public int GetTargetMaxDist() => 40;
    public int GetTargetAngleDethZone() => 65;
    /// <summary>
    /// Lies within a pup's capsule, which is 1.8 high.
    /// </summary>
    public float GetThcSightHeight() => 1.45f;
    public float GetThcStepLength() => 2.5f;
    /// <summary>
    /// Fifteen steps of 2.5 reach 37.5 units, a little less than the target distance of 40.
    /// </summary>
    public int GetThcMaxStepCount() => 15;
    public bool GetThcDebug() => false;
    public SceneNode? GetThcDebugPoint() => null;
    /// <summary>
    /// Null is the regular answer here, so callers must be ready for it.
    /// </summary>
    public SceneNode? GetUiInfoContainer() => null;
}
