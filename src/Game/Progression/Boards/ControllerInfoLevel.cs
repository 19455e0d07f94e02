/*
 * Draws one level of a board's path and keeps its number, its stars and whether it was locked by a
 * level. Build makes the cell and its nodes in one go, filling the fields while the tree is put
 * together. Enabling clears stars, gem and lock flag, so these have to be set after it.
 * GetPosition and GetListWidth count in the same StepX, which keeps the cells and the width of
 * their list in line.
 */
namespace KAVRO.Progression;

/// <summary>One level on a board's winding path. Until it is first won, the gem that this pays floats over it.</summary>
public abstract class ControllerInfoLevel : ControllerInfoCell
{
    /// <summary>From one level to the next, and above or below the middle of the list.</summary>
    const float StepX = 180;
    const float StepY = 80;

    [Set] UiImage[] stars;
    [Set] UiRect gem;

    int level;
    int starsCount;
    bool isLockedByLevel;

    public static T Build<T>() where T : ControllerInfoLevel, new()
    {
        var cell = new T();
        // Needed before the tree, which places the stars by index: 0 left, 1 raised in the middle,
        // 2 right, so that they light from left to right.
        cell.stars = [new(), new(), new()];
        _ = new UiRect(typeof(T).Name, 0, 0, 150, 150)
        {
            cell,
            // named after the place where they begin: "up" leads down to the next level
            (cell.pathUp = new UiSign(HubPictures.PathFalling, StepX / 2, -StepY, 260)),
            (cell.pathDown = new UiSign(HubPictures.PathRising, StepX / 2, StepY, 260)),
            new UiRect(cell.button = new(), 0, 0, 150, 150)
            {
                new UiImage(Plates.Round(Palette.Plate), takesTaps: true),
                new UiRect(cell.icon = new(), 0, 3, 124, 124),
                new UiRect(cell.stars[0], -48, 68, 54, 54, "Star") { LocalEuler = new(0, 0, 20) },
                new UiRect(cell.stars[2], 48, 68, 54, 54, "Star") { LocalEuler = new(0, 0, -20) },
                new UiRect(cell.stars[1], 0, 84, 62, 62, "Star"),
                cell.Number(0, -66),
                cell.Padlock(),
                (cell.gem = new("gem", 68, -24)
                {
                    new Animator(PanelMotions.Bob),
                    new UiSign(Signs.Glow, 0, 0, 170),
                    new UiSign(Signs.Gem, 0, 0, 66),
                }),
            },
        }.Anchor(0, 0.5f);
        return cell;
    }

    /// <summary>Where that level stands in its list.</summary>
    public static Vector2 GetPosition(int level) => new(StepX * (level + 1), level % 2 == 1 ? -StepY : StepY);

    /// <summary>
    /// From 2 open levels on, two steps stay free beyond the last: with 3 open, that one stands at
    /// 540 and the list is 900 wide. 0 and 1 both give 360.
    /// </summary>
    public static float GetListWidth(int openLevels) => StepX * (openLevels <= 1 ? 2 : openLevels + 2);

    protected override void EnableInherit()
    {
        base.EnableInherit();
        isLockedByLevel = false;
        starsCount = 0;
        gem.Object.Active = false;
        foreach (var star in stars)
            star.Object.Active = false;
    }

    public int GetLevel() => level;
    public int GetStarsCount() => starsCount;
    public bool IfLockedByLevel() => isLockedByLevel;
    /// <summary>
    /// Leaves isLockedByLevel alone; only SetLockedStateByLevel raises it.
    /// </summary>
    public void SetLockedState() => Lock(null);

    public void SetLevel(int level, Colour colour)
    {
        this.level = level;
        // Counted from 0 but shown from 1: level 0 reads 1.
        ShowNumber(level + 1, colour);
    }

    /// <summary>
    /// 0 shows the gem over three unlit stars; 2 hides the gem and lights the first two.
    /// </summary>
    public void SetStarsCount(int starsCount)
    {
        this.starsCount = starsCount;
        gem.Object.Active = starsCount == 0;
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].Object.Active = true;
            stars[i].Sprite = i < starsCount ? Signs.Star : Signs.StarUnlit;
        }
    }

    /// <summary>
    /// This level only goes to Lock; the cell's own level field keeps its value.
    /// </summary>
    public void SetLockedStateByLevel(int level)
    {
        isLockedByLevel = true;
        Lock(level);
    }

    public void AttractAttention()
    {
        button.AttractAttention();
        label.Object.GetOrAdd<ModifierColorAlarm>().Activate(label);
    }
}
