/*
 * Lists the outcome of a batch draw, one line for each prize with its count.
 */
namespace Sixfold;

/// <summary>How often each prize came.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneGambleBatchRewardPopup")]
public sealed class TreasureStoneGambleBatchRewardPopup : SinglePopup<TreasureStoneGambleBatchRewardPopup>
{
    [Child("Reward")] Label mLblReward;

    GemGlabelBatchResultValue? mData;

    public static void Show(object? data)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mData = data as GemGlabelBatchResultValue;
        popup.InvalidNow();
    }

    /// <summary>
    /// Pairs by place, the first count with the first row of the table, and stops at the shorter
    /// list; without a result the text is empty.
    /// </summary>
    protected override void CommitData() => mLblReward.Text = string.Join('\n',
        XmlModel.GetAll<XmlGemReward>().Zip(mData?.listvo ?? []).Select(static prize => $"{ColorConfig.YellowString}{prize.First.name}: [-]{prize.Second}"));
}
