using KAVRO.Framework;

namespace KAVRO.Play;

/// <summary>The saved game, in whatever scene is open.</summary>
static class Saved
{
    sealed class NoScene : GameEngineBase;

    /// <summary>Those of the running scene, which remember what they have read; between scenes new ones.</summary>
    public static T Get<T>() where T : SettingsBase, new() =>
        World.Find<GameFramework>()?.GetGameEngineBase() is { } engine && engine.IfInitialized()
            ? engine.GetSelector().GetSettings<T>()
            : WithoutScene().GetSettings<T>();

    public static SelectorForSettings WithoutScene() => new(new NoScene());
}
