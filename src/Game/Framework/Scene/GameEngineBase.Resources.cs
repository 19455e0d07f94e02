/*
 * Loads repositories, single files and folders for one scene and keeps count of who uses them.
 * Repositories carry their own count, which every physics step checks; files sit in a
 * ResourcesContainer with a list of users, and UnLoadRes lets them go as soon as the last user
 * leaves. Loads in the background go through ManagerAsyncResLoader. Their answers are called
 * directly under Warned, or put aside by Delay until DispatchDelayed finds their time has come.
 * Loading and giving back must therefore match, use for use.
 */
using System.Reflection;

namespace KAVRO.Framework;

// repositories, and what they load: each counted by its users, and let go when nobody uses it any more
partial class GameEngineBase
{
    /// <summary>
    /// One entry for each pair of path and class, present as long as it has a user.
    /// </summary>
    readonly List<ResourcesContainer> resourcesContainerList = [];
    readonly List<LinkPanel> linkPanelsList = [];
    readonly List<Delayed> helperAsyncDelayDispatchBaseList = [];
    /// <summary>
    /// Null once the scene has been destroyed; late answers recognize the end of the scene by it.
    /// </summary>
    List<RepositoryBase>? repositoriesList = [];
    AssetBundle? assetBundle;
    bool isLogAfterResourceLoaded;
    bool isLogAfterRepositoryLoaded;

    /// <summary>An answer that is held back.</summary>
    sealed record Delayed(KAVRO_Timer Timer, Action Dispatch);

    public void SetLogAfterResourceLoaded(bool value) => isLogAfterResourceLoaded = value;
    public void SetLogAfterRepositoryLoaded(bool value) => isLogAfterRepositoryLoaded = value;
    public void SetBundle(AssetBundle bundle) => assetBundle = bundle;
    public AssetBundle? GetBundle() => assetBundle;

    public void RemoveBundle()
    {
        // The field is cleared first, so that it no longer holds the bundle when memory is freed.
        assetBundle = null;
        App.FreeMemory();
    }

    /// <summary>
    /// Wraps the live list, so what the caller holds changes with later loads and unloads.
    /// </summary>
    public LoadedResources GetStateInfoLoadedResources(GameEngineToken token) => new(resourcesContainerList);

    // --- repositories

    /// <summary>"KAVRO.Home.RepositoryMainScene" is at "Repositories/Home/RepositoryMainScene".</summary>
    public static string GetRepositoryPath(Type type)
    {
        // The first part of the name is dropped if there are more: "KAVRO.A.B" gives
        // "Repositories/A/B", while a lone "B" gives "Repositories/B".
        var parts = FullNameAttribute.Of(type).Split('.');
        return "Repositories/" + string.Join('/', parts.Length > 1 ? parts[1..] : parts);
    }

    /// <summary>
    /// A path given by attribute takes precedence over the one made from the name.
    /// </summary>
    static string RepositoryPath(Type type) =>
        type.GetCustomAttribute<AttributeRepositoryCustomPath>()?.Path ?? GetRepositoryPath(type);

    /// <summary>
    /// Doesn't count a use: each caller does so right afterwards, before the next physics step
    /// looks for repositories out of use. The list must still exist.
    /// </summary>
    internal void AddRepository(RepositoryBase repository)
    {
        repository.Reset();
        repository.Initialize(hashGameEngineToken, new(this, repository));
        if (isLogAfterRepositoryLoaded)
            Log.Note($"Repository Loaded({repository.GetType().Name}).");
        repositoriesList!.Add(repository);
    }

    /// <summary>The repository with one user more.</summary>
    internal T? GetRepository<T>() where T : RepositoryBase
    {
        // After the end of the scene nothing is loaded, since no step would let it go again.
        if (repositoriesList == null)
        {
            Log.Warning($"{typeof(T).Name} was asked for after the end of its scene");
            return null;
        }
        if (First<T>(repositoriesList) is not { } repository)
        {
            repository = Resources.Load<T>(RepositoryPath(typeof(T)));
            if (repository == null)
                return null;
            AddRepository(repository);
        }
        repository.IncreaseUsedAmount();
        return repository;
    }

