/*
 * Checks how preferences reach TextStore, in the clear or enciphered as the last argument of each
 * call says. Each test gets its own temporary folder, opened by the constructor and removed by
 * Dispose. TextStore is shared static state, so tests switch its folder to play a restart or
 * another player, and write raw entries into it to test reading.
 */
using System.Security.Cryptography;
using System.Text;
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

public class PrefsTests : WorldTest
{
    readonly string folder = Directory.CreateTempSubdirectory("prefs").FullName;

    public PrefsTests() => TextStore.Open(folder);

    public override void Dispose()
    {
        // The store must leave the folder before the folder is deleted.
        TextStore.Open("");
        Directory.Delete(folder, true);
        base.Dispose();
    }

    static PrefsObject Prefs => PrefsObject.GetInstance();

    [Fact]
    public void Neither_key_nor_value_is_stored_in_the_clear_and_both_are_found_after_a_restart()
    {
        Prefs.SetPref("Coins", "a hundred", true);
        // The plain name finds nothing, because the enciphered entry is kept under another name.
        Assert.Equal("", Prefs.GetPref("Coins", "", false));
        // Leaving the folder also puts the entries on disk, so saved.txt can be read below.
        TextStore.Open("");
        Assert.False(Prefs.IfHas("Coins", true));
        Assert.DoesNotContain("hundred", File.ReadAllText(Path.Combine(folder, "saved.txt")));
        TextStore.Open(folder);
        Assert.Equal("a hundred", Prefs.GetPref("Coins", "", true));
        Prefs.Delete("Coins", true);
        Assert.Equal(5, Prefs.GetPref("Coins", 5, true));
    }

    [Fact]
    public void The_cipher_s_key_is_drawn_for_each_player_and_is_his_alone()
    {
        Prefs.SetPref("Coins", 1, true);
        TextStore.Flush();
        var key = TextStore.Get("cipher");
        // Sixteen characters of key text, then 26 hex digits, which make 13 bytes of salt.
        Assert.Matches("^[A-Z0-9]{16}\n[0-9A-F]{26}\n$", key);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "saved.txt")));
        // Another folder stands for another player. It lies inside the first, so Dispose removes
        // it too.
        TextStore.Open(Path.Combine(folder, "other"));
        Prefs.SetPref("Coins", 1, true);
        Assert.NotEqual(key, TextStore.Get("cipher"));
    }

    [Fact]
    public void The_cipher_follows_from_its_key_text_and_salt()
    {
        TextStore.Set("cipher", "ABCDEFGH01234567\n000102030405060708090A0B0C\n");
        Prefs.SetPref("K", "", true);

        byte[] hash = [.. "ABCDEFGH01234567"u8, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
        // 99 rounds here and one more for the first block of the stream make 100. The later blocks
        // hash the same value with "1" or "2" in front.
        for (var i = 0; i < 99; i++)
            hash = SHA1.HashData(hash);
        byte[] stream = [.. SHA1.HashData(hash), .. SHA1.HashData([.. "1"u8, .. hash]), .. SHA1.HashData([.. "2"u8, .. hash])];
        // Three hashes give 60 bytes. The key takes the first 32, and half of the vector overlaps
        // it.
        byte[] vector = [.. stream[8..16], .. stream[40..48]];
        using var aes = Aes.Create();
        aes.Key = stream[..32];
        // Key and vector are fixed, so equal texts encipher equally; that is what lets an entry be
        // found by its enciphered name.
        string Text(string clear) => Convert.ToBase64String(aes.EncryptCbc(Encoding.Unicode.GetBytes(clear), vector));
        Assert.Equal(Text(""), TextStore.Get(Text("K")));
        // Padding turns an empty text into one block of 16 bytes, which is 24 characters in
        // base64.
        Assert.Equal(24, Text("").Length);
    }

    [Theory]
    [InlineData("not base64!")]
    [InlineData("AAAA")]
    [InlineData("")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAAA=")]
    public void What_cannot_be_deciphered_reads_as_the_default_or_an_empty_text(string stored)
    {
        // under one drawn key in 256 any block deciphers to something
        TextStore.Set("cipher", $"ABCDEFGHIJKLMNOP\n{new string('1', 26)}\n");
        // Writes a valid entry first, only to learn its enciphered name; its value is then
        // replaced.
        Prefs.SetPref("K", 1, true);
        var key = TextStore.Keys().Single(key => key != "cipher");
        TextStore.Set(key, stored);
        Assert.Equal(7, Prefs.GetPref("K", 7, true));
        // A text reads as empty here, not as the given default, unlike the number above.
        Assert.Equal("", Prefs.GetPref("K", "default", true));
        Assert.Empty(Prefs.GetArray<string>("K", true));
    }

    /// <summary>
    /// The part before the bar describes the elements, the part after it holds their characters
    /// joined. "AwEB" fits two characters, so "AwEB|a" is one short and counts as corrupt.
    /// </summary>
    [Theory]
    [InlineData("AwEB|ab", "a,b", "")]
    [InlineData("Aw==|", "", "")]
    [InlineData("AwEB|a", "", "Corrupt preference file for ")]
    [InlineData("BAEB|ab", "", " is not a string array")]
    [InlineData("A|b", "", "Corrupt preference file for ")]
    [InlineData("!!!!|b", "", "")]
    [InlineData("plain", "", "Corrupt preference file for ")]
    public void Arrays_are_one_entry_and_a_broken_one_is_empty(string stored, string elements, string warning)
    {
        TextStore.Set("List", stored);
        Assert.Equal(elements, string.Join(',', Prefs.GetArray<string>("List", false)));
        // An empty expected warning means none at all, as for "!!!!|b", which reads as empty in
        // silence.
        Assert.Equal(warning == "" ? 0 : 1, Warnings.Count);
        Assert.All(Warnings, w => Assert.Contains(warning, w));
    }

    [Fact]
    public void An_array_can_be_written_with_one_more_element()
    {
        // The extra element goes to the end, and the whole array is one entry.
        Prefs.SetArray("List", ["a"], "b", false);
        Assert.Equal("AwEB|ab", TextStore.Get("List"));
        Prefs.SetArray("Numbers", [12, -3], true);
        Assert.Equal([12, -3], Prefs.GetArray<int>("Numbers", true));
        Assert.Equal("TEAM_SELECTAbc", PrefsKeys.GetKey(PrefsKeys.ClassType.TEAM_SELECT, "Abc"));
    }
}
