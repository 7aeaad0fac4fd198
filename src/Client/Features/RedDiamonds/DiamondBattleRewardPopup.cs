/*
 * Puts its own caption on the common reward popup, and shows the extra label, where the template
 * has one, only for an empty list.
 */
namespace Sixfold;

/// <summary>What digging has brought today.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "RewardPopup")]
public sealed class DiamondBattleRewardPopup : BoxActivityRewardPopup
{
    [Child("Popup/Title")] Label mCaption;
    [Child("Popup/Label", Optional = true)] SceneObject? mLblDesc;

    protected override void CommitData()
    {
        base.CommitData();
        mCaption.Text = "你本日获得的资源：";
        mLblDesc?.Active = mData is List<ResourceValue> { Count: 0 };
    }
}
