/*
 * Shows a guild that has signed up, with its banner, name and town, and its level, 12 as "Lv.12".
 */
namespace Sixfold;

/// <summary>A guild that takes part in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarSignRender")]
public sealed class UIGroupWarSignRender : Cell<GroupWarSignValue>
{
    [Child("Guild")] SiegeGuild mGuild;
    [Child("Level")] Label mLevel;

    protected override void Show(GroupWarSignValue guild)
    {
        mGuild.Show(guild.pattern, guild.fn, guild.pid);
        mLevel.Text = $"Lv.{guild.level}";
    }
}
