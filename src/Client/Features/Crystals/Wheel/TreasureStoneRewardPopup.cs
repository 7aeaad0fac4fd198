/*
 * Shows a list of won things under a title and hands the same list back to the caller on
 * confirmation. Show stores its arguments before it asks for the refresh, because CommitData reads
 * only the fields.
 */
namespace Sixfold;

/// <summary>Packs that were won: to be opened now, or left in the bag.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneRewardPopup")]
public sealed class TreasureStoneRewardPopup : SinglePopup<TreasureStoneRewardPopup>
{
    [Child("Popup/Title")] Label mTitle;
    [Child("Popup/Reward")] Grid mItemGrid;

    List<ResourceValue> mData = [];
    TypeEventHandler? mHandler;
    string mTitleString = "";

    /// <param name="closeHandler">Hears the things when the player confirms.</param>
    public static void Show(List<ResourceValue> data, TypeEventHandler? closeHandler, string title)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mHandler, popup.mTitleString) = (data, closeHandler, title);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        // An empty title falls back to the general one.
        mTitle.Text = mTitleString.Length > 0 ? mTitleString : "[ffd800]恭喜您获得如下奖励：";
        // Cells of an earlier fill would otherwise stay beside the new ones.
        Util.ClearChild(mItemGrid.Object);
        foreach (var thing in mData)
        {
            var cell = UIGoodsItemRenderer.Make(mItemGrid.Object);
            cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
            cell.Data = thing.ToValueByBID();
        }

        mItemGrid.Place();
    }

    public void OnConfirm()
    {
        // Taken before Close, so the handler gets this popup's values even if closing, or a popup
        // opened by the handler, changes the fields.
        var (handler, things) = (mHandler, mData);
        Close();
        handler?.Invoke("", things);
    }
}
