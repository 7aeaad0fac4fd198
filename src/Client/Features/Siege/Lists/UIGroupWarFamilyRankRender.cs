namespace Sixfold;

/// <summary>A guild by its points in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFamilyRankRender")]
public sealed class UIGroupWarFamilyRankRender : SiegeRankRow
{
    [Child("Guild")] SiegeGuild mGuild;

    protected override void CommitData()
    {
        if (mData is not GroupWarFamilyRankValue guild)
            return;
        ShowPlace(guild.order_num, guild.score);
        mGuild.Show(guild.pattern, guild.family_name, guild.platformid);
    }
}
