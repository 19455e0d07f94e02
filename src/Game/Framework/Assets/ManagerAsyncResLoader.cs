using System.Collections;

namespace KAVRO.Framework;

/// <summary>
/// Loads in the background. Those who ask for the same thing share one load. It ends when the next scene begins to
/// load, so nothing asked for in one scene ever arrives in another.
/// </summary>
public sealed class ManagerAsyncResLoader : ManagerGlobalBase, IManagerDestroyBeforeSceneLoadStartAction
{
    ControllerAsyncResLoader controllerAsyncResLoader;

    /// <summary>The dispatcher gets the asset, or nothing, in a later frame; never once the loader's end is final.</summary>
    public void AsyncResLoad(IResourcesLoader loader, string filePath, Type type, Action<object?> dispatcher, AssetBundle? assetBundle) =>
        controllerAsyncResLoader.AsyncResLoad(loader, filePath, type, dispatcher, assetBundle);

    /// <summary>It was just loaded in another way: whoever waits for it gets it now.</summary>
    public void AssetLoadedAction(string filePath, Type type, object asset) =>
        controllerAsyncResLoader.AssetLoadedAction(filePath, type, asset);

    public bool IfLoadResInProcess(string filePath, Type type) => controllerAsyncResLoader.IfLoadResInProcess(filePath, type);

    /// <summary>0 while it loads, 1 when there is nothing to wait for.</summary>
    public float GetLoadResProgress(string filePath, Type type) => IfLoadResInProcess(filePath, type) ? 0 : 1;

    protected override void InitializeInherit()
    {
        controllerAsyncResLoader = new();
        World.Add(new SceneNode("ControllerAsyncResLoader") { controllerAsyncResLoader });
    }

    protected override DestroyRules? DestroyInherit()
    {
        controllerAsyncResLoader.Object.Destroy();
        return null;
    }
}

/// <summary>Runs a routine for each load; they end with its object.</summary>
public sealed class ControllerAsyncResLoader : Component
{
    readonly List<LoadResInProcess> loadResInProcessList = [];

    sealed record LoadResInProcess(string FilePath, Type Type, List<Dispatcher> Dispatchers);

    sealed record Dispatcher(IResourcesLoader Loader, Action<object?> Answer)
    {
        // what an answer does with the asset is the asker's business, and mustn't keep it from the next
        public void Give(object? asset)
        {
            if (!Loader.IfDestroyFinalized())
                Log.Guard(() => Answer(asset));
        }
    }

    public void AsyncResLoad(IResourcesLoader loader, string filePath, Type type, Action<object?> dispatcher, AssetBundle? assetBundle)
    {
        var asker = new Dispatcher(loader, dispatcher);
        if (Find(filePath, type) is { } running)
            running.Dispatchers.Add(asker);
        else if (assetBundle != null)
            StartRoutine(LoadFromBundle(assetBundle, filePath, type, asker));
        else
            Start(filePath, type, asker);
    }

    void Start(string filePath, Type type, Dispatcher asker)
    {
        if (Find(filePath, type) is { } running)
        {
            running.Dispatchers.Add(asker);
            return;
        }
        var load = new LoadResInProcess(filePath, type, [asker]);
        loadResInProcessList.Add(load);
        StartRoutine(Load(load));
    }

    IEnumerator Load(LoadResInProcess load)
    {
        yield return null;
        if (loadResInProcessList.Contains(load))
            Finish(load, Resources.Load(load.FilePath, load.Type));
    }

    IEnumerator LoadFromBundle(AssetBundle bundle, string filePath, Type type, Dispatcher asker)
    {
        yield return null;
        if (bundle.Load($"Assets/_KAVRO/ResourcesBundle/{filePath}.asset", type) is { } asset)
            asker.Give(asset);
        else
            Start(filePath, type, asker);
    }

    void Finish(LoadResInProcess load, object? asset)
    {
        loadResInProcessList.Remove(load);
        for (var i = 0; i < load.Dispatchers.Count; i++)
            load.Dispatchers[i].Give(asset);
    }

    public void AssetLoadedAction(string filePath, Type type, object asset)
    {
        if (Find(filePath, type) is { } running)
            Finish(running, asset);
    }

    public bool IfLoadResInProcess(string filePath, Type type) => Find(filePath, type) != null;

    LoadResInProcess? Find(string filePath, Type type) =>
        loadResInProcessList.Find(load => load.FilePath == filePath && load.Type == type);

    protected override void OnEnd() => loadResInProcessList.Clear();
}
