/*
 * Keeps the trees that are awake and steps their components. Enlist puts a component into the step
 * lists that its Hooks ask for and queues it in toStart until StartNew has begun it; Unlist takes
 * it out and stops its routines. Frame drives a whole frame in a fixed order, and Drawn then steps
 * the routines that waited for the picture. All state is static and walked without locks, so calls
 * belong on one thread.
 */
using System.Collections;

namespace KAVRO.Engine;

/// <summary>All that is awake, and the order in which it steps.</summary>
public static class World
{
    static readonly List<SceneNode> roots = [];
    static readonly List<Component> toStart = [];
    static readonly List<Component> drivers = [];
    static readonly List<Routine> routines = [];
    static readonly StepList frames = new(c => ref c.FrameSlot);
    static readonly StepList physics = new(c => ref c.PhysicsSlot);
    static readonly StepList late = new(c => ref c.LateSlot);
    /// <summary>
    /// Shares LateSlot with late: the slot is an index into one of the two lists, so a component
    /// may stand in only one of them at a time.
    /// </summary>
    static readonly StepList lateCameras = new(c => ref c.LateSlot);
    /// <summary>
    /// Seconds of game time not yet spent on physics; the rest is carried into the next frame.
    /// </summary>
    static double owed;
    static int frame;

    public static IReadOnlyList<SceneNode> Roots => roots;

    /// <summary>How often the world was emptied to begin anew.</summary>
    internal static int Starts { get; private set; }

    /// <summary>Frames since the process started.</summary>
    public static int FrameCount => frame;

    /// <summary>Brings a tree into the scene: it wakes inside this call.</summary>
    public static T Add<T>(T root) where T : SceneNode
    {
        if (root.Parent != null)
            throw new InvalidOperationException($"{root} already hangs somewhere");
        if (!root.Object.InWorld)
        {
            AddRoot(root);
            root.Object.Refresh();
        }
        return root;
    }

    /// <summary>Opens a scene: all its trees are in their places before the first of them wakes.</summary>
    internal static void Open(IReadOnlyList<SceneNode> trees)
    {
        Clear();
        foreach (var tree in trees)
            AddRoot(tree);
        foreach (var tree in trees)
            tree.Object.Refresh();
    }

    /// <summary>
    /// Only marks and lists the tree. Waking is left to the caller's Refresh, so Open can place
    /// several trees first and let each find the others as it wakes.
    /// </summary>
    internal static void AddRoot(SceneNode root)
    {
        root.Object.InWorld = true;
        roots.Add(root);
    }

    internal static void RemoveRoot(SceneNode root) => roots.Remove(root);

    // --- look-ups over the whole scene

    public static T? Find<T>(bool inactive = false) where T : class
    {
        foreach (var root in roots)
            if (root.Object.GetBelow<T>(inactive) is { } found)
                return found;
        return null;
    }

