using System.Runtime.CompilerServices;

namespace KAVRO.Events.Coloring;

/// <summary>One picture to be coloured.</summary>
public sealed record SettingsColoringEntity(ColouringPage texture)
{
    /// <summary>A pixel in each area, from the lower left corner.</summary>
    public IReadOnlyList<(int X, int Y)> checkPoints => texture.Stencil.Middles;

    public static string GetPath(int id) => $"Coloring/Image{id}";

    [ModuleInitializer]
    internal static void Register()
    {
        foreach (var id in Enumerable.Range(0, ColouringPictures.PageCount))
            Resources.Register(GetPath(id), () => new SettingsColoringEntity(ColouringPictures.Pages[id]));
    }
}
