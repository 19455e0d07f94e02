/*
 * Plays an endless practice fight with the chosen toy, two rows of extras and a stage of its own.
 * ActionShow starts a short delay, after which UpdateInherit calls BuildStage; from then on
 * NextTurn walks through toysList and lets those attack that may. A blow comes back through
 * ListenerToyActionAttack, which deals the damage and refills whoever has run out of health. The
 * toys belong to a separate ManagerToys, which outlives the module until the stage has slid out.
 */
using KAVRO.Home;
using KAVRO.Services;

namespace KAVRO.Toys;

/// <summary>Behind a toy's screen: the toy spars with an octopus, in what it wears. Nobody falls, and nothing is kept.</summary>
public sealed class ModuleToysTutorial : ModuleBase
{
    /// <summary>
    /// Four friends come first in the list and four enemies after them. In each team one holder can
    /// attack; the others stand there as extras and possible targets.
    /// </summary>
    sealed record ToyHolder(ControllerToyBase toy, bool isCanAttack);

    const float ShowDelay = 0.1f;
    const float AttackDelay = 0.75f;
    const float LongSpecialExtra = 0.5f;
    const int AttacksBetweenSpecials = 2;
    const int ExtraHealth = 100;
    const int ExtraStrength = 10;
    const float Spacing = 1.25f;
    const float ToyScale = 2.5f;
    const float MarkerScale = 0.56f;
    const float Yaw = 110;
    const float HitEffectScale = 0.5f;
    const float SpecialHitEffectScale = 0.75f;

    /// <summary>The toys are twice as large here as in a room: their bars would lie on their faces.</summary>
    static readonly Vector3 overlayLift = new(0, 80, 0);

    /// <summary>
    /// Two places in each of two rows. Index 0 is used for a toy that fights up close and for the
    /// attacking octopus, index 1 for a toy that attacks from afar.
    /// </summary>
    static readonly SettingsToys.FightSlot[] places = [new(0, -0.5f), new(1, -0.5f), new(0, 0.5f), new(1, 0.5f)];

    readonly List<ToyHolder> toysList = [];
    readonly KAVRO_Timer attackDelayTimer = new();
    SettingsToys settingsToys;
    CanvasInterfaceTutorial canvas;
    ToyStage stage;
    ManagerEffects managerEffects;
    ManagerToys? managerToys;
    PanelToysFight? panelToysFight;
    SettingsToys.ToyIndex toyIndex;
    TToyInventory weapon;
    KAVRO_Timer? showDelayTimer;
    bool isShown;
    int attackToyIndex;
    int attackIncrementer;

    protected override void InitializeInherit()
    {
        settingsToys = GetSelector().GetSettings<SettingsToys>();
        canvas = GetSelector().GetCanvas<CanvasInterfaceTutorial>()!;
        managerEffects = GetSelector().GetManager<ManagerEffects>();
        stage = GetSelector().SceneObjects<SocCommon>().GetToyStage();
        stage.Reset();
    }

    /// <summary>The models stay until the camera has left them.</summary>
    protected override void DestroyInherit()
    {
        // Stops the turns and makes blows still under way count for nothing, while the toys stay
        // visible during the slide.
        isShown = false;
        DestroyOverlay();
        stage.SlideOut(() => managerToys?.Destroy());
    }

    /// <summary>Begins anew, with the toy as it is stored.</summary>
    public void ActionShow(SettingsToys.ToyIndex toyIndex)
    {
        this.toyIndex = toyIndex;
        EnableCamera();
        // A new call replaces the timer, so of several calls within the delay the last one is
        // built.
        showDelayTimer = new KAVRO_Timer().Wait(ShowDelay);
    }

    public void EnableCamera() => SwitchCamera(true);
    public void DisableCamera() => SwitchCamera(false);

    void SwitchCamera(bool isOn)
    {
        // The stage and the canvas with the health bars have cameras of their own, which are
        // switched together; otherwise bars would show without toys, or toys without bars.
        stage.Eye.Seeing = isOn;
        canvas.GetCanvas().Camera?.Seeing = isOn;
    }

