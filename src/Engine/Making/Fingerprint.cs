using System.Collections;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace KAVRO.Engine;

/// <summary>
/// Sums up all that a recipe of the workshop was given: shapes, places, colours. With the workshop's code that
/// decides what comes out, whoever asked for it.
/// </summary>
sealed class Fingerprint(Assembly workshop, BinaryWriter to)
{
    const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>How the compiler names the fields in which it keeps a lambda once that was used.</summary>
    const string KeptLambda = "<>9__";

    readonly Dictionary<object, int> met = new(ReferenceEqualityComparer.Instance);

    /// <summary>Nothing if the recipe holds code from elsewhere, or something that may change.</summary>
    public static string? Of(Delegate recipe, Assembly workshop)
    {
        using var hash = SHA256.Create();
        using (var to = new BinaryWriter(new BufferedStream(new CryptoStream(Stream.Null, hash, CryptoStreamMode.Write))))
            if (!new Fingerprint(workshop, to).Add(recipe))
                return null;
        return Convert.ToHexString(hash.Hash ?? []);
    }

    bool Add(object? part)
    {
        to.Write(part?.GetType().Name ?? "");
        switch (part)
        {
            case null:
                return true;
            case float number:
                to.Write(number);
                return true;
            case Vector3 vector:
                to.Write(MemoryMarshal.AsBytes([vector]));
                return true;
            case IConvertible plain:
                to.Write(plain.ToString(null));
                return true;
            case ValueType:
                return AddFields(part);
        }
        if (!met.TryAdd(part, met.Count))
        {
            to.Write(met[part]);
            return true;
        }
        switch (part)
        {
            case Delegate code:
                to.Write(code.Method.MetadataToken);
                return code.HasSingleTarget && code.Method.Module.Assembly == workshop && Add(code.Target);
            case Made made:
                return Add(made.Recipe);
            case IList items:
                to.Write(items.Count);
                return items.Cast<object?>().All(Add);
            default:
                return (part is Sprite || part.GetType().Assembly == workshop) && AddFields(part);
        }
    }

    bool AddFields(object part)
    {
        for (var type = part.GetType(); type != null; type = type.BaseType)
            foreach (var field in type.GetFields(OwnFields).OrderBy(field => field.MetadataToken))
                if (!field.Name.StartsWith(KeptLambda, StringComparison.Ordinal) && !Add(field.GetValue(part)))
                    return false;
        return true;
    }
}
