namespace Sixfold;

/// <summary>The player's own points and rank in the group fights.</summary>
[ForScripts]
public sealed class UIUIStrongestMatchPrimaryMyRankInfo : DataView<OpenTusdayTopListVO>
{
    const int lastRank = 256;

    [Child("MyScore")] Label mScore;
    [Child("MyOrder")] Label mOrder;

    protected override void CommitData()
    {
        if (mData is not { selflist: { } own })
            return;
        mScore.Text = $"{own.score}";
        mOrder.Text = own.order is > 0 and <= lastRank ? $"{own.order}" : "256名以后";
    }
}
