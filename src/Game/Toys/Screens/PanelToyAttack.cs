/*
 * Runs the step before a fight as a small state machine: SetState hides the old cells and buttons,
 * then offers the fight, opens the line-up or hands the chosen toys to OnActionToysSelected. The
 * cards and slots live in managerToys and are read from there anew, so the line-up has no second
 * copy here. Taps on cards go through AddSelectedToyTry, which ends in UpdateLineUp to mark the
 * next free place, refresh the start button and move the tutorial hands. The tutorial is chosen
 * when a fight is offered and lasts until the panel is hidden or enabled again.
 */
using KAVRO.Pet;
using KAVRO.Quests;
using KAVRO.Services;
using CardState = KAVRO.Toys.ControllerToySelect.State;
using SlotState = KAVRO.Toys.ControllerToySlot.State;

namespace KAVRO.Toys;

/// <summary>In a room that monsters hold: offers the fight, and lets the player line the toys up for it.</summary>
public sealed partial class PanelToyAttack : PanelBase
{
    public enum State { None, Hidden, AttackButtonShow, SelectToys, Start }

    public enum TutorialType { None, Disabled, FirstFight, Default }

    /// <summary>Who stands where.</summary>
    public sealed record ToySelected(SettingsToys.FightSlot fightSlot, SettingsToys.ToyIndex toyIndex);

    const float CountersSeconds = 0.3f;

    /// <summary>Farther aside the neighbouring room would be seen.</summary>
    const float MostAside = 0.64f;

    /// <summary>Of the room while the toys are chosen: the pet stands between the two lists.</summary>
    static readonly CameraFraming.Crop choice = new(0.86f, new(-0.55f, -0.09f));

    SettingsToys settingsToys;
    SettingsItems settingsItems;
    ManagerToys managerToys;
    State state;
    TRoom tRoom;
    /// <summary>
    /// The room of the last lost fight; null after a win, and for a guest.
    /// </summary>
    TRoom? lostRoom;
    TutorialType tutorialType;
    ControllerHandHelperUi? handTutorialButtonAttack;
    ControllerHandHelperUi? handTutorialButtonStart;

    /// <summary>With the room, the enemies and the friends.</summary>
    public event Action<TRoom, ToySelected[], ToySelected[]>? OnActionToysSelected;
    public event Action<TAnalyticsOpenPlace>? OnActionGemsMore;
    public event Action<TAnalyticsOpenPlace>? OnActionCoinsMore;
    public event Action<SettingsToys.ToyIndex>? OnActionToyInfo;
    public event Action<State>? OnActionStateChanged;

    RoomType Room => TRoomExtensions.Parse(tRoom);
    List<ControllerToySelect> FriendCards => managerToys.GetToysSelectList(TToyTeam.Friends);
    List<ControllerToySlot> FriendSlots => managerToys.GetToysSlotsList(TToyTeam.Friends);
    /// <summary>
    /// Builds a new list on each read, so slots may be destroyed while looping over it.
    /// </summary>
    List<ControllerToySlot> AllSlots => [.. FriendSlots, .. managerToys.GetToysSlotsList(TToyTeam.Enemies)];

    protected override void InitializeInherit()
    {
        settingsToys = GetSelector().GetSettings<SettingsToys>();
        settingsItems = GetSelector().GetSettings<SettingsItems>();
        managerToys = GetSelector().GetManager<ManagerToys>();
        foreach (var counter in (ButtonItem[])[buttonCoins, buttonGems])
        {
            counter.ActivateAutoUpdate(settingsItems, GetSelector().GetManager<ManagerEffects>(), this);
            // The counters start at zero size and don't follow the purse until ShowCounters turns
            // that on.
            counter.DisableAutoUpdateActivated();
        }
        counters.Node.LocalScale = Vector3.Zero;
        blocker.Object.Active = false;

        OnClick(buttonAttack, State.AttackButtonShow, () => SetState(State.SelectToys, tRoom));
        OnClick(buttonLeftRoom, State.AttackButtonShow, () => GoTo(RoomSettings.GetRoomPrev(Room)));
        OnClick(buttonRightRoom, State.AttackButtonShow, () => GoTo(RoomSettings.GetRoomNext(Room)));
        OnClick(buttonClose, State.SelectToys, () => SetState(State.AttackButtonShow, tRoom));
        OnClick(buttonStart, State.SelectToys, ListenerStart);
        OnCounterClick(buttonGems, () => OnActionGemsMore?.Invoke(TAnalyticsOpenPlace.PanelToyAttack_Button_Gems1));
        OnCounterClick(buttonCoins, () => OnActionCoinsMore?.Invoke(TAnalyticsOpenPlace.PanelToyAttack_Button_Coins1));
    }

