using System.Security.Cryptography;
using System.Text;

namespace KAVRO.Engine;

/// <summary>The file in the cache folder that holds one made thing, or will.</summary>
sealed class CacheEntry(string path, string name)
{
    const int Mark = 0x4B56_4231;

    /// <summary>The last room on a disk belongs to the saved game, and to the player.</summary>
    const long LeastFree = 500_000_000;

    public T? Take<T>() where T : class, IKept<T>
    {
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

    public void Keep<T>(T thing) where T : class, IKept<T>
    {
        var fresh = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        try
        {
            var folder = Directory.CreateDirectory(Path.GetDirectoryName(path) ?? "");
            if (new DriveInfo(folder.FullName).AvailableFreeSpace < LeastFree)
                return;
            var stream = new MemoryStream();
            using (var writer = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true))
            {
                writer.Write(Mark);
                writer.Write(name);
                thing.Write(writer);
            }
            stream.Write(SHA256.HashData(stream.GetBuffer().AsSpan(0, (int)stream.Length)));
            try
            {
                using (var file = File.Create(fresh))
                    stream.WriteTo(file);
                File.Move(fresh, path, overwrite: true);
            }
            finally
            {
                // half a file would take a full disk's last room from the saved game
                File.Delete(fresh);
            }
        }
        // a folder on another computer may be on no drive that could be asked
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            // it costs the next start some time, nothing else
        }
    }
}
