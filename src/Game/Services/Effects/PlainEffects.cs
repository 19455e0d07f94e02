/*
 * Gives GameWin and the ToyHit effects their controller classes, which add nothing to
 * ControllerEffectBase. EffectTemplates.InScene creates them by name, from "ControllerEffect" and
 * the TEffect member, without arguments. A class that is renamed or moved to another namespace
 * still compiles, but building its template then throws.
 */
namespace KAVRO.Services;

// effects that only play: each has a class, and with it a pool, of its own

public sealed class ControllerEffectGameWin : ControllerEffectBase;

public sealed class ControllerEffectToyHitEffect1 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect2 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect3 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect4 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect5 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect9 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect10 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect11 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect12 : ControllerEffectBase;
public sealed class ControllerEffectToyHitEffect13 : ControllerEffectBase;

/// <summary>
/// Numbers 201 to 205 in TEffect: InScene leaves their particles at the node's origin, while the
/// others here are shifted by (0, 1.4, -1.3).
/// </summary>
public sealed class ControllerEffectToyHitAOE_DeathSmog : ControllerEffectBase;
public sealed class ControllerEffectToyHitAOE_Whirlwind : ControllerEffectBase;
public sealed class ControllerEffectToyHitAOE_Cold : ControllerEffectBase;
public sealed class ControllerEffectToyHitAOE_Fire : ControllerEffectBase;
public sealed class ControllerEffectToyHitAOE_HealRay : ControllerEffectBase;

/// <summary>
/// Numbers from 301 on: InScene builds their particles at scale 0.5.
/// </summary>
public sealed class ControllerEffectToyHitDiabolicExplosion : ControllerEffectBase;
public sealed class ControllerEffectToyHitSandExplosion : ControllerEffectBase;
public sealed class ControllerEffectToyHitFelExplosion : ControllerEffectBase;
public sealed class ControllerEffectToyHitMysticExplosion : ControllerEffectBase;
public sealed class ControllerEffectToyHitDeathExplosion : ControllerEffectBase;
