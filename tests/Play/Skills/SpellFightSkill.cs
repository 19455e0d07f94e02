using KAVRO.Framework;
using KAVRO.MiniGames.SpellFight;
using KAVRO.Progression;

namespace KAVRO.Play;

/// <summary>Takes the attack unless one of his own is in a bad way, and aims where it does most for his side.</summary>
[Skill(SkillLayer.Game)]
sealed class SpellFightSkill : Skill
{
    const int Ours = GameEngineValorbout.Ours;
    const int Theirs = GameEngineValorbout.Theirs;
    const int BadWayPercent = 25;
    const float SqrBlast = 16;

    /// <summary>Pixels that he keeps away from the edges, the cards and the pause button.</summary>
    const float Margin = 40;
    const float CardsWidth = 330;
    const float CardsHeight = 560;
    const float Corner = 220;

    public override bool IsRunning => Scenes.Current == $"{TGame.Valorbout}" && !Scenes.IsLoading
        && World.Find<SocMain>() != null && !GamesBoardSkill.IsOver;

    public static List<HumanoidController> Team(int team) => ObjectReferences.humanoidManagerSettings.GetAlliesTeamList(team);

    /// <summary>Those whom he sees, down on the floor.</summary>
    static List<HumanoidController> InSight(int team) =>
        Team(team).FindAll(fighter => Feet(fighter).Y < 0.1f && InReach(Eyes.PixelOf(Feet(fighter))));

    public static Vector3 Feet(HumanoidController fighter) => fighter.GetPosition() - Vector3.UnitY * fighter.GetNavMeshAgent().Hover;

    public override void Play()
    {
        if (World.Find<PanelBottomLeft>()?.GetControllerCardUi() is not { } attack || !attack.IfOffered()
            || World.Find<PanelBottomRight>()?.GetControllerCardUi() is not { } help)
            return;
        var hasTapped = attack.IfChosen() ? Aim(attack.GetSpellType(), Theirs)
            : help.IfChosen() ? Aim(help.GetSpellType(), Ours)
            : Hands.Tap(Choose(attack, help)?.Node.Find("button"));
        // until he can see what came of it
        if (hasTapped)
            Hands.Rest(Hands.Delay + 0.25f);
    }

    public override void Leave() => Hands.Press(KeyName.Escape);

    static ControllerCardUi? Choose(ControllerCardUi attack, ControllerCardUi help)
    {
        // he waits for the cards to come to rest
        if (attack.Rect.AnchoredPosition.X < 140)
            return null;
        var own = InSight(Ours);
        if (InSight(Theirs).Count == 0)
            return own.Exists(fighter => fighter.GetHealthInPercent() < 90) ? help : null;
        var isWorthIt = help.GetSpellType() != SpellType.MASS_HEAL && attack.GetSpellType() != SpellType.FORCE_MASS_PULL;
        return isWorthIt && own.Exists(fighter => fighter.GetHealthInPercent() < BadWayPercent) ? help : attack;
    }

    bool Aim(SpellType spell, int team)
    {
        var targets = InSight(team);
        var isBall = spell is SpellType.FALL_FIRE_BULLET or SpellType.FALL_HEAL_BULLET;
        var spared = isBall && !Hands.IsCareless ? InSight(Ours + Theirs - team) : [];
        var spots = from one in targets
                    from other in targets.Concat(spared)
                    // between two targets, or on the far side of one from somebody to be spared
                    let spot = Vector3.Lerp(Ahead(one), Ahead(other), other.GetTeam() == team ? 0.5f : -0.2f)
                    where InReach(Eyes.PixelOf(spot))
                    orderby Effect(spot, targets) - Effect(spot, spared) descending
                    select (Vector3?)spot;
        return spots.FirstOrDefault() is { } best && Hands.Tap(Eyes.PixelOf(best));
    }

    /// <summary>The weaker a fighter is, the more it matters what happens to it.</summary>
    float Effect(Vector3 spot, List<HumanoidController> fighters) => fighters.Sum(fighter =>
        Math.Max(0, 1 - Vector3.DistanceSquared(Ahead(fighter), spot) / SqrBlast) * (2 - fighter.GetHealthInPercentFloat()));

    Vector3 Ahead(HumanoidController fighter) => Feet(fighter) + fighter.GetNavMeshAgent().Velocity * Hands.Delay;

    public static bool InReach(Vector2 pixel)
    {
        var fromSide = Math.Min(pixel.X, Screen.Width - pixel.X);
        return fromSide > Margin && pixel.Y > Margin && pixel.Y < Screen.Height - Margin
            && (fromSide > CardsWidth || pixel.Y > CardsHeight)
            && (pixel.X > Corner || pixel.Y < Screen.Height - Corner);
    }

    /// <summary>Of a whole team.</summary>
    [Number("health")]
    static int Health(int team) => Team(team).Sum(fighter => fighter.GetHealth());

    [Number("fighters")]
    static int Fighters(int team) => Team(team).Count;

    /// <summary>What the points so far are worth, without the level's limit.</summary>
    [Number("fightCoins")]
    static int FightCoins(int limit) => Math.Min(limit, World.Find<PanelGamesMainHorizontal>()!.GetPoints() * 4 / 5);
}
