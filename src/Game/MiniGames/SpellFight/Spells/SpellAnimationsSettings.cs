/*
 * Keeps the frames of each flip-book and works out which frame comes next.
 * SpellAnimationController stores the index and direction it gets back and passes them in again at
 * the next step, so no playing state is kept here.
 */
namespace KAVRO.MiniGames.SpellFight;

/// <summary>The flip-books of the fight.</summary>
public sealed class SpellAnimationsSettings(SpellAnimationsSettings.SpellAnimation[] apellAnimations) : Component
{
    public sealed record SpellAnimation(SpellAnimationType spellAnimationType, Sprite[] sprites);

    protected override void OnWake() => ObjectReferences.spellAnimationsSettings = this;

    /// <summary>Nothing for a book or a frame that doesn't exist.</summary>
    public Sprite? GetSprite(SpellAnimationType spellAnimationType, int index)
    {
        foreach (var book in apellAnimations)
            if (book.spellAnimationType == spellAnimationType)
                return index >= 0 && index < book.sprites.Length ? book.sprites[index] : null;
        return null;
    }

    /// <summary>One step of play: round and round, or with <paramref name="reverse"/> back and forth.</summary>
    public Sprite? GetSprite(out int newIndex, out bool newDirection, bool forward, bool reverse, int currentIndex,
        SpellAnimationType spellAnimationType, int firstIndex, int lastIndex)
    {
        var isAtEnd = forward ? currentIndex >= lastIndex : currentIndex <= firstIndex;
        // With range 0 to 3 at frame 3, reverse turns the direction and gives 2, while a plain
        // loop goes back to 0.
        newDirection = firstIndex != lastIndex && isAtEnd && reverse ? !forward : forward;
        // Must come first: a range of one frame is always at its end, and a step would leave it.
        if (firstIndex == lastIndex)
            newIndex = firstIndex;
        else if (isAtEnd && !reverse)
            newIndex = forward ? firstIndex : lastIndex;
        else
            newIndex = currentIndex + (newDirection ? 1 : -1);
        return GetSprite(spellAnimationType, newIndex);
    }

    /// <summary>
    /// Frames can share one picture, so each picture is handed over once.
    /// </summary>
    protected override void CollectMade(List<Made> into) =>
        into.AddRange(apellAnimations.SelectMany(book => book.sprites).Select(frame => frame.Picture).Distinct());
}
