namespace Sixfold;

/// <summary>A guild that will fight for a stronghold.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarStrongholdSignRender")]
public sealed class UIGroupWarStrongholdSignRender : UIItemRenderer
{
    [Child("PatternItemRenderer")] UIPatternItemRenderer mPattern;
    [Child("Name")] Label mName;
    [Child("Server")] Label mServer;
    [Child("Rank")] Label mRank;

    protected override void CommitData()
    {
        if (mData is not GroupWarSigninfoValue guild)
            return;
        mPattern.Data = guild.pattern;
        mName.Text = Label.LiteralLine(guild.family_name);
        mServer.Text = $"来自{guild.platformid}";
        mRank.Text = $"总榜第{guild.order_num}名";
    }
}
