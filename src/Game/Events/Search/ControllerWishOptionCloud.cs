/*
 * Shows one icon in a bubble that springs up and shrinks away. Show sets the picture and pulls the
 * trigger; Hide starts the shrinking and blocks Show for HideSeconds. An icon that comes during
 * this block is kept in showDelayIcon, and UpdateInherit hands it to Show again until it is let
 * through.
 */
namespace KAVRO.Events.Search;

/// <summary>The pet's thought of the food to be found.</summary>
public sealed class ControllerWishOptionCloud : ControllerUiBase
{
    /// <summary>
    /// Longer than the 0.3 seconds of the Hide motion, so the picture isn't swapped while the
    /// bubble can still be seen.
    /// </summary>
    const float HideSeconds = 0.5f;

    /// <summary>
    /// The tracks move "Cloud", the name that Build gives the bubble, so the two must change
    /// together. Both triggers work from "*", whatever the present state, and Hide ends at scale 0.
    /// </summary>
    static readonly Machine motions = new("WishCloud", triggers: ["ShowAction", "HideAction"], layers:
    [
        new(
        [
            new("Hidden", new("Hidden", 1, new Track("Cloud", Channel.Scale, new Key(0, default)))),
            new("Show", new("Show", 0.3f, new Track("Cloud", Channel.Scale, new(0, default, Ease.Back),
                new(0.3f, Vector3.One)))),
            new("Hide", new("Hide", 0.3f, new Track("Cloud", Channel.Scale,
                new(0, Vector3.One, Ease.Out), new(0.08f, new(1.12f), Ease.In), new(0.3f, default)))),
        ],
        [
            new("*", "Show", "ShowAction", Fade: 0),
            new("*", "Hide", "HideAction", Fade: 0),
        ]),
    ]);

    [Set] Animator animator;
    [Set] UiImage wishIcon;

    readonly KAVRO_Timer showBlockTimer = new();

    /// <summary>Waits until the former wish has gone.</summary>
    Sprite? showDelayIcon;

    /// <summary>Its own place is on the pet's face, so the cloud rises from there to stand over the right ear.</summary>
    internal static ControllerWishOptionCloud Build()
    {
        var cloud = new ControllerWishOptionCloud();
        var picture = new UiRect("Picture", 124, 100) { new UiRect(cloud.wishIcon = new()) };
        picture.LocalScale = new(0.7f);
        var bubble = new UiRect("Cloud", -36, 82) { new UiSign(Wishes.Cloud, 0, 0, 400), picture };
        bubble.LocalScale = new(0.8f);
        _ = new UiRect(nameof(ControllerWishOptionCloud)) { cloud, (cloud.animator = new(motions)), bubble }.Anchor(0.5f, 1);
        return cloud;
    }

    protected override void UpdateInherit()
    {
        if (showDelayIcon != null)
            Show(showDelayIcon);
    }

    public UiRect GetRendererRectTransform() => wishIcon.Rect;

    /// <summary>What can be seen in it.</summary>
    public Sprite? GetShownIcon() => animator.InState("Show") ? wishIcon.Sprite : null;

    public void Show(Sprite icon)
    {
        // While blocked, a later call replaces the waiting icon, so just the newest is shown.
        showDelayIcon = showBlockTimer.IfReady() ? null : icon;
        if (showDelayIcon != null)
            return;
        wishIcon.Sprite = icon;
        wishIcon.Rect.SizeDelta = icon.Size;
        // Multiplies with the 0.7 of Picture: a food without a case of its own gets 2, thus 1.4,
        // while FoodMilk gets 1.6, thus 1.12.
        wishIcon.Node.LocalScale = new(new Vector2(GetIconScale(icon.Name)), 1);
        animator.Trigger("ShowAction");
    }

    public void Hide()
    {
        animator.Trigger("HideAction");
        showBlockTimer.Wait(HideSeconds);
    }

    /// <summary>Tall things must fit under the cloud's top.</summary>
    static float GetIconScale(string name) => name switch
    {
        "FoodLemonade" or "FoodOrangeJuice" or "FoodMilk" => 1.6f,
        "FoodShake" => 1.45f,
        "FoodPineapple" => 1.5f,
        "FoodOnion" => 1.8f,
        _ => name.StartsWith("Food") ? 2 : 1,
    };
}
