/*
 * Shows a place of the player's with its picture and the time left, or a faded picture where there
 * is none. When the countdown ends, CopperModel asks for its last page again.
 */
namespace Sixfold;

/// <summary>One of the two places that the player may hold.</summary>
[ForScripts]
[OnTemplate("Copper/CopperUserInfoItemRenderer")]
public sealed class CopperUserInfoItemRenderer : UIItemRenderer
{
    public const string ITEM_CLICK = "ClickCopperItem";

    [Child("Item")] Sprite mItem;
    [Child("Label")] Countdown mLabel;

    protected override void CommitData()
    {
        var own = mData as CopperUserInfoVO;
        // A null record and an end_time of 0 both count as not taken.
        var isTaken = own is { end_time: > 0 };
        mItem.Picture = isTaken ? $"copper_{own!.type}a" : "copper_1";
        mItem.Alpha = isTaken ? 1 : 0.5f;
        if (isTaken)
            mLabel.Begin(own!.end_time, "已占领\n[00da00]{0}", ModelManager.GetModel<CopperModel>().AskAgain);
        else
            mLabel.Stop("未占领");
    }

    protected override void OnClick()
    {
        // A click goes by region_id, not by the time left.
        if (mData is CopperUserInfoVO { region_id: > 0 })
            eventHandler?.Invoke(ITEM_CLICK, mData);
        else
            LabelAlert.Show("主人还没有占领工厂");
    }
}
