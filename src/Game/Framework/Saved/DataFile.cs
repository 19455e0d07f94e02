namespace KAVRO.Framework;

/// <summary>Files beside the saved games.</summary>
static class DataFile
{
    /// <summary>A place in the data folder for a file of that name, whatever the name holds; its folder exists.</summary>
    public static string PathOf(string name)
    {
        var parts = name.Split('/', '\\')
            .Select(part => string.Concat(part.Where(sign => char.IsLetterOrDigit(sign) || sign is '_' or '-' or '.' or ' ')).Trim('.', ' '))
            .Where(part => part != "");
        var path = Path.Combine([App.DataFolder, .. parts]);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}
