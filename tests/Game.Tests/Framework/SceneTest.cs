using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

/// <summary>A scene with an empty interface canvas, whose engine does what the test says.</summary>
public abstract class SceneTest : WorldTest
{
    protected readonly List<string> Told = [];

    protected SceneTest() => TextStore.Open("");

    /// <summary>
    /// May be called again within a test to go on to a next scene; the name "Test" is then
    /// registered anew with a factory for the new engine. The start action runs inside the engine's
    /// own initialization, so it can ask for modules before the first frame.
    /// </summary>
    protected TestEngine OpenScene(Action<TestEngine>? start = null, UiRect? panel = null, SceneNode? scene = null)
    {
        var engine = new TestEngine(Told, start);
        var canvas = new CanvasNode(new TestCanvas());
        if (panel != null)
            canvas.Add(panel);
        Scenes.Register("Test", () => SceneBuilder.Scene(engine, [canvas], scene ?? new("Scene")));
        Scenes.Open("Test");
        Frames(1);
        // What the engines said while this scene opened is dropped, also the farewell of one that
        // a second call replaced. A test reads only what follows.
        Told.Clear();
        return engine;
    }

    /// <summary>
    /// Looked up at each use, so it follows the scene that is open now; OpenScene has to come
    /// first.
    /// </summary>
    protected static TestCanvas Canvas => World.Find<TestCanvas>()!;
}

public sealed class TestCanvas : CanvasInterfaceBase
{
    protected override void InitializeInherit() { }
    protected override void DestroyInherit(GameEngineToken token) { }
}

public sealed class TestEngine(List<string> told, Action<TestEngine>? start) : GameEngineBase
{
    protected override void InitializeInherit() => start?.Invoke(this);
    protected override void DestroyInherit() => told.Add("engine ends");
    protected override void ApplicationPauseInherit() => told.Add("engine pauses");
    protected override void ApplicationResumeInherit() => told.Add("engine resumes");
    protected override void UpdateInherit() => told.Add("engine");
    protected override void FixedUpdateInherit() => told.Add("engine step");

    /// <summary>
    /// The action goes to the selector as its "before" argument, through which a test can name the
    /// module or set its Do.
    /// </summary>
    public T Module<T>(Action<T>? before = null, bool createNew = true) where T : ModuleBase, new() => GetSelector().GetModule(createNew, before);
    public T Manager<T>(Action<T>? before = null) where T : ManagerBase, new() => GetSelector().GetManagerNew(before);
}

/// <summary>Tells what is done to it; what it does in each step can be set.</summary>
public class TestModule : ModuleBase
{
    public List<string> Told = [];
    public string Name = "module";
    public Action? Do;
    protected override void InitializeInherit() => Told.Add($"{Name} begins");
    protected override void DestroyInherit() => Told.Add($"{Name} ends");
    protected override void PauseInherit() => Told.Add($"{Name} pauses");
    protected override void ResumeInherit() => Told.Add($"{Name} resumes");
    /// <summary>
    /// The name is written before Do runs, so whatever Do causes stands after it in the log.
    /// </summary>
    protected override void UpdateInherit() { Told.Add(Name); Do?.Invoke(); }
    protected override void FixedUpdateInherit() => Told.Add($"{Name} step");
}

public class TestManager : ManagerBase
{
    public List<string> Told = [];
    public string Name = "manager";
    /// <summary>
    /// Handed back from DestroyInherit as it is, null included; set it before the manager ends.
    /// </summary>
    public DestroyRules? Rules;
    protected override void InitializeInherit() => Told.Add($"{Name} begins");
    protected override DestroyRules? DestroyInherit() { Told.Add($"{Name} ends"); return Rules; }
    protected override void PauseInherit() => Told.Add($"{Name} pauses");
    protected override void ResumeInherit() => Told.Add($"{Name} resumes");
    protected override void UpdateInherit() => Told.Add(Name);
    protected override void FixedUpdateInherit() => Told.Add($"{Name} step");
}

public class TestGlobal : ManagerGlobalBase
{
    /// <summary>
    /// Static, so that a test can read it without holding an instance. It has to be emptied by the
    /// test that counts on it.
    /// </summary>
    public static List<string> Told = [];
    public static DestroyRules? Rules;
    protected override void InitializeInherit() { }
    protected override DestroyRules? DestroyInherit() { Told.Add("global ends"); return Rules; }
    protected override void PauseInherit() { }
    protected override void ResumeInherit() { }
    protected override void UpdateInherit() => Told.Add("global");
    protected override void FixedUpdateInherit() => Told.Add("global step");
}

public class TestPanel : PanelBase
{
    /// <summary>
    /// Room for 10,000 entries is taken at the start, so writing down a frame does not make the
    /// list grow until they are used up.
    /// </summary>
    public List<string> Told = new(10_000);
    public DestroyRules? DestroyRules;
    public DisableRules? DisableRules;
    protected override void InitializeInherit() => Told.Add("begins");
    protected override DestroyRules? DestroyInherit() { Told.Add("ends"); return DestroyRules; }
    protected override void EnableInherit() => Told.Add("on");
    protected override DisableRules? DisableInherit() { Told.Add("off"); return DisableRules; }
    protected override void PauseInherit() => Told.Add("pauses");
    protected override void ResumeInherit() => Told.Add("resumes");
    protected override void UpdateInherit() => Told.Add("frame");
    protected override void FixedUpdateInherit() => Told.Add("step");
}
