/*
 * Keeps one shared popup: Show makes it under the given parent when there is none, stores the data
 * and calls InvalidNow, and CommitData turns either shape of data into the same four values for
 * Draw. A leave report brings its numbers in fields, while a reward list has them picked out by
 * NumberOf.
 */
namespace Sixfold;

/// <summary>What the road has brought: silver, soul and experience as numbers, and the things beside them. Nothing in the game opens it; it stands ready.</summary>
[ForScripts]
[OnTemplate("HandUp/HandUpBattleRewardPopup")]
public sealed class HandUpBattleRewardPopup : UIAutoCommitBehaviour
{
    static HandUpBattleRewardPopup? mInstance;

    [Child("Victory/Reward/Silver/Value")] Label mLblSilver;
    [Child("Victory/Reward/Soul/Value")] Label mLblSoul;
    [Child("Victory/Reward/Exp/Value")] Label mLblExp;
    [Child("Victory/Spoils/ScrollView/Grid")] Grid mSpoilsGrid;
    [Child("Victory/Spoils/ScrollView")] ScrollView mScrollView;

    object? mData;

    /// <param name="data">A <see cref="HandUpLeaveValue"/>, or a list of <see cref="ResourceValue"/>.</param>
    /// <param name="parent">A screen that hangs from its top edge.</param>
    public static void Show(object? data, TypeEventHandler? closeHandler, SceneObject parent)
    {
        if (mInstance == null)
            mInstance = AssetManager.Instace.LoadAtModule("HandUpBattleRewardPopup", ModuleName.HandUp)?.Make(parent, "HandUpBattleRewardPopup").Get<HandUpBattleRewardPopup>();
        if (mInstance is not { } popup)
            return;
        // The parent hangs from the top edge, so half the screen's height downwards brings the
        // popup to the middle.
        popup.Object.Position = new Vector2(0, -Config.RealHeight / 2f);
        popup.mData = data;
        popup.InvalidNow();
    }

    public void OnClickConfirm() => PopupManager.RemovePopup(Object);

    /// <summary>
    /// Data of another type, or null, matches neither branch and leaves the drawn values as they
    /// are.
    /// </summary>
    protected override void CommitData()
    {
        if (mData is HandUpLeaveValue report)
            Draw(report.silver, null, report.uexp, HandUpController.GetOutLineRewardList(report) ?? []);
        else if (mData is List<ResourceValue> rewards)
            Draw(NumberOf(rewards, MajorType.Silver), 0, NumberOf(rewards, MajorType.Experience), rewards.FindAll(static reward => reward.bid != ResourceType.ResourceBid));
    }

    /// <summary>
    /// Takes the first match; a resource that isn't in the list counts as 0.
    /// </summary>
    static long NumberOf(List<ResourceValue> rewards, int resource) => rewards.Find(reward => reward.bid == ResourceType.ResourceBid && reward.id == resource)?.num ?? 0;

    void Draw(long silver, long? soul, long exp, List<ResourceValue> things)
    {
        mLblSilver.Text = StringHelper.Short(silver);
        mLblSoul.Text = StringHelper.Short(soul ?? 0);
        // A comparison with null is false, so null and 0 both hide the row.
        mLblSoul.Object.Parent!.Active = soul > 0;
        mLblExp.Text = StringHelper.Short(exp);
        RewardCells.Fill(mSpoilsGrid, RewardCells.ByNumber(things));
        // The grid has its new cells by now, so the view is measured before it goes back to its
        // start.
        mScrollView.MeasureAgain();
        mScrollView.Reset();
    }
}
