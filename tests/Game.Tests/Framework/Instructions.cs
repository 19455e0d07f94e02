/*
 * Decodes the bytes of compiled methods into instructions, so that tests can ask what a method
 * calls and which texts it passes on. Methods lists what a type declares, Of splits one body into
 * instructions, and Named turns an operand into the member it stands for. TextsFor joins these: it
 * finds each loaded text and follows the code to the instruction that receives it.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace KAVRO.Tests.Framework;

/// <summary>What the game's methods were compiled to, for tests that ask who calls whom, and with what.</summary>
static class Instructions
{
    /// <param name="Operand">As far as four bytes hold it.</param>
    public readonly record struct Instruction(int At, OpCode Code, int Operand, int Next);

    /// <summary>
    /// DeclaredOnly leaves inherited methods out, so each is listed with the type that declares it.
    /// </summary>
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static
        | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Keyed by the opcode's own value, a signed short, in which the two-byte opcodes are negative.
    /// </summary>
    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => code.Value);

    public static IEnumerable<MethodBase> Methods(Type type) => type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All));

    public static List<Instruction> Of(MethodBase method)
    {
        // Abstract methods have no body and give an empty list.
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        var found = new List<Instruction>();
        for (var next = 0; next < code.Length;)
        {
            var at = next;
            // 0xFE announces a two-byte opcode, whose second byte completes the key.
            var isLong = code[at] == 0xFE;
            var instruction = codes[isLong ? (short)(0xFE00 | code[at + 1]) : code[at]];
            next += isLong ? 2 : 1;
            // A wrong length would throw every later instruction out of step. A switch holds a
            // count and then four bytes per target, so three targets take 4 + 12 = 16 bytes.
            var length = instruction.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, next),
                _ => 4,
            };
            // Single bytes are read with their sign, since short branches may jump backwards. Of
            // eight-byte operands only the first four bytes are kept, and for a switch this is the
            // count.
            var operand = length switch
            {
                0 => 0,
                1 => (sbyte)code[next],
                2 => BitConverter.ToInt16(code, next),
                _ => BitConverter.ToInt32(code, next),
            };
            next += length;
            found.Add(new(at, instruction, operand, next));
        }
        return found;
    }

    /// <summary>The type, method or field that an instruction names, if it names one.</summary>
    public static MemberInfo? Named(MethodBase method, Instruction instruction) => instruction.Code.OperandType
        is OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok
        ? method.Module.ResolveMember(
            instruction.Operand,
            method.DeclaringType is { IsGenericType: true } owner ? owner.GetGenericArguments() : null,
            method.IsGenericMethod ? method.GetGenericArguments() : null)
        : null;

    /// <summary>The texts that a method hands to one of these as they stand, be it one of several.</summary>
    public static IEnumerable<string> TextsFor(MethodBase method, params MethodBase?[] takers)
    {
        var code = Of(method);
        // Only the instruction that follows the text is compared, so a text counts when it is the
        // last argument before the call.
        foreach (var text in code.Where(instruction => instruction.Code == OpCodes.Ldstr))
            if (takers.Contains(Named(method, Follow(text.Next))))
                yield return method.Module.ResolveString(text.Operand);

        // past the ends of choices
        Instruction Follow(int at)
        {
            // Branch offsets count from the end of the branch: one that ends at 12 with operand 6
            // leads to 18. Loads and stores of locals are stepped over, as a text may rest in one
            // before the call.
            var next = code.Find(instruction => instruction.At == at);
            return next.Code.FlowControl == FlowControl.Branch ? Follow(next.Next + next.Operand)
                : next.Code.Name is ['s' or 'l', 't' or 'd', 'l', 'o', 'c', ..] ? Follow(next.Next)
                : next;
        }
    }
}
