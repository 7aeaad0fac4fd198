/*
 * Shows one of the two cards with the number owned and the time left, and reports a tap as
 * OnClickDiscountItem with its index. Before that it compares itself with the card in force, which
 * may turn the tap down or ask first.
 */
namespace Sixfold;

/// <summary>A card that makes wishes cheaper. Its data is a <see cref="GodWisherListOneValue"/>.</summary>
[ForScripts]
public sealed class UIGodWishingDiscountItemRenderer : Cell<GodWisherListOneValue>
{
    const string lasts = "使用后持续10分钟";

    [Child("Title")] Label mLblTitle;
    [Child("Time")] Countdown mTime;
    [Child("Item")] UIGoodsItemRenderer mItem;

    /// <summary>1 for a fifth less, 2 for a tenth.</summary>
    public int index;

    protected override void OnStart()
    {
        // A tap on the goods picture counts as a tap on the card.
        mItem.eventHandler = (type, _) =>
        {
            if (type == UIGoodsItemRenderer.ITEM_CLICK)
                OnTap();
        };
        base.OnStart();
    }

    protected override void Show(GodWisherListOneValue wishes)
    {
        var id = GodWishingItems.CardOf(index);
        mItem.Data = new ResourceValue { bid = ResourceType.DirectBid, id = id, num = ModelManager.GetModel<GlobalModel>().GetDirectCountByID(id) }.ToValueByBID();
        mLblTitle.Text = GodWishingItems.NameOf(index);
        // Only the card in force counts down; the other, and this one once its time is up, tell
        // how long a use lasts.
        if (wishes.dtype == index && wishes.dtime > 0)
            mTime.Begin(wishes.dtime, "剩余时间:\n{0}", () => mTime.Stop(lasts));
        else
            mTime.Stop(lasts);
    }

    void OnTap()
    {
        if (Record is not { } wishes)
            return;
        // Stays 0 when no card is running or this same one is. Tapping card 2 while 1 runs is
        // refused, as 1 is cheaper; tapping card 1 while 2 runs asks whether to give 2 up.
        var other = wishes.dtime > 0 && wishes.dtype != index ? wishes.dtype : 0;
        if (other == 1)
            LabelAlert.Show("当前已经在八折优惠中，无需购买");
        else if (other == 2)
            Alert.Ask("您已经在九折优惠中，是否放弃九折优惠转换为八折优惠？", Choose, "提示");
        else
            Choose();
    }

    void Choose() => eventHandler?.Invoke("OnClickDiscountItem", index);
}
