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
    [Child("TopLabel")] Label mPromise;
    [Child("BottomLabel")] Label mOwned;
    [Child("TimeCanvas/Label")] Countdown mTime;
    [Child("Image/NumberFlag")] SceneObject mFlag;

    public void OnRecruit()
    {
        if (Record is { } way)
            eventHandler?.Invoke(way.IsForGold ? ShopEventType.GOOD_HERO_TEAR : ShopEventType.ITEM_HERO_TEAR, way);
    }

    protected override void Show(ShopValue way)
    {
        var isFree = way.downtime < 1;
        mFlag.Active = isFree;
        mTime.Begin(way.downtime, isFree ? "本次招募免费" : "{0}后免费");
        var price = way.Price(1);
        if (isFree)
            price.num = 0;
        mPrice.Show(price);
        mOwned.Text = way.Owned();
        mPromise.Text = way.IsForGold ? way.Promise() : "四方豪杰，随缘而来";
        mImage.Text = "招募";
    }
}
