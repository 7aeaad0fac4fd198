namespace Sixfold;

/// <summary>What several fights at once have brought.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureOneKeySnatchRewardPopup")]
public sealed class SnatchTreasureOneKeyController : SinglePopup<SnatchTreasureOneKeyController>
{
    [Child("Summary")] Label mSummary;
    [Child("ScrollView/ListContent")] UIListContent mList;

    public Template? row;

    List<SnatchTreasureOneKeyRewardItemValue> mAttempts = [];

    internal static void Show(List<SnatchTreasureOneKeyRewardItemValue> attempts)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mAttempts = attempts;
        popup.InvalidNow();
    }

    public void OnClose() => Close();

    protected override void CommitData()
    {
        mSummary.Text = $"抢了 [ffff00]{mAttempts.Count}[-] 次，得到 [00ff00]{mAttempts.Count(static attempt => attempt.fragmentid > 0)}[-] 片";
        mList.ItemRenderer = row;
        mList.DataProvider = new ListCollection(mAttempts);
    }
}