    /// <summary>
    /// The state is compared at the tap, not when the handler is added, so one subscription made at
    /// initialization serves for the panel's life and a tap in another state does nothing.
    /// </summary>
    void OnClick(ButtonController button, State only, Action action) => button.OnClickAction += _ =>
    {
        if (state == only)
            action();
    };

    void OnCounterClick(ButtonController counter, Action action) => counter.OnClickAction += _ =>
    {
        if (HasCounters)
            action();
    };

    protected override void EnableInherit()
    {
        // Forgets the tutorial of the last visit; the next offer of a fight chooses afresh.
        EndTutorial();
        buttonCoins.UpdateViewItems(settingsItems);
        buttonGems.UpdateViewItems(settingsItems);
    }

    static void GoTo(RoomType room) => ObjectReferences.mainCameraController?.RoomChange(room);

    void ListenerStart()
    {
        // One placed toy is enough, except in the first fight, where each place must be filled.
        // With two of three places taken, a Default tutorial starts the fight, while FirstFight
        // makes the cards still available draw attention instead.
        if (IfToySelected() && !(tutorialType == TutorialType.FirstFight && HasEmptySlots()))
            SetState(State.Start, tRoom);
        else
            foreach (var card in FriendCards.Where(card => card.GetState() == CardState.Available))
                card.AttractAttention();
    }

    // --- states

    static bool IsGuest => PermissionsSystem.GetInstance().IfGuest();

    /// <summary>A guest is offered steps for gems before the line-up too, and must see what he has.</summary>
    bool HasCounters => state == State.SelectToys || state == State.AttackButtonShow && IsGuest;

    public State GetState() => state;

    /// <summary>After a defeat the offer of the next fight in that room tells how to do better.</summary>
    public void SetOutcome(TRoom tRoom, bool isWon) => lostRoom = isWon || IsGuest ? null : tRoom;

    /// <summary>
    /// The single way from one state to another. The order matters: the fields are set before
    /// anything reads them, old cells are put away before new ones are made, and
    /// OnActionStateChanged comes last, when the buttons, rest and notes already fit the new state.
    /// </summary>
    public void SetState(State state, TRoom tRoom)
    {
        var isSelecting = state == State.SelectToys;
        // The framing begins only on entering the selection, so a repeated SelectToys doesn't
        // begin it twice; any other state ends it.
        if (isSelecting && this.state != State.SelectToys)
            Framing.Begin(this, IsGuest ? HostInTheMiddle : () => choice);
        else if (!isSelecting)
            Framing.End(this);
        this.state = state;
        this.tRoom = tRoom;
        blocker.Object.Active = isSelecting;
        ShowCounters(HasCounters);
        ShowButton(buttonStart, isSelecting);
        ShowButton(buttonClose, isSelecting);
        ShowButton(buttonAttack, state == State.AttackButtonShow);
        // Both ways out are hidden first; only ShowWays, reached through OfferFight or a change in
        // rest, may bring them back.
        ShowButton(buttonLeftRoom, false);
        ShowButton(buttonRightRoom, false);
        handTutorialButtonAttack?.Deactivate();
        handTutorialButtonStart?.Deactivate();
        PutCellsAway();
        switch (state)
        {
            case State.Hidden:
                EndTutorial();
                break;
            case State.AttackButtonShow:
                OfferFight();
                break;
            case State.SelectToys:
                OpenSelection();
                break;
            case State.Start:
                // The slots have only been deactivated by now, not destroyed, and the line-up is
                // read from them here. Destroying them earlier would leave both lists empty.
                OnActionToysSelected?.Invoke(
                    tRoom, GetToysSelectedList(TToyTeam.Enemies), GetToysSelectedList(TToyTeam.Friends));
                break;
        }
        // Follows the switch because it reads the new state, and may call ShowWays again if the
        // rest has changed since the last check.
        UpdateRest();
        ShowDefeatNote();
        OnActionStateChanged?.Invoke(state);
    }

