using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using KAVRO.Framework;
using KAVRO.Workshop;

namespace KAVRO.Tests.Framework;

/// <summary>Builds every scene and every template of the game.</summary>
public class BuilderTests : WorldTest
{
    readonly HashSet<object> seen = [];
    readonly List<string> empty = [];
    readonly List<string> labels = [];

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
        var words = languages.Values.SelectMany(known => known)
            .Concat(labels)
            .Concat(Mishaps)
            .Concat(Flags.All.Select(country => country.Name))
            .Select(TextTable.Of("en").Get)
            .Distinct()
            .ToArray();
        var lacking = from language in languages
            from word in words.Except(language.Value)
            group $"{word} =" by language.Key into lines
            select $"src/Game/Languages/{lines.Key}.txt lacks:\n{string.Join('\n', lines)}";
        Assert.True(!lacking.Any(), string.Join("\n\n", lacking));
    }

    /// <summary>Or its English has changed, and what stands behind it is never shown.</summary>
    [Fact]
    public void No_language_has_a_word_that_the_game_does_not_say()
    {
        Type[] sayers = [typeof(Barkwell), typeof(Letters), typeof(Mishap)];
        var said = sayers.SelectMany(type => Literals(type.Assembly)).Concat(Mishaps).ToHashSet();
        var english = TextTable.Of("en");
        Assert.Empty(english.Words.Except(said));
        said.UnionWith(english.Words.Select(english.Get));
        Assert.Empty(TextTable.Codes.Except(["en"]).SelectMany(code => TextTable.Of(code).Words).Except(said));
    }

    static IEnumerable<string> Mishaps => typeof(Mishap).GetFields().Select(sentence => (string)sentence.GetValue(null)!);

    static IEnumerable<string> Literals(Assembly assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var reader = file.GetMetadataReader();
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
                    foreach (var field in Marked<SetAttribute>(part))
                        if (field.GetValue(part) is { } value)
                            Look(value);
                        else
                            empty.Add($"{node}: {field.DeclaringType!.Name}.{field.Name}");
                    if (part is LocalizationUiText label && (label.textField ?? label.Get<UiText>()) is { Text: not "" } text)
                        labels.Add(text.Text);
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
        Look(new SceneNode("Room") { new SceneNode("Lamp") { new Lamp() } });
        Assert.Equal(["Room/Lamp: Lamp.bulb"], empty);
    }
}
