namespace KAVRO.Framework;

partial class GameEngineBase
{
    /// <summary>The global manager of that class, made at its first use; nothing between two scenes.</summary>
    public static T? GetManagerGlobal<T>() where T : ManagerGlobalBase, new() => throw new NotImplementedException();

    public static bool IfManagerGlobalCreatedTemp<T>() where T : ManagerGlobalBase => throw new NotImplementedException();
}
