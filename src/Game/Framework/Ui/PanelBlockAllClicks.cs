namespace KAVRO.Framework;

/// <summary>Lies over everything, is seen by nobody, and takes every tap until it is taken away.</summary>
public sealed class PanelBlockAllClicks : PanelBase
{
    protected override void InitializeInherit() =>
        Node.Add(new UiRect("Image", 0, 0, 2048, 2048) { new UiImage(null, takesTaps: true) { Colour = Colour.Clear } });

    protected override void EnableInherit()
    {
        Object.Active = true;
        Node.SiblingIndex = int.MaxValue;
    }

    protected override DisableRules? DisableInherit()
    {
        Object.Active = false;
        return null;
    }
}
