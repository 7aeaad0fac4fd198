using System.Text.RegularExpressions;

namespace Sixfold;

/// <summary>Makes what players write safe to stand in a line of the chat.</summary>
static partial class ChatText
{
    static readonly string bracket = Label.Literal("[");

    /// <summary>A name is shown letter by letter.</summary>
    public static string Name(string? name) => Label.LiteralLine(name);

    /// <summary>A message may be coloured and have faces in it, but no links and no line of its own.</summary>
    public static string Message(string? msg) => OtherMarks().Replace(ChatModel.ParseChatMsg(msg ?? "").ReplaceLineEndings(" "), bracket);

    /// <summary>Every bracket but those of colours.</summary>
    [GeneratedRegex(@"\[(?!(?:[0-9a-fA-F]{6}|-)\])")]
    private static partial Regex OtherMarks();
}
