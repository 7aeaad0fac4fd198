/*
 * Shows one card with the number owned, and on a tap either uses it at once or first asks whether
 * to pay for it. Both ways end in Use, which reports the kind to the handler given to Show and
 * closes the popup.
 */
namespace Sixfold;

/// <summary>Uses a card, or buys one first.</summary>
[ForScripts]
[OnTemplate("GodWishing/GodWishingDiscountUsePopup")]
public sealed class GodWishingDiscountUsePopup : SinglePopup<GodWishingDiscountUsePopup>
{
    [Child("GoodsItemRenderer")] UIGoodsItemRenderer mGood;
    [Child("Desc")] Label mLblItemDesc;
    [Child("Num")] Label mLblItemNum;
    [Child("Use")] Button mBtnUse;

    TypeEventHandler? mHandler;
    int mType;

    /// <param name="handler">Hears "OnClickUseDiscount" with the kind of the card.</param>
    public static void Show(int kind, TypeEventHandler handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mType, popup.mHandler) = (kind, handler);
        popup.InvalidNow();
    }

    /// <summary>
    /// Counted anew on each read, so OnUse decides by what is owned at the tap and not by what was
    /// drawn.
    /// </summary>
    long Owned => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(GodWishingItems.CardOf(mType));

    protected override void CommitData()
    {
        // The kind is 0 until Show has set it, and CardOf would take 0 for the second card.
        if (mType == 0)
            return;
        var id = GodWishingItems.CardOf(mType);
        mGood.Data = new ResourceValue { bid = ResourceType.DirectBid, id = id }.ToValueByBID();
        mLblItemDesc.Text = XmlModel.Get<XmlItemDirect>(id)?.info ?? "";
        mLblItemNum.Text = $"拥有: {Owned}个";
        mBtnUse.Offer(Owned > 0 ? "使用" : "购买并使用");
    }

    public void OnUse()
    {
        // The price comes from the shrine's dig list, where kind 1 is at index 0 and kind 2 at
        // index 1. A list that is too short gives 0 in the question.
        if (Owned > 0)
            Use();
        else
            Alert.Ask($"是否花费[FFFF00]{ModelManager.GetModel<GodWishingModel>().OpenGodWisherListValue?.dig.ElementAtOrDefault(mType - 1)}元宝[-]购买一个[FFFF00]{GodWishingItems.NameOf(mType)}[-]并使用?", Use, "提示");
    }

    void Use()
    {
        // The event is the same for a card owned and one to be bought; it carries the kind alone.
        mHandler?.Invoke("OnClickUseDiscount", mType);
        Close();
    }
}
