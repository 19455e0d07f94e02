/*
 * Names the particle effects; the name leads to the class and the recipes, and the number to the
 * folder, and for effects in the scene also to offset and scale, so a new member must be placed in
 * the right hundred.
 */
namespace KAVRO.Services;

public enum TEffect
{
    None,
    CoinsAdd, GemsAdd, ExpAdd, ExpAdd2, GameWin, NewItemOpened,
    ToyHitEffect1 = 101, ToyHitEffect2, ToyHitEffect3, ToyHitEffect4, ToyHitEffect5,
    ToyHitEffect9 = 109, ToyHitEffect10, ToyHitEffect11, ToyHitEffect12, ToyHitEffect13,
    ToyHitAOE_DeathSmog = 201, ToyHitAOE_Whirlwind, ToyHitAOE_Cold, ToyHitAOE_Fire, ToyHitAOE_HealRay,
    ToyHitDiabolicExplosion = 301, ToyHitSandExplosion, ToyHitFelExplosion, ToyHitMysticExplosion, ToyHitDeathExplosion,
}
