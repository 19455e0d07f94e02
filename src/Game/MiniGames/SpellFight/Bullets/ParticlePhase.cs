namespace KAVRO.MiniGames.SpellFight;

/// <summary>One stage of a ball's look: a range of its flip-book, or for a ball without a book its specks.</summary>
/// <param name="reverse">Back and forth, from the last frame.</param>
public sealed record ParticlePhase(
    string id, SpellAnimationType spellAnimationType, int firstIndex, int lastIndex, float changeDelay,
    bool reverse = false, Particles? particle = null)
{
    public void Activate(SimpleSpellController? sprite, SpellAnimationType book)
    {
        if (sprite != null)
            Show(sprite, book);
        else if (particle != null)
        {
            particle.SortingLayer = SortingLayer.SpellsAndBullets;
            particle.Object.Active = true;
            Restart();
        }
    }

    public void Deactivate(SimpleSpellController? sprite)
    {
        if (sprite == null)
            particle?.Object.Active = false;
    }

    public void Restart() => particle?.Play();

    public void SetStartRotation(float degrees)
    {
        if (particle?.Recipe is { } recipe)
            particle.Recipe = recipe with { Turn = degrees };
    }

    /// <summary>From an earlier frame of the book it steps up to the phase.</summary>
    void Show(SimpleSpellController sprite, SpellAnimationType book)
    {
        sprite.SetSpellAnimationParameters(book, firstIndex, lastIndex).SetChangeDelay(changeDelay);
        if (reverse)
            sprite.ActivateReverse().SetCurrentFrame(lastIndex);
        else if (lastIndex < sprite.GetCurrentFrame())
            sprite.SetCurrentFrame(firstIndex);
    }
}