    /// <param name="delay">The least seconds it takes, to try slow loading.</param>
    internal void GetRepository<T>(Action<T?, double>? dispatcher, float delay) where T : RepositoryBase
    {
        if (repositoriesList != null && First<T>(repositoriesList) is { } known)
        {
            // Counted now and not when the answer comes, so that the repository can't be unloaded
            // during an artificial delay.
            known.IncreaseUsedAmount();
            // Without a delay the dispatcher runs before this method returns, so callers must be
            // ready for an answer within the call.
            if (delay != 0)
                Delay(delay, () => dispatcher?.Invoke(known, delay));
            else
                Warned($"GetRepositoryAsync.   type: {typeof(T).FullName}", () => dispatcher?.Invoke(known, 0));
            return;
        }
        var path = RepositoryPath(typeof(T));
        var text = $"GetRepositoryAsync. filePath: {path}  type: {typeof(T).FullName}";
        var start = Clock.UnixMilliseconds;
        // If the scene is already destroyed there is no loader, and the dispatcher isn't called at
        // all.
        Warned(text, () => _GetManagerGlobal<ManagerAsyncResLoader>()?.AsyncResLoad(this, path, typeof(T), asset =>
        {
            // Whole milliseconds, given as seconds: 1234.7 ms becomes 1.234.
            var time = SecondsSince(start);
            // A missing asset and a scene that ended during the load look the same to the
            // dispatcher: null.
            if (asset == null || repositoriesList == null)
            {
                Warned(text, () => dispatcher?.Invoke(null, time));
                return;
            }
            // somebody else may have brought it meanwhile
            var repository = (T)asset;
            if (!repositoriesList.Contains(repository))
                AddRepository(repository);
            repository.IncreaseUsedAmount();
            // The wait begins only now and isn't shortened by the load: with delay 2 and a load of
            // 0.5 seconds, the answer comes after about 2.5 seconds and reports 2.
            if (delay == 0 || time >= delay)
            {
                // Needs its own guard, because the outer one no longer covers a callback that
                // comes after the load has been started.
                Warned(text, () => dispatcher?.Invoke(repository, time), isError: true);
                return;
            }
            Log.Warning($"Artificial delay({typeof(T).FullName}) {delay}\r\n\r\n");
            Delay(delay, () => dispatcher?.Invoke(repository, delay));
        }, assetBundle));
    }

    void UnloadRepositoriesOutOfUse()
    {
        var isRemoved = false;
        // From the end, so that removing an entry doesn't shift those still to be looked at. The
        // caller has made sure that the scene isn't destroyed, so the list exists.
        for (var i = repositoriesList!.Count - 1; i >= 0; i--)
            if (repositoriesList[i] is var repository && repository.IfOutOfUse())
            {
                if (isLogAfterRepositoryLoaded)
                    Log.Note($"Repository Removed({repository.GetType().Name}).");
                Resources.Unload(repository);
                repositoriesList.RemoveAt(i);
                isRemoved = true;
            }
        // One request for the whole pass; GcCollect spreads it over some frames.
        if (isRemoved)
            GcCollect();
    }

    // --- single resources and whole folders

    ResourcesContainer GetContainer(string filePath, Type type)
    {
        // The class must be the same, not just related: one path asked for as two classes has two
        // containers, each with its own users.
        foreach (var known in resourcesContainerList)
            if (known.path == filePath && known.type == type)
                return known;
        // Starts without users, so the caller has to add one, or nothing would ever give the
        // container back.
        var added = new ResourcesContainer(filePath, type);
        resourcesContainerList.Add(added);
        return added;
    }

    internal T? LoadRes<T>(RepositoryBase repos, IResourcesLoader loader, string filePath, bool useHash) where T : class
    {
        var container = GetContainer(filePath, typeof(T));
        // An absent file leaves this null, so each further request searches and warns again.
        if (container.file == null)
        {
            container.file = Resources.Load<T>(filePath);
            if (container.file == null)
                Log.Warning($"LoadRes. FILE ABSENT, repo: {repos.GetType().Name}  filePath: {filePath}  type: {typeof(T).FullName}\r\n\r\n");
            else
            {
                LogLoaded("Loaded Resource. ", container);
                // Tells the background loader that the file is here, but only if that manager
                // exists already; it isn't made just for this.
                First<ManagerAsyncResLoader>(createdManagersGlobalList)?.AssetLoadedAction(filePath, typeof(T), container.file);
            }
        }
        // The use counts even if the file is absent, so giving back works the same in both cases.
        container.AddUsedBy(repos, loader, useHash);
        return (T?)container.file;
    }