    protected override void UpdateInherit()
    {
        // The toy is read when the delay ends, so changes stored until then are seen. If there is
        // no such toy, nothing is built and an earlier stage stays.
        if (KAVRO_Timer.IfRunOut(ref showDelayTimer) && settingsToys.GetToy(toyIndex) is { } toy)
            BuildStage(toy);
        // the first blow is the special one, and mustn't fall unseen
        if (isShown && !stage.IfSliding() && attackDelayTimer.IfReady())
            NextTurn();
    }

    // --- who stands where

    /// <summary>Its bars go at once: they would hang over nothing.</summary>
    void DestroyOverlay()
    {
        panelToysFight?.Destroy();
        panelToysFight?.Object.Active = false;
        panelToysFight = null;
    }

    void BuildStage(SettingsToys.Toy shown)
    {
        // The old bars, toys and list go before new ones are made, so no turn can reach a toy of
        // the destroyed manager.
        DestroyOverlay();
        managerToys?.Destroy();
        toysList.Clear();
        var overlay = canvas.OpenPanel<PanelToysFight>(overlayLift);
        overlay.SetCamera(stage.Eye);
        overlay.Enable();
        canvas.MovePanelToTop(overlay);
        panelToysFight = overlay;
        // not the module's own, which would end with it
        var manager = GetSelector().GetManagerNew<ManagerToys>();
        managerToys = manager;
        isShown = true;
        // Starts at the limit, so the shown toy's first blow is a special one.
        attackIncrementer = AttacksBetweenSpecials;
        weapon = shown.GetToyInventoryWeapon();
        stage.SlideIn();

        // The three other places of this team are filled with bears.
        var ownPlace = places[shown.IfCanAttackRanged() ? 1 : 0];
        foreach (var place in places)
            if (place == ownPlace)
                Put(manager, CreateShownToy(manager, shown), TToyTeam.Friends, place, isCanAttack: true);
            else
                Put(manager, CreateExtra(manager, TToyType.Bear), TToyTeam.Friends, place, isCanAttack: false);
        foreach (var place in places)
            Put(manager, CreateExtra(manager, TToyType.OctopusA), TToyTeam.Enemies, place, isCanAttack: place == places[0]);
        // Waits until each toy has been put in place, because the side of the bar is read from its
        // position: those with a negative Z get it below.
        foreach (var holder in toysList)
            overlay.AddToy(holder.toy, stage.Eye, isBarBelow: holder.toy.Node.LocalPosition.Z < 0);
    }

    static ControllerToyBase CreateShownToy(ManagerToys manager, SettingsToys.Toy record)
    {
        var toy = manager.CreateToy(record, default)!;
        // What the toy wears counts on top of its own values, so a change of clothes or weapon
        // shows in the sparring.
        toy.SetHealth(record.GetHealth() + record.GetHealthFromInventory());
        toy.SetStrength(record.GetStrength() + record.GetStrengthFromInventory());
        CloseUp.Show(toy.Node);
        return toy;
    }

    static ControllerToyBase CreateExtra(ManagerToys manager, TToyType kind)
    {
        var toy = manager.CreateToy(kind, default, default)!;
        toy.SetHealth(ExtraHealth);
        toy.SetStrength(ExtraStrength);
        CloseUp.Show(toy.Node);
        return toy;
    }

