using System.Security.Cryptography;
using System.Text;

namespace KAVRO.Engine;

/// <summary>
/// Keeps made things between starts. The recipe is the code itself: entries carry the identity of the
/// assembly that made them, so a new build never shows an old dog.
/// </summary>
public sealed class CacheFolder(string folder, Guid recipe)
{
    const int Mark = 0x4B56_4231;

    string PathOf(string name) =>
        Path.Combine(folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(name + recipe)), 0, 16) + ".made");

    public T? Take<T>(string name) where T : class, IKept<T>
    {
        var path = PathOf(name);
        if (!File.Exists(path))
            return null;
        try
        {
            var bytes = File.ReadAllBytes(path);
            var body = bytes.AsSpan(0, bytes.Length - 32);
            if (!SHA256.HashData(body).AsSpan().SequenceEqual(bytes.AsSpan(bytes.Length - 32)))
                return null;
            using var reader = new BinaryReader(new MemoryStream(bytes, 0, body.Length));
            return reader.ReadInt32() == Mark && reader.ReadString() == name ? T.Read(reader) : null;
        }
        catch (Exception)
        {
            return null; // cut or foreign: made anew and written over
        }
    }

    public void Keep<T>(string name, T thing) where T : class, IKept<T>
    {
        try
        {
            Directory.CreateDirectory(folder);
            var stream = new MemoryStream();
            using (var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true))
            {
                writer.Write(Mark);
                writer.Write(name);
                thing.Write(writer);
            }
            stream.Write(SHA256.HashData(stream.GetBuffer().AsSpan(0, (int)stream.Length)));
            var path = PathOf(name);
            var fresh = $"{path}.{Environment.CurrentManagedThreadId}";
            using (var file = File.Create(fresh))
                stream.WriteTo(file);
            File.Move(fresh, path, overwrite: true);
        }
        catch (IOException)
        {
            // a full disk costs the next start some time, nothing else
        }
        catch (UnauthorizedAccessException)
        {
        }
    }

    /// <summary>Removes what older builds left behind and nobody used for a month.</summary>
    public void Tidy()
    {
        if (!Directory.Exists(folder))
            return;
        foreach (var file in Directory.EnumerateFiles(folder))
            if (File.GetLastWriteTimeUtc(file) < DateTime.UnixEpoch.AddSeconds(Clock.UnixSeconds - 30 * 86400))
                try { File.Delete(file); } catch (IOException) { }
    }
}
