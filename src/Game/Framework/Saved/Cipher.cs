using System.Buffers;
using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace KAVRO.Framework;

/// <summary>
/// Keeps stored values from being read or changed at a glance. The same text always gives the same result, so that an
/// enciphered key can be found again. Key text and salt are drawn at the first start and are an entry of the saved game
/// itself, which only the player may read: so a save can't be without its key, nor be written before it.
/// </summary>
public sealed class Cipher
{
    const int KeyLength = 16;
    const int SaltLength = 13;
    const int BlockLength = 16;

    /// <summary>The entry with key text and salt; older saved games have them in a file of this name.</summary>
    const string Entry = "cipher";

    static (string Secret, Cipher Cipher)? present;

    readonly Aes aes = Aes.Create();
    readonly byte[] vector;

    public static Cipher Instance
    {
        get
        {
            var secret = TextStore.Get(Entry) ?? Prepare();
            if (present is not { } known || known.Secret != secret)
                present = known = (secret, Parse(secret) ?? throw new InvalidDataException("The saved game's key is none"));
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

    /// <summary>Sees to it that the open store has its key, and gives that.</summary>
    public static string Prepare()
    {
        var secret = TextStore.Get(Entry) ?? ReadFile();
        if (Parse(secret) == null)
            secret = Draw();
        TextStore.Set(Entry, secret);
        return secret;
    }

    /// <summary>Whether saved texts come with the key that opens them, in an entry or, when they are old, in the file.</summary>
    public static bool Opens(Dictionary<string, string> texts)
    {
        var enciphered = texts.Keys.Where(LooksEnciphered).ToList();
        // every game keeps at least its language in this way, so other texts alone are a later game's
        if (enciphered.Count == 0)
            return texts.Keys.All(key => key == Entry);
        // a wrong key now and then deciphers without an error, but never to a name
        return Parse(texts.GetValueOrDefault(Entry) ?? ReadFile()) is { } cipher
            && enciphered.Exists(key => cipher.Decipher(key) is not "" and var name && Ascii.IsValid(name));
    }

    static string ReadFile() => Encoding.ASCII.GetString(TextStore.ReadBeside(Entry) ?? []);

    static bool LooksEnciphered(string key) => Base64.IsValid(key, out var bytes) && bytes > 0 && bytes % BlockLength == 0;

    static string Draw()
    {
        var keyText = RandomNumberGenerator.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789", KeyLength);
        return $"{keyText}\n{RandomNumberGenerator.GetHexString(2 * SaltLength)}\n";
    }

    static Cipher? Parse(string secret)
    {
        var salt = new byte[SaltLength];
        return secret.ReplaceLineEndings("\n").Split('\n') is [{ Length: KeyLength } keyText, { Length: 2 * SaltLength } saltText, ..]
            && Convert.FromHexString(saltText, salt, out _, out _) == OperationStatus.Done
            ? new(keyText, salt)
            : null;
    }
}