    static CameraFraming Framing => InHome.Camera.Framing;

    /// <summary>Where he welcomes the player, or at the side, where he has watched a fight.</summary>
    static CameraFraming.Crop HostInTheMiddle()
    {
        // The sideways shift is scaled by the zoom of the crop: an aside of 0.5 gives 0.86 * 0.5 =
        // 0.43. The height and zoom of the usual choice are kept.
        var aside = Framing.Aside(InHome.Pet.Node.Position, 0, MostAside).Shift.X;
        return choice with { Shift = choice.Shift with { X = choice.Zoom * aside } };
    }

    void ShowCounters(bool isShown)
    {
        counters.Activate(isShown ? Vector3.One : Vector3.Zero, CountersSeconds);
        foreach (var counter in (ButtonItem[])[buttonCoins, buttonGems])
        {
            // Brings the amounts up to date at once, whether or not the counter goes on following
            // them.
            counter.UpdateViewItems(settingsItems);
            if (isShown)
                counter.EnableAutoUpdateActivated();
            else
                counter.DisableAutoUpdateActivated();
        }
    }

    /// <summary>They are still there while they shrink.</summary>
    void PutCellsAway()
    {
        panelTeamFriends.DeactivateCharacterSelectState();
        panelTeamEnemies.DeactivateCharacterSelectState();
        foreach (var card in managerToys.GetControllerToySelectAll())
            card.Deactivate();
        foreach (var slot in AllSlots)
            slot.Deactivate();
    }

    void OfferFight()
    {
        // A tutorial already chosen is kept, so going back from the selection to the offer doesn't
        // restart it.
        if (tutorialType == TutorialType.None)
            ChooseTutorial();
        ShowWays();
    }

    /// <summary>A hand insists on the fight only while one can be fought.</summary>
    void ShowWays()
    {
        // A shortest rest of zero means a toy is ready. While all rest, the hand goes and the
        // player may leave even in a tutorial.
        var isLed = tutorialType != TutorialType.None && settingsToys.GetShortestRest() == 0;
        if (isLed)
            ShowHand(handTutorialButtonAttack, AttackHandScale);
        else
            handTutorialButtonAttack?.Deactivate();
        var canLeave = !isLed && !IsGuest;
        // Bathroom has no button to the left and Nursery none to the right, as these are the ends
        // of the row of rooms. A guest gets neither, and neither does a player led by the hand.
        ShowButton(buttonLeftRoom, canLeave && tRoom != TRoom.Bathroom);
        ShowButton(buttonRightRoom, canLeave && tRoom != TRoom.Nursery);
    }

    // --- the hands

    /// <summary>Whoever lines his toys up for the first time sees how, also without a task.</summary>
    bool IsLineUpLed => tutorialType != TutorialType.None || !settingsToys.IfEverFought();

    void ChooseTutorial()
    {
        // A newcomer comes before a running task, so the stricter FirstFight wins when both apply.
        // If neither does, the type stays None and no hands are made here.
        if (GetSelector().GetSettings<SettingsLevel>().IfNewcomer())
            tutorialType = TutorialType.FirstFight;
        else if (ManagerQuests.Running?.GetQuestFirstActivate(TQuest.ToyFightRoom, tRoom) != null)
            tutorialType = TutorialType.Default;
        else
            return;
        CreateHands();
    }

    /// <summary>
    /// Hands are destroyed and also set to null, so later calls through ?. do nothing until
    /// CreateHands runs again.
    /// </summary>
    void EndTutorial()
    {
        tutorialType = TutorialType.None;
        handTutorialButtonAttack?.Destroy();
        handTutorialButtonStart?.Destroy();
        handTutorialButtonAttack = null;
        handTutorialButtonStart = null;
    }

    static void ShowHand(ControllerHandHelperUi? hand, float scale)
    {
        hand?.Activate(true, ToyHands.ShowSpeed);
        hand?.SetScale(new(scale));
    }

