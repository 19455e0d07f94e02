/*
 * Runs a timed session by looking up the open task and acting on whichever manager is active. Play
 * loops until its minutes are over, logs each change of task or level, and throws when neither
 * changes for too long. Do picks the gesture for the manager's type and sends it through Tap and
 * Rub to the robot, then lets 30 frames pass before the next look.
 */
using KAVRO.Framework;
using KAVRO.Home;
using KAVRO.Pet;
using KAVRO.Pet.Ui;
using KAVRO.Progression;
using KAVRO.Quests;
using static KAVRO.Pet.ManagerTypes;

namespace KAVRO.Play;

/// <summary>Does what the dog asks for, one task after another, as a player who has understood the game, and tells how far that leads.</summary>
sealed class Helper(Robot robot)
{
    /// <summary>Seconds for one task, or for the next to come.</summary>
    const float Longest = 150;

    public void Play(float minutes)
    {
        var end = Clock.Now + minutes * 60;
        var (level, task, since) = (0, "", Clock.Now);
        while (Clock.Now < end)
        {
            // Having no open task counts as the task "nothing", so waiting for the next one is
            // under the same time limit.
            var now = Task(anywhere: true)?.GetQuestAsString() ?? "nothing";
            var reached = GameEngine.GetSettingsLevel().GetCurrentLevel();
            // A new level restarts the limit too, even if the task's text stays the same.
            if (now != task || reached != level)
            {
                (task, level, since) = (now, reached, Clock.Now);
                Console.WriteLine($"  {Clock.Now,5:0} s  level {level}  {task}");
            }
            if (Clock.Now > since + Longest)
                throw new PlayException($"{task} takes longer than {Longest} seconds; now there is {ObjectReferences.mainManager?.GetActiveManager()}");
            Do(ObjectReferences.mainManager?.GetActiveManager()?.GetManagerType());
        }
    }

    /// <summary>
    /// With anywhere set, hidden or covered cards count as well, which suits the log; without it,
    /// only a card that a tap would hit is returned.
    /// </summary>
    static ControllerQuest? Task(bool anywhere = false) =>
        World.All<ControllerQuest>(anywhere).Find(card => !card.GetQuestData().isCompleted && (anywhere || Reachable(card.Node)));

    /// <summary>
    /// Tests what lies at the node's own pixel, so a node covered there by something else does not
    /// count.
    /// </summary>
    static bool Reachable(SceneNode node) => Input.At(Finder.PixelOf(node)) is { } hit && Finder.Answers(hit.Node, node);

    void Do(ManagerType? type)
    {
        // A null type, when no manager is active, ends in the default case and goes back.
        switch (type)
        {
            case ManagerType.DEFAULT:
                Tap(Task()?.Node);
                break;
            case ManagerType.TICKLE:
                Rub(new(420, 800), new(660, 1000));
                break;
            case ManagerType.PAT_A_CAKE:
                Tap(400, 675);
                Tap(690, 675);
                break;
            case ManagerType.DINNER_TABLE:
                // With no card in reach, the first close panel in reach is tapped instead.
                Tap(Task()?.Node ?? World.All<PanelClose>().Find(panel => Reachable(panel.Node))?.Node);
                robot.Frames(60);
                break;
            case ManagerType.FRIDGE:
                var wanted = ManagerQuests.Running?.GetQuestFirstActivate(TQuest.Food)?.GetQuestData().tFood;
                Tap(World.All<ControllerFoodElement>().Find(food => food.GetTFood() == wanted && Reachable(food.Node))?.Node);
                robot.Frames(120);
                // Asks again after the wait, since going back is only right if the fridge is still
                // the active manager.
                if (ObjectReferences.mainManager!.GetActiveManager()!.GetManagerType() == type)
                    App.GoBack();
                break;
            case ManagerType.SHOWER:
                Rub(new(350, 1130), new(700, 860));
                Rub(new(350, 850), new(700, 560));
                Rub(new(530, 1700), new(560, 1000));
                break;
            case ManagerType.BED or ManagerType.TOILET:
                break;
            case ManagerType.PanelCoinsMore:
                // who is poor watches a sponsor's card
                Tap(Finder.Find("PanelCoinsMore/pack1Button"));
                robot.Frames(500);
                App.GoBack();
                break;
            default:
                App.GoBack();
                break;
        }
        robot.Frames(30);
    }

    void Tap(SceneNode? node)
    {
        if (node != null)
            Tap(Finder.PixelOf(node).X, Finder.PixelOf(node).Y);
    }

    void Tap(float x, float y)
    {
        robot.Press(new(x, y));
        robot.Release(new(x, y));
        robot.Frames(20);
    }

    /// <summary>To and fro for four seconds.</summary>
    void Rub(Vector2 from, Vector2 to)
    {
        robot.Press(from);
        // Stops early once gameManager is active. The cosine starts the stroke at from (i = 0
        // gives 0), reaches to near i = 26 and is back near i = 52, so 240 frames make about four
        // and a half rounds without a jump.
        for (var i = 0; i < 240 && ObjectReferences.mainManager?.GetActiveManager() != ObjectReferences.gameManager; i++)
        {
            Input.PutMove(Vector2.Lerp(from, to, 0.5f - MathF.Cos(i * 0.12f) / 2));
            robot.Frames(1);
        }
        robot.Release(Input.PointerPosition);
    }
}
