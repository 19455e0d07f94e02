/*
 * Keeps the running effects of one fighter, with an icon for each. AddModifier first drives out
 * the opposites, then lengthens a running effect of the same kind or starts a new one. However an
 * effect ends, its destroy event takes it off the list and sets its icon closing, so an icon
 * outlives its effect for a while. Update turns the ring of icons and moves the effects on, and
 * has to be called for either to happen.
 */
using static KAVRO.MiniGames.SpellFight.ModifierType;
using static KAVRO.MiniGames.SpellFight.SpellAnimationType;

namespace KAVRO.MiniGames.SpellFight;

/// <summary>The effects on one fighter: how a new one meets the others, and the icons that circle round it.</summary>
public sealed class HumanoidModifiers(HumanoidController humanoidController)
{
    const float HastyConfusionSeconds = 1;
    const float IconChangeDelay = 0.03f;
    const float IconScale = 0.5f;
    const float DegreesPerSecond = 100;

    /// <summary>
    /// An icon opens up to this frame, sways between it and its own last one, and closes at the book's end.
    /// </summary>
    const int IconOpenFrame = 9;
    const int IconClosedFrame = 34;

    /// <param name="Ends">What it drives out.</param>
    /// <param name="Stacks">A second one runs beside the first, instead of making it longer.</param>
    sealed record Kind(
        float LifeTime, ModifierType[] Ends, SpellAnimationType Book, int LastFrame, Colour Tint, bool Stacks = false);

    /// <summary>
    /// AddModifier ignores a kind without an entry, and Create turns one without an arm into
    /// Confusion, so a new kind needs both. Speed and confusion are not a mirrored pair: speed ends
    /// confusion, while confusion leaves speed running and is itself cut short.
    /// </summary>
    static readonly Dictionary<ModifierType, Kind> kinds = new()
    {
        [HEAL] = new(7, [POISON], MODIFIER_9, 24, new(0.3f, 1, 0.5f), Stacks: true),
        [POISON] = new(7, [HEAL], MODIFIER_8, 26, Colour.White, Stacks: true),
        [SPEED_REDUCE] = new(7, [SPEED_INCREASE], MODIFIER_7, 16, Colour.White),
        [SPEED_INCREASE] = new(7, [SPEED_REDUCE, CONFUSION], MODIFIER_7, 16, new(0, 1, 0)),
        [SHIELD_REDUCE] = new(5, [SHIELD_INCREASE], MODIFIER_8, 26, new(1, 0.3f, 0.3f)),
        [SHIELD_INCREASE] = new(5, [SHIELD_REDUCE], MODIFIER_8, 26, new(1, 1, 0)),
        [STRENGTH_REDUCE] = new(7, [STRENGTH_INCREASE], MODIFIER_9, 24, new(0.5f, 0.6f, 1)),
        [STRENGTH_INCREASE] = new(7, [STRENGTH_REDUCE], MODIFIER_9, 24, new(1, 0.6f, 0.2f)),
        [CONFUSION] = new(3, [STRENGTH_INCREASE], MODIFIER_9, 24, Colour.Black),
    };

    readonly List<Modifier> modifiers = [];
    /// <summary>
    /// May hold more icons than there are modifiers, as closing ones stay until their last frame.
    /// </summary>
    readonly List<SimpleSpellController> simpleSpellControllers = [];
    SceneNode? modifierContainer;

    public bool IfHasModifier(ModifierType modifierType) => GetModifier(modifierType) != null;

    /// <summary>
    /// Of several stacked ones it gives the oldest, since new ones are added at the end.
    /// </summary>
    public Modifier? GetModifier(ModifierType modifierType)
    {
        foreach (var modifier in modifiers)
            if (modifier.GetModifierType() == modifierType)
                return modifier;
        return null;
    }

    /// <param name="lifeTime">-1 is the kind's own.</param>
    public void AddModifier(ModifierType modifierType, float lifeTime)
    {
        if (!kinds.TryGetValue(modifierType, out var kind))
            return;
        // Tested before the -1, so it overrules an explicit time as well: confusion asked for 5
        // seconds lasts 1 on a hastened fighter.
        if (modifierType == CONFUSION && IfHasModifier(SPEED_INCREASE))
            lifeTime = HastyConfusionSeconds;
        else if (lifeTime == -1)
            lifeTime = kind.LifeTime;
        // Done before the check for a running one, so opposites go even when the effect is only
        // lengthened.
        foreach (var opposite in kind.Ends)
            RemoveModifier(opposite);
        // The new time goes to the running effect, with no second modifier or icon. HEAL and
        // POISON skip this and run side by side.
        if (!kind.Stacks && GetModifier(modifierType) is { } running)
        {
            running.IncreaseLifeTimer(lifeTime);
            return;
        }
        var modifier = Create(modifierType, ObjectReferences.modifiersSettings);
        var icon = ShowIcon(kind);
        modifiers.Add(modifier);
        // Attached before Begin, so an effect that ends at once is still taken off the list. The
        // closure keeps each effect paired with its own icon.
        modifier.OnDestroyAction += ended =>
        {
            modifiers.Remove(ended);
            CloseIcon(icon);
        };
        modifier.Begin(lifeTime);
    }