    public static List<T> All<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in roots)
            root.Object.CollectBelow(found, inactive);
        return found;
    }

    /// <summary>Active objects with that tag.</summary>
    public static List<SceneObject> Tagged(string tag)
    {
        var found = new List<SceneObject>();
        foreach (var root in roots)
            Collect(root);
        return found;

        void Collect(SceneNode node)
        {
            // An inactive node ends its whole branch, as nothing below it can be active in the
            // hierarchy.
            if (!node.Object.ActiveInHierarchy)
                return;
            if (node.Object.Tag == tag)
                found.Add(node.Object);
            foreach (var child in node.Children)
                Collect(child);
        }
    }

    /// <summary>The first node of that name; inactive ones count.</summary>
    public static SceneNode? FindByName(string name)
    {
        foreach (var root in roots)
            if (root.Find(name) is { } found)
                return found;
        return null;
    }

    // --- steps

    internal static void Enlist(Component component)
    {
        // Listing before the start does no harm, since StepList passes over components that are
        // not Started.
        component.Listed = true;
        if (!component.Started)
            toStart.Add(component);
        if (component.SwitchedOn)
            List(component, true);
    }

    internal static void Unlist(Component component)
    {
        // An entry in toStart may stay behind; Begin skips it because Listed is false. Stopped
        // routines also stay, since removing them would break the foreach; StepRoutines sweeps
        // them out.
        List(component, false);
        component.Listed = false;
        foreach (var routine in routines)
            if (routine.Owner == component)
                routine.Stop();
    }

    internal static void List(Component component, bool on)
    {
        if ((component.Hooks & Hooks.Frame) != 0)
            frames.Set(component, on);
        if ((component.Hooks & Hooks.Physics) != 0)
            physics.Set(component, on);
        if ((component.Hooks & Hooks.Late) != 0)
        {
            // Chosen on listing and remembered, so that switching off goes to the list that holds
            // the slot even if the Camera has gone by then.
            if (on)
                component.LateWithCameras = component.Object.Get<Camera>() != null;
            (component.LateWithCameras ? lateCameras : late).Set(component, on);
        }
    }

    internal static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Alive())
        {
            routine.Stop();
            return routine;
        }
        // Listed before its first step, which runs inside this call: should that step unlist the
        // owner, Unlist finds the routine and stops it.
        routines.Add(routine);
        routine.Step(frame);
        return routine;
    }

    /// <summary>One frame of game time: input, physics steps, frame steps, animation, late steps.</summary>
    public static void Frame()
    {
        frame++;
        Scenes.Step();
        Clock.Advance(Clock.Frame);
        Input.Deliver();

        owed += Clock.Frame;
        // Runs as often as whole steps fit, perhaps not at all. With frames of 1/60 s and steps of
        // 1/50 s, the first frame owes 0.0167 and runs none, the second owes 0.0333, runs one and
        // keeps 0.0133. The sixth owes just 0.02, which rounding may leave a hair short; the 1e-9
        // lets it count.
        while (owed >= Clock.PhysicsStep - 1e-9)
        {
            owed -= Clock.PhysicsStep;
            Clock.Delta = Clock.PhysicsStep;
            StartNew();
            physics.Run(static c => c.OnPhysicsStep());
            Space.Step();
        }
        Clock.Delta = Clock.Frame;

        StartNew();
        frames.Run(static c => c.OnFrame());
        StepRoutines(afterDrawing: false);
        Animator.StepAll();
        // Components beside a Camera go first, so the other late steps find the cameras already
        // moved.
        lateCameras.Run(static c => c.OnLate());
        late.Run(static c => c.OnLate());
        // what came during the frame is drawn in it
        StartNew();
        Voice.StepAll();
        Input.EndFrame();
        TextStore.EndFrame();
    }

    /// <summary>Steps the routines that waited for the picture.</summary>
    public static void Drawn() => StepRoutines(afterDrawing: true);

    static void StepRoutines(bool afterDrawing)
    {
        // Counted beforehand: a routine started during the walk is appended, and has had its first
        // step in Start.
        var count = routines.Count;
        for (var i = 0; i < count; i++)
            if (afterDrawing ? routines[i].WaitsForDrawing : !routines[i].WaitsForDrawing && routines[i].LastFrame != frame)
                routines[i].Step(frame);
        for (var i = routines.Count - 1; i >= 0; i--)
            if (!routines[i].Running)
                routines.RemoveAt(i);
    }

    static void StartNew()
    {
        // starting may bring more to start; the scene's driver waits for all of them
        while (toStart.Count > 0)
        {
            // Count is read anew each time, as OnStart may enlist more components behind the
            // present one.
            for (var i = 0; i < toStart.Count; i++)
                if (toStart[i] is ISceneDriver)
                    drivers.Add(toStart[i]);
                else
                    Begin(toStart[i]);
            // Emptied before the drivers begin: what their OnStart enlists lands here again and
            // gets another round of the outer loop.
            toStart.Clear();
            for (var i = 0; i < drivers.Count; i++)
                Begin(drivers[i]);
            drivers.Clear();
        }

        static void Begin(Component component)
        {
            // A component enlisted twice before its start is queued twice, and one may have left
            // while it waited. Started is set before OnStart, so that enlisting it again from
            // there does not queue it anew.
            if (component.Started || !component.Listed)
                return;
            component.Started = true;
            Log.Guard(component.OnStart);
        }
    }

    /// <summary>Ends everything but survivors.</summary>
    internal static void Clear(bool survivorsToo = false)
    {
        // Walks a copy, so that roots may leave the list while trees are destroyed.
        foreach (var root in roots.ToArray())
            if (survivorsToo || !root.Object.Survives)
                root.Object.Destroy();
        Sight.ForgetGone();
    }

    /// <summary>Back to an empty world at the start of time: for tests.</summary>
    public static void Reset()
    {
        // The frame number is not set back: FrameCount runs on through resets.
        Starts++;
        Clear(survivorsToo: true);
        toStart.Clear();
        routines.Clear();
        owed = 0;
        Clock.Reset();
        Input.Reset();
        Scenes.Reset();
        Mishap.Reset();
    }
}
