using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Play;

/// <summary>The numbers that plays of all subjects read. Those of a single activity stand with its skill.</summary>
static class CommonNumbers
{
    [Number("coins")]
    static int Coins() => Item(TItem.Coins);

    [Number("gems")]
    static int Gems() => Item(TItem.Gems);

    [Number("item")]
    static int Item(TItem item) => Saved.Get<SettingsItems>().GetItem(item);

    /// <summary>In gems, of a pack: price:Coins1.</summary>
    [Number("price")]
    static int? Price(SettingsPrices.PackForGemsType pack) => Saved.Get<SettingsPrices>().GetPackForGems(pack)?.price;

    /// <summary>steps:Games, steps:Journey: those that grow back and the additional ones together.</summary>
    [Number("steps")]
    static int Steps(string activity) => Enum.TryParse<TItem>($"Steps{activity}Base", ignoreCase: true, out var item)
        ? Item(item) + Item(item + 1)
        : throw new PlayException($"there are no steps for \"{activity}\"");

    /// <summary>In percent.</summary>
    [Number("need")]
    static float Need(PlayerParameterType need) => MathF.Round(Saved.Get<SettingsPlayerParameters>().GetValue(need) * 100);

    /// <summary>How many tasks the dog has asked for so far.</summary>
    [Number("tasks")]
    static int Tasks() => Saved.Get<SettingsQuests>().GetQuestSid(-1);

    /// <summary>The kinds of the tasks that are still to do, a bit for each: only good for comparing.</summary>
    [Number("cards")]
    static int Cards() => World.All<ControllerQuest>(inactive: true)
        .Where(card => !card.IfCompleted())
        .Aggregate(0, (kinds, card) => kinds | 1 << (int)card.GetTQuest());

    /// <summary>How many active things have that name.</summary>
    [Number("count")]
    static int Count(string name) => Enumerable.Range(1, 9999).TakeWhile(nth => Finder.Find($"{name}[{nth}]") != null).Count();

    /// <summary>How far the bar of an activity in the rooms has come, in percent.</summary>
    [Number("done")]
    static float Done() => MathF.Round((World.All<ControllerQuestProgressBar>().FirstOrDefault()?.GetValue() ?? 0) * 100);

    [Number("triangles")]
    static int Triangles() => PictureCost.Measure().Triangles;

    [Number("calls")]
    static int Calls() => PictureCost.Measure().Calls;
}
