namespace Sixfold;

/// <summary>The player's own line below the ranking.</summary>
[ForScripts]
public sealed class StrongestRankViewMyInfo : DataView<OpenTopFightSixteenTopListVO>
{
    [Child] UIStrongestRankHeadItem mRow;

    protected override void CommitData()
    {
        if (mData is not { selflist: { } own })
            return;
        // The ranking may be some minutes old, the player knows himself better.
        var user = GlobalModel.GetUser();
        (own.userinfo.nickname, own.userinfo.showhero, own.userinfo.power) = (user.nickname, $"{user.hero_id}", user.battle_num);
        mRow.Data = own;
    }
}
