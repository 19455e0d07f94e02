/*
 * Casts the spells of a fight and lends out pooled flip-book spells. Waking registers the manager
 * and hands the pool the function that creates its spells. Lightnings live in two lists that are
 * stepped each frame, and pausing holds back only the one that isn't the tutorial's. Spells on a
 * whole side go through ForSide, which picks fighters by team and distance, while push and pull
 * are constructed here and not kept.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The spell factory: it casts what isn't a ball, and lends out the flip-books.</summary>
public sealed class SpellsManager : Component
{
    /// <summary>Mass spells reach whoever is so near to the camera.</summary>
    const float MassHealReach = 50;
    /// <summary>
    /// Poison, speed and shield go by this reach and healing by the shorter one: a fighter 55 units
    /// from the camera can get a shield but no heal.
    /// </summary>
    const float MassModifierReach = 60;
    const int MassHeal = 30;

    readonly List<SpellLightning> spellLightningList = [];
    readonly List<SpellLightning> spellLightningTutorialList = [];
    readonly PoolContainer<SimpleSpellController> poolContainer = new();
    readonly SceneNode spellsContainer = new("SpellsContainer");
    bool isPaused;

    protected override void OnWake()
    {
        World.Add(spellsContainer);
        ObjectReferences.spellsManager = this;
        poolContainer.SetCreateObjectFunction(() =>
        {
            var spell = KAVRO_Helper.Instantiate(ObjectReferences.commonSettings2.simpleSpellPrefab, spellsContainer, default);
            spell.SetDefaultParent(spellsContainer);
            return spell;
        });
    }

    protected override void OnFrame()
    {
        Update(spellLightningTutorialList);
        if (!isPaused)
            Update(spellLightningList);

        static void Update(List<SpellLightning> lightnings)
        {
            // Runs from the last, because a lightning that raises OnDestroyEvent during its Update
            // leaves this very list. With three entries, removing index 1 moves index 2 down to 1,
            // but that one has had its turn and the loop goes on at 0.
            for (var i = lightnings.Count - 1; i >= 0; i--)
                lightnings[i].Update();
        }
    }

    public void Pause()
    {
        // The flag holds back the lightnings, which aren't pooled; pooled spells are paused one by
        // one, and idle ones are left alone.
        isPaused = true;
        foreach (var spell in poolContainer.GetAllPoolObjects())
            if (spell.PoolIfObjectActive())
                spell.Pause();
    }

    public void Resume()
    {
        isPaused = false;
        foreach (var spell in poolContainer.GetAllPoolObjects())
            if (spell.PoolIfObjectActive())
                spell.Resume();
    }

    public void Stock(int count) => poolContainer.Stock(count);

    /// <summary>Activate it before asking for the next.</summary>
    public SimpleSpellController GetSimpleSpellController() => poolContainer.Take();

    /// <summary>An active one on the layer of the spells, that plays a range of a book.</summary>
    public SimpleSpellController Play(SpellAnimationType type, int firstIndex, int lastIndex, float changeDelay) =>
        GetSimpleSpellController()
            .Activate()
            .SetSpriteLayer(SortingLayer.SpellsAndBullets)
            .SetSpellAnimationParameters(type, firstIndex, lastIndex)
            .SetChangeDelay(changeDelay);

    // --- at a place

    public void CreateSpellLightning(
        Vector3 position, HumanoidController humanoidController, bool isHeal, int team, bool tutorialMode)
    {
        var lightning = new SpellLightning(position, humanoidController, isHeal, team, tutorialMode);
        var list = tutorialMode ? spellLightningTutorialList : spellLightningList;
        list.Add(lightning);
        // The handler captures the list chosen above, so a lightning leaves the one it was added
        // to.
        lightning.OnDestroyEvent += ended => list.Remove(ended);
    }

    public void CreateeMassPush(Vector3 position) => _ = new SpellForceMassPush(position);

    public void CreateeMassPull(Vector3 position, int team, bool tutorialMode) =>
        _ = new SpellForceMassPull(position, team, tutorialMode);

    // --- on a whole side

    public void CreateeMassHeal(int team, bool tutorialMode) => ForSide(team, isOwn: true, MassHealReach, fighter =>
    {
        fighter.Heal(MassHeal, SpellType.MASS_HEAL, team);
        fighter.CreateSpell(SpellType.HEAL_WIND);
    });

    public void CreateeMassPoison(int team, float lifeTime) =>
        ForSide(team, isOwn: false, MassModifierReach, fighter => fighter.AddModifier(ModifierType.POISON, lifeTime));

    public void CreateeMassSpeedReduce(int team, float lifeTime) =>
        ForSide(team, isOwn: false, MassModifierReach, fighter => fighter.AddModifier(ModifierType.SPEED_REDUCE, lifeTime));

    public void CreateeMassSpeedIncrease(int team, float lifeTime) => ForSide(team, isOwn: true, MassModifierReach, fighter =>
    {
        fighter.AddModifier(ModifierType.SPEED_INCREASE, lifeTime);
        fighter.RemoveModifier(ModifierType.CONFUSION);
    });

    public void CreateeMassShieldIncrease(int team, float lifeTime) =>
        ForSide(team, isOwn: true, MassModifierReach, fighter => fighter.AddModifier(ModifierType.SHIELD_INCREASE, lifeTime));

    /// <summary>
    /// The comparison reads from the left, as (GetTeam() == team) == isOwn. For team 1 with isOwn
    /// false, a fighter of team 2 gives false == false and is hit, while one of team 1 gives true
    /// == false and is spared.
    /// </summary>
    static void ForSide(int team, bool isOwn, float reach, Action<HumanoidController> cast)
    {
        // Read once, so that the whole side is measured from the same point.
        var eye = ObjectReferences.cameraController.GetPosition();
        foreach (var fighter in ObjectReferences.humanoidManagerSettings.ActiveFromLast())
            if (fighter.GetTeam() == team == isOwn && fighter.GetPosition().IfCloserToTargetThan(eye, reach))
                cast(fighter);
    }
}
