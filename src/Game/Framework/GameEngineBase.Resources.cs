namespace KAVRO.Framework;

partial class GameEngineBase
{
    public LoadedResources GetStateInfoLoadedResources(GameEngineToken token) => throw new NotImplementedException();
}

/// <summary>What a scene has loaded, for inspection.</summary>
public sealed record LoadedResources(IReadOnlyList<ResourcesContainer> resourcesContainer);

public sealed class ResourcesContainer;