    internal T[] LoadResAll<T>(RepositoryBase repos, IResourcesLoader loader, string filePath, bool useHash) where T : class
    {
        var container = GetContainer(filePath, typeof(T));
        // Unlike a single file, an empty result is remembered: an absent folder is searched and
        // reported once while its container lives.
        if (container.files == null)
        {
            container.files = Resources.LoadAll<T>(filePath);
            if (container.files.Length == 0)
                Log.Warning($"LoadResAll. FILES ABSENT, filePath: {filePath}  type: {typeof(T).FullName}");
            else
                LogLoaded("Loaded Resources All. ", container);
        }
        container.AddUsedBy(repos, loader, useHash);
        // Each caller gets an array of its own and may change it without touching the container.
        return [.. container.files.Cast<T>()];
    }

    internal void LoadResAsync<T>(RepositoryBase repos, IResourcesLoader loader, string filePath, bool useHash,
        Action<T?, double>? dispatcher, float delay) where T : class
    {
        var container = GetContainer(filePath, typeof(T));
        // Counted before the load begins, so that another user who gives the file back meanwhile
        // doesn't remove the container.
        container.AddUsedBy(repos, loader, useHash);
        var text = $"LoadResAsync. filePath: {filePath}  type: {typeof(T).FullName}";
        if (container.file != null)
        {
            Answer(0, isAtOnce: delay == 0);
            return;
        }
        var start = Clock.UnixMilliseconds;
        // Covers the start of the load; what the dispatcher throws is caught in Answer or at the
        // delayed call.
        Warned(text, () => _GetManagerGlobal<ManagerAsyncResLoader>()?.AsyncResLoad(this, filePath, typeof(T), asset =>
        {
            container.file = asset;
            if (asset != null)
                LogLoaded("Loaded Resource Async. ", container);
            else
                Log.Warning($"LoadResAsync. FILE ABSENT, filePath: {filePath}  type: {typeof(T).FullName}");
            var time = SecondsSince(start);
            // Seconds on both sides: with delay 1, a load of 1.2 is answered at once, while one of
            // 0.3 waits another full second.
            Answer(time, isAtOnce: delay == 0 || time >= delay);
        }, assetBundle));

        // Gives the dispatcher null when the file is absent. An owner that has been destroyed by
        // then gets no answer.
        void Answer(double time, bool isAtOnce)
        {
            if (dispatcher == null || loader.IfDestroyFinalized())
                return;
            if (isAtOnce)
                Warned(text, () => dispatcher((T?)container.file, time));
            else
                Delay(delay, () => dispatcher((T?)container.file, delay));
        }
    }

    /// <summary>Without a path and class the owner gives everything back, else the newest of what fits.</summary>
    internal void UnLoadRes(IResourcesLoader loader, string? filePath, Type? type)
    {
        var isRemoved = false;
        for (var i = resourcesContainerList.Count - 1; i >= 0; i--)
        {
            var container = resourcesContainerList[i];
            // A null path or class fits everything, so a path alone touches its containers of
            // every class.
            if (filePath != null && filePath != container.path || type != null && type != container.type)
                continue;
            // With a path or class, each fitting container loses one use of this loader: after two
            // counted loads of a file, one call leaves it loaded and the second lets it go.
            container.RemoveUsedBy(loader, removeAllMatches: filePath == null && type == null);
            if (!container.IfOutOfUse())
                continue;
            // templates may still stand behind objects in the scene
            if (container.file is not (null or Component))
                Resources.Unload(container.file);
            foreach (var file in container.files ?? [])
                if (file is not Component)
                    Resources.Unload(file);
            resourcesContainerList.RemoveAt(i);
            isRemoved = true;
        }
        // Memory is asked for only if something really went, because many calls just lower a
        // count.
        if (isRemoved)
            GcCollect();
    }

    // --- links to panels

    public static string GetLinkPanelPath(Type type) => "Links/Ui/Panels/Link" + type.Name;

