/*
 * Checks what surrounds the opening of the home: the ban on saving quests, the loading bar of the
 * title and the debug text. Each test opens its scene, waits for a state and then reads saved
 * values or panels.
 */
using KAVRO.Customization;
using KAVRO.Framework;
using KAVRO.Home.Ui;
using KAVRO.Progression;
using KAVRO.Quests;

namespace KAVRO.Tests.Home;

public class OpeningTests : HomeTest
{
    [Fact]
    public void A_ban_on_saving_tasks_holds_until_the_home_opens_again()
    {
        Open();
        Until(() => ManagerQuests.Running!.GetAvailableQuests().Length > 0);
        var saved = KAVRO.Home.GameEngine.GetSettingsQuests();
        // The list is emptied while quests are available, so if the pause below saved them despite
        // the ban, they would show up in it.
        saved.SaveQuests([]);
        PermissionsSystem.GetInstance().ForbidSaveQuestsOnSceneReload(true);
        App.SetPaused(true);
        App.SetPaused(false);
        Assert.Empty(saved.GetSavedQuests());

        Open();
        Assert.False(PermissionsSystem.GetInstance().IfForbidSaveQuestsOnSceneReload());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_title_leaves_with_a_full_bar(bool hasDog)
    {
        KAVRO.Play.Saved.WithoutScene().GetSettings<SettingsCharacterSelect>().SetCharacterSelectedValue(hasDog);
        Scenes.Open("Launcher");
        Until(() => World.Find<PanelSceneLoadProcess>()?.IfEnable() == true);
        var process = World.Find<PanelSceneLoadProcess>()!;
        // The bar is read only after the panel has been seen enabled and then disabled, so its
        // fill is the one it left with.
        Until(() => !process.IfEnable());
        Seconds(0.1);
        Assert.Equal(1, process.Object.AllBelow<UiImage>().Single(image => image.FillKind == FillKind.Right).FillAmount);
    }

    [Fact]
    public void Debug_lines_are_written_over_the_home()
    {
        Open();
        var logger = GameEngineBase.ManagerGlobal<ManagerDebugLogger>();
        logger.Log("one");
        logger.Log("two");
        Assert.Equal("one\n\rtwo\n\r", World.Find<PanelDebugLogger>()!.Object.GetBelow<UiText>()!.Text);
    }
}
