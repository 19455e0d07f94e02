namespace KAVRO.Framework;

/// <summary>
/// Makes controllers from templates for its manager or panel, and ends them with it. Each class is either pooled,
/// its objects used again and again, or made anew each time.
/// </summary>
public sealed class HelperControllerCreate
{
    readonly List<Pool> poolContainers = [];
    readonly List<Recipe> createControllersMethodList = [];
    readonly List<ControllerBase> controllerBaseList = [];
    readonly HashSet<Type> createControllersAddedTypesList = [];

    sealed record Pool(Type Type, PoolContainer<ControllerBase> Objects, RepositoryBase? BindToRepository);

    sealed record Recipe(Type Type, Func<ControllerBase> Template, SceneNode Parent, Func<ControllerBase, ControllerBase?>? Hook, RepositoryBase? BindToRepository)
    {
        public ControllerBase? Make(Vector3 position)
        {
            var made = KAVRO_Helper.Instantiate(Template(), Parent, position);
            return Hook == null ? made : Hook(made);
        }
    }

    // --- registering

    /// <param name="beforeInitializeDispatcher">Gets each new controller, and gives back the one to use.</param>
    public void AddCreateControllerMethod<T>(T template, SceneNode parent, bool usePool, KAVRO_System.Action2<T>? beforeInitializeDispatcher = null,
        Vector3 instantiatePosition = default, RepositoryBase? bindToRepository = null) where T : ControllerBase =>
        Add(typeof(T), () => template, parent, usePool, Untyped(beforeInitializeDispatcher), instantiatePosition, bindToRepository);

    /// <summary>For pools whose template is asked for each time an object is made.</summary>
    public void AddCreateControllerMethod<T>(KAVRO_System.Action<T> getTemplateMethod, SceneNode parent, bool usePool,
        KAVRO_System.Action2<T>? beforeInitializeDispatcher = null, Vector3 instantiatePosition = default, RepositoryBase? bindToRepository = null) where T : ControllerBase
    {
        if (!usePool)
            Log.Warning("UsePool, Can't be false.");
        else
            Add(typeof(T), () => getTemplateMethod(), parent, true, Untyped(beforeInitializeDispatcher), instantiatePosition, bindToRepository);
    }

    static Func<ControllerBase, ControllerBase?>? Untyped<T>(KAVRO_System.Action2<T>? hook) where T : ControllerBase =>
        hook == null ? null : made => hook((T)made);

    /// <summary>The first pool of a class stays; of several ways to make it anew the last one counts.</summary>
    internal void Add(Type type, Func<ControllerBase> template, SceneNode parent, bool usePool,
        Func<ControllerBase, ControllerBase?>? hook, Vector3 instantiatePosition, RepositoryBase? bindToRepository)
    {
        createControllersAddedTypesList.Add(type);
        var recipe = new Recipe(type, template, parent, hook, bindToRepository);
        if (!usePool)
            createControllersMethodList.Add(recipe);
        else if (GetPoolContainer(type) == null)
            poolContainers.Add(new(type, new PoolContainer<ControllerBase>().SetCreateObjectFunction(() => recipe.Make(instantiatePosition)), bindToRepository));
    }

    /// <summary>Also true once the templates are gone.</summary>
    public bool IfControllerForCreateAdded<T>() where T : ControllerBase => createControllersAddedTypesList.Contains(typeof(T));

    PoolContainer<ControllerBase>? GetPoolContainer(Type type)
    {
        foreach (var pool in poolContainers)
            if (pool.Type == type)
                return pool.Objects;
        return null;
    }

    // --- making

    /// <summary>An enabled controller at that place below its parent, or nothing when its class isn't registered.</summary>
    /// <param name="justInstantiatedDispatcher">Gets the controller only when it is new.</param>
    /// <param name="selectObjectAdditionalConditionMethod">Says which free objects of a pool will do.</param>
    public T? CreateController<T>(Vector3 localPosition, Action<T>? justInstantiatedDispatcher = null,
        KAVRO_System.Action3<T>? selectObjectAdditionalConditionMethod = null) where T : ControllerBase =>
        (T?)CreateController(typeof(T), localPosition,
            justInstantiatedDispatcher == null ? null : made => justInstantiatedDispatcher((T)made),
            selectObjectAdditionalConditionMethod == null ? null : free => selectObjectAdditionalConditionMethod((T)free));

