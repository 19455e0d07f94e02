/*
 * Keeps the templates for cards, cloud, star, progress bar and hand, and loads the pictures of
 * tasks by path. Register puts the pictures under their paths as the assembly loads; later the Get
 * and UnLoad methods form the same paths from a task's values through GetQuestFilePath. Each load
 * by a loader is meant to be matched by an unload with the same loader and values.
 */
using System.Runtime.CompilerServices;
using KAVRO.Events;
using KAVRO.Pet.Ui;

namespace KAVRO.Quests;

/// <summary>Templates and pictures of the tasks.</summary>
[FullName("KAVRO.Mossgroves.Managers.Quests.RepositoryQuests")]
public sealed class RepositoryQuests : RepositoryBase
{
    /// <summary>
    /// The kind follows the folder, and for some kinds a detail: a wheel task gives
    /// Ui/Quests/WheelOfFortune, a food task has its food as one more step.
    /// </summary>
    const string BackgroundFolder = "Ui/Quests";
    const string WishIconFolder = "WishIcons";

    readonly ControllerQuest controllerQuest = Template.Of(ControllerQuest.Build);
    readonly ControllerWishCloud controllerWishCloud = Template.Of(ControllerWishCloud.Build);
    readonly ControllerQuestCompleteStar controllerQuestCompleteStar = Template.Of(ControllerQuestCompleteStar.Build);
    readonly ControllerQuestProgressBar controllerQuestProgressBar = Template.Of(ControllerQuestProgressBar.Build);

    /// <summary>It lies on the card, its wrist on the point that it is given.</summary>
    readonly ControllerHandHelperUi controllerHandHelperUi = Template.Of(() =>
    {
        var hand = ControllerHandHelperUi.Build();
        // Both pictures of the hand get the same point, so it doesn't jump when they change.
        hand.handNormal.Rect.AnchoredPosition = hand.handTap.Rect.AnchoredPosition = new(0, 150);
        return hand;
    });

    /// <summary>
    /// These getters hand out the shared template, to be registered with AddControllerForCreate; a
    /// change made to it would show in what is created from it.
    /// </summary>
    public ControllerQuest GetControllerQuest() => controllerQuest;
    public ControllerWishCloud GetControllerWishCloud() => controllerWishCloud;
    public ControllerQuestCompleteStar GetControllerQuestCompleteStar() => controllerQuestCompleteStar;
    public ControllerQuestProgressBar GetControllerQuestProgressBar() => controllerQuestProgressBar;
    public ControllerHandHelperUi GetControllerHandHelperUi() => controllerHandHelperUi;

    [ModuleInitializer]
    internal static void Register()
    {
        // Names has to cover each path that GetQuestFilePath can form, so a new kind or detail
        // needs its name there too.
        foreach (var name in Wishes.Names)
        {
            Register($"{BackgroundFolder}/{name}", () => Wishes.Card(name));
            Register($"{WishIconFolder}/{name}", () => Wishes.Picture(name));
        }

        // let go and loaded again it is the same picture, which the screen's device knows already
        static void Register(string path, Func<Sprite> make)
        {
            // The picture is made at the first load only, and the same one is given out from then
            // on.
            var sprite = new Lazy<Sprite>(make);
            Resources.Register(path, () => sprite.Value);
        }
    }

    /// <summary>The card's picture.</summary>
    public void GetQuestBackground(IResourcesLoader loader, SettingsQuests.QuestValues questValues, Action<Sprite?> dispatcher) =>
        LoadResAsync<Sprite>(loader, GetQuestFilePath(BackgroundFolder, questValues), false, (sprite, _) => dispatcher(sprite));

    /// <summary>
    /// The path is worked out anew from the values, so they must be those that were loaded with;
    /// PanelQuests keeps them in a local for this.
    /// </summary>
    public void UnLoadQuestBackground(IResourcesLoader loader, SettingsQuests.QuestValues questValues) =>
        UnLoadRes<Sprite>(loader, GetQuestFilePath(BackgroundFolder, questValues));

    /// <summary>The picture in the cloud; those of foods are small and grow there.</summary>
    public void GetWishIcon(IResourcesLoader loader, SettingsQuests.QuestValues questValues, Action<Sprite?> dispatcher) =>
        LoadResAsync<Sprite>(loader, GetQuestFilePath(WishIconFolder, questValues), false, (sprite, _) => dispatcher(sprite));

    /// <summary>
    /// The cloud's counterpart, called when it is destroyed, even if its picture hasn't come yet.
    /// </summary>
    public void UnLoadWishIcon(IResourcesLoader loader, SettingsQuests.QuestValues questValues) =>
        UnLoadRes<Sprite>(loader, GetQuestFilePath(WishIconFolder, questValues));

    /// <summary>On the road any event will do, so all share one picture.</summary>
    string GetQuestFilePath(string rootFolder, SettingsQuests.QuestValues quest) => $"{rootFolder}/{quest.tQuest}" + quest.tQuest switch
    {
        TQuest.Food => $"/{quest.tFood}",
        TQuest.Event => GetSelector().GetSettings<SettingsEvents>().IfViewRoadType() ? "/Default" : $"/{quest.tEvent}",
        TQuest.Game => $"/{quest.tGame}",
        TQuest.Online => $"/{quest.tOnline}",
        TQuest.Guests => $"/{quest.tGuests}",
        TQuest.Journey => $"/{quest.tJourney}",
        _ => "",
    };
}
