namespace Sixfold;

/// <summary>The player's own line below the ranking.</summary>
[ForScripts]
public sealed class StrongestRankViewMyInfo : DataView<OpenTopFightSixteenTopListVO>
{
    [Child] UIStrongestRankHeadItem mRow;

    protected override void CommitData() => mRow.Data = mData?.selflist;
}