    internal LinkPanel? GetLinkPanel<T>() where T : PanelBase
    {
        // Links that came with the scene are preferred to those found by path.
        foreach (var known in linkPanelsList)
            if (known.IfPanel<T>())
                return known;
        // A class PanelShop is looked for at "Links/Ui/Panels/LinkPanelShop".
        var path = GetLinkPanelPath(typeof(T));
        var link = Resources.Load<LinkPanel>(path);
        if (link == null)
            Log.Warning($"GetLinkPanel. FILE ABSENT, filePath: {path}  type: {typeof(T).FullName}\r\n");
        return link;
    }

    // --- answers

    static double SecondsSince(double start) => Math.Floor(Clock.UnixMilliseconds - start) / 1000;

    /// <summary>
    /// The timer starts here; the answer comes in the first physics step that finds it ready, so
    /// slightly late rather than early.
    /// </summary>
    void Delay(float delay, Action dispatch) =>
        helperAsyncDelayDispatchBaseList.Add(new(new KAVRO_Timer().Wait(delay), dispatch));

    void DispatchDelayed()
    {
        if (helperAsyncDelayDispatchBaseList.Count > 0)
            NewestFirst.Walk(helperAsyncDelayDispatchBaseList, 0, static (delayed, _) =>
            {
                if (!delayed.Timer.IfReady())
                    return false;
                Log.Guard(delayed.Dispatch);
                // True takes the entry off the list, so an answer is given once; false above keeps
                // it for the next step.
                return true;
            });
    }

    /// <summary>
    /// Keeps an exception in a caller's dispatcher from breaking the loader or the step that called
    /// it. It ends in the log, with isError also as an error, and the caller isn't told.
    /// </summary>
    static void Warned(string text, Action action, bool isError = false)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            Log.Warning($"{text}\r\n{e}");
            if (isError)
                Log.Error(e.ToString());
        }
    }

    void LogLoaded(string what, ResourcesContainer container)
    {
        // A folder has no single file, so that part is left out for it.
        if (isLogAfterResourceLoaded)
            Log.Note($"{what}{(container.file is { } file ? $"file: {file}  " : "")}filePath: {container.path}  type: {container.type.FullName}");
    }
}

/// <summary>What a scene has loaded, for inspection.</summary>
public sealed record LoadedResources(IReadOnlyList<ResourcesContainer> resourcesContainer);

/// <summary>One loaded path and class, and who uses it.</summary>
public sealed class ResourcesContainer(string path, Type type)
{
    public readonly string path = path;
    public readonly Type type = type;
    /// <summary>
    /// Null until loaded, and also after a load that found nothing.
    /// </summary>
    internal object? file;
    /// <summary>
    /// Null means not loaded yet; an empty array means that nothing was found.
    /// </summary>
    internal object[]? files;
    /// <summary>
    /// Its length is the count of uses: the same user may stand here several times.
    /// </summary>
    readonly List<LoaderInfo> usedBy = [];

    /// <summary>
    /// Compared by value, which is how AddUsedBy recognizes a loader and repository that are
    /// already listed.
    /// </summary>
    public readonly record struct LoaderInfo(IResourcesLoader loader, RepositoryBase repository);

    public IReadOnlyList<LoaderInfo> GetUsedBy() => usedBy;
    public bool IfOutOfUse() => usedBy.Count == 0;

    /// <summary>
    /// With useHash a pair counts once however often it loads, so one UnLoadRes frees it. Without
    /// it, three loads need three.
    /// </summary>
    internal void AddUsedBy(RepositoryBase repos, IResourcesLoader loader, bool useHash)
    {
        var user = new LoaderInfo(loader, repos);
        if (!useHash || !usedBy.Contains(user))
            usedBy.Add(user);
    }

    /// <summary>
    /// Goes by the loader alone, whichever repository it used, and starts with the newest use. A
    /// loader that isn't listed changes nothing.
    /// </summary>
    internal void RemoveUsedBy(IResourcesLoader loader, bool removeAllMatches)
    {
        for (var i = usedBy.Count - 1; i >= 0; i--)
            if (usedBy[i].loader == loader)
            {
                usedBy.RemoveAt(i);
                if (!removeAllMatches)
                    return;
            }
    }
}
