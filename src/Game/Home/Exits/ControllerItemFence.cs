/*
 * Turns the yard's fence into a way to the guests' board and animates its gate. Each frame OnFrame
 * tells the gate's animator whether the door should stand open and sets the strength of the glint.
 * Both the animator and the glint's sprite are made in BuildGate.
 */
using KAVRO.Pet;
using KAVRO.Toys;

namespace KAVRO.Home;

/// <summary>The yard's fence leads to the neighbours. Its gate glints while the pet roams, and swings open for it.</summary>
public sealed class ControllerItemFence() : ControllerItem(ItemType.FENCE)
{
    const float GlareDelay = 2.5f;
    const float MaxGlareValue = 0.3f;
    const float GlareSpeed = 0.4f;

    /// <summary>Into the yard and to the right, the only side on which the running pet doesn't hide it.</summary>
    const float OpenDegrees = -125;
    const float SwingSeconds = 0.7f;

    /// <summary>
    /// The two tracks mirror each other, so that either swing starts where the other ended. The
    /// name IsOpen must match the one set in OnFrame.
    /// </summary>
    static readonly Machine swing = Machine.ShowAndHide("Gate",
        new("Open", SwingSeconds, new Track("", Channel.Turn, new(0, default, Ease.Back), new(SwingSeconds, new(0, OpenDegrees, 0)))),
        new("Shut", SwingSeconds, new Track("", Channel.Turn, new(0, new(0, OpenDegrees, 0), Ease.In), new(SwingSeconds, default))),
        showOn: "IsOpen", hideOn: "!IsOpen", values: ["IsOpen"]);

    readonly KAVRO_Timer glareTimer = new();
    [Set] SpriteRenderer glareSprite;
    [Set] Animator gate;
    float currentGlareValue;
    bool isNormalaizing;

    /// <summary>
    /// Without a game manager the comparison with true fails, so the pet counts as not roaming.
    /// </summary>
    static bool IsRoaming => ObjectReferences.gameManager?.IfActive() == true && !PermissionsSystem.GetInstance().IfGuest();

    /// <summary>Its origin is the hinge.</summary>
    public SceneNode BuildGate(MeshRenderer leaf) => new("Gate")
    {
        leaf,
        (gate = new(swing)),
        new SceneNode("glareSprite", -Furniture.GateWidth / 2, 2.2f, -0.6f)
        {
            (glareSprite = new(Neighbourhood.Glint) { Colour = Colour.White.WithAlpha(0) }),
        },
    };

    protected override void OnWake() => glareTimer.Wait(GlareDelay);

    protected override string? WhyDeaf() => IsRoaming ? base.WhyDeaf() : "the pet doesn't roam";
    protected override void Use() => GameEngine._GuestManagerStart(TGuests.None);

    protected override void OnFrame()
    {
        gate.Set("IsOpen", ObjectReferences.guestHikingManager?.IsAtDoor == true);
        // When roaming stops the glint goes out at once, but its direction is kept. If it was
        // fading, the next Glint finds zero, turns the direction round and waits the delay again.
        if (IsRoaming && glareTimer.IfReady())
            Glint();
        else
            currentGlareValue = 0;
        glareSprite.Colour = Colour.White.WithAlpha(currentGlareValue);
    }

    void Glint()
    {
        var change = GlareSpeed * Clock.Delta;
        // Clamp returns the bounds themselves, which makes the exact comparisons below work. At
        // 0.4 a second the glint takes 0.75 seconds up to 0.3 and as long down, then rests for
        // 2.5.
        currentGlareValue = Math.Clamp(currentGlareValue + (isNormalaizing ? -change : change), 0, MaxGlareValue);
        if (currentGlareValue == MaxGlareValue)
            isNormalaizing = true;
        else if (currentGlareValue == 0)
        {
            isNormalaizing = false;
            glareTimer.Wait(GlareDelay);
        }
    }
}
