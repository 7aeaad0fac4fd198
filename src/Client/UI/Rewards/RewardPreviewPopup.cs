/*
 * Fills a reward popup whose lower end is either a button or a line of text. The static Show
 * methods open one popup, copy their arguments into its fields and then call InvalidNow; Draw
 * turns those fields into what is seen. The overload for a list of values passes it through
 * RewardCells.ByKind and hands over to the IList overload, so both share one path.
 */
using System.Collections;

namespace Sixfold;

/// <summary>Shows what can be won, with a button that may claim it.</summary>
[ForScripts]
[OnTemplate("RechargeRelax/RewardPreviewPopup")]
public sealed class RewardPreviewPopup : RewardListPopup<RewardPreviewPopup>
{
    [Child("Popup/RewardInfo/RewardPanel/ListContent")] UIListContent mItemGrid;
    [Child("Popup/InfoLabel")] Label mInfoLabel;
    [Child("Popup/NumTips")] SceneObject mNumTips;
    [Child("Popup/NumTips/NumLabel")] Label mNumLabel;

    public string infoStr = "";
    public string numStr = "";

    /// <summary>0 to confirm, 1 to claim; otherwise the text of numStr stands in the button's place.</summary>
    public int btnColor;

    /// <summary>Whether the button can be pressed.</summary>
    public bool btnType = true;

    public static void Show(List<ResourceValue>? data, string title = "", string info = "", string numStr = "", EventHandler? handler = null, int btnColor = 0, bool btnType = true, string btnStr = "")
    {
        // A null list opens nothing, while an empty one still goes on to the other overload.
        if (data is not null)
            Show(RewardCells.ByKind(data), title, info, numStr, handler, btnColor, btnType, btnStr);
    }

    public static void Show(IList? data, string title = "", string info = "", string numStr = "", EventHandler? handler = null, int btnColor = 0, bool btnType = true, string btnStr = "")
    {
        if (OpenOne() is not { } popup)
            return;
        popup.Data = data;
        popup.titleStr = title;
        popup.infoStr = info;
        popup.numStr = numStr;
        popup.handler = handler;
        popup.btnColor = btnColor;
        popup.btnType = btnType;
        popup.btnStr = btnStr;
        // Comes after the fields are set, because Draw reads them.
        popup.InvalidNow();
    }

    public void OnShowItem(string type, object? data) => UIGoodsItemRenderer.ShowTapped(type, data);

    protected override void OnStart()
    {
        mItemGrid.eventHandler = OnShowItem;
        base.OnStart();
    }

    protected override void Draw(IList rewards)
    {
        mItemGrid.DataProvider = new ListCollection(rewards);
        Write(mInfoLabel, infoStr);
        mNumLabel.Text = numStr;
        // With btnColor 2 hasButton is false, so the button is hidden and NumTips shows numStr.
        // With 0 or 1 it is the other way round, and numStr is written but stays unseen.
        var hasButton = btnColor is 0 or 1;
        mNumTips.Active = !hasButton;
        mConfirm.Object.Active = hasButton;
        mConfirm.Usable = btnType;
        mConfirm.Text = btnColor == 1 ? "领取" : "确定";
    }
}
