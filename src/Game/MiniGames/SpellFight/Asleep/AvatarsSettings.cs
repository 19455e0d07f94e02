/*
 * Keeps a fixed set of avatars with their flags, and stores the player's choice as an id in the
 * preferences. Choosing and taking are separate steps: GetRandomSetId only finds a free avatar,
 * and it stays free until MakeBusySet is called with its id.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The avatars that teams can go by, and the one that the player has chosen.</summary>
public sealed class AvatarsSettings(params AvatarsSettings.Avatar[] avatars) : Component
{
    public sealed class Avatar(int id)
    {
        bool enable = true;
        bool isBusy;

        public int GetId() => id;
        public void Enable() => enable = true;
        public void Disable() => enable = false;
        public bool IfEnable() => enable;
        /// <summary>
        /// Nothing sets this back, so a taken avatar stays taken for as long as the object lives.
        /// </summary>
        public void MakeBusy() => isBusy = true;
        public bool IfBusy() => isBusy;
    }

    const int NoSet = -1;

    static readonly string key = PrefsKeys.GetKey(PrefsKeys.ClassType.TEAM_SELECT, "quickMatchMyTeam");

    protected override void OnWake() => ObjectReferences.avatarsSettings = this;

    public int GetSetsCount() => avatars.Length;
    /// <summary>
    /// An index outside the array throws, whereas the searches by id give null.
    /// </summary>
    public Avatar GetAvatarByIndex(int index) => avatars[index];
    public Avatar? GetAvatarById(int id) => Array.Find(avatars, avatar => avatar.GetId() == id);
    public Avatar? GetAllyAvatar() => GetAvatarById(0);
    public Avatar? GetOppositeAvatar() => GetAvatarById(1);
    public void MakeBusySet(int id) => GetAvatarById(id)?.MakeBusy();
    public int GetRandomSpecialSetId(int dependsOnSetId) => GetRandomSetId();

    /// <summary>The first free one from a random place on; -1 when there is none.</summary>
    public int GetRandomSetId()
    {
        var start = Chance.Int(avatars.Length);
        // The array is turned round to begin at the random place: with four avatars and start 2,
        // the order is 2, 3, 0, 1, so each is looked at once.
        var inTurn = avatars[start..].Concat(avatars[..start]);
        return inTurn.FirstOrDefault(avatar => avatar.IfEnable() && !avatar.IfBusy())?.GetId() ?? NoSet;
    }

    public void SaveMainTeamSetId(int id, bool forTurnament) => PrefsObject.GetInstance().SetPref(key, id, useEncrypt: false);
    /// <summary>
    /// The fallback is -1 because 0 is an id in use, that of the ally avatar.
    /// </summary>
    public int GetMainTeamSetId(bool forTurnament) => PrefsObject.GetInstance().GetPref(key, NoSet, useEncrypt: false);
    public bool IfHasSelectedSetId(bool forTurnament) => PrefsObject.GetInstance().IfHas(key, useEncrypt: false);
}
