/*
 * Keeps the column of toys: makes them, walks them after the dog and dresses them for points.
 * CreateColumn fills toyContainerList once the player is placed, and UpdateMoveToys then runs each
 * frame after the dog has moved, settling or moving each toy before its animation is chosen from
 * the distance it covered. RecreateToy finds the next thing to give and Dress replaces the model,
 * while the ToyHolder stays and carries the toy's side, speed and rest over to the new one.
 */
using KAVRO.Services;
using KAVRO.Toys;
using static KAVRO.Toys.TToyInventorySlotType;

namespace KAVRO.Journey.Collecting;

// the toys that follow the dog; they are made for the walk and never join the player's own
partial class GameEngineJourneyCollecting
{
    const int ToysCount = 12;
    const int ToysInRow = 3;
    /// <summary>
    /// Slower than the dog's 3, so the column stretches on a run until toysHurry makes up the
    /// difference.
    /// </summary>
    const float toysMoveSpeed = 2.6f;
    const float MostAside = 1.1f;
    const float LookAhead = 0.5f;
    const float FarAhead = 1.5f;
    const float ToyShadow = 0.62f;
    const float ToyLean = 26;
    const float CheerSeconds = 6;
    const int Bounces = 2;
    const float DustScale = 0.5f;
    const float DustSeconds = 2;

    /// <summary>When the last toy is farther behind the running dog, all hurry, or it would leave the picture.</summary>
    const float HurryFrom = 2.95f;
    /// <summary>
    /// Extra speed for each unit beyond HurryFrom: at a length of 3.95 toys go 2.6 + 1.5 = 4.1.
    /// Straight behind the dog they match its 3 at a length of about 3.22.
    /// </summary>
    const float HurryPerUnit = 1.5f;

    static readonly Vector3 firstToyPlace = new(-1.3f, 0, 1.1f);
    static readonly Vector3 toySpacing = new(1.3f, 0, 0.8f);
    static readonly TToyType[] friendKinds = Array.ConvertAll(Toybox.Friends, Enum.Parse<TToyType>);
    /// <summary>
    /// The outer loop of RecreateToy follows this order, and its length times the number of toys is
    /// the points maximum of the main panel.
    /// </summary>
    static readonly TToyInventorySlotType[] dressingOrder = [SlotSkinMonsterDefault, Accessory0, Weapon0];
    static readonly int[] dullSkins = [0, 3];

    readonly List<ToyHolder> toyContainerList = [];
    float toysHurry;

    public IReadOnlyList<ToyHolder> GetToys() => toyContainerList;
    public ToyHolder? FindToyMoveTo(ControllerToyBase toy) => toyContainerList.Find(holder => holder.controllerToy == toy);

    void CreateColumn()
    {
        var stored = settingsToys.GetToys(TToyTeam.Friends, TToyContainer.JourneyCollecting);
        for (var i = 0; i < ToysCount; i++)
        {
            // Toys already stored for this walk are taken first, and new ones of a random kind
            // fill up the rest.
            var toy = stored.ElementAtOrDefault(i)
                ?? settingsToys.CreateToy(Chance.Of(friendKinds), TToyTeam.Friends).SetContainer(TToyContainer.JourneyCollecting);
            // Rows of three, going back from the dog: toy 7 is in column 1, row 2, so it starts at
            // x = -1.3 + 1.3 = 0 and z = 1.1 + 1.6 = 2.7 from it.
            var place = player.Node.LocalPosition + firstToyPlace + toySpacing * new Vector3(i % ToysInRow, 0, i / ToysInRow);
            var offset = Vector3.UnitX * Chance.Real(-MostAside, MostAside);
            toyContainerList.Add(new(toy, CreateFollower(toy, place), offset));
        }
    }

    ControllerToyBase CreateFollower(SettingsToys.Toy toy, Vector3 place)
    {
        var model = CreateModel(toy, place, player.Node.LocalRotation, 1, ToyShadow);
        model.ActivateJourneyCollectingMode();
        model.LeanBack(ToyLean);
        // they look out for the walls only, and jostle each other: a polite queue would reach out of the picture
        model.Object.Layer = (int)TLayer.IgnoreRaycast;
        // Without a skin of its own the toy wears plain cloth, until Dress adds a skin and builds
        // the model anew.
        if (toy.GetToyInventory(SlotSkinMonsterDefault) == null)
            foreach (var body in model.GetMeshSkinnedForToyInventory(SettingsToysInventory.GetTToyInventorySkin(toy.tToyType)))
                body.Materials = [Toybox.PlainCloth];
        return model;
    }

