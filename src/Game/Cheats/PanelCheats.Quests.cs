/*
 * Adds and finishes quests by tapping. BuildQuests must run before InitializeQuests, which hooks
 * the taps onto the buttons it made. The arrows move tQuestToAddIndex through questListToAdd, and
 * a tap on the picture between them gives that entry to AddQuest. UpdateViewQuests draws the
 * active quests on the completion buttons, and CompleteQuest turns a button's place in that row
 * back into a quest.
 */
using KAVRO.Events;
using KAVRO.Journey;
using KAVRO.Pet;
using KAVRO.Quests;
using KAVRO.Race;
using KAVRO.Toys;

namespace KAVRO.Cheats;

// any task at a tap, and done at another
partial class PanelCheats
{
    /// <summary>
    /// The arrows go through this list by index, so its order is the order they show. Kinds that
    /// need a detail carry it in a field of their own, such as tGame for Game.
    /// </summary>
    static readonly SettingsQuests.QuestValues[] questListToAdd =
    [
        new(TQuest.Food) { tFood = TFood.Apple },
        .. from kind in (TQuest[])[TQuest.Shower, TQuest.Toilet, TQuest.Sleep, TQuest.CustomizationBuy, TQuest.Wardrobe, TQuest.CleanTeeth,
            TQuest.PatACake, TQuest.PlayBall, TQuest.Tickle, TQuest.WheelOfFortune, TQuest.CoinsFall, TQuest.RateUs, TQuest.WatchAdv,
            TQuest.ToyInventorySelect, TQuest.ToyFightRoom] select new SettingsQuests.QuestValues(kind),
        .. from game in (TGame[])[TGame.Crushwick, TGame.Valorbout, TGame.Bramblit] select new SettingsQuests.QuestValues(TQuest.Game) { tGame = game },
        new(TQuest.Guests) { tGuests = TGuests.Default },
        new(TQuest.Online) { tOnline = TOnline.Run1 },
        new(TQuest.Online) { tOnline = TOnline.Run2 },
        new(TQuest.Journey) { tJourney = TJourney.Journey1 },
        .. from tEvent in (TEvent[])[TEvent.Balloons, TEvent.Hockey, TEvent.Memory, TEvent.Coloring, TEvent.Butterflies, TEvent.Guess, TEvent.Search]
            select new SettingsQuests.QuestValues(TQuest.Event) { tEvent = tEvent },
    ];

    [Set] ButtonControllerScalable buttonShowCheatsQuests;
    [Set] ButtonControllerScalable buttonAddQuestPrev;
    [Set] ButtonControllerScalable buttonAddQuestNext;
    [Set] ButtonDefault buttonAddQuestAdd;
    /// <summary>
    /// A button's index is the index of its quest in ActiveQuests, both when drawn and when tapped.
    /// </summary>
    [Set] ButtonDefault[] completeQuestButtonsList;
    [Set] UiRect cheatsContainerQuests;
    RepositoryQuests repositoryQuests;
    int tQuestToAddIndex;

    void InitializeQuests()
    {
        repositoryQuests = GetSelector().Repository<RepositoryQuests>();
        buttonShowCheatsQuests.OnClickAction += _ => ShowSubMenu(SubMenuType.Quests);
        foreach (var button in completeQuestButtonsList)
            button.OnClickAction += _ => CompleteQuest(button);
        buttonAddQuestPrev.OnClickAction += _ => ChooseQuest(-1);
        buttonAddQuestNext.OnClickAction += _ => ChooseQuest(1);
        // The index is read at the tap, not now, so the quest added is the one chosen last.
        buttonAddQuestAdd.OnClickAction += _ => AddQuest(questListToAdd[tQuestToAddIndex]);
        // A step of 0 keeps the index and only asks for the first picture.
        ChooseQuest(0);
    }

    /// <summary>Where there are no cards, it waits among the saved tasks until the player is at home.</summary>
    void AddQuest(SettingsQuests.QuestValues quest)
    {
        // The home gets a copy of the record, because the entry itself belongs to the shared
        // static list.
        if (ManagerQuests.Running is { } home && !PermissionsSystem.GetInstance().IfGuest())
            home.CreateQuestFromCheats(quest with { });
        else
            settingsQuests.SaveQuests([.. settingsQuests.GetSavedQuests(), quest]);
    }

    void ChooseQuest(int by)
    {
        // Adding the length keeps the remainder from going below 0: with 30 entries, -1 from 0
        // gives 29, and 1 from 29 gives 0.
        tQuestToAddIndex = (tQuestToAddIndex + by + questListToAdd.Length) % questListToAdd.Length;
        repositoryQuests.GetQuestBackground(this, questListToAdd[tQuestToAddIndex], buttonAddQuestAdd.SetSprite);
    }

    /// <summary>
    /// Looked up anew at each read; no panel, or no list from it, gives an empty array.
    /// </summary>
    static ControllerQuest[] ActiveQuests => World.Find<PanelQuests>()?.GetQuestsActivateAll() ?? [];

    void UpdateViewQuests()
    {
        var quests = ActiveQuests;
        for (var i = 0; i < completeQuestButtonsList.Length; i++)
        {
            completeQuestButtonsList[i].Object.Active = i < quests.Length;
            if (i < quests.Length)
                completeQuestButtonsList[i].SetSprite(quests[i].GetBackground());
        }
    }

    /// <summary>
    /// An unknown button has index -1 and a spare one lies past the last quest; both give null, and
    /// nothing is completed.
    /// </summary>
    public void CompleteQuest(ButtonController button) =>
        ActiveQuests.ElementAtOrDefault(Array.IndexOf(completeQuestButtonsList, button))?.Complete();

    void BuildQuests()
    {
        // The places come to -322, -107, 108 and 323: pictures 200 wide with gaps of 15, about
        // centred.
        completeQuestButtonsList = [.. Enumerable.Range(0, 4).Select(i => Picture($"buttonComplete{i + 1}", i * 215 - 322, 130))];
        _ = (cheatsContainerQuests = new UiRect("cheatsContainerQuests", 0, 620, 940, 560)
        {
            new UiImage(Plates.Board(Palette.Violet), takesTaps: true),
            new UiButton(buttonAddQuestPrev = new() { CountsEachClick = true }, -210, -130, 110, Palette.Pink, Signs.ArrowLeft),
            new UiButton(buttonAddQuestNext = new() { CountsEachClick = true }, 210, -130, 110, Palette.Go, Signs.ArrowRight),
        }.PivotAt(0.5f, 1));
        buttonAddQuestAdd = Picture(nameof(buttonAddQuestAdd), 0, -130);
        foreach (var button in completeQuestButtonsList.Append(buttonAddQuestAdd))
            cheatsContainerQuests.Add(button.Node);
        cheatsContainerQuests.Object.Active = false;

        static ButtonDefault Picture(string name, float x, float y)
        {
            var button = new ButtonDefault { image = new(null, takesTaps: true) };
            _ = new UiRect(button, x, y, 200, 200, name) { button.image };
            return button;
        }
    }
}
