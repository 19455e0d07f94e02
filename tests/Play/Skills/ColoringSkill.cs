using KAVRO.Events;
using KAVRO.Events.Coloring;
using KAVRO.Workshop;

namespace KAVRO.Play;

/// <summary>
/// Does all areas of one paint, then looks at the sample for the next. The careless one keeps the first pot for everything.
/// </summary>
[Skill(SkillLayer.Game)]
sealed class ColoringSkill() : EventSkill(TEvent.Coloring)
{
    /// <summary>
    /// In units of his hand's delay, after each click: to look at the sample, and for the long way to the pots.
    /// </summary>
    const float Looking = 4;

    public override void Play()
    {
        var panel = World.Find<PanelEventColoring>();
        if (panel?.GetMainPicture() is not { } picture || panel.GetSketchPicture() is not { } sample
            || picture.GetMoveTo().IfMoveing())
            return;
        var lines = picture.Node.Find("lines")?.Object.Get<UiImage>()?.Sprite;
        var open = ColouringPictures.Pages.First(page => page.Lines == lines).Stencil.Middles
            .Where(at => picture.GetColor(at.X, at.Y) is var has
                && (Hands.IsCareless ? has == Colour.White : has != sample.GetColor(at.X, at.Y)))
            .ToList();
        if (open is [])
            return;
        var pots = Eyes.All<ButtonColoringSelectColor>();
        var chosen = pots.Find(pot => pot.IfChosen())?.GetColor();
        var next = open.FindIndex(at => Hands.IsCareless ? chosen != null : sample.GetColor(at.X, at.Y) == chosen);
        var isTaken = next < 0
            ? Hands.Tap(pots.Find(pot => pot.GetColor() == sample.GetColor(open[0].X, open[0].Y)))
            : Hands.Tap(picture.Object.GetAbove<UiCanvas>()!.ToScreen(picture.GetPosition(open[next].X, open[next].Y)));
        if (isTaken)
            Hands.Rest((Hands.IsCareless ? 2 : Looking) * Hands.Delay);
    }
}
