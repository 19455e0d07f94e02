/*
 * Gives activity tests a home that opens with chosen quest cards, and simulated button and Escape
 * input. OpenWith stores the cards in the before callback, so they are in the settings when the
 * home starts, and then waits three seconds. The input helpers run frames themselves, so a caller
 * can check the effect right away.
 */
using KAVRO.Home;
using KAVRO.Pet.Ui;
using KAVRO.Progression;
using KAVRO.Quests;
using KAVRO.Tests.Home;

namespace KAVRO.Tests.Pet;

/// <summary>The home with cards for one activity, and a finger.</summary>
public abstract class ActivityTest : HomeTest
{
    protected static ControllerQuestProgressBar? Bar => World.Find<ControllerQuestProgressBar>();
    protected static int Exp => GameEngine.GetSettingsLevel().GetCurrentLevelExp();
    protected static bool IsRoaming => Main.GetActiveManager() == FreeRoam;

    protected static void OpenWith(params TQuest[] cards)
    {
        Open(before: stores =>
        {
            stores.GetSettings<SettingsQuests>().SetQuestSid(-1, 19);
            stores.GetSettings<SettingsQuests>().SaveQuests([.. cards.Select(card => new SettingsQuests.QuestValues(card))]);
            stores.GetSettings<SettingsItems>().SetItem(TItem.QuestsCanComplete, 0);
        });
        Seconds(3);
    }

    protected static void Button(bool down, Vector2 at)
    {
        Input.PutMove(at);
        Input.PutButton(0, down, at);
        Frames(1);
    }

    /// <summary>
    /// Press and release get a frame each, so that they arrive as separate events.
    /// </summary>
    protected static void Escape()
    {
        Input.PutKey(KeyName.Escape, true);
        Frames(1);
        Input.PutKey(KeyName.Escape, false);
        Frames(1);
    }
}
