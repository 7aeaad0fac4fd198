namespace Sixfold;

/// <summary>A guild by its points in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFamilyRankRender")]
public sealed class UIGroupWarFamilyRankRender : SiegeRankRow
{
    [Child("Pattern")] UIPatternItemRenderer mPattern;
    [Child("Name")] Label mName;
    [Child("Server")] Label mServer;

    protected override void CommitData()
    {
        if (mData is not GroupWarFamilyRankValue guild)
            return;
        ShowPlace(guild.order_num, guild.score);
        mPattern.Data = guild.pattern;
        mName.Text = Label.LiteralLine(guild.family_name);
        mServer.Text = $"来自{guild.platformid}";
    }
}
