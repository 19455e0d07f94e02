/*
 * Runs the sponsor card from opening to closing around one timer, watched. Enabling picks a
 * sponsor and starts the timer; each update reads it to draw the countdown, give thanks at zero
 * and close the card a little later. The close button ends in the same Disable, where the timer
 * decides whether the break counts as watched. The listener hears that only after the fade.
 */
namespace KAVRO.Services;

/// <summary>A friendly card that asks for five seconds. Whoever stays to the end has earned what was promised.</summary>
public sealed partial class PanelSponsorBreak : PanelBase
{
    const float WatchSeconds = 5;
    const float ThanksSeconds = 1.2f;

    /// <summary>What it takes of the high screen.</summary>
    const float Height = 1385;

    [Set] UiRect board;
    [Set] UiRect rays;
    [Set] UiRect thing;
    [Set] UiRect done;
    [Set] UiImage clock;
    [Set] UiImage picture;
    [Set] UiText textLeft;
    [Set] UiText textName;
    [Set] UiText textWords;
    [Set] UiText textPromise;
    [Set] ButtonControllerScalable buttonClose;
    readonly KAVRO_Timer watched = new();

    /// <summary>True when it was watched to the end. Comes once, as the card goes.</summary>
    public event Action<bool>? OnFinishAction;

    /// <summary>
    /// Closing early still brings an answer, with false; closing during the thanks brings true.
    /// </summary>
    protected override void InitializeInherit() => buttonClose.OnClickAction += _ => Disable();

    protected override void EnableInherit()
    {
        var (name, words, sign) = Chance.Of(sponsors);
        (textName.Text, textWords.Text, picture.Sprite) = (name.Localize(), words.Localize(), sign);
        board.Parent!.StandUpright(Height);
        board.LocalScale = new(0.5f);
        board.Object.GetOrAdd<ModifierScaleChangeTime>().Activate(Vector3.One, 0.2f);
        Get<Animator>()!.Trigger("ActionShow");
        done.Object.Active = false;
        watched.Wait(WatchSeconds);
        ManagerMusic.Play(MusicType.WindowOpen);
    }

    protected override void UpdateInherit()
    {
        rays.LocalRotation *= Turn.Euler(0, 0, -20 * Clock.Delta);
        // The remainder is taken as a double before the cast, so a long session doesn't make the
        // swing coarse. One swing lasts about 1.85 seconds.
        var beat = MathF.Sin((float)(Clock.Now * 3.4 % MathF.Tau));
        thing.LocalEuler = new(0, 0, beat * 5);
        thing.LocalScale = new(1 + beat * 0.03f, 1 - beat * 0.03f, 1);
        var left = watched.GetLeftTime();
        clock.FillAmount = 1 - (float)left / WatchSeconds;
        // Rounded up, so 4.2 shows 5 and 0.3 shows 1; a zero is never shown.
        if (left > 0)
            textLeft.Text = $"{Math.Ceiling(left)}";
        else if (textLeft.Text != "")
        {
            // The empty text also marks the thanks as given, so later frames skip this branch.
            textLeft.Text = "";
            done.Object.Active = true;
            textPromise.Text = "Thank you!".Localize();
            textPromise.Object.GetOrAdd<ModifierScaleAttractAttention>().Activate(4);
            ManagerMusic.Play(MusicType.magic_sound_1);
        }
        // The time left runs on below zero: the card closes itself about 6.2 seconds after
        // opening.
        if (left >= -ThanksSeconds)
            return;
        LateClicks.AwaitRest();
        Disable();
    }

    protected override DisableRules DisableInherit()
    {
        // Read before the fade, so that a card closed at 4.9 seconds doesn't become watched while
        // it fades.
        var isWatched = watched.IfReady();
        board.Object.GetOrAdd<ModifierScaleChangeTime>().Activate(new(0.01f), 0.15f);
        Get<Animator>()!.Trigger("ActionHide");
        return new()
        {
            delayTime = UiBackdrop.FadeOutSeconds,
            callback = () =>
            {
                // The card goes first, then the listener is told.
                Object.Active = false;
                Destroy();
                OnFinishAction?.Invoke(isWatched);
            },
        };
    }
}