    Modifier Create(ModifierType modifierType, ModifiersSettings settings) => modifierType switch
    {
        HEAL => new HealthRestore(humanoidController, settings.heal),
        POISON => new Poison(humanoidController, settings.poison),
        SPEED_REDUCE => new SpeedReducer(humanoidController, settings.speedReduce),
        SPEED_INCREASE => new SpeedIncreaser(humanoidController, settings.speedIncrease),
        SHIELD_REDUCE => new ShieldReducer(humanoidController, settings.shieldReduce),
        SHIELD_INCREASE => new ShieldIncreaser(humanoidController, settings.shieldIncrease),
        STRENGTH_REDUCE => new StrengthReducer(humanoidController, settings.strengthReduce),
        STRENGTH_INCREASE => new StrengthIncreaser(humanoidController, settings.strengthIncrease),
        _ => new Confusion(humanoidController),
    };

    public void RemoveModifier(ModifierType modifierType)
    {
        // Goes through all, as a kind may be stacked, and backwards, because Destroy takes the
        // entry out of the list; going up would skip the one that moves into its place.
        for (var i = modifiers.Count - 1; i >= 0; i--)
            if (modifiers[i].GetModifierType() == modifierType)
                modifiers[i].Destroy();
    }

    public void RemoveAllModifiers()
    {
        // Counts on Destroy to raise OnDestroyAction, which shortens the list; otherwise this
        // would not end.
        while (modifiers.Count > 0)
            modifiers[^1].Destroy();
    }

    /// <summary>Undoes all effects; their icons go at once.</summary>
    public void Clear()
    {
        // The effects go first. Their end only starts the icons closing and leaves them listed, so
        // the next step reaches these along with any that were closing already.
        RemoveAllModifiers();
        simpleSpellControllers.ForEach(icon => icon.Deactivate());
        simpleSpellControllers.Clear();
    }

    public void Pause() => modifiers.ForEach(modifier => modifier.Pause());
    public void Resume() => modifiers.ForEach(modifier => modifier.Resume());

    public void Update()
    {
        if (modifierContainer != null && simpleSpellControllers.Count > 0)
        {
            // A full round takes 3.6 seconds. The turn carries the icons with it, so each has to
            // be faced to the camera again below.
            modifierContainer.Rotation = Turn.Euler(0, DegreesPerSecond * Clock.Delta, 0) * modifierContainer.Rotation;
            modifierContainer.Position = humanoidController.GetPosition() + Vector3.UnitY;
            foreach (var icon in simpleSpellControllers)
                icon.FaceCamera();
        }
        // poison may kill, and that ends them all
        for (var i = modifiers.Count - 1; i >= 0 && i < modifiers.Count; i--)
            modifiers[i].Update();
    }

    // --- icons

    SimpleSpellController ShowIcon(Kind kind)
    {
        modifierContainer ??= World.Add(new SceneNode($"ModifierContainer_{humanoidController.Object.Name}"));
        // Update moves the container only while there are icons, so after a spell without any it
        // would still be where the last one left it.
        modifierContainer.Position = humanoidController.GetPosition() + Vector3.UnitY;
        var icon = ObjectReferences.spellsManager
            .Play(kind.Book, IconOpenFrame, kind.LastFrame, IconChangeDelay)
            .ActivateReverse()
            .SetCurrentFrame(0)
            .SetColor(kind.Tint)
            .SetParent(modifierContainer)
            .SetLocalScale(new(IconScale))
            .FaceCamera();
        simpleSpellControllers.Add(icon);
        ChangeModifiersPossition();
        return icon;
    }

    void ChangeModifiersPossition()
    {
        // Whole degrees: seven icons stand 51 apart, with 54 left for the last gap. The count is
        // never 0, since the only call follows an Add. Icons that leave do not close the ranks;
        // the gap stays until the next one is shown.
        var apart = 360 / simpleSpellControllers.Count;
        for (var i = 0; i < simpleSpellControllers.Count; i++)
            simpleSpellControllers[i].SetLocalPosition(Vector3.UnitZ.ModifyAngle(i * apart, Vector3.UnitY));
    }

    void CloseIcon(SimpleSpellController icon)
    {
        // Opens the range from the sway, which ends at frame 16, 24 or 26, to the closing frame
        // 34. Until that is reached the icon stays listed and goes on circling.
        icon.SetSpellAnimationParameters(icon.GetSpellAnimationType(), 0, IconClosedFrame);
        icon.OnFinalSpriteReachedAction += closed =>
        {
            simpleSpellControllers.Remove(closed);
            closed.Deactivate();
        };
    }
}