    /// <summary>At the first toy that could take a free place; at the start once there is none.</summary>
    void UpdateHands()
    {
        if (!IsLineUpLed)
            return;
        CreateHands();
        // Null means there is nobody left to point at: either the places are full, or the toys not
        // yet placed are all resting. The start button then gets the hand, provided at least one
        // toy is placed.
        var next = HasEmptySlots() ? FriendCards.Find(card => card.GetState() != CardState.SelectedFriend && !card.IfLocked()) : null;
        foreach (var card in FriendCards)
            if (card != next)
                card.DeactivateTraining();
        next?.ActivateTraining();
        // The list glides only after the first toy is placed, so it stays still when the selection
        // opens.
        if (next != null && IfToySelected())
            panelTeamFriends.Scroll.GlideTo(next.Rect);
        if (IfToySelected() && next == null)
            ShowHand(handTutorialButtonStart, StartHandScale);
        else
            handTutorialButtonStart?.Deactivate();
    }

    // --- the line-up

    void OpenSelection()
    {
        GoTo(Room);
        // those of a selection that was closed a moment ago
        foreach (var card in managerToys.GetControllerToySelectAll())
            card.Destroy();
        foreach (var slot in AllSlots)
            slot.Destroy();

        List<ControllerToySelect> friends =
            [.. settingsToys.GetToys(TToyTeam.Friends, SettingsToys.ToyContainerSearchMode.Equal).Select(CreateFriendCard)];
        List<ControllerToySelect> enemies = [.. settingsToys.GetEnemiesInRoom(Room).Select(CreateEnemyCard)];
        ControllerToySelect.LineUp(friends, panelTeamFriends, "Friend");
        ControllerToySelect.LineUp(enemies, panelTeamEnemies, "Enemy");

        var friendPlaces = settingsToys.GetFightSlots(TToyTeam.Friends, tRoom).slots;
        var enemyPlaces = settingsToys.GetFightSlots(TToyTeam.Enemies, tRoom).slots;
        // Zip stops at the shorter list: three places and two enemies give two filled slots, and
        // the third place gets none.
        foreach (var (place, card) in enemyPlaces.Zip(enemies))
            Fill(CreateSlot(TToyTeam.Enemies, place), card, CardState.SelectedEnemy);
        // A guest gets no more places than there are enemies: five friends against two enemies
        // leave two. Otherwise the number of toys is the limit, so no place is made that couldn't
        // be filled.
        var most = IsGuest ? Math.Min(friends.Count, enemies.Count) : friends.Count;
        foreach (var place in friendPlaces.Take(most))
            CreateSlot(TToyTeam.Friends, place);
        UpdateLineUp();
    }

    ControllerToySelect CreateFriendCard(SettingsToys.Toy toy)
    {
        var card = managerToys.CreateCard(toy, panelTeamFriends, ControllerToySelect.Side.Right);
        // A resting toy is Available too; its rest is a separate lock, which is why both the tap
        // and the hand ask IfLocked besides the state.
        card.SetState(CardState.Available);
        if (tutorialType == TutorialType.FirstFight)
            card.HideInfoButton();
        card.OnActionSelect += _ =>
        {
            // Cards outlive the selection while they shrink, so a late tap must be checked against
            // the state.
            if (state == State.SelectToys && !card.IfLocked())
                AddSelectedToyTry(card);
        };
        card.OnActionInfo += _ =>
        {
            if (state == State.SelectToys)
                OnActionToyInfo?.Invoke(toy.toyIndex);
        };
        card.OnActionLockReset += ListenerLockReset;
        return card;
    }

    ControllerToySelect CreateEnemyCard(SettingsToys.Toy toy)
    {
        var card = managerToys.CreateCard(toy, panelTeamEnemies, ControllerToySelect.Side.Left);
        // Enemies get no select handler: they are placed by the game and can't be moved by a tap.
        card.SetState(CardState.AvailableHighlighted);
        card.HideInfoButton();
        return card;
    }

    ControllerToySlot CreateSlot(TToyTeam team, SettingsToys.FightSlot place)
    {
        var slot = managerToys.CreateControllerToySlot(team, SlotPosition(team, place), slots);
        slot.SetFightSlot(place);
        slot.Activate();
        return slot;
    }

