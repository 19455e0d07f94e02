using System.Buffers;
using System.Security.Cryptography;
using System.Text;

namespace KAVRO.Framework;

/// <summary>
/// Keeps stored values from being read or changed at a glance. The same text always gives the same result, so that an
/// enciphered key can be found again. Key text and salt belong to the player's own data: they are drawn at the first
/// start and kept beside it, for the player's eyes only.
/// </summary>
sealed class Cipher
{
    const int KeyLength = 16, SaltLength = 13;

    static (string Folder, Cipher Cipher)? present;

    readonly Aes aes = Aes.Create();
    readonly byte[] vector;

    public static Cipher Instance
    {
        get
        {
            if (present is not { } known || known.Folder != TextStore.Folder)
                present = known = (TextStore.Folder, Load(TextStore.Folder));
            return known.Cipher;
        }
    }

    public Cipher(string keyText, byte[] salt)
    {
        var seed = SHA1.HashData([.. Encoding.UTF8.GetBytes(keyText), .. salt]);
        for (var i = 0; i < 98; i++)
            seed = SHA1.HashData(seed);
        byte[] first = SHA1.HashData(seed), second = SHA1.HashData([(byte)'1', .. seed]), third = SHA1.HashData([(byte)'2', .. seed]);
        aes.Key = [.. first, .. second[..12]];
        vector = [.. first[8..16], .. third[..8]];
    }

    public string Encipher(string text) => Convert.ToBase64String(aes.EncryptCbc(Encoding.Unicode.GetBytes(text), vector));

    /// <summary>An empty text when it was not made by this cipher.</summary>
    public string Decipher(string text)
    {
        try
        {
            return text == "" ? "" : Encoding.Unicode.GetString(aes.DecryptCbc(Convert.FromBase64String(text), vector));
        }
        catch (Exception e) when (e is FormatException or CryptographicException)
        {
            return "";
        }
    }

    static Cipher Load(string folder)
    {
        var path = Path.Combine(folder, "cipher");
        var salt = new byte[SaltLength];
        try
        {
            if (folder != "" && File.Exists(path))
            {
                if (File.ReadAllLines(path) is [{ Length: KeyLength } known, { Length: 2 * SaltLength } saltText, ..]
                    && Convert.FromHexString(saltText, salt, out _, out _) == OperationStatus.Done)
                    return new(known, salt);
                File.Move(path, path + ".damaged", overwrite: true);
                Log.Warning($"{path} is damaged, so what was saved can't be read; it is kept as {path}.damaged");
            }
            var keyText = RandomNumberGenerator.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789", KeyLength);
            RandomNumberGenerator.Fill(salt);
            if (folder != "")
                Write(path, $"{keyText}\n{Convert.ToHexString(salt)}\n");
            return new(keyText, salt);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The game can't be saved in {folder}: {e.Message}");
            return new("", salt);
        }
    }

    static void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var file = new FileStream(path + ".new", options))
        {
            file.Write(Encoding.ASCII.GetBytes(text));
            file.Flush(flushToDisk: true);
        }
        File.Move(path + ".new", path, overwrite: true);
    }
}
