/*
 * Gives the fight's components static access points. A component stores itself through the setter,
 * as TeamsManagerSettings does in OnWake, and the getters pass the stored value through InFight,
 * which throws while it is still null. A read that comes too early therefore fails where it is
 * made, not later on a null.
 */
using KAVRO.MiniGames.SpellFight;

namespace KAVRO.Framework;

// all of these stand in the fight's scene, and are awake before anybody asks for them
partial class ObjectReferences
{
    /// <summary>
    /// The getter checks the same backing field that the setter fills, so a later assignment
    /// replaces the earlier one.
    /// </summary>
    public static CommonSettings commonSettings2 { get => InFight(field); set; }
    public static TeamsManagerSettings teamsManagerSettings { get => InFight(field); set; }
    public static AvatarsSettings avatarsSettings { get => InFight(field); set; }
    public static CardsManager cardsManager { get => InFight(field); set; }
    public static SpellsManager spellsManager { get => InFight(field); set; }
    public static HumanoidManagerSettings humanoidManagerSettings { get => InFight(field); set; }
    public static BotSettings botSettings { get => InFight(field); set; }
    public static ModifiersSettings modifiersSettings { get => InFight(field); set; }
    public static MoveToPointManager moveToPointManager { get => InFight(field); set; }
    public static PlayersManager playersManager { get => InFight(field); set; }
    public static BulletsSettings bulletsSettings { get => InFight(field); set; }
    public static BulletsManagerSettings bulletsManagerSettings { get => InFight(field); set; }
    public static SpellAnimationsSettings spellAnimationsSettings { get => InFight(field); set; }
    public static GroundSignalsManager groundSignalsManager { get => InFight(field); set; }
    public static GroundSignalsManagerSettings groundSignalsManagerSettings { get => InFight(field); set; }
    public static CameraController cameraController { get => InFight(field); set; }

    /// <summary>
    /// T follows from the property's type, so the message names what is missing, for example "The
    /// scene has no TeamsManagerSettings". The test is for a null reference only and asks nothing
    /// about the state of the component.
    /// </summary>
    static T InFight<T>(T? slot) where T : Component =>
        slot ?? throw new InvalidOperationException($"The scene has no {typeof(T).Name}");
}
