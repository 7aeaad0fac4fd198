/*
 * Puts server, guild, name and words of a siege chat line into one coloured text, and tells the
 * base class whether the player wrote it.
 */
namespace Sixfold;

/// <summary>A line of the siege's chat.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarChatMessageRenderer")]
public sealed class UIGroupWarChatMessageRender : UIChatMessageRender
{
    protected override void CommitData()
    {
        if (mData is not GroupWarChatMessageValue line)
            return;
        Write(BuildMessage(line));
        var user = GlobalModel.GetUser();
        // The nickname alone is not enough: the guild must match too before a line counts as the
        // player's own.
        Wrap(line.nickname == user.nickname && line.family_name == user.family_name);
    }

    public static string BuildMessage(GroupWarChatMessageValue line) =>
        ColorConfig.FormatText(Label.LiteralLine($"[{line.platformid}] "), ColorConfig.WhiteString)
        + ColorConfig.FormatText(Label.LiteralLine($"[{line.family_name}] "), "[3cff00]")
        + ColorConfig.FormatText(Label.LiteralLine(line.nickname), ColorConfig.BlueString)
        + $" 说:{Label.LiteralLine(line.msg)}";
}