    // --- following

    void UpdateMoveToys()
    {
        var isLed = playerState == PlayerState.MoveToQuestMoving;
        // Measured once, before any toy moves, so that all hurry alike in this frame.
        toysHurry = isLed ? Math.Max(0, GetColumnLength() - HurryFrom) * HurryPerUnit : 0;
        for (var i = toyContainerList.Count - 1; i >= 0; i--)
        {
            var holder = toyContainerList[i];
            // IfSettled counts frames, so it has to be called exactly once per toy and frame.
            if (!holder.IfSettled(isLed))
                ToyMove(holder, isLed || holder.IfCanMove());
            holder.UpdateMoveAnimation();
        }
    }

    float GetColumnLength()
    {
        var length = 0f;
        // Behind the dog is +Z. Toys ahead of it count as 0, so the length is never negative.
        foreach (var holder in toyContainerList)
            length = Math.Max(length, holder.controllerToy.Node.Position.Z - player.Node.Position.Z);
        return length;
    }

    void ToyMove(ToyHolder toyHolder, bool isCanMove)
    {
        var toy = toyHolder.controllerToy.Node;
        // Height is dropped after normalizing, so a toy at another height than the dog covers a
        // little less ground.
        var way = Vector3.Normalize(player.Node.Position + toyHolder.offset - toy.Position) with { Y = 0 };
        if (IfBlocked(toy, way))
            return;
        // A toy at rest also stays put if something blocks the road straight ahead of it. That
        // holds anywhere behind the dog and up to 1.5 ahead: with the dog at z = -10 and the toy
        // at -8 the difference is -2. Toys farther ahead skip this test.
        if (!isCanMove && player.Node.Position.Z - toy.Position.Z < FarAhead && IfBlocked(toy, -Vector3.UnitZ))
            return;
        toy.Position += way * (toysMoveSpeed + toysHurry) * Clock.Delta;
    }

    static bool IfBlocked(SceneNode toy, Vector3 way) =>
        Space.Ray(toy.Position, way, LookAhead, out _, (int)TLayer.Default, caller: toy.Object);

    // --- dressing

    /// <summary>Gives one toy one more thing: all get a skin first, then a hat, then a weapon. False when all have all.</summary>
    /// <param name="isCheckingMode">Only tells whether it could.</param>
    bool RecreateToy(bool isCheckingMode)
    {
        // Slots outside, toys inside: no toy gets its second thing while another can still get its
        // first. Starting from the back, with nothing worn yet, the first point goes to toy 12 and
        // the thirteenth to toy 12 again.
        foreach (var slot in dressingOrder)
            foreach (var holder in Enumerable.Reverse(toyContainerList))
            {
                if (holder.toy.GetToyInventory(slot) != null)
                    continue;
                var item = slot == SlotSkinMonsterDefault
                    ? SettingsToysInventory.GetTToyInventorySkin(holder.toy.tToyType)
                    : SettingsToysInventory.GetAvailableItems(slot).PickRandom();
                // An item without an asset is passed over, so such a toy can't hold up the end of
                // the walk.
                if (repositoryManagerToysInventory.GetToyInventoryItem(item) is not { } asset)
                    continue;
                if (!isCheckingMode)
                    Dress(holder, slot, asset);
                return true;
            }
        return false;
    }

