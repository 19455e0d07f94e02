/*
 * Guards which folder of the game may depend on which. For every type the test collects the types
 * named in its signatures and method bodies, turns both ends into folder names and compares the
 * resulting arrows with the table known. Named gathers, Parts takes compound types apart, and Of
 * turns a member met in an instruction into types.
 */
using System.Reflection;
using KAVRO.Framework;

namespace KAVRO.Tests.Framework;

/// <summary>
/// Who knows whom among the folders of the game. A row may lose names. A new one means that two subjects can no longer be
/// changed alone: tell by an event instead, or let the upper one register itself with the lower.
/// </summary>
public class FolderTests
{
    /// <summary>
    /// The folder on the left may name those on the right, parted by single spaces. A folder
    /// without a row, such as Framework, may name no other at all.
    /// </summary>
    static readonly Dictionary<string, string> known = new()
    {
        ["Services"] = "Framework Progression Events",
        ["Progression"] = "Framework Services Journey Quests Race Toys",
        ["Pet"] = "Framework Services Progression Customization Home Quests Toys",
        ["Customization"] = "Framework Services Progression Pet Home Quests Toys",
        ["Quests"] = "Framework Services Progression Pet Customization Events Home Journey Race Toys",
        ["Toys"] = "Framework Services Progression Pet Customization Quests Home",
        ["Events"] = "Framework Services Progression Pet",
        ["Journey"] = "Framework Services Progression Customization Toys Events Cheats",
        ["Race"] = "Framework Services Progression Pet Customization Quests",
        ["MiniGames"] = "Framework Services Progression Pet Customization Journey Cheats",
        ["Home"] = "Framework Services Progression Pet Customization Quests Toys Events Journey Race Cheats",
        ["Launcher"] = "Framework Services Progression",
        ["Cheats"] = "Framework Progression Pet Quests Events",
    };

    /// <summary>Two things of the home with older names.</summary>
    static readonly string[] older = ["Managers", "Whiskel"];

    /// <summary>
    /// DeclaredOnly charges an inherited member to the class that declares it, not to its
    /// subclasses.
    /// </summary>
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static
        | BindingFlags.DeclaredOnly;

    [Fact]
    public void No_folder_of_the_game_names_one_that_it_did_not_name_before()
    {
        var game = typeof(Barkwell).Assembly;
        // Types for which Folder gives "" are left out at both ends, as is a folder that names
        // itself.
        var arrows = from type in game.GetTypes()
            from other in Named(type)
            where other.Assembly == game && Folder(type) != "" && Folder(other) != "" && Folder(other) != Folder(type)
            group Folder(other) by Folder(type) into row
            orderby row.Key
            select (From: row.Key, To: row.Distinct().Order().ToArray());
        // If a type in Launcher came to use one in Pet, this would yield "Launcher: Pet".
        var grown = from arrow in arrows
            let more = arrow.To.Except(known.GetValueOrDefault(arrow.From, "").Split(' '))
            where more.Any()
            select $"{arrow.From}: {string.Join(" ", more)}";
        Assert.True(!grown.Any(), string.Join('\n', grown));
    }

    /// <summary>Namespaces follow the folders, but for the list to which each subject adds its own.</summary>
    static string Folder(Type type) =>
        type.Name == nameof(ObjectReferences) || (type.Namespace ?? "").Split('.') is not ["KAVRO", var folder, ..] ? ""
        : older.Contains(folder) ? "Home"
        : folder;

    static IEnumerable<Type> Named(Type type)
    {
        // An interface has no base type, so it stands in for its own; the arrow stays within one
        // folder and is dropped.
        var signatures = type.GetFields(All).Select(field => field.FieldType)
            .Concat(type.GetInterfaces())
            .Append(type.BaseType ?? type)
            .Concat(type.GetMethods(All).SelectMany(method => method.GetParameters().Select(p => p.ParameterType).Append(method.ReturnType)));
        return signatures.Concat(Instructions.Methods(type).SelectMany(NamedIn)).SelectMany(Parts);
    }

    /// <summary>
    /// A Dictionary&lt;string, Pet[]&gt; gives string, Pet and the dictionary itself. Without this
    /// a type used only as an argument or element would go unnoticed.
    /// </summary>
    static IEnumerable<Type> Parts(Type type) =>
        type.HasElementType ? Parts(type.GetElementType()!) : type.GetGenericArguments().SelectMany(Parts).Append(type);

    static IEnumerable<Type> NamedIn(MethodBase method) =>
        Instructions.Of(method).SelectMany(instruction => Of(Instructions.Named(method, instruction)));

    /// <summary>
    /// Type has to come first, because a nested type has a DeclaringType too and would be counted
    /// as its outer class. A generic call such as Get&lt;Bone&gt;() names Bone as well as the class
    /// that declares Get.
    /// </summary>
    static IEnumerable<Type> Of(MemberInfo? member) => member switch
    {
        Type type => [type],
        MethodInfo { IsGenericMethod: true } method => [.. method.GetGenericArguments(), method.DeclaringType!],
        { DeclaringType: { } type } => [type],
        _ => [],
    };
}
