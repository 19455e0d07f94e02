/*
 * Unfolds a card over a runner and reveals its place and coins once the plate has opened. Enabling
 * hides the parts and starts the unfolding, so SetParameters and Celebrate must follow it, or the
 * cup and the gold frame they show would be hidden again. OnLate then keeps the card over its
 * runner.
 */
namespace KAVRO.Race.Running;

/// <summary>A card that unfolds over a runner, with its place and its coins.</summary>
public sealed partial class ControllerRewards : ControllerUiBase
{
    const float SubstrateChangeSpeed = 1.8f;

    static readonly Vector2 overRunner = new(0, 500);

    /// <summary>
    /// Ordered from first to third place; the better the place, the larger its number is drawn.
    /// </summary>
    static readonly (Colour Colour, float Scale)[] places =
    [
        (Colour.Hex("E97257"), 1.3f),
        (Colour.Hex("FD960D"), 1.1f),
        (Colour.Hex("FFCF6B"), 0.9f),
    ];

    [Set] ModifierScaleChange substrate;
    [Set] UiRect content;
    [Set] UiText place;
    [Set] UiText moneyAddCount;
    [Set] UiRect cupIcon;
    [Set] UiRect coinShower;
    [Set] UiRect confetti;
    [Set] UiRect ownFrame;
    /// <summary>
    /// Tells the two scale changes apart, since both end in the same event.
    /// </summary>
    bool substrateIncreasing;
    bool isCelebrating;
    ControllerCompetitionRunnerPlayer? player;
    UiRect canvasRectTransform;

    protected override void InitializeInherit() => substrate.OnChangeFinishedAction += _ => ListenerUnfolded();

    protected override void EnableInherit()
    {
        foreach (var part in (UiRect[])[content, cupIcon, coinShower, confetti, ownFrame])
            part.Object.Active = false;
        isCelebrating = false;
        substrateIncreasing = true;
        // Starts flat, grows to 1.3 of its height and then settles at 1, which gives the card a
        // small bounce.
        substrate.Node.LocalScale = new(1, 0, 1);
        substrate.Enable(new(1, 1.3f, 1), SubstrateChangeSpeed);
    }

    void ListenerUnfolded()
    {
        // The end of the settling arrives here too and must not start another change.
        if (!substrateIncreasing)
            return;
        substrateIncreasing = false;
        substrate.Enable(Vector3.One, SubstrateChangeSpeed);
        content.Object.Active = true;
        // Celebrate only notes the wish; the coins wait for the open card, so it has to be called
        // before the unfolding ends.
        coinShower.Object.Active = isCelebrating;
        if (isCelebrating)
            ManagerMusic.Play(MusicType.coin);
    }

    public void SetParameters(ControllerCompetitionRunnerPlayer runner, int placeNumber, int coins, UiRect canvas)
    {
        // Place 1 takes entry 0 and place 2 entry 1; any other number takes the last, so the index
        // stays within the table.
        var look = places[placeNumber is 1 or 2 ? placeNumber - 1 : 2];
        place.Text = $"{placeNumber}";
        place.Colour = look.Colour;
        place.Node.LocalScale = new(look.Scale);
        moneyAddCount.Text = $"{coins}";
        player = runner;
        canvasRectTransform = canvas;
        if (placeNumber == 1)
            ShowCupIcon();
    }

    public void ShowCupIcon() => cupIcon.Object.Active = true;

    /// <summary>For the player's own card: it is framed in gold, and coins will fly from it.</summary>
    public void Celebrate(bool isWinner)
    {
        isCelebrating = true;
        ownFrame.Object.Active = true;
        confetti.Object.Active = isWinner;
        if (isWinner)
            ManagerMusic.Play(MusicType.event_win);
    }

    protected override void OnLate()
    {
        if (IfPaused() || player == null)
            return;
        var feet = KAVRO_HelperUi.WorldPositionToCanvasPosition(canvasRectTransform, player.ShownPlace);
        Rect.AnchoredPosition = feet + overRunner;
    }
}