    void Dress(ToyHolder holder, TToyInventorySlotType slot, ToyInventoryItem asset)
    {
        var colour = asset.isSkin ? asset.GetRandomColorIndexExcept(dullSkins) : asset.GetRandomColorIndex();
        // Has to come before CreateFollower, which builds the model from what the toy owns.
        holder.toy.AddToyInventory(settingsToysInventory.CreateToyInventory(asset.tToyInventory, slot, colour));

        var place = holder.controllerToy.Node.Position;
        holder.controllerToy.Destroy();
        holder.controllerToy = CreateFollower(holder.toy, place);
        holder.ActivateWinState(CheerSeconds);
        if (asset.isSkin)
            (holder.controllerToy as ControllerToyPlush)?.AnimationBounce(Bounces);
        else
            holder.controllerToy.GetToyInventoryController(slot)?.AnimationBounce(Bounces);

        // The dust is only decoration; without the effect the toy is dressed all the same.
        if (managerEffects.CreateEffect(TEffect.ToyHitSandExplosion, place + Vector3.UnitY) is not { } dust)
            return;
        dust.SetLayer(nameof(SortingLayer.JourneyMapTileMove));
        // it is made for a camera that looks along z
        dust.Node.LocalEuler = new(90, 0, 0);
        dust.Node.LocalScale = new(DustScale);
        dust.Destroy(DustSeconds);
    }

    /// <summary>A toy of the column, with the side that it keeps to. Whether it walks is told by how far it got lately.</summary>
    public sealed class ToyHolder(SettingsToys.Toy toy, ControllerToyBase controllerToy, Vector3 offset)
    {
        const float Memory = 0.9f;
        const float WalksFrom = 0.08f;
        const float StandsBelow = 0.06f;
        const float AfterCheer = 0.5f;
        const int PatienceFrames = 12;
        const float LeastHeadway = 0.1f;

        public readonly SettingsToys.Toy toy = toy;
        public readonly Vector3 offset = offset;
        public ControllerToyBase controllerToy = controllerToy;
        readonly KAVRO_Timer winsStateTimer = new();
        /// <summary>
        /// The state last asked for, compared so that an animation isn't started again each frame.
        /// </summary>
        ControllerToyBase.Animation activeAnimation;
        Vector3? prevPosition;
        float moveSpeedInDistance;
        bool isMoveStateActivated;
        Vector3 pressedFrom;
        int pressedFrames;
        bool isSettled;

        public bool IfCanMove() => isMoveStateActivated;

        /// <summary>One that gets no farther stops pressing until the dog runs on, so the crowd comes to rest. Ask each frame.</summary>
        public bool IfSettled(bool isLed)
        {
            // Rest ends as soon as the dog leads. While it does, the start point is renewed each
            // frame, so the count begins where the dog stopped.
            isSettled &= !isLed;
            if (isLed || ++pressedFrames >= PatienceFrames)
            {
                var position = controllerToy.Node.Position;
                // After 12 frames with less than 0.1 covered the toy rests, and stays so until
                // led; otherwise the next 12 frames are measured.
                isSettled |= !isLed && Vector3.Distance(position, pressedFrom) < LeastHeadway;
                pressedFrom = position;
                pressedFrames = 0;
            }
            return isSettled;
        }

        public void UpdateMoveAnimation()
        {
            UpdateMoveSpeed();
            // Between the two limits the last state is kept, or a toy near one limit would flicker
            // between walking and standing.
            if (moveSpeedInDistance is >= StandsBelow and < WalksFrom)
                return;
            isMoveStateActivated = moveSpeedInDistance >= WalksFrom;
            ActivateAnimation(isMoveStateActivated ? ControllerToyBase.Animation.MoveToWalk : ControllerToyBase.Animation.Idle);
        }

        void UpdateMoveSpeed()
        {
            var position = controllerToy.Node.Position;
            // A fading sum, not a speed per second: at a steady step d it nears 9 * d, so about
            // 0.009 a frame is needed to reach WalksFrom. The first call adds 0, having no earlier
            // position.
            moveSpeedInDistance = (moveSpeedInDistance + Vector3.Distance(position, prevPosition ?? position)) * Memory;
            prevPosition = position;
        }

        void ActivateAnimation(ControllerToyBase.Animation animation)
        {
            // While the cheer lasts nothing is started or noted, so the calls of later frames
            // catch up once the timer is ready.
            if (animation == activeAnimation || !winsStateTimer.IfReady())
                return;
            controllerToy.AnimationActivateState(animation);
            activeAnimation = animation;
        }

        public void ActivateWinState(float duration)
        {
            (controllerToy as ControllerToyPlush)?.ActivateWinState(duration);
            winsStateTimer.Wait(duration + AfterCheer);
            // its cheer ends in that, whatever it did before
            activeAnimation = ControllerToyBase.Animation.Idle;
        }
    }
}
