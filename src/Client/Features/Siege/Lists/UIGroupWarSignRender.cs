namespace Sixfold;

/// <summary>A guild that takes part in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarSignRender")]
public sealed class UIGroupWarSignRender : UIItemRenderer
{
    [Child("Pattern")] UIPatternItemRenderer mPattern;
    [Child("Server")] Label mServer;
    [Child("Name")] Label mName;
    [Child("Level")] Label mLevel;

    protected override void CommitData()
    {
        if (mData is not GroupWarSignValue guild)
            return;
        mPattern.Data = guild.pattern;
        mName.Text = Label.LiteralLine(guild.fn);
        mServer.Text = $"来自{guild.pid}";
        mLevel.Text = $"Lv.{guild.level}";
    }
}
