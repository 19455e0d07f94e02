using KAVRO.Framework;
using KAVRO.Progression;
using KAVRO.Toys;

namespace KAVRO.Play;

partial class Robot
{
    /// <summary>visit 12: through so many guest homes, a step for each; from the own home, straight into the first.</summary>
    void DoVisit(Step step)
    {
        for (var left = (int)step.Number(0, "how many homes", 1); left > 0; left--)
        {
            if (PermissionsSystem.GetInstance().IfGuest())
            {
                Say("tap nextGuest");
                Seconds(1);
            }
            else
                World.Find<GameFramework>()?.GetGameEngineBase()?.GetSelector()
                    .GetModule<ModuleSceneLoaderWrapper>().LoadGuests(TGuests.Default, 0);
            Say("reach nextGuest 30");
            Seconds(1);
        }
    }
}
