namespace Sixfold;

/// <summary>What several fights at once have brought.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureOneKeySnatchRewardPopup")]
public sealed class SnatchTreasureOneKeyController : SinglePopup<SnatchTreasureOneKeyController>
{
    /// <summary>Between two of them, so that they read like a story.</summary>
    const float perAttempt = 0.8f;

    /// <summary>Of endurance, for one more attempt.</summary>
    const int price = 2;

    [Child("Summary")] Label mSummary;
    [Child("ScrollView/ListContent")] UIListContent mList;

    List<SnatchTreasureOneKeyRewardItemValue> mAttempts = [];

    internal static void Show(List<SnatchTreasureOneKeyRewardItemValue> attempts)
    {
        if (OpenOne() is not { } popup)
            return;
        popup.mAttempts = attempts;
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        var hasAll = mAttempts is [.., { fragmentid: > 0 }] && GlobalModel.GetUser().endurace >= price;
        mSummary.Text = $"抢夺[00ff00]{mAttempts.Count}[-]次" + (hasAll ? "后,夺得所有碎片\n自动抢夺终止" : "\n自动抢夺终止！");
        StopRoutines();
        StartRoutine(Tell());
    }

    protected override void OnClosed() => LevelTours.CelebrateMissed();

    /// <summary>The latest on top.</summary>
    IEnumerator<Wait?> Tell()
    {
        for (var told = 1; told <= mAttempts.Count; told++)
        {
            mList.DataProvider = new ListCollection(mAttempts.Take(told).Reverse().ToArray());
            yield return Wait.Seconds(perAttempt);
        }
    }
}
