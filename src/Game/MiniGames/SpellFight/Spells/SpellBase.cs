namespace KAVRO.MiniGames.SpellFight;

/// <summary>A spell that lives by one borrowed flip-book.</summary>
public abstract class SpellBase(
    SpellAnimationType book, int lastFrame, SortingLayer spriteLayer = SortingLayer.SpellsAndBullets)
{
    const float ChangeDelay = 0.02f;

    /// <summary>The square of how far a push or a pull reaches.</summary>
    const float SqrReach = 20;

    /// <summary>Nearer to the edge than this, a blast is weaker by a step.</summary>
    public const float CoreCloseness = 0.6f;

    protected readonly SimpleSpellController simpleSpellController =
        ObjectReferences.spellsManager.Play(book, 0, lastFrame, ChangeDelay).SetCurrentFrame(0).SetSpriteLayer(spriteLayer);

    /// <summary>What a wave does at a place: less than 1 beyond its reach.</summary>
    protected static int WaveDamage(Vector3 centre, Vector3 place, int inCore, int atEdge)
    {
        var closeness = 1 - Vector3.DistanceSquared(centre, place) / SqrReach;
        return (int)(closeness * (closeness < CoreCloseness ? atEdge : inCore));
    }
}