    void ListenerLockReset(ControllerToySelect card, int price)
    {
        if (state != State.SelectToys)
            return;
        // Once the rest is paid off the toy may be the next to point at. If the payment fails, the
        // player is sent to get coins.
        if (card.PayOffRest(price, settingsItems, settingsToys))
            UpdateHands();
        else
            OnActionCoinsMore?.Invoke(TAnalyticsOpenPlace.PanelToyAttack_NotEnough_LockReset);
    }

    /// <summary>Puts the toy on the next free place, or on the last when all are taken; or takes it out again.</summary>
    public void AddSelectedToyTry(ControllerToySelect card)
    {
        // A snapshot of the friends' slots, in the order they are filled. Enemy cards, and a panel
        // without slots, are turned away before places[^1] is read.
        var places = FriendSlots;
        if (card.GetTToyTeam() != TToyTeam.Friends || places.Count == 0)
            return;
        if (card.GetState() == CardState.SelectedFriend)
        {
            card.SetState(CardState.Available);
            // Taking out the toy of the middle place leaves a gap there; UpdateLineUp then marks
            // that gap as the first free one, so the next toy goes into it and the others stay
            // where they are.
            var slot = places.Find(slot => slot.GetControllerToySelect() == card) ?? places[^1];
            slot.ResetIcon();
            slot.ResetControllerToySelect();
            slot.SetState(SlotState.Available);
        }
        else if (card.GetState() == CardState.Available)
        {
            // With A, B and C on three places, choosing D finds no slot marked SelectingFor and
            // falls back to the last: C becomes Available again and D takes its place. The old
            // card must be released before Fill overwrites the slot's link to it.
            var slot = places.Find(slot => slot.GetState() == SlotState.SelectingFor) ?? places[^1];
            slot.GetControllerToySelect()?.SetState(CardState.Available);
            Fill(slot, card, CardState.SelectedFriend);
        }
        UpdateLineUp();
    }

    /// <summary>
    /// Card and slot change together: a slot is Selected exactly when it holds a card, which is
    /// what the counting and the reading of the line-up rely on.
    /// </summary>
    static void Fill(ControllerToySlot slot, ControllerToySelect card, CardState cardState)
    {
        card.SetState(cardState);
        slot.SetIcon(card.GetIcon());
        slot.SetControllerToySelect(card);
        slot.SetState(SlotState.Selected);
    }

    void UpdateLineUp()
    {
        // Keeps the rule that at most one slot is SelectingFor, namely the first that isn't
        // filled. Run it after each change to the slots, since AddSelectedToyTry looks for that
        // mark.
        var free = FriendSlots.FindAll(slot => slot.GetState() != SlotState.Selected);
        for (var i = 0; i < free.Count; i++)
            free[i].SetState(i == 0 ? SlotState.SelectingFor : SlotState.Available);
        ShowReady(IfToySelected());
        UpdateHands();
    }

    public bool IfToySelected() => FriendSlots.Exists(slot => slot.GetState() == SlotState.Selected);
    public bool HasEmptySlots() => FriendSlots.Exists(slot => slot.GetState() != SlotState.Selected);

    /// <summary>
    /// Slots without a card are skipped, so the result may be shorter than the number of places, or
    /// empty. It keeps the order of the slots and works for either team.
    /// </summary>
    public ToySelected[] GetToysSelectedList(TToyTeam tToyTeam) =>
    [
        .. from slot in managerToys.GetToysSlotsList(tToyTeam)
        let card = slot.GetControllerToySelect()
        where card != null
        select new ToySelected(slot.GetFightSlot(), card.GetToyIndex()),
    ];

    /// <summary>After the toy has changed its things.</summary>
    public void UpdateToyIcon(SettingsToys.ToyIndex toyIndex)
    {
        // Does nothing if the toy has no card at the moment or is no longer known to the settings.
        if (FriendCards.Find(card => card.GetToyIndex().Equals(toyIndex)) is not { } card
            || settingsToys.GetToy(toyIndex) is not { } toy)
            return;
        // The card comes first, because the slot copies its icon from the card.
        managerToys.UpdateToyIcon(toy, card);
        FriendSlots.Find(slot => slot.GetControllerToySelect() == card)?.SetIcon(card.GetIcon());
    }
}
