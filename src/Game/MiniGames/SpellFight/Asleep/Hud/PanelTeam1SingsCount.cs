/*
 * Shows team 1's sign count on a drawer handle and slides the drawer in and out along X.
 * SignsPanel pushes each new count into SetValue; the button, ShowSpellsForSale and
 * HideSpellsForSale all end in Slide, which also turns the button's arrow. PointsAlarm only sets a
 * counter, and OnFrame then works it off by blinking the number. Initialize must run before the
 * button does anything.
 */
namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>The player's signs, on the handle of the drawer that the offers lie in.</summary>
public sealed class PanelTeam1SingsCount : Panel
{
    const float OpenX = 170;
    const float ClosedX = 380;
    const float GoneX = 490;
    const float DigitWidth = 13;
    const float SignGap = 20;
    const float AlarmSeconds = 0.2f;
    const int AlarmChanges = 6;

    static readonly Colour red = new(1, 0, 0);

    readonly KAVRO_Timer pointsAlarmTimer = new();
    [Set] UiText team1CountLable;
    [Set] UiRect team1Sign;
    [Set] UiRect shelf;
    [Set] ButtonHudScaleController buttonShowSpellsForSale;
    Colour colour = Colour.White;
    int alarmChangesLeft;
    bool isShownSpellsForSale;
    bool isShownSpellsForSaleButtonEnable;
    bool isHiding;

    public static PanelTeam1SingsCount Build()
    {
        var panel = new PanelTeam1SingsCount();
        _ = new UiRect(nameof(PanelTeam1SingsCount), ClosedX, 200, 0, 0)
        {
            panel,
            new UiRect("Handle", -410, 90, 160, 170) { new UiImage(Plates.Plate(Palette.Violet), takesTaps: true) },
            new UiRect("Drawer", -250, 240, 240, 490) { new UiImage(Plates.Plate(Palette.Plate), takesTaps: true) },
            Widgets.Button(panel.buttonShowSpellsForSale = new(), "buttonShowSpellsForSale", -428, 118, 76, new(HudIcons.Open)),
            new UiRect("Count", -396, 50, 0, 0)
            {
                (panel.team1Sign = new UiSign(Signs.Star, 0, 0, 30)),
                new UiRect(panel.team1CountLable = new("", 24) { Align = Align.Right }, 0, 0, 80, 40).PivotAt(1, 0.5f),
            },
            (panel.shelf = new("Shelf", -202, -55, 0, 0)),
        };
        return panel;
    }

    protected override void InitializeInherit()
    {
        SetValue(0);
        isShownSpellsForSaleButtonEnable = true;
        buttonShowSpellsForSale.OnClickAction += ListenerToggle;
        // Runs at the end of every slide, but switches the object off only once HidePanel has set
        // isHiding, which then stays set.
        this.GetMoveTo3D().OnMovingStop += _ => Object.Active = !isHiding;
    }

    /// <summary>Where the cards of offers can be put.</summary>
    public UiRect GetShelf() => shelf;

    public void SetValue(int value)
    {
        team1CountLable.Text = $"{value}";
        // The label is right-aligned and grows to the left, so the star moves with its length: "7"
        // puts it at -33, "12" at -46. A minus sign counts as a digit.
        team1Sign.LocalPosition = new(-DigitWidth * team1CountLable.Text.Length - SignGap, 0, 0);
    }

    /// <summary>
    /// Kept in a field as well, so that the alarm can return to it after red.
    /// </summary>
    public void SetColor(Colour value) => team1CountLable.Colour = colour = value;

    // --- the drawer

    public bool IfShownSpellsForSale() => isShownSpellsForSale;
    public void ShownSpellsForSaleButtonEnable(bool value) => isShownSpellsForSaleButtonEnable = value;
    public void ShowSpellsForSale() => Slide(isOpen: true);
    public void HideSpellsForSale() => Slide(isOpen: false);

    public void HidePanel()
    {
        isHiding = true;
        this.SlideToX(GoneX, CommonSettings.moveSpeedBattleScenePanelSpellsForSale);
    }

    void ListenerToggle()
    {
        // Holds back only taps on the button; ShowSpellsForSale and HideSpellsForSale work
        // regardless.
        if (isShownSpellsForSaleButtonEnable)
            Slide(!isShownSpellsForSale);
    }

    void Slide(bool isOpen)
    {
        isShownSpellsForSale = isOpen;
        buttonShowSpellsForSale.Node.LocalEuler = new(0, 0, isOpen ? 180 : 0);
        this.SlideToX(isOpen ? OpenX : ClosedX, CommonSettings.moveSpeedBattleScenePanelSpellsForSale);
    }

    // --- too few

    public void PointsAlarm()
    {
        alarmChangesLeft = AlarmChanges;
        // Makes the timer ready, so the first blink doesn't wait out an earlier interval.
        pointsAlarmTimer.Complete();
    }

    protected override void OnFrame()
    {
        if (alarmChangesLeft == 0 || !pointsAlarmTimer.IfReady())
            return;
        pointsAlarmTimer.Wait(AlarmSeconds);
        // Even counts give red and odd ones the normal colour: 6 is red, 5 normal, and so on to 1,
        // normal. AlarmChanges must stay even, or the number would start normal after a call.
        team1CountLable.Colour = alarmChangesLeft-- % 2 == 0 ? red : colour;
    }
}