    public ControllerBase? CreateController(Type type, Vector3 localPosition, Action<ControllerBase>? justInstantiatedDispatcher = null,
        KAVRO_System.Action3<ControllerBase>? selectObjectAdditionalConditionMethod = null)
    {
        var controller = Take(type, localPosition, selectObjectAdditionalConditionMethod);
        if (controller == null)
            return null;
        var isNew = !controller.IfCreatedByHelper();
        controller.SetCreatedByHelper(true);
        controller.Initialize();
        if (controller is not (ControllerUiBase or ControllerAnimationSpriteUi))
            controller.Node.LocalPosition = localPosition;
        else if (controller.Node is UiRect rect)
            rect.AnchoredPosition = new(localPosition.X, localPosition.Y);
        else
            Log.Error($"{controller} belongs to the interface, but its object is no interface rectangle");
        controller.Enable();
        if (isNew)
            justInstantiatedDispatcher?.Invoke(controller);
        return controller;
    }

    ControllerBase? Take(Type type, Vector3 position, KAVRO_System.Action3<ControllerBase>? condition)
    {
        // new ones wake here, but are initialized only when they stand in their place
        var isForbidden = GameEngineBase.IfForbidInitializeControllerBaseOnAwake();
        GameEngineBase.SetForbidInitializeControllerBaseOnAwake(true);
        try
        {
            if (GetPoolContainer(type)?.GetObject(null, condition) is { } pooled)
            {
                pooled.PoolUsePool(true);
                return pooled;
            }
            var recipe = createControllersMethodList.FindLast(r => r.Type == type);
            if (recipe == null)
            {
                Log.Error($"Controller type: ({type.FullName}),\r\n wasn't added for create.\r\n\r\n");
                return null;
            }
            var made = recipe.Make(position);
            if (made == null)
                return null;
            made.OnDestroyAction += ListenerControllerDestroyAction;
            controllerBaseList.RemoveAll(static known => !known.Alive());
            controllerBaseList.Add(made);
            return made;
        }
        finally
        {
            GameEngineBase.SetForbidInitializeControllerBaseOnAwake(isForbidden);
        }
    }

    void ListenerControllerDestroyAction(ControllerBase controller) => controllerBaseList.Remove(controller);

    // --- what is there

    /// <summary>Pooled ones of exactly that class that are in use, else all living ones of that class and those derived from it.</summary>
    public List<T> GetEnabledObjects<T>() where T : ControllerBase
    {
        var found = new List<T>();
        if (GetPoolContainer(typeof(T)) is { } pool)
        {
            foreach (var controller in pool.GetAllPoolObjects())
                if (controller.PoolIfObjectActive() && controller.Alive())
                    found.Add((T)controller);
        }
        else
            foreach (var controller in controllerBaseList)
                if (controller is T typed && controller.Alive())
                    found.Add(typed);
        return found;
    }

    public int GetEnabledObjectsCount<T>() where T : ControllerBase
    {
        var count = 0;
        if (GetPoolContainer(typeof(T)) is { } pool)
        {
            foreach (var controller in pool.GetAllPoolObjects())
                count += controller.PoolIfObjectActive() && controller.Alive() ? 1 : 0;
        }
        else
            foreach (var controller in controllerBaseList)
                count += controller is T && controller.Alive() ? 1 : 0;
        return count;
    }

    public List<ControllerBase> GetEnabledObjectsAll()
    {
        var found = new List<ControllerBase>();
        foreach (var pool in poolContainers)
            found.AddRange(pool.Objects.GetAllPoolObjects());
        found.AddRange(controllerBaseList);
        found.RemoveAll(static controller => !controller.IfEnabled() || !controller.Alive());
        return found;
    }

    // --- ending

    /// <summary>Forgets what came from that repository; controllers already made stay.</summary>
    public void RemoveAllByBindedRepository(RepositoryBase bindToRepository)
    {
        poolContainers.RemoveAll(pool => pool.BindToRepository == bindToRepository);
        createControllersMethodList.RemoveAll(recipe => recipe.BindToRepository == bindToRepository);
    }

    /// <summary>Ends everything made here.</summary>
    public void Dispose()
    {
        var all = new List<ControllerBase>();
        foreach (var pool in poolContainers)
            all.AddRange(pool.Objects.GetAllPoolObjects());
        all.AddRange(controllerBaseList);
        poolContainers.Clear();
        createControllersMethodList.Clear();
        foreach (var controller in all)
        {
            controller.Destroy();
            controller.Object.Destroy();
        }
        controllerBaseList.Clear();
    }
}
