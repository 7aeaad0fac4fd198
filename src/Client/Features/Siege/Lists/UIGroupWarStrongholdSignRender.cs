namespace Sixfold;

/// <summary>A guild that will fight for a stronghold.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStrongholdSignRender")]
public sealed class UIGroupWarStrongholdSignRender : UIItemRenderer
{
    [Child("Guild")] SiegeGuild mGuild;
    [Child("Rank")] Label mRank;

    protected override void CommitData()
    {
        if (mData is not GroupWarSigninfoValue guild)
            return;
        mGuild.Show(guild.pattern, guild.family_name, guild.platformid);
        mRank.Text = $"总榜第{guild.order_num}名";
    }
}
