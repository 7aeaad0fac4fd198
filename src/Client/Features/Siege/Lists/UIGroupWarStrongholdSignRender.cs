/*
 * Shows a guild that has signed up for a stronghold, with its place among all guilds: 3 reads
 * "总榜第3名".
 */
namespace Sixfold;

/// <summary>A guild that will fight for a stronghold.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStrongholdSignRender")]
public sealed class UIGroupWarStrongholdSignRender : Cell<GroupWarSigninfoValue>
{
    [Child("Guild")] SiegeGuild mGuild;
    [Child("Rank")] Label mRank;

    protected override void Show(GroupWarSigninfoValue guild)
    {
        mGuild.Show(guild.pattern, guild.family_name, guild.platformid);
        mRank.Text = $"总榜第{guild.order_num}名";
    }
}
