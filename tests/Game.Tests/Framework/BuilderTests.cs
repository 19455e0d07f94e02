using System.Reflection;
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

/// <summary>Builds every scene and every template of the game.</summary>
public class BuilderTests : WorldTest
{
    readonly HashSet<object> seen = [];
    readonly List<string> empty = [];

    [Fact]
    public void No_field_that_a_builder_sets_is_left_empty_and_no_label_without_its_text()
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
        Assert.Empty(empty);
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
                    if (part is LocalizationUiText label && (label.textField ?? label.Get<UiText>()) is { } text && TextTable.Get(text.Text, default) == null)
                        empty.Add($"{node}: no text for \"{text.Text}\"");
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
