/*
 * Turns a tap into two events, one plain and one that carries the sku and the button, for
 * listeners that serve several buttons. A tap comes in through OnClick, which subclasses may
 * extend, and goes on to SimulateClickAction. The hint of a hand lives in clickTrain, and its
 * presence is what train mode means.
 */
using KAVRO.Pet;

namespace KAVRO.MiniGames.SpellFight.Hud;

/// <summary>A button of the older display. A hand may show that it wants to be tapped.</summary>
public class HudButton : Component, IWidgetClick
{
    const int UiLayer = 5;

    static readonly Vector3 worldHandScale = new(120, 120, 1);

    ClickTrain? clickTrain;
    string sku = "";

    public event Action? OnClickAction;
    public event Action<string, HudButton>? OnClickAction2;

    public void SetSku(string value) => sku = value;
    public virtual void OnClick() => SimulateClickAction();

    /// <summary>
    /// Code that calls this directly skips what an override of OnClick adds, such as the click
    /// sound.
    /// </summary>
    public void SimulateClickAction()
    {
        OnClickAction?.Invoke();
        OnClickAction2?.Invoke(sku, this);
    }

    public bool IfTrainMode() => clickTrain != null;

    public void ActivateTrainMode(bool useUiHand, Vector3 position)
    {
        clickTrain = ObjectReferences.trainingManager?.CreateClickTrain(useUiHand, Node, position, important: false);
        // Only a hand in the world needs the turning, scaling and layer below; without a training
        // manager there is no hand at all and train mode stays off.
        if (useUiHand || clickTrain?.GetHand() is not { } hand)
            return;
        hand.LocalRotation = Quaternion.Identity;
        hand.LocalScale = worldHandScale;
        hand.Object.SetLayerBelow(UiLayer);
    }

    public void DeactivateTrainMode(bool animated)
    {
        clickTrain?.Destroy(animated);
        clickTrain = null;
    }
}
