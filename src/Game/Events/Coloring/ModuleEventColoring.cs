/*
 * Leads the colouring game from picture to picture. UpdateInherit, when the state is CreateImage,
 * has the panel create the picture and its sample, and pours a random paint on the sample at each
 * check point. Taps are handled by the picture itself, which asks IfCanFill and reports each fill
 * to ListenerPictureActionFill. That listener gives the points and sets the state for the next
 * picture. The chosen colour is kept here, as it must outlive the pictures.
 */
using System.Runtime.CompilerServices;

namespace KAVRO.Events.Coloring;

/// <summary>
/// A picture is coloured like its sample. Each right area counts, and when none is white the next picture comes.
/// </summary>
public sealed class ModuleEventColoring : ModuleEventBase
{
    public enum State { None, CreateImage }

    sealed record RightAnswer(Colour color, int x, int y);

    /// <summary>The areas that aren't right yet.</summary>
    readonly List<RightAnswer> rightAnswerList = [];
    readonly UiRect rightAnswerAddPointsStarMoveFrom = new("PointsFrom");
    PanelEventColoring panelEventColoring;
    RepositoryManagerEventColoring repositoryManagerEventColoring;
    ControllerColoringPicture coloringPicture;
    ControllerColoringPicture coloringSketchPicture;
    State state = State.CreateImage;
    /// <summary>
    /// White stands for no paint chosen yet.
    /// </summary>
    Colour selectedColor = Colour.White;

    [ModuleInitializer]
    internal static void Register() => EventGames.Register<ModuleEventColoring>(TEvent.Coloring, level => new()
    {
        PanelEventColoring.Build(),
        ControllerColoringPicture.Build(),
        ButtonColoringSelectColor.Build(),
        ColouringPictures.Pots.Select(pot => pot.Sprite),
        GetImageIndexes(level).Select(id => ColouringPictures.Pages[id].Prepare()),
    });

    static int[] GetImageIndexes(int level) => LevelPictures.Of(level, ColouringPictures.PageCount);

    protected override void InitializeInherit()
    {
        base.InitializeInherit();
        repositoryManagerEventColoring = GetSelector().Repository<RepositoryManagerEventColoring>();
        panelEventColoring = AddGamePanel<PanelEventColoring>();
        panelEventColoring.Node.Add(rightAnswerAddPointsStarMoveFrom);
        panelEventColoring.OnActionColorSelect += ListenerColorSelect;
        foreach (var pot in repositoryManagerEventColoring.GetColors())
            panelEventColoring.AddButtonColorPick(pot.Sprite, pot.Colour);
    }

    protected override void UpdateInherit()
    {
        if (isGameFinished || state != State.CreateImage)
            return;
        state = State.None;
        var id = settingsEvents.GetNextObjectIndex(tEvent, level, GetImageIndexes(level));
        var settingsColoringEntity = repositoryManagerEventColoring.GetSettingsColoringEntity(this, id);
        coloringPicture = panelEventColoring.CreateMainImage(settingsColoringEntity.texture);
        // A new picture knows nothing of the earlier choice, so without this the pot would have to
        // be tapped again.
        coloringPicture.SetColot(selectedColor);
        coloringPicture.OnActionFill += ListenerPictureActionFill;
        // Set after the creation, because the picture's EnableInherit clears it. The sample gets
        // no such rule, so only its white areas can be filled.
        coloringPicture.OnRequestIfCanFill = IfCanFill;
        coloringSketchPicture = panelEventColoring.CreateSketchImage(settingsColoringEntity.texture);
        rightAnswerList.Clear();
        foreach (var (x, y) in settingsColoringEntity.checkPoints)
        {
            // Drawn anew for each point, so two areas may share a paint. Each point must lie in an
            // area of its own: a second fill of the same area would be refused, and its answer
            // might not match the sample.
            var color = Chance.Of(repositoryManagerEventColoring.GetColors()).Colour;
            rightAnswerList.Add(new(color, x, y));
            coloringSketchPicture.FloodFillArea(x, y, color);
        }
    }

    /// <summary>What is right stays so.</summary>
    bool IfCanFill(int x, int y) =>
        coloringPicture.GetColor(x, y) is var color && (color == Colour.White || color != coloringSketchPicture.GetColor(x, y));

    void ListenerColorSelect(ButtonColoringSelectColor button)
    {
        selectedColor = button.GetColor();
        // There is no picture until the first update has made one; it then takes the colour from
        // selectedColor.
        panelEventColoring.GetMainPicture()?.SetColot(selectedColor);
    }

    void ListenerPictureActionFill()
    {
        // Right answers leave the list below, so this finds only those that have just become
        // right. The colour is read back from pixels of 8 bits a part, and a pot's colour must
        // still be equal after that.
        var right = rightAnswerList.FindAll(one => coloringPicture.GetColor(one.x, one.y) == one.color);
        // Pouring white on white changes nothing but is still reported, which is how a tap without
        // a paint gets here.
        if (selectedColor == Colour.White)
            panelEventColoring.PointAtColors();
        else if (right.Count == 0)
            Refusal.Show(coloringPicture.Node);
        foreach (var answer in right)
        {
            // The loop runs over the list that FindAll made, so removing from the other one is
            // allowed.
            rightAnswerList.Remove(answer);
            rightAnswerAddPointsStarMoveFrom.Position = coloringPicture.GetPosition(answer.x, answer.y);
            AddPoints(Numbers.AreaPoints, rightAnswerAddPointsStarMoveFrom, 0);
            ManagerMusic.Play(MusicType.magic_sound_3);
        }
        // Wrongly coloured areas don't hold the game up: with three areas right and two wrong,
        // none is white and the next picture comes.
        if (rightAnswerList.TrueForAll(answer => coloringPicture.GetColor(answer.x, answer.y) != Colour.White))
            state = State.CreateImage;
    }

    /// <summary>First the pot, then the area.</summary>
    protected override Vector3? GetHint()
    {
        // If the chosen paint is still needed, the hint is an area for it, even one now wrongly
        // coloured, as IfCanFill lets that be painted over. Otherwise it is the pot for the first
        // answer left, and null when none is left.
        if (rightAnswerList.Find(answer => answer.color == selectedColor) is { } area)
            return coloringPicture.GetPosition(area.x, area.y);
        return rightAnswerList is [var first, ..] ? panelEventColoring.GetButton(first.color)?.Node.Position : null;
    }

    protected override void GameFinishedActionInherit() => DestroyOnce(panelEventColoring);
    protected override void DestroyInherit() => DestroyOnce(panelEventColoring);
}
