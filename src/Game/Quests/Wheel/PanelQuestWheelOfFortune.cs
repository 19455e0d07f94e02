/*
 * Plays the wheel from sliding in to payout. EnableInherit brings the parts in and fills the
 * sectors with coins and up to two toy items; a pull on the rope then spins the wheel with a force
 * that grows with the pull. When the wheel stops, ListenerWheelStop looks up the prize by sector
 * index, pays it, celebrates and raises OnCompleteAction, on which ModuleQuestWheelOfFortune
 * closes. Until the rope is grabbed, a helper hand shows the pull, after HelpDelay or as soon as
 * the player taps elsewhere.
 */
using KAVRO.Customization;
using KAVRO.Services;
using KAVRO.Toys;

namespace KAVRO.Quests;

/// <summary>The wheel with its rope: pays the sector that stops under the pointer.</summary>
public sealed partial class PanelQuestWheelOfFortune : PanelBase
{
    const float SlideInSpeed = 800;
    const float SlideOutSpeed = 1200;
    const float SlideOutSeconds = 2.5f;
    const float HelpDelay = 4;
    const float HelpSpeed = 300;
    const float HelpShowSpeed = 1.5f;
    const float ForceOfPull = 80;
    const float EffectFrameSeconds = 0.03f;

    /// <summary>
    /// Position in the list is the sector index, so prizes have to be added in the order of the
    /// sectors.
    /// </summary>
    readonly List<ControllerUiBase> createdPrizes = [];
    RepositoryEffects repositoryEffects;
    KAVRO_Timer? activateHelperTimer;

    /// <summary>The prize has been paid.</summary>
    public event Action? OnCompleteAction;

    protected override void InitializeInherit()
    {
        var repository = GetSelector().Repository<RepositoryQuestWheelOfFortune>();
        // Registers the templates from which the Create calls further down make sectors and
        // effects, so this has to come before EnableInherit fills the wheel.
        AddControllerForCreate(repository.GetControllerWheelOfFortuneGold(), wheelOfFortune.Node, usePool: true);
        AddControllerForCreate(repository.GetControllerWheelOfFortuneSticker(), wheelOfFortune.Node, usePool: true);
        AddControllerForCreate(repository.GetControllerWheelOfFortuneToyInventory(), wheelOfFortune.Node, usePool: true);
        repositoryEffects = GetSelector().Repository<RepositoryEffects>();
        AddControllerForCreate(repositoryEffects.GetControllerEffectsUi(), Node, usePool: true);

        elsewhere.OnClickAction += _ => HelpNow();
        rope.OnDragStart += HelpDeactivate;
        rope.OnActivate += ListenerWheelActivate;
        wheelOfFortune.OnWheelStop += ListenerWheelStop;
        wheelOfFortune.OnPeg += Tick;
        // Each finished move starts the next showing, so the hand repeats the pull until
        // HelpDeactivate stops it.
        handHelp.GetMoveToUi().OnMovingFinishAction += _ => HelpActivate();
        handHelp.Deactivate();
        activateHelperTimer = new KAVRO_Timer().Wait(HelpDelay);
    }

    protected override void EnableInherit()
    {
        var pace = new MoveToBase.Settings { moveSpeed = SlideInSpeed };
        arrowMoveToUi.Activate(new(arrowPlace, 0), pace);
        standMoveToUi.Activate(Vector3.Zero, pace);
        wheelOfFortune.MoveToEnable(Vector2.Zero, pace);
        rope.MoveToEnable(new(RopeX, ControllerRope.RestY), pace);
        dimmer.Show();

        const int sectors = ControllerWheelOfFortune.Sectors;
        var firstItem = Chance.Int(sectors);
        var secondItem = Chance.Int(sectors);
        // Keeps the two item sectors apart: with six sectors, a double 5 becomes 5 and 0. This
        // needs at least two sectors.
        if (secondItem == firstItem)
            secondItem = (firstItem + 1) % sectors;
        for (var index = 0; index < sectors; index++)
        {
            // CreateItemSector gives null when there is no gift to offer, and the sector then pays
            // coins, so no place on the wheel stays empty.
            var sector = (index == firstItem || index == secondItem ? CreateItemSector() : null) ?? CreateCoinsSector();
            createdPrizes.Add(sector);
            PositionateController(sector, index);
        }
    }

    /// <summary>
    /// The upper bound of Chance.Int is exclusive, hence the + 1, which lets WheelCoinsMost itself
    /// come up.
    /// </summary>
    ControllerUiBase CreateCoinsSector() =>
        Create<ControllerWheelOfFortuneGold>().SetInfo(Chance.Int(Numbers.WheelCoinsLeast, Numbers.WheelCoinsMost + 1));

