namespace KAVRO.Pet;

/// <summary>The water of the shower: from its head, off the pet's crown and off the tray.</summary>
public sealed class ShowerSpray : Component
{
    readonly List<Particles> parts = [];

    /// <summary>One of the places where water shows. It is dry at first.</summary>
    public SceneNode Part(Recipe recipe, float x, float y, float z)
    {
        var water = new Particles(recipe) { Order = ShowerLatherController.Order + 1 };
        var node = new SceneNode("Water", x, y, z) { water };
        node.Object.Active = false;
        parts.Add(water);
        return node;
    }

    public void Play()
    {
        foreach (var water in parts)
        {
            water.Object.Active = true;
            water.Play();
        }
    }

    /// <summary>What is in the air falls on.</summary>
    public void Stop()
    {
        foreach (var water in parts)
            water.Stop();
    }
}
