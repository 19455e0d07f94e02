using static KAVRO.MiniGames.Platformer.SettingsBacks;

namespace KAVRO.MiniGames.Platformer;

// the backgrounds, and the ground that they show
partial class ModuleGameLevelBase
{
    const float GroundDepth = 8;

    protected float firstBackPositionX;
    protected float firstBackPositionY;
    protected float playerFinalPositionX;
    protected float playerFinalPositionY;
    protected bool firstBackCreated;
    ControllerBack? firstControllerBack;

    /// <summary>The height of the ground at the start.</summary>
    protected float GroundY => firstBackPositionY + settingsGameLevelBase.GetGroundPositionY();

    /// <param name="onlyFirst">Lays only the start; a later call goes on from there.</param>
    public abstract void ShowBacks(bool onlyFirst);

    /// <summary>Two pictures of the start, those of the middle, two of the end; every second one is mirrored.</summary>
    protected virtual void _ShowBacks(bool onlyFirst, int backsCount, float offsetX, float offsetY, bool flipX, bool flipY)
    {
        var step = new Vector2(offsetX, offsetY);
        if (!firstBackCreated)
            Mirror(LayStart(step, before: -step), flipX, flipY);
        if (onlyFirst)
            return;
        LayMiddle(backsCount, step, flipX, flipY);
        LayBack(repositoryGameLevelBase.GetBackEnd(), settingsBacks.NextPosition);
        settingsBacks.NextPosition += step;
        playerFinalPositionX = settingsBacks.GetPrevBackPositionX();
        playerFinalPositionY = settingsBacks.NextPosition.Y;
        Mirror(LayBack(repositoryGameLevelBase.GetBackEnd(), settingsBacks.NextPosition), flipX, flipY);
    }

    /// <summary>Gives the picture that lies before the first.</summary>
    protected ControllerBack LayStart(Vector2 step, Vector2 before)
    {
        var start = settingsBacks.NextPosition;
        firstBackCreated = true;
        firstBackPositionX = start.X;
        firstBackPositionY = start.Y;
        firstControllerBack = LayBack(repositoryGameLevelBase.GetBackStat(), start);
        settingsBacks.NextPosition += step;
        return LayBack(repositoryGameLevelBase.GetBackStat(), start + before);
    }

    protected void LayMiddle(int backsCount, Vector2 step, bool flipX, bool flipY)
    {
        for (var i = 1; i < backsCount; i++)
        {
            var back = LayBack(repositoryGameLevelBase.GetBackMiddle(), settingsBacks.NextPosition);
            settingsBacks.NextPosition += step;
            if (i % 2 == 0)
                Mirror(back, flipX, flipY);
        }
    }

    protected ControllerBack LayBack(Sprite sprite, Vector2 place)
    {
        var back = managerBacks.GetControllerBack(new(place, 0));
        back.SetSprite(sprite);
        return back;
    }

    static void Mirror(ControllerBack back, bool flipX, bool flipY)
    {
        if (flipX)
            back.FlipX();
        else if (flipY)
            back.FlipY();
    }

    protected int GetBacksCount() => managerBacks.GetBacksCount();

    /// <summary>Gives the first background the start of the forest.</summary>
    public void ChangeFirstControllerBackToBackAfterStory() =>
        firstControllerBack?.SetSprite(
            GetSelector().GetRepository<ForestRun.RepositoryForestRun1>()!.GetBackStartAfterPreStory());

    /// <param name="backs">Its length, in backgrounds.</param>
    /// <param name="angle">About its upper left corner, which x and y place.</param>
    protected ControllerGround LayGround(float x, float y, float backs, float angle = 0)
    {
        var ground = managerGround.GetControllerGround(new(x, y, 0));
        ground.Node.LocalScale = new(backScale * backs, 1, GroundDepth);
        ground.Node.LocalEuler = new(0, 0, angle);
        return ground;
    }

    /// <summary>The ground from the left edge of the first background on.</summary>
    protected ControllerGround LayFloor(float backs) => LayGround(firstBackPositionX - backWidth / 2, GroundY, backs);

    /// <summary>Backgrounds side by side, and one floor below them all.</summary>
    protected ControllerGround LayLevelStrip(bool onlyFirst, int backsCount)
    {
        _ShowBacks(onlyFirst, backsCount, backWidth, 0, flipX: true, flipY: false);
        return LayFloor(GetBacksCount());
    }

    /// <summary>Backgrounds above or below each other. Gives the floor of the first, when that is laid.</summary>
    protected ControllerGround? LayUprightStrip(bool onlyFirst, int backsCount, float step)
    {
        var isFirstCall = !firstBackCreated;
        _ShowBacks(onlyFirst, backsCount, 0, step, flipX: false, flipY: true);
        return isFirstCall ? LayFloor(1) : null;
    }
}
