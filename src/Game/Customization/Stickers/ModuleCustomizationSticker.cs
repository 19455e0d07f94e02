/*
 * Keeps one sticker each for the mirror, the wardrobe and the fridge, and dresses it as asked. The
 * module gets the three from the manager when it is initialized, all at zero, and ActivateSticker
 * later gives the right one its place, size, face, frames and colours. The manager creates them
 * from the repository's template, in a container of their own. Each sticker's controller holds the
 * face and the glow, while the frames are played through its base class.
 */
namespace KAVRO.Customization;

/// <summary>Puts stickers on the mirror, the wardrobe and the fridge.</summary>
public sealed class ModuleCustomizationSticker : ModuleBase
{
    /// <summary>
    /// The level up to which a guest home's sticker is drawn. GetRandomSticker takes its third draw
    /// whatever level it needs, so a mirror sticker for level 15 is turned down twice but accepted
    /// the last time.
    /// </summary>
    const int GuestLevel = 13;
    internal const int BeforeTheRest = -1;
    const float FrameSeconds = 0.03f;

    RepositorySelectSticker repositorySelectSticker;
    ManagerCustomizationSticker managerCustomizationSticker;
    SettingsSelectSticker settingsSelectSticker;
    ControllerCustomizationSticker stickerMirror;
    ControllerCustomizationSticker stickerWardeobe;
    ControllerCustomizationSticker stickerFridge;

    protected override void InitializeInherit()
    {
        repositorySelectSticker = GetSelector().Repository<RepositorySelectSticker>();
        managerCustomizationSticker = GetSelector().GetManager<ManagerCustomizationSticker>();
        settingsSelectSticker = GetSelector().GetSettings<SettingsSelectSticker>();
        stickerMirror = managerCustomizationSticker.GetControllerCustomizationSticker(Vector3.Zero);
        stickerWardeobe = managerCustomizationSticker.GetControllerCustomizationSticker(Vector3.Zero);
        stickerFridge = managerCustomizationSticker.GetControllerCustomizationSticker(Vector3.Zero);
    }

    protected override void DestroyInherit()
    {
        stickerMirror.Destroy();
        stickerWardeobe.Destroy();
        stickerFridge.Destroy();
    }

    /// <summary>The sticker that the player chose; in a guest home one by chance, which isn't saved.</summary>
    public void ActivateSticker(ItemType itemType, bool guestMode) => ActivateSticker(itemType,
        guestMode ? settingsSelectSticker.GetRandomSticker(itemType, GuestLevel) : settingsSelectSticker.GetSticker(itemType), save: !guestMode);

    /// <summary><see cref="TSticker.NONE"/> takes the sticker off.</summary>
    public void ActivateSticker(ItemType itemType, TSticker tSticker, bool save)
    {
        (ControllerCustomizationSticker, Vector3, float, float?)? pose = itemType switch
        {
            ItemType.WARDROBE => (stickerWardeobe, new(-15.91f, 8.67f, 5.33f), 1.5f, 38.2f),
            ItemType.FRIDGE => (stickerFridge, new(-4.92f, 7.51f, 2.47f), 2, -28),
            ItemType.MIRROR => (stickerMirror, new(-42.49f, 7.59f, 6.46f), 2, null),
            _ => null,
        };
        // Other item types have no pose, so the call ends here and nothing is saved for them.
        if (pose is not var (sticker, place, scale, turn))
            return;
        sticker.SetLocalPosition(place).SetLocalScale(new(scale));
        // The mirror gives no angle, so its rotation is left alone.
        if (turn is { } degrees)
            sticker.SetSpriteContainerRotation(degrees, Vector3.UnitY);
        sticker.SetSortingOrder(BeforeTheRest);
        sticker.SetTSticker(tSticker);
        // NONE has no frames, and the animation would be given the range 0 to -1. Its face has
        // already been cleared by SetTSticker.
        if (tSticker == TSticker.NONE)
            sticker.HideSprite();
        else
        {
            var frames = repositorySelectSticker.GetSprites(tSticker);
            sticker.EnableAnimation(frames, 0, frames.Length - 1, FrameSeconds);
            // A sticker that this item's table doesn't offer gives null here, which leaves it
            // white.
            sticker.SetColorStates(settingsSelectSticker.GetStickerSettings(itemType, tSticker)?.colorStates);
        }
        // NONE is saved too. With nothing stored, GetSticker falls back to STICKER_1 for the
        // mirror and the wardrobe, so a sticker taken off would come back.
        if (save)
            settingsSelectSticker.SetSticker(itemType, tSticker);
    }
}

public sealed class ManagerCustomizationSticker : ManagerBase
{
    protected override void InitializeInherit()
    {
        var template = GetSelector().Repository<RepositorySelectSticker>().GetControllerCustomizationSticker();
        // Tells the base class what to make and where to put it, so it has to run before the first
        // Create.
        AddControllerForCreate(template, CreateContainer("ContainerCustomizationStickers"), usePool: true);
    }

    public ControllerCustomizationSticker GetControllerCustomizationSticker(Vector3 localPosition) =>
        Create<ControllerCustomizationSticker>(localPosition);
}

/// <summary>A sticker on show: it goes through its colours for as long as it is there.</summary>
public sealed class ControllerCustomizationSticker : ControllerAnimationSprite2D
{
    [Set] SpriteRenderer face;
    TSticker tSticker;
    StickerGlow glow;

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        glow = new(this);
    }

    protected override void EnableInherit()
    {
        base.EnableInherit();
        // With a pool, a sticker may be used again, so it drops the face it had before.
        SetTSticker(TSticker.NONE);
    }

    /// <summary>
    /// Changes the face alone. The frames come from EnableAnimation and the colours from
    /// SetColorStates, so a full change of sticker needs all three.
    /// </summary>
    public void SetTSticker(TSticker value)
    {
        tSticker = value;
        face.Sprite = RepositorySelectSticker.GetFace(value);
    }

    public TSticker GetTSticker() => tSticker;

    public void SetColorStates(Colour[]? colorStates) => glow.SetColorStates(colorStates);

    public static ControllerCustomizationSticker Build()
    {
        var sticker = InScene<ControllerCustomizationSticker>("Sticker");
        // The face starts with the same order that ActivateSticker gives the sprite, and lies 0.02
        // away from it in depth.
        sticker.face = new() { Order = ModuleCustomizationSticker.BeforeTheRest };
        ((SpriteRenderer)sticker.spriteRenderer).Node.Add(new SceneNode("Face", 0, 0, -0.02f) { sticker.face });
        return sticker;
    }
}
