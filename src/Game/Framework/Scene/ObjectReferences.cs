namespace KAVRO.Framework;

/// <summary>
/// Where the older parts of the game find each other: each writes itself into its slot when it wakes. Every folder
/// adds its own slots in its own part of this class, so that what has gone with its scene reads as nothing:
/// <code>public static GlobeManager? globeManager { get => field.OrNone(); set; }</code>
/// </summary>
public static partial class ObjectReferences
{
    /// <summary>For slots that hold many: the list without those that have gone.</summary>
    static List<T> Living<T>(List<T> list) where T : Component
    {
        list.RemoveAll(static item => !item.Alive());
        return list;
    }
}

/// <summary>What kind of scene the player is in: the scene before decides how the next one begins.</summary>
public enum SceneType { Home, Game, Guests, Journey, Online }

/// <summary>Where the player is heading, and where he came from.</summary>
public sealed class GameEngineObject
{
    static readonly PerStart<GameEngineObject> instance = new(() => new());
    SceneType prevSceneType;
    SceneType nextSceneType;

    public static GameEngineObject GetInstance() => instance.Value;

    public void SetNextSceneType(SceneType type) => (prevSceneType, nextSceneType) = (nextSceneType, type);
    public SceneType GetPrevSceneType() => prevSceneType;
    public bool IfFromGuest() => prevSceneType == SceneType.Guests;
}
