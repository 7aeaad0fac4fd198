/*
 * Shows one way to recruit with its countdown, gift and cost, and passes a tap on as an event that
 * tells gold from coins. Show fills the whole cell for new data; ShowCost is separate because the
 * cost must also be redrawn when the player's items change.
 */
namespace Sixfold;

/// <summary>One of the ways to recruit, with the time until it costs nothing once.</summary>
[ForScripts]
[OnTemplate("Shop/PackageHeroItemRenderer")]
public class UIPackageHeroItemRenderer : Cell<ShopValue>
{
    /// <summary>0 the ordinary way, anything else the one for gold.</summary>
    public int Type;

    [Child("Image")] Button mImage;
    [Child("Price")] PriceTag mPrice;
    [Child("TopLabel")] UIAddSpriteAtLabel mCost;
    [Child("BottomLabel")] Label mNote;
    [Child("TimeCanvas/Label")] Countdown mTime;
    [Child("Image/NumberFlag")] SceneObject mFlag;
    [Child("NewTips")] SceneObject mNewTips;
    [Child("NewTips/NewGoods")] UIGoodsItemRenderer mNewGoods;

    public void OnRecruit()
    {
        if (Record is { } way)
            eventHandler?.Invoke(way.IsForGold ? ShopEventType.GOOD_HERO_TEAR : ShopEventType.ITEM_HERO_TEAR, way);
    }

    protected override void OnStart()
    {
        // Owned and CanPay depend on the player's items, so a change redraws the cost alone and
        // leaves the countdown running.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_DIRECT, _ => ShowCost());
        base.OnStart();
    }

    protected override void Show(ShopValue way)
    {
        var isFree = way.downtime < 1;
        mFlag.Active = isFree;
        // With downtime below 1 the label says that this draw is free, otherwise how long it takes
        // until one is.
        mTime.Begin(way.downtime, isFree ? $"本次{way.Verb}免费" : "{hours}后免费");
        mImage.Text = way.Verb;
        ShowCost();
        var gift = way.Gift(1);
        mNewTips.Active = gift is not null;
        mNewGoods.Data = gift?.ToValueByBID();
    }

    /// <summary>Who has something that stands in for gold reads that.</summary>
    void ShowCost()
    {
        if (Record is not { } way)
            return;
        var (words, isFree) = (way.Cost(1), way.downtime < 1);
        // Cost gives words only when a thing pays. With a golden letter in the bag the gold way
        // names the letter; without one it is null and the label promises the reward of ten draws.
        mCost.Write(words ?? $"{way.Verb}10次必得橙卡{ShopValue.Certainty}");
        mNote.Text = words is null ? "" : $"当前拥有：[00ff00]{way.Owned}[-]";
        var price = way.Price(1);
        // Dimmed only when a thing has to pay and he has too few; a lack of gold doesn't dim it.
        mImage.IsDim = !isFree && words is not null && !CostText.CanPay(price);
        if (isFree)
            price.num = 0;
        // The tag shows gold, or 0 for a free draw. When a thing pays, the words above already
        // name the cost and the tag is hidden.
        mPrice.Object.Active = isFree || words is null;
        mPrice.Show(price);
    }
}
