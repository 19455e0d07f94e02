namespace KAVRO.Quests;

/// <summary>Turns clockwise, against a friction that grows with every frame.</summary>
public sealed class ControllerWheelOfFortune : ControllerUiBase
{
    public const int Sectors = 6;
    const float SectorAngle = 360f / Sectors;
    const float FrictionGrowth = 0.5f;
    const int FreeFramesBelow = 16;

    /// <summary>Degrees between the pointer and the next line once the wheel has settled, and how quickly it does.</summary>
    const float ClearOfLine = 9;
    const float SettlePace = 8;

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
        {
            Settle();
            return;
        }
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

    /// <summary>A peg that lies against the pointer pushes the wheel off, so that all see which prize it is.</summary>
    void Settle()
    {
        const float farthest = SectorAngle / 2 - ClearOfLine;
        var off = MathF.IEEERemainder(angle - GetSectorIndex() * SectorAngle, 360);
        var rest = Math.Clamp(off, -farthest, farthest);
        if (rest == off)
            return;
        angle = (angle + (rest - off) * Clock.Delta * SettlePace + 360) % 360;
        Node.LocalEuler = new(0, 0, angle);
    }
}
