/*
 * Counts the berries of one jar and lets the jam rise smoothly to the height that the count asks
 * for. AddBerriesCount only sets the target; UpdateInherit moves the picture towards it. Splash is
 * a separate call for the moment a berry lands, which may come after HideAction has begun.
 */
using static KAVRO.Events.Jam.ControllerBerry;

namespace KAVRO.Events.Jam;

/// <summary>Takes berries of one kind until it is full. A jar is used once.</summary>
public sealed partial class ControllerJar : ControllerUiBase
{
    const int needBerriesCount = 4;
    const float JamWidth = 118;
    const float FullJamHeight = 116;
    const float FillSpeed = 40;
    const float GoneY = -300;

    /// <summary>It waits for its last berry and its lid.</summary>
    static readonly MoveToBase.Settings leaving = new() { moveSpeed = 500, delay = 0.6f };

    [Set] UiImage jamImage;
    [Set] UiImage jarLabel;
    [Set] Particles drops;
    [Set] Animator animator;

    /// <summary>
    /// The panel looks jars up by this kind, so it must be set before the jar joins the row.
    /// </summary>
    BerryType berryType;
    int currentBerriesCount;
    float fiilNeedSizeY;

    /// <summary>It begins to leave.</summary>
    public event Action<ControllerJar>? OnHideAction;

    protected override void EnableInherit()
    {
        jamImage.Rect.SizeDelta = new(JamWidth, 0);
        drops.Object.Active = false;
    }

    protected override void UpdateInherit() => jamImage.Rect.SizeDelta =
        new(JamWidth, ModifierBase.CalculateValue(jamImage.Rect.SizeDelta.Y, fiilNeedSizeY, FillSpeed));

    public BerryType GetBerryType() => berryType;
    public void SetBerryType(BerryType berryType) => this.berryType = berryType;
    public bool IfFull() => currentBerriesCount >= needBerriesCount;
    public Vector3 GetMouth() => drops.Node.Position;

    public void SetJamSprite(Sprite jam, Sprite label, Colour juice)
    {
        jamImage.Sprite = jam;
        jarLabel.Sprite = label;
        drops.Colour = juice;
    }

    /// <summary>
    /// The count stops at four, and each berry adds 116 / 4 = 29 to the target: three berries ask
    /// for 87.
    /// </summary>
    public void AddBerriesCount(int count)
    {
        currentBerriesCount = Math.Min(needBerriesCount, currentBerriesCount + count);
        fiilNeedSizeY = FullJamHeight * currentBerriesCount / needBerriesCount;
    }

    /// <summary>A berry has dropped in.</summary>
    public void Splash()
    {
        drops.Object.Active = true;
        drops.Play();
        // A full jar is already playing "Close", which "Gulp" would cut short.
        if (!IfFull())
            animator.Play("Gulp");
    }

    public void HideAction()
    {
        // The lid lands at 0.56 s and the body hangs in the air until 0.6 s, which is when the
        // delayed move begins.
        animator.Play("Close");
        MoveToDisable(Rect.AnchoredPosition with { Y = GoneY }, leaving);
        // Raised as the leave begins, not when it ends, so the row can close while the jar is
        // still in view.
        OnHideAction?.Invoke(this);
    }
}
