namespace Sixfold;

/// <summary>What several fights at once have brought.</summary>
[ForScripts]
[OnTemplate("SnatchTreasure/SnatchTreasureOneKeySnatchRewardPopup")]
public sealed class SnatchTreasureOneKeyController : SinglePopup<SnatchTreasureOneKeyController>
{
    /// <summary>Between two of them, so that they read like a story.</summary>
    const float perAttempt = 0.8f;

    [Child("Summary")] Label mSummary;
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/ListContent")] UIListContent mList;

    List<SnatchTreasureOneKeyRewardItemValue> mAttempts = [];
    bool mAreForAll;

    /// <param name="areForAll">They were to go on until no piece is missing; others are for a single piece.</param>
    internal static void Show(List<SnatchTreasureOneKeyRewardItemValue> attempts, bool areForAll)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mAttempts, popup.mAreForAll) = (attempts, areForAll);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        var hasAll = mAreForAll && mAttempts is [.., { fragmentid: > 0 }] && GlobalModel.GetUser().endurace >= SnatchTreasureModel.Price;
        mSummary.Text = $"抢夺[00ff00]{mAttempts.Count}[-]次" + (hasAll ? "后,夺得所有碎片\n自动抢夺终止" : "\n自动抢夺终止！");
        StopRoutines();
        StartRoutine(Tell());
    }

    protected override void OnClosed() => LevelTours.CelebrateMissed();

    /// <summary>One below the other; the list follows them.</summary>
    IEnumerator<Wait?> Tell()
    {
        var told = new ListCollection();
        mList.DataProvider = told;
        foreach (var attempt in mAttempts)
        {
            mScroll.KeepPlace(() => told.Add(attempt));
            mList.MoveTo(told.Count - 1);
            yield return Wait.Seconds(perAttempt);
        }
    }
}
