/*
 * Sets the emission of the first material on the object's own MeshRenderer, which must be there.
 * The flag mouseon outlasts a press, so that a release goes back to highlightColor over the thing
 * and to initialColor beside it.
 */
namespace KAVRO.Home;

/// <summary>Shines while the pointer is over it, and more while it is pressed.</summary>
public sealed class HighlightObject : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    public Colour initialColor = new(0, 0, 0, 0);
    public Colour highlightColor = new(1, 0.85f, 0.5f, 0.12f);
    public Colour mousedownColor = new(1, 0.85f, 0.5f, 0.25f);

    bool mouseon;

    public void OnPointerEnter(PointerEvent e) => Show(mouseon = true);
    public void OnPointerExit(PointerEvent e) => Show(mouseon = false);
    public void OnPointerDown(PointerEvent e) => Wear(mousedownColor);
    public void OnPointerUp(PointerEvent e) => Show(mouseon);

    void Show(bool highlighted) => Wear(highlighted ? highlightColor : initialColor);
    void Wear(Colour emission) => Get<MeshRenderer>()!.Materials[0].Emission = emission;
}
