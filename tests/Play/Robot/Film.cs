namespace KAVRO.Play;

/// <summary>Small pictures side by side, row by row: how a motion goes, or all exhibits at a glance.</summary>
/// <param name="perSheet">More pictures than these go on further sheets: NAME-2, NAME-3.</param>
sealed class Film(int columns, float scale, int perSheet = int.MaxValue)
{
    readonly List<Pixels> pictures = [];

    /// <summary>No sheet is wider than a screen, on which it would be shown smaller again.</summary>
    public static Film OfMotion()
    {
        var isWide = Screen.Shown.X > Screen.Shown.Y;
        return Eye.Full ? new(isWide ? 2 : 3, 0.5f, perSheet: 6) : new(isWide ? 3 : 6, 0.3f);
    }

    public void Add() => pictures.Add(Eye.Picture(scale));

    public void Save(string path)
    {
        for (var first = 0; first < pictures.Count; first += perSheet)
        {
            var name = first == 0 ? path : $"{Path.ChangeExtension(path, null)}-{first / perSheet + 1}.png";
            Png.Save(Sheet([.. pictures.Skip(first).Take(perSheet)]), name);
        }
    }

    Pixels Sheet(Pixels[] cells)
    {
        // a wide one among high ones takes as many pixels
        var width = cells.Max(cell => cell.Width);
        var height = cells.Max(cell => cell.Height);
        var sheet = new Pixels(Math.Min(columns, cells.Length) * width, (cells.Length + columns - 1) / columns * height);
        for (var i = 0; i < cells.Length; i++)
            for (var y = 0; y < cells[i].Height; y++)
                cells[i].Bytes.AsSpan(y * cells[i].Width * 4, cells[i].Width * 4)
                    .CopyTo(sheet.Bytes.AsSpan(((i / columns * height + y) * sheet.Width + i % columns * width) * 4));
        return sheet;
    }
}
