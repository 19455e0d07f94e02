/*
 * Ties a pup's parts to the life of a fighter through the hooks of HumanoidController.
 * AwakeInherit makes the thinking, moving, throwing and jumping parts, and ActivateInherit makes
 * the pup fresh for a new life. Each update lets BotAI think unless something holds the pup, while
 * the tumbling model is advanced on the physics step. Activation, pause, death and deactivation
 * are passed on to the player or the PlayerAi, where one is set.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>A soldier or a general: a pup that walks, and is rolled, felled and raised by a second animator.</summary>
public sealed partial class BotController : HumanoidController
{
    public enum TutorialTasks { NONE, STAND }

    const float Shield = 0.5f;
    const float Strength = 1.5f;
    const float GlowScale = 1.4f;

    static readonly Vector3 glowPlace = new(0, 1.3f, 0);

    readonly HealGlow healWind = new();
    [Set] Animator stickAnimator;
    [Set] SceneNode mainModel;
    [Set] PupFigure figure;
    [Set] BotRunModeController hashBotRunModeController;
    MainModelAnimator mainModelAnimator;
    PlayerAi? playerAi;
    Player? player;
    TutorialTasks tutorialTasks;
    string rank = "";
    Colour rankColor;

    /// <summary>
    /// Needs the animators, the model and the run controller that Build has assigned. The parts
    /// made here are used by the other hooks without a null check, so this must come first.
    /// </summary>
    protected override void AwakeInherit()
    {
        humanoidAi = new BotAI(this);
        mainModelAnimator = new(stickAnimator, this, mainModel);
        hashAnimator.TakeOverFrom(stickAnimator);
        hashHumanoidMove = AddPart(new BotMove(this));
        hashHumanoidWeapon = AddPart(new BotWeapon(this));
        hashHumanoidJumpMode = AddPart(new BotJumpMode(this));
    }

    protected override void ActivateInherit(Vector3 position)
    {
        mainModelAnimator.NormalizePoseAfterDie();
        // Set, not added, so whatever a former life left in shield and strength is overwritten.
        // For the same reason, bonuses must be added after this.
        SetShild(Shield);
        SetStrength(Strength);
        player?.Activate();
        playerAi?.Activate();
    }

    protected override void DeactivateInherit()
    {
        // The glow is played by the spells manager and hangs on this node, so it is ended here
        // rather than left to run on.
        healWind.End();
        player?.Deactivate();
        playerAi?.Deactivate();
    }

    protected override void UpdateInherit()
    {
        // Rolling, falling, rising or jumping moves the pup by itself, so thinking waits until
        // that is over.
        var isBusy = mainModelAnimator.IfActive() || hashHumanoidJumpMode.IfJumpModeActive();
        if (!isBusy && !IfDead() && !IfConfusion() && tutorialTasks == TutorialTasks.NONE)
            humanoidAi.UpdateAi();
        // Set on each update, even when the pup may not think, because the walking machine chooses
        // between run, step and stand by it.
        hashAnimator.Set("FightMode", IfFightMode());
    }

    protected override void FixedUpdateInherit() => mainModelAnimator.UpdateState();

    /// <summary>
    /// The glow hangs on the pup and turns with it, so it is turned back to the camera late in the
    /// frame.
    /// </summary>
    protected override void OnLate() => healWind.FaceCamera();

    protected override void PauseInherit()
    {
        mainModelAnimator.Pause();
        player?.Pause();
        playerAi?.Pause();
        // The run controller has its own pause flag; without this call it would go on steering and
        // setting velocities.
        hashBotRunModeController.Pause();
    }

    protected override void ResumeInherit()
    {
        mainModelAnimator.Resume();
        player?.Resume();
        playerAi?.Resume();
        hashBotRunModeController.Resume();
    }

    protected override void DeathActionInherit()
    {
        mainModelAnimator.DieAction();
        this.PlaySound(MusicType.bot_death);
        player?.DeathAction();
        playerAi?.DeathAction();
        // Ended at death already, since the body may lie for a while before it is deactivated;
        // ending it twice does no harm.
        healWind.End();
    }

    protected override void CreateSpellInherit(SpellType spellType)
    {
        if (spellType == SpellType.HEAL_WIND)
            healWind.Show(Node, glowPlace, GlowScale);
    }

    /// <summary>
    /// A pup in the middle of a jump is not thrown over, as the jump already has hold of its body.
    /// </summary>
    public void ExplosionAction(Vector3 forceVector)
    {
        if (!hashHumanoidJumpMode.IfJumpModeActive())
            mainModelAnimator.ExplosionRollAction(forceVector);
    }

    public MainModelAnimator.CurrentAnimation GetCurrentAnimation() => mainModelAnimator.GetCurrentAnimation();
    public void EnableMeshRender() => figure.Node.Object.Active = true;
    /// <summary>
    /// Switches off the figure's node alone, so the bot's own components on the root stay active
    /// while it is unseen.
    /// </summary>
    public void DisableMeshRender() => figure.Node.Object.Active = false;

    /// <summary>
    /// BotWeapon turns the shoulder and uses the paw to see where the arm points now.
    /// </summary>
    public (SceneNode Shoulder, SceneNode Paw) GetArm(bool isLeft) => isLeft
        ? (figure.Figure.Bone("leftArm"), figure.Figure.Bone("leftHand"))
        : (figure.Figure.Bone("rightArm"), figure.Figure.Bone("rightHand"));

    public Player? GetPlayer() => player;
    public void SetPlayer(Player input) => player = input;
    public PlayerAi? GetPlayerAi() => playerAi;
    public void SetPlayerAi(PlayerAi caster) => playerAi = caster;

    /// <summary>Any task but none stops its thinking.</summary>
    public void TutorialTask(TutorialTasks task) => tutorialTasks = task;
    public string GetRank() => rank;
    public Colour GetRankColor() => rankColor;

    public void SetRank(string rank, Colour rankColor)
    {
        this.rank = rank;
        this.rankColor = rankColor;
    }
}
