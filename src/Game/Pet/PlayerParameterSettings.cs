/*
 * Looks up, by kind of need, the row of a fixed table that pairs it with a room and a thing.
 */
namespace KAVRO.Pet;

/// <summary>Which room and which thing in it meet a need.</summary>
public sealed class PlayerParameterSettings : Component
{
    public sealed record PlayerParameterOptions(string caption, PlayerParameterType type, RoomType onClickMoveTo, ItemType itemMoveTo);

    readonly PlayerParameterOptions[] parameters = Numbers.Places;

    protected override void OnWake() => ObjectReferences.playerParameterSettings = this;

    /// <summary>
    /// The first row of that type wins; null when none has it.
    /// </summary>
    public PlayerParameterOptions? FindPlayerParameterSettings(PlayerParameterType type) => Array.Find(parameters, need => need.type == type);
}
