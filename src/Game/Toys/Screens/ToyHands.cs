namespace KAVRO.Toys;

static class ToyHands
{
    public const float ShowSpeed = 0.75f;

    /// <summary>Sets the picture off from the hand's place, so that it is seen whole and hides little.</summary>
    /// <param name="lean">In degrees; above 0 it comes from the right.</param>
    public static void Aim(this ControllerHandHelperUi hand, Vector2 offset, float lean, float size = 1)
    {
        foreach (var picture in hand.Node.Children.OfType<UiRect>())
        {
            picture.AnchoredPosition = offset;
            picture.LocalEuler = new(0, 0, lean);
            picture.LocalScale = new(size);
        }
    }
}