    void Put(ManagerToys manager, ControllerToyBase toy, TToyTeam team, SettingsToys.FightSlot place, bool isCanAttack)
    {
        var isFriend = team == TToyTeam.Friends;
        var side = isFriend ? 1 : -1;
        var anchor = isFriend ? stage.Friends : stage.Enemies;
        // The enemies mirror X, and Z is moved by half a place. Place (1, -0.5) gives (1.25, 0,
        // -1.25) for a friend and (-1.25, 0, -1.25) for an enemy; rows at 0.5 come to Z 0.
        var position = new Vector3(side * place.positionX, 0, place.positionZ - 0.5f) * Spacing;

        var marker = manager.CreateControllerToySlot3D(default);
        marker.SetParent(anchor, resetTransform: true, worldPositionStays: false);
        // Raised a little, so the flat marker doesn't lie exactly in the plane on which the toys
        // stand.
        marker.Node.LocalPosition = position + new Vector3(0, 0.015f, 0);
        marker.Node.LocalScale = new(MarkerScale);
        marker.Node.LocalEuler = new(90, 0, 0);
        marker.SetState(!isFriend ? ControllerToySlot3D.State.Enemy
            : isCanAttack ? ControllerToySlot3D.State.Selected
            : ControllerToySlot3D.State.Friend);

        toy.SetParent(anchor, resetTransform: true, worldPositionStays: false);
        toy.Node.LocalPosition = position;
        toy.Node.LocalScale = new(ToyScale);
        // Friends turn by -110 and enemies by 110 degrees, so the teams look towards each other.
        toy.Node.LocalEuler = new(0, -side * Yaw, 0);
        toy.SetSide(isFriend ? ControllerToyBase.Side.ToLeft : ControllerToyBase.Side.ToRight);
        toy.SetTToyTeam(team);
        toy.OnActionAttack += ListenerToyActionAttack;
        toysList.Add(new(toy, isCanAttack));
    }

    // --- the sparring

    void NextTurn()
    {
        // The end of the list uses up one call; the round starts over on the next update.
        if (attackToyIndex >= toysList.Count)
        {
            attackToyIndex = 0;
            return;
        }
        var holder = toysList[attackToyIndex++];
        // An extra is passed over without a wait, so the next holder has its turn on the following
        // update.
        if (!holder.isCanAttack)
            return;
        // Set before the check, so a toy that can't attack now still uses up its pause instead of
        // being asked on each update.
        attackDelayTimer.Wait(AttackDelay);
        if (ToysFightAttackAction.IfCanAttack(holder.toy))
            Attack(holder.toy);
    }

    void Attack(ControllerToyBase toy)
    {
        // An attacker without health is filled up first, so it can strike.
        Revive(toy);
        var isShownToy = !toy.GetToyIndex().IfEmpty();
        // The extras carry no toy index, so specials are left to the shown toy. The counter makes
        // its blows run special, plain, plain, special: it goes from 2 to 0, then to 1 and back to
        // 2.
        var isSpecial = isShownToy && attackIncrementer >= AttacksBetweenSpecials;
        var team = toy.GetTToyTeam();
        var forward = team == TToyTeam.Friends ? -1 : 1;
        // Key true holds the attacker's own team, itself included, and false the other one. A
        // lookup gives an empty sequence for a key that is missing.
        var toys = toysList.Select(holder => holder.toy).ToLookup(other => other.GetTToyTeam() == team);
        var targets = ToysFightAttackAction.FindTargets(
            toy, isSpecial, [.. toys[true]], [.. toys[false]], forward, -forward, isTutorialMode: true);
        // Leaves before the counter changes, so a special blow that finds no target isn't used up.
        if (targets.Length == 0)
            return;
        if (isShownToy)
            attackIncrementer = isSpecial ? 0 : attackIncrementer + 1;
        toy.AttackAction(targets, isSpecial);
        // This special gets a pause of 1.25 instead of 0.75 seconds before the next turn.
        if (isSpecial && weapon == TToyInventory.Shield09)
            attackDelayTimer.IncreaseWait(LongSpecialExtra);
    }

    void ListenerToyActionAttack(ControllerToyBase toy, ControllerToyBase target, int damage, bool isSpecial,
        TToyHealthChangeAction action, TEffect hitEffect, float hitEffectScale)
    {
        // A blow can land after the module has ended, while its toys are still sliding out; it is
        // dropped then.
        if (!isShown || managerToys == null)
            return;
        hitEffectScale *= isSpecial ? SpecialHitEffectScale : HitEffectScale;
        ToysFightDamageAction.DamageAction(toy, target, damage, action, hitEffect, managerEffects, hitEffectScale, managerToys);
        // Comes after the damage, so the hit is seen in full and the target stands with full
        // health for the next one.
        Revive(target);
    }

    static void Revive(ControllerToyBase toy)
    {
        if (toy.GetHealth() <= 0)
            toy.SetHealth(toy.GetHealthMax());
    }
}
