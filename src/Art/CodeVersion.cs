using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;
using Sixfold.Art.Drawing;

namespace Sixfold.Art;

/// <summary>
/// Tells the version of drawing code: of some methods and of everything in this assembly that they lead to. It changes with what the code does,
/// not with what else is written beside it, so a new picture makes no other one old.
/// </summary>
static class CodeVersion
{
    static readonly Dictionary<short, OpCode> Codes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);
    static readonly ConcurrentDictionary<MethodBase, (string Text, MethodBase[] Next)> Known = new();
    static readonly ConcurrentDictionary<string, string> Folders = new();
    const BindingFlags Everything = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    static readonly Assembly Here = typeof(CodeVersion).Assembly;
    static readonly string Libraries = string.Join(' ', Here.GetReferencedAssemblies().Select(library => library.FullName).Order(StringComparer.Ordinal));

    /// <summary>For makers that find what they need by name: of all code in a namespace and below.</summary>
    public static string OfNamespace(string name) => Folders.GetOrAdd(name, static name => Of(Here.GetTypes()
        .Where(type => type.Namespace == name || type.Namespace?.StartsWith(name + ".", StringComparison.Ordinal) == true)
        .OrderBy(type => Plain(type.FullName!), StringComparer.Ordinal).SelectMany(Members)));

    public static string Of(IEnumerable<MethodBase> methods)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(Libraries));
        var open = new Queue<MethodBase>(methods);
        var seen = new HashSet<MethodBase>();
        while (open.TryDequeue(out var method))
        {
            if (!seen.Add(method)) continue;
            var (text, next) = Known.GetOrAdd(method, Read);
            hash.AppendData(Encoding.UTF8.GetBytes(text));
            foreach (var other in next) open.Enqueue(other);
        }

        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 16));
    }

    static (string, MethodBase[]) Read(MethodBase method)
    {
        var text = new StringBuilder(Plain($"{method.DeclaringType}.{method}"));
        var next = new List<MethodBase>();
        var body = method.GetMethodBody();
        var bytes = body?.GetILAsByteArray() ?? [];
        // What was drawn while a font was missing is drawn anew once that is there.
        if (method.DeclaringType == typeof(Lettering)) text.Append(Lettering.Fonts);
        foreach (var local in body?.LocalVariables ?? []) text.Append(Plain(local.LocalType.ToString()));
        for (var at = 0; at < bytes.Length;)
        {
            var code = Codes[bytes[at] == 0xfe ? (short)(0xfe00 | bytes[at + 1]) : bytes[at]];
            at += code.Size;
            text.Append('\n').Append(code.Name);
            switch (code.OperandType)
            {
                case OperandType.InlineString:
                    text.Append(method.Module.ResolveString(BitConverter.ToInt32(bytes, at)));
                    break;
                case OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineType or OperandType.InlineTok:
                    text.Append(Follow(method, BitConverter.ToInt32(bytes, at), next));
                    break;
                case OperandType.InlineSwitch:
                    text.Append(Convert.ToHexString(bytes, at, 4 + 4 * BitConverter.ToInt32(bytes, at)));
                    at += 4 * BitConverter.ToInt32(bytes, at);
                    break;
                default:
                    text.Append(Convert.ToHexString(bytes, at, SizeOf(code.OperandType)));
                    break;
            }

            at += SizeOf(code.OperandType);
        }

        return (text.ToString(), [.. next]);
    }

    static string Follow(MethodBase from, int token, List<MethodBase> next)
    {
        var member = from.Module.ResolveMember(token, from.DeclaringType is { IsGenericType: true } type ? type.GetGenericArguments() : null, from is MethodInfo { IsGenericMethod: true } ? from.GetGenericArguments() : null)!;
        var owner = member as Type ?? member.DeclaringType;
        if (owner?.Assembly == Here)
        {
            // What is needed of a type is prepared before its first use.
            if (owner.TypeInitializer is { } first) next.Add(first);
            if (member is MethodBase method) next.Add((MethodBase)Here.ManifestModule.ResolveMethod(method.MetadataToken)!);
            // The steps of an iterator are called by nobody in sight.
            if (owner.Name.Contains(">d__", StringComparison.Ordinal)) next.AddRange(Members(owner));
        }

        return Plain($"{owner}.{member}");
    }

    static IEnumerable<MethodBase> Members(Type type) => type.GetMembers(Everything).OfType<MethodBase>().OrderBy(method => Plain(method.ToString()!), StringComparer.Ordinal);

    // The compiler numbers what it names itself by its place in the file, except for data, which it names by its content.
    static string Plain(string name) => name.Contains('<', StringComparison.Ordinal) && !name.Contains("PrivateImplementationDetails", StringComparison.Ordinal)
        ? string.Concat(name.Where(letter => !char.IsAsciiDigit(letter) && letter != '_')) : name;

    static int SizeOf(OperandType operand) => operand switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        _ => 4,
    };
}
