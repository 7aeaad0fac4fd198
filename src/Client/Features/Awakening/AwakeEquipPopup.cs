/*
 * Shows one awakening item in a single popup, with its count, price and attributes, and reports
 * whether the player wants to put it in or buy it. Both Show overloads go through Fill, which
 * opens the popup, stores the item, clears the handlers of the last use and redraws; they store
 * their own handler after that. OnOK and OnBuy either explain why their button is dim or go on to
 * Leave, which closes the popup and calls the handlers.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>Tells about one awakening item, and puts it where it is needed.</summary>
[ForScripts]
[OnTemplate("Awake/AwakeEquipPopup")]
public sealed class AwakeEquipPopup : SinglePopup<AwakeEquipPopup>
{
    const string canvas = "Background/Canvas/";

    /// <summary>Set by scripts: the popup's object and the item as JSON text.</summary>
    public static Action<SceneObject, string>? onShow;

    [Child(canvas + "Grid")] Grid mButtons;
    [Child(canvas + "Grid/BtnOK")] Button mOK;
    [Child(canvas + "Grid/BtnBuy")] Button mBuy;
    [Child(canvas + "Grid/BtnClose")] Button mReturn;
    [Child(canvas + "Grid/BtnBuy/gold/Label")] Label mPrice;
    [Child(canvas + "Equip/Item")] UIGoodsItemRenderer mItem;
    [Child(canvas + "Equip/LabelName")] Label mName;
    [Child(canvas + "Equip/LabelNum")] Label mNumber;
    [Child(canvas + "Equip/LabelDesc")] Label mInfo;
    [Child(canvas + "Desc/LabelDesc")] Label mAttributes;

    AwakeBagValue? mData;
    ScriptFunction? mLuaHandler;

    public TypeEventHandler? CloseHandler { get; set; }

    /// <param name="closeHandler">Hears that the item shall be put in, or bought for it.</param>
    public static AwakeEquipPopup? Show(AwakeBagValue? data, TypeEventHandler? closeHandler)
    {
        if (Fill(data) is not { } popup)
            return null;
        popup.CloseHandler = closeHandler;
        return popup;
    }

    /// <summary>An owned item, or with <paramref name="etid"/> 0 any one to look at.</summary>
    public static AwakeEquipPopup? Show(int item_id, int etid, int num, ScriptFunction? luaHandler)
    {
        // From etid 1 on the owned item is looked up, and item_id and num go unused. Below that a
        // new item is made, whose isShow 1 hides the count and leaves just the close button.
        var item = etid < 1 ? new AwakeBagValue { item_id = item_id, num = num, isShow = 1 } : ModelManager.GetModel<GlobalModel>().GetAwakeEquipByTID(etid);
        var popup = Fill(item);
        popup?.mLuaHandler = luaHandler;
        return popup;
    }

    public static void SetLuaHandler(ScriptFunction handler)
    {
        // Without a live popup the handler is dropped, and one that the popup already has is kept.
        if (mInstance.Live() is { } popup)
            popup.mLuaHandler ??= handler;
    }

    static AwakeEquipPopup? Fill(AwakeBagValue? data)
    {
        if (OpenOne() is not { } popup)
            return null;
        (popup.mData, popup.CloseHandler, popup.mLuaHandler) = (data, null, null);
        popup.InvalidNow();
        onShow?.Invoke(popup.Object, Json.Write(data));
        return popup;
    }

    protected override void CommitData()
    {
        // Without an item or its table row the widgets keep what they showed before.
        if (mData is not { } item || XmlModel.Get<XmlHeroAwakenDirect>(item.item_id) is not { } row)
            return;
        mItem.Data = item;
        mName.WriteName(row.name, row.quality);
        mInfo.Text = row.info;
        mAttributes.Text = string.Join('\n', AwakeTexts.AttributesOf(item.item_id));
        mNumber.Text = $"[00ff00]数量：{(item.num < 1 ? CostText.Red : "")}{item.num}";
        // Gold equal to the price is enough: with a price of 100, 100 gold gives white and 99
        // gives red.
        mPrice.Text = (GlobalModel.GetUser().gold < row.buy_price ? CostText.Red : ColorConfig.WhiteString) + row.buy_price.ToString(CultureInfo.InvariantCulture);
        ShowButtons(item);
    }

    public void OnOK()
    {
        if (mOK.IsDim)
            LabelAlert.Show("还没有这件材料，先购买一件");
        else
            Leave(AwakeEventType.ON_CLICK_AWAKE_EQUIP_TO_AWAKE);
    }

    public void OnBuy()
    {
        if (mBuy.IsDim)
            LabelAlert.Show("已经有这件材料了，直接装备就好");
        else
            Leave(AwakeEventType.ON_CLICK_AWAKE_EQUIP_TO_BUY);
    }

    /// <summary>What is owned can be put into an empty place, what isn't can be bought for it.</summary>
    void ShowButtons(AwakeBagValue item)
    {
        // With isShow 0 and equip 0 both OK and Buy appear: num 0 dims OK, num 2 dims Buy. isShow
        // 1, or an equip other than 0, leaves the close button alone.
        var isWanted = item is { isShow: not 1, equip: 0 };
        mNumber.Object.Active = item.isShow != 1;
        mOK.Object.Active = mBuy.Object.Active = isWanted;
        mOK.IsDim = item.num < 1;
        mBuy.IsDim = item.num > 0;
        mReturn.Object.Active = !isWanted;
        mButtons.Place();
    }

    void Leave(string type)
    {
        // Taken before closing, because a handler may show this popup again. Fill would then
        // replace these fields, and luaHandler would get the wrong item.
        var (item, handler, luaHandler) = (mData, CloseHandler, mLuaHandler);
        Close();
        handler?.Invoke(type, item);
        luaHandler?.Call(type, Json.Write(item));
    }
}
