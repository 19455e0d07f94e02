/*
 * Walks the game's scenes, templates and repositories and checks what stands in them: fields that
 * a builder must fill, and words that the languages must know. LookAtAll loads them and hands them
 * to Look, which goes from thing to thing and fills the lists empty, labels and plain, so a test
 * calls LookAtAll before it reads these. More words come from compiled code: LookedUp and the
 * query for UiText.Text search the instructions of methods, while Literals reads the strings
 * stored in an assembly. The language tests then compare all this with TextTable.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Runtime.CompilerServices;
using KAVRO.Cheats;
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Framework;

/// <summary>Builds every scene and every template of the game.</summary>
public class BuilderTests : WorldTest
{
    /// <summary>
    /// Look adds a thing here before it follows what hangs on it. Nodes lead to parts and parts
    /// back to nodes, so without this set the walk would not end. xUnit makes a new instance for
    /// every test, so the set and the lists start empty.
    /// </summary>
    readonly HashSet<object> seen = [];
    readonly List<string> empty = [];
    readonly List<string> labels = [];
    readonly List<(string Place, string Text)> plain = [];

    [Fact]
    public void No_field_that_a_builder_sets_is_left_empty()
    {
        LookAtAll();
        Assert.Empty(empty);
    }

    /// <summary>A language may leave a word in English, with nothing behind its =, but shall know of it.</summary>
    [Fact]
    public void No_language_lacks_a_word()
    {
        LookAtAll();
        var languages = TextTable.Codes.Except(["en"]).ToDictionary(code => code, code => TextTable.Of(code).Words.ToArray());
        // A word known to one language is asked of the others too, so the languages check one
        // another. All words pass through the English table first, because the others are compared
        // by the wording that it returns.
        var words = languages.Values.SelectMany(known => known)
            .Concat(labels)
            .Concat(LookedUp())
            .Concat(Mishaps)
            .Concat(Flags.All.Select(country => country.Name))
            .Select(TextTable.Of("en").Get)
            .Distinct()
            .Where(word => word != "")
            .ToArray();
        var lacking = from language in languages
            from word in words.Except(language.Value)
            group $"{word} =" by language.Key into lines
            select $"src/Game/Languages/{lines.Key}.txt lacks:\n{string.Join('\n', lines)}";
        Assert.True(!lacking.Any(), string.Join("\n\n", lacking));
    }

    /// <summary>Only those who develop the game see its cheats, and the scenes in which the robot tries things.</summary>
    static readonly string[] inEnglish = [nameof(PanelCheats), nameof(KAVRO.Play.GalleryCanvas)];

    [Fact]
    public void No_text_is_shown_without_asking_the_language()
    {
        LookAtAll();
        var shows = typeof(UiText).GetProperty(nameof(UiText.Text))!.SetMethod;
        var written = from type in typeof(Barkwell).Assembly.GetTypes()
            from method in Instructions.Methods(type)
            from text in Instructions.TextsFor(method, shows)
            select (Place: $"{type.Name}.{method.Name}", Text: text);
        // Text without a letter, such as "12:30", needs no translation. The exemption compares the
        // start of the place, which is "Type.Method" for code and the path of the node for a
        // scene, so a root node named GalleryCanvas is exempt with all that lies below it.
        var lines = from one in plain.Concat(written)
            where one.Text.Any(char.IsLetter) && !inEnglish.Any(one.Place.StartsWith)
            select $"{one.Place}: \"{one.Text}\"";
        Assert.True(!lines.Any(), string.Join('\n', lines));
    }

    /// <summary>Or its English has changed, and what stands behind it is never shown.</summary>
    [Fact]
    public void No_language_has_a_word_that_the_game_does_not_say()
    {
        Type[] sayers = [typeof(Barkwell), typeof(Letters), typeof(Mishap)];
        var said = sayers.SelectMany(type => Literals(type.Assembly)).Concat(Mishaps).ToHashSet();
        var english = TextTable.Of("en");
        // A key of the English table must itself be said by the code. Its English wording counts
        // as said only from the next line on, for the other languages use that wording as their
        // key.
        Assert.Empty(english.Words.Except(said));
        said.UnionWith(english.Words.Select(english.Get));
        Assert.Empty(TextTable.Codes.Except(["en"]).SelectMany(code => TextTable.Of(code).Words).Except(said));
    }

    /// <summary>
    /// GetValue(null) reads static fields, so a public instance field in Mishap would make this
    /// throw, and so would a value that is not a string.
    /// </summary>
    static IEnumerable<string> Mishaps => typeof(Mishap).GetFields().Select(sentence => (string)sentence.GetValue(null)!);

    /// <summary>What the game's code asks the language for, and the tables of classes that do.</summary>
    static IEnumerable<string> LookedUp()
    {
        var localize = typeof(StringExtensions).GetMethod(nameof(StringExtensions.Localize));
        // The static fields of an open generic type cannot be read, so such types are passed over.
        foreach (var type in typeof(Barkwell).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters))
        {
            var methods = Instructions.Methods(type).ToArray();
            foreach (var text in methods.SelectMany(method => Instructions.TextsFor(method, localize)))
                yield return text;
            if (!methods.Any(method => Instructions.Of(method).Any(one => localize!.Equals(Instructions.Named(method, one)))))
                continue;
            // A class that calls Localize may pass it a variable, which is no literal at the call.
            // Its static arrays of tuples are therefore searched as well: a row ("Sit", 3) yields
            // "Sit".
            foreach (var field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public))
                foreach (var row in (field.GetValue(null) as Array)?.OfType<ITuple>() ?? [])
                    for (var i = 0; i < row.Length; i++)
                        if (row[i] is string text)
                            yield return text;
        }
    }

    static IEnumerable<string> Literals(Assembly assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var reader = file.GetMetadataReader();
        // Offset 0 of the string heap holds the empty entry, so the walk starts at 1 and goes on
        // until the reader returns a nil handle.
        for (var at = MetadataTokens.UserStringHandle(1); !at.IsNil; at = reader.GetNextHandle(at))
            yield return reader.GetUserString(at);
    }

    void LookAtAll()
    {
        foreach (var path in Resources.Paths.ToArray())
            Look(Resources.Load<object>(path));
        foreach (var type in typeof(RepositoryBase).Assembly.GetTypes())
            if (type.IsSubclassOf(typeof(RepositoryBase)) && !type.IsAbstract)
                Look(Resources.Load(GameEngineBase.GetRepositoryPath(type), type));
        foreach (var scene in Scenes.Names.Where(name => name != "Test").ToArray())
        {
            Scenes.Open(scene);
            foreach (var root in World.Roots)
                Look(root);
        }
    }

    void Look(object? thing)
    {
        if (thing == null || !seen.Add(thing))
            return;
        switch (thing)
        {
            case LinkPanel link:
                Look(link.GetPanel());
                break;
            case RepositoryBase:
                foreach (var field in Marked<AttributeRepositoryController>(thing))
                    Look(field.GetValue(thing));
                break;
            case Component part:
                // a template is seen through any of its parts
                for (var node = part.Node; node != null; node = node.Parent)
                    Look(node);
                break;
            case SceneNode node:
                foreach (var part in node.Object.Components)
                {
                    // A plain number is boxed and so never null: one left at 0 passes, while a
                    // null reference is reported with its place. What is set gets walked too.
                    foreach (var field in Marked<SetAttribute>(part))
                        if (field.GetValue(part) is { } value)
                            Look(value);
                        else
                            empty.Add($"{node}: {field.DeclaringType!.Name}.{field.Name}");
                    if (part is LocalizationUiText label && (label.textField ?? label.Get<UiText>()) is { Text: not "" } text)
                        labels.Add(text.Text);
                    if (part is UiText shown && part.Get<LocalizationUiText>() == null)
                        plain.Add(($"{node}", shown.Text));
                }
                foreach (var child in node.Children)
                    Look(child);
                break;
            case System.Collections.IEnumerable all and not string:
                foreach (var one in all)
                    Look(one);
                break;
        }
    }

    static IEnumerable<FieldInfo> Marked<T>(object thing) where T : Attribute
    {
        // GetFields leaves out the private fields of base classes, so the loop climbs to them, and
        // DeclaredOnly keeps an inherited field from being returned twice.
        for (var type = thing.GetType(); type != null; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic))
                if (field.IsDefined(typeof(T)))
                    yield return field;
    }

    sealed class Lamp : Component
    {
        [Set] readonly SceneNode? bulb;
        [Set] readonly SceneNode? shade = new("Shade");
        public override string ToString() => $"{bulb}{shade}";
    }

    [Fact]
    public void An_empty_field_is_named_with_its_place()
    {
        // Both fields of Lamp are marked but only bulb is null, so shade must be walked without a
        // report.
        Look(new SceneNode("Room") { new SceneNode("Lamp") { new Lamp() } });
        Assert.Equal(["Room/Lamp: Lamp.bulb"], empty);
    }
}