    ControllerUiBase? CreateItemSector()
    {
        var items = GetSelector().Repository<RepositoryManagerToysInventory>();
        if (GetSelector().GetSettings<SettingsToysInventory>().GetRandomGift(items) is not { } gift)
            return null;
        var background = GetSelector().Repository<RepositoryManagerToysInventoryUi>().GetBackground(gift.tToyInventorySlotType);
        return Create<ControllerWheelOfFortuneToyInventory>().SetInfo(
            items.GetIcon(gift.tToyInventory, gift.colorIndex), background, gift.tToyInventorySlotType, gift.tToyInventory, gift.colorIndex);
    }

    protected override DestroyRules? DestroyInherit()
    {
        var pace = new MoveToBase.Settings { moveSpeed = SlideOutSpeed };
        arrowMoveToUi.Activate(new(arrowPlace + away, 0), pace);
        // The stand rests at zero, so away is itself the target, while the arrow has to add its
        // own resting place.
        standMoveToUi.Activate(new(away, 0), pace);
        wheelOfFortune.MoveToDisable(away, pace);
        rope.MoveToDisable(new(RopeX, ControllerRope.AwayY), pace);
        dimmer.Hide();
        // Destruction waits for the slide: 1659 units at a speed of 1200 take about 1.4 seconds,
        // well within SlideOutSeconds.
        return new() { delayTime = SlideOutSeconds, callback = LateClicks.AwaitRest };
    }

    protected override void FixedUpdateInherit()
    {
        if (!KAVRO_Timer.IfRunOut(ref activateHelperTimer))
            return;
        HelpActivate();
    }

    void HelpNow()
    {
        // Nothing to do while the hand is already showing the pull, or when the rope can't be
        // dragged.
        if (handHelp.IfActive() || !rope.IfDragEnable())
            return;
        // Otherwise the timer would run out later and start the showing again in the middle of a
        // pull.
        activateHelperTimer = null;
        HelpActivate();
    }

    /// <summary>Shows one pull, and is called again when that has ended.</summary>
    void HelpActivate()
    {
        handHelp.Activate(clickType: false, HelpShowSpeed);
        handHelp.ActivateClickState();
        // Back to the top before each move, since the last one left the hand at helpTo.
        handHelp.Rect.AnchoredPosition = helpFrom;
        handHelp.GetMoveToUi().Activate(new(helpTo, 0), new() { moveSpeed = HelpSpeed });
    }

    void HelpDeactivate()
    {
        // The move is stopped as well as the hand hidden, because its finish would call
        // HelpActivate again. Clearing the timer covers a player who grabs the rope before any
        // help has appeared.
        handHelp.GetMoveToUi().Deactivate();
        handHelp.Deactivate();
        activateHelperTimer = null;
    }

    /// <summary>
    /// The square makes weak pulls much weaker: a power of 0.5 gives 20, a power of 1 gives 80.
    /// </summary>
    void ListenerWheelActivate(float power) => wheelOfFortune.ActivateSpin(ForceOfPull * power * power);

    void ListenerWheelStop()
    {
        var prize = createdPrizes[wheelOfFortune.GetSectorIndex()];
        switch (prize)
        {
            case ControllerWheelOfFortuneGold gold:
                GetSelector().GetSettings<SettingsItems>().AddItem(TItem.Coins, gold.GetMoneyCount());
                break;
            case ControllerWheelOfFortuneToyInventory item:
                GetSelector().GetSettings<SettingsToysInventory>()
                    .AddNewItem(item.GetTToyInventory(), item.GetTToyInventorySlotType(), item.GetColorIndex());
                break;
            case ControllerWheelOfFortuneSticker parts:
                GetSelector().GetSettings<SettingsSelectSticker>()
                    .AddPartsSticker(parts.GetItemType(), parts.GetTSticker(), parts.GetAddCount());
                break;
        }
        // The sector's own position fits as it is, because CreateEffect hangs the effect on the
        // wheel's node, where the sectors hang too.
        CreateEffect(prize.Rect.AnchoredPosition);
        Celebrate(prize);
        // Comes last, so listeners find the prize already added to the settings.
        OnCompleteAction?.Invoke();
    }

    void CreateEffect(Vector2 position)
    {
        ManagerMusic.Play(MusicType.magic_sound_1);
        Create<ControllerEffectsUi>()
            .EnableAnimation(repositoryEffects.GetEffectSprites(this, TSpriteAnimation.light_1), 0, -1, EffectFrameSeconds)
            .SetParent(wheelOfFortune.Node)
            .SetLocalScale(new(EffectScale))
            .SetLocalPosition(new(position, 0))
            .SetDestroyOnFinalSpriteShownAction(true)
            .SetColor(effectTint);
    }
}
