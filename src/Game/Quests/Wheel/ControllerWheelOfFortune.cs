namespace KAVRO.Quests;

/// <summary>Turns clockwise, against a friction that grows with every frame.</summary>
public sealed class ControllerWheelOfFortune : ControllerUiBase
{
    public const int Sectors = 6;
    const float SectorAngle = 360f / Sectors;
    const float FrictionGrowth = 0.5f;
    const int FreeFramesBelow = 16;

    /// <summary>Degrees a second.</summary>
    float spinForce;
    float spinForceReducer;
    int spinForceReducerDelay;

    /// <summary>Counter-clockwise, from 0 to 360.</summary>
    float angle;

    public event Action? OnWheelStop;

    /// <summary>A peg has passed the top.</summary>
    public event Action? OnPeg;

    public void ActivateSpin(float spinForce)
    {
        this.spinForce = spinForce;
        spinForceReducer = 0;
        spinForceReducerDelay = Chance.Int(FreeFramesBelow);
    }

    public bool IfSpinning() => spinForce > 0;

    /// <summary>The sector at the top.</summary>
    public int GetSectorIndex() => SectorAt(angle);

    public static int SectorAt(float angle) => (int)((angle + SectorAngle / 2) / SectorAngle) % Sectors;

    static int PegAt(float angle) => (int)((angle + Fairground.PegStep / 2) % 360 / Fairground.PegStep);

    protected override void UpdateInherit()
    {
        if (!IfSpinning())
            return;
        var peg = PegAt(angle);
        angle = (angle - Clock.Delta * spinForce + 360) % 360;
        Node.LocalEuler = new(0, 0, angle);
        if (PegAt(angle) != peg)
            OnPeg?.Invoke();
        if (--spinForceReducerDelay >= 0)
            return;
        spinForceReducer += Clock.Delta * FrictionGrowth;
        spinForce -= spinForceReducer;
        if (!IfSpinning())
            OnWheelStop?.Invoke();
    }
}
