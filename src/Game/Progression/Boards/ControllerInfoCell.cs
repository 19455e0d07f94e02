namespace KAVRO.Progression;

/// <summary>A place on a board's path: a picture to tap, with its number or a lock, and the way on to the next.</summary>
public abstract class ControllerInfoCell : ControllerUiBase
{
    [Set] protected ButtonControllerScalable button;
    [Set] protected UiRect pathDown;
    [Set] protected UiRect pathUp;
    [Set] protected UiImage icon;
    [Set] protected UiText label;
    [Set] UiRect labelPlate;
    [Set] UiRect levelIcon;
    [Set] UiText levelLabel;
    [Set] UiRect lockObject;

    protected ControllerHandHelperUi? hand;
    bool isLocked;

    public event Action<ControllerInfoCell>? OnActionSelect;

    protected override void EnableInherit()
    {
        isLocked = false;
        icon.Colour = Colour.White;
        foreach (var part in (UiRect[])[pathDown, pathUp, labelPlate, levelIcon, lockObject])
            part.Object.Active = false;
        button.OnClickAction += _ => OnActionSelect?.Invoke(this);
    }

    protected override void DestroyInherit()
    {
        hand?.Destroy();
        hand = null;
    }

    public bool IfLocked() => isLocked;
    public void ShowPathDown() => pathDown.Object.Active = true;
    public void ShowPathUp() => pathUp.Object.Active = true;
    public void SetLevelIcon(Sprite? sprite) => icon.Sprite = sprite;

    public virtual void SetHand(ControllerHandHelperUi hand)
    {
        this.hand?.Destroy();
        this.hand = hand;
    }

    protected void ShowNumber(int number, Colour colour)
    {
        labelPlate.Object.Active = true;
        label.Text = $"{number}";
        label.Colour = colour;
    }

    /// <param name="playerLevel">The level that opens it, if that is what is missing.</param>
    protected void Lock(int? playerLevel)
    {
        isLocked = true;
        icon.Colour = HubPictures.Locked;
        lockObject.Object.Active = true;
        levelIcon.Object.Active = playerLevel != null;
        levelLabel.Text = $"{playerLevel}";
    }

    // --- pieces of its looks

    protected UiRect Number(float x, float y) => labelPlate = Number(label = UiLabel.Ink("", 48), x, y);

    public static UiRect Number(UiText label, float x, float y) => new("Number", x, y, 74, 58)
    {
        new UiImage(Plates.Badge((Colour.White, Palette.Plate.Top)), takesTaps: true),
        new UiRect(label, 0, 0, 60, 52),
    };

    /// <summary>The lock, and on its corner the same star that shows the player's level.</summary>
    protected UiRect Padlock() => lockObject = new("lockObject")
    {
        new UiSign(Signs.Lock, 0, 6, 84),
        (levelIcon = new("levelIcon", 54, 56, 88, 88)
        {
            new UiImage(Signs.Star),
            new UiRect(levelLabel = new("", 40), 0, -4, 52, 46),
        }),
    };
}
