namespace Sixfold;

/// <summary>A guild by its points in the siege.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarFamilyRankRender")]
public sealed class UIGroupWarFamilyRankRender : SiegeRankRow<GroupWarFamilyRankValue>
{
    [Child("Guild")] SiegeGuild mGuild;

    protected override void Show(GroupWarFamilyRankValue guild)
    {
        ShowPlace(guild.order_num, guild.score);
        mGuild.Show(guild.pattern, guild.family_name, guild.platformid);
    }
}
