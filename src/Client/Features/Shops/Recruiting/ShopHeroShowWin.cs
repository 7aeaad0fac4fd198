namespace Sixfold;

/// <summary>Who has come: one hero with all his stars, or ten at once. From here one goes on recruiting in the same way.</summary>
[ForScripts]
[OnTemplate("Shop/ShopHeroShowWin")]
public sealed partial class ShopHeroShowWin : DataView<List<int>>
{
    const string withoutSharing = "40";

    [Child("Infomation")] SceneObject mInformation;
    [Child("Infomation/Times")] Label mTimes;
    [Child("Infomation/Owned")] Label mOwned;
    [Child("Infomation/NewTips")] SceneObject mNewTips;
    [Child("Infomation/NewTips/NewGoods")] UIGoodsItemRenderer mNewGoods;
    [Child("Infomation/Check")] SceneObject mCheck;
    [Child("Infomation/Share")] SceneObject mShare;
    [Child("Infomation/OncePrice")] PriceTag mOncePrice;
    [Child("Infomation/TenPrice")] PriceTag mTenPrice;

    readonly ShopModel mModel = ModelManager.GetModel<ShopModel>();

    public void OnOnce() => Recruit(1);

    public void OnTen() => Recruit(10);

    public void OnCheck()
    {
        if (mData is [var first, ..])
            HeroPopup.Show(XmlModel.Get<XmlHero>(first), HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }

    /// <summary>One who has come alone is told of by name.</summary>
    public void OnShare()
    {
        if (mData is [var only])
            SharePopup.Show(SharePopup.NewHero, XmlModel.Get<XmlHero>(only)?.name ?? "", null);
        else
            SharePopup.Show(SharePopup.TenHeroes, "", null);
    }

    public void OnClose() => Object.Active = false;

    /// <summary>What the next draws cost and promise; the server tells it anew after each.</summary>
    public void UpdateText()
    {
        if (!mIsStart || mModel.GetCurrent() is not { } way)
            return;
        mTimes.Text = way.Promise();
        mOwned.Text = way.Owned();
        var once = way.Price(1);
        if (way.downtime < 1)
            once.num = 0;
        mOncePrice.Show(once);
        mTenPrice.Show(way.Price(10));
        ShowGift(way);
    }

    protected override void CommitData()
    {
        if (mData is not { Count: > 0 } heroes)
            return;
        UpdateText();
        StopRoutines();
        HideAll();
        mCheck.Active = heroes.Count == 1;
        mShare.Active = Edition.Shares && Config.Channel != withoutSharing;
        StartRoutine(heroes.Count == 1 ? RevealOne(heroes[0]) : RevealAll(heroes));
    }

    /// <summary>Each draw for gold brings something more.</summary>
    void ShowGift(ShopValue way)
    {
        var gift = way.IsForGold && Config.NewHeroShop ? XmlModel.Get<XmlHerosShop>(way.shopid)?.Gift(mData?.Count ?? 1) : null;
        mNewTips.Active = gift is not null;
        if (gift is not null)
            mNewGoods.Data = gift.ToValueByBID();
    }

    void Recruit(int count)
    {
        if (mModel.GetCurrent() is { } way)
            mModel.DoHeroTear(new ASObject { ["shopid"] = way.shopid, ["buy_proc"] = count });
    }
}
