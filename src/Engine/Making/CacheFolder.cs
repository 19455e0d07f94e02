using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace KAVRO.Engine;

/// <summary>
/// Keeps made things between starts, under the identity of the code that made them: a new build never shows an
/// old dog. What the workshop makes by itself outlasts changes to the rest of the program. Several processes may
/// use one folder at once.
/// </summary>
public sealed class CacheFolder
{
    readonly string root;
    readonly Assembly workshop;
    readonly string programName;
    readonly string ofWorkshop;
    readonly string ofProgram;

    /// <param name="program">All other code that may draw, sculpt or photograph; the first gives it its name.</param>
    public CacheFolder(string folder, Assembly workshop, params Assembly[] program)
    {
        root = folder;
        this.workshop = workshop;
        programName = program[0].GetName().Name + "-";
        ofWorkshop = Path.Combine(root, "made-" + Identity([typeof(Made).Assembly, workshop]));
        ofProgram = Path.Combine(ofWorkshop, programName + Identity(program));
    }

    static string Identity(Assembly[] code) => Hash(string.Concat(code.Select(a => a.ManifestModule.ModuleVersionId)));

    static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)), 0, 12);

    internal CacheEntry EntryOf(Made thing)
    {
        var given = Fingerprint.Of(thing.Recipe, workshop);
        var folder = given == null ? ofProgram : ofWorkshop;
        return new(Path.Combine(folder, Hash(thing.Name + given) + ".made"), thing.Name);
    }

    /// <summary>Removes what other builds left behind. Other programs of the same workshop keep theirs.</summary>
    public void Tidy()
    {
        Remove(root, "*.made*", but: "");
        Remove(root, "made-*", but: ofWorkshop);
        Remove(ofWorkshop, programName + "*", but: ofProgram);
    }

    static void Remove(string folder, string pattern, string but)
    {
        try
        {
            foreach (var entry in Directory.GetFileSystemEntries(folder, pattern).Where(entry => entry != but))
                if (Directory.Exists(entry))
                    Directory.Delete(entry, recursive: true);
                else
                    File.Delete(entry);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // nothing is kept yet, or another process tidies, too
        }
    }
}
