namespace Sixfold;

/// <summary>A guild that takes part in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarSignRender")]
public sealed class UIGroupWarSignRender : UIItemRenderer
{
    [Child("Guild")] SiegeGuild mGuild;
    [Child("Level")] Label mLevel;

    protected override void CommitData()
    {
        if (mData is not GroupWarSignValue guild)
            return;
        mGuild.Show(guild.pattern, guild.fn, guild.pid);
        mLevel.Text = $"Lv.{guild.level}";
    }
}
