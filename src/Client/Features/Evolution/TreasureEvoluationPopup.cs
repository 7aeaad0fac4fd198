/*
 * Shows what a failed evolution has left and how the next attempt improves. Show opens the popup
 * or finds the open one, stores the result in a new one and calls InvalidNow to have it drawn.
 * CommitData fills the list and works out the hints from the table rows of the new level and the
 * one below.
 */
namespace Sixfold;

/// <summary>An evolution has failed: what remains, and why the next one is better.</summary>
[ForScripts]
[OnTemplate("TreasureEvoluation/TreasureEvoluationPopup")]
public sealed class TreasureEvoluationPopup : SinglePopup<TreasureEvoluationPopup>
{
    [Child("Reward/Background/ScrollView/Content")] UIListContent mListContent;
    [Child("PeiTai/Icon")] Sprite mIcon;
    [Child("NextTips/Tips/Tips1")] Label mTips1;
    [Child("NextTips/Tips/Tips2")] Label mTips2;
    [Child("NextTips/Tips/Tips1/Value")] Label mValue1;
    [Child("NextTips/Tips/Tips2/Value")] Label mValue2;
    [Child("NextTips/Tips/Tips1")] UIAddSpriteAtLabel mAddSpriteTip1;

    TreasureEvoluationListValue? mData;

    /// <summary>Kept for scripts.</summary>
    public EventHandler? CloseHandler;

    /// <summary>While it is open it keeps what it shows.</summary>
    public static void Show(object? data, EventHandler? closeHandler, SceneObject? parent)
    {
        // Asked before OpenOne, after which an instance exists in either case.
        var isNew = mInstance.Live() is null;
        if (OpenOne() is not { } popup)
            return;
        if (isNew)
            (popup.mData, popup.CloseHandler) = (data as TreasureEvoluationListValue, closeHandler);
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mListContent.eventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // Stays null when Show was given anything but a TreasureEvoluationListValue.
        if (mData is not { } result)
            return;
        mListContent.DataProvider = new ListCollection(result.listvo.ConvertAll(static thing => thing.ToValueByBID()));
        // The result's lv is already the new level, so the row below it gives the old price: Gold
        // of 500 before and 450 now shows 50 saved. A missing row counts as 0.
        var (row, before) = (XmlModel.Get<XmlTreasureBlank>(result.lv), XmlModel.Get<XmlTreasureBlank>(result.lv - 1));
        mIcon.Picture = row?.source_id ?? "";
        mTips1.Text = "[ff316b]减少元宝消耗：[-]{daoju_05}";
        mTips2.Text = "[00FF00]增加进化概率：[-]";
        mValue1.Text = $"[FFFF00] {(before?.Gold ?? 0) - (row?.Gold ?? 0)}";
        mValue2.Text = $"[FFFF00]{TreasureEvoluationController.Rate(row?.random ?? "0")}%";
        // Sits on the same object as mTips1, so it is refreshed after that label has its text.
        mAddSpriteTip1.Refresh();
    }
}
