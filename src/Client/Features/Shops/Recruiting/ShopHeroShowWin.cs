/*
 * Shows the result of a draw and offers the next. New data first refreshes the texts and prices,
 * then stops and hides the old reveal and starts the one that fits the number of heroes. Further
 * draws go through ShopModel, with the way it holds as current; UpdateText writes that way's
 * terms.
 */
namespace Sixfold;

/// <summary>Who has come: one hero with all his stars, or ten at once. From here one goes on recruiting in the same way.</summary>
[ForScripts]
[OnTemplate("Shop/ShopHeroShowWin")]
public sealed partial class ShopHeroShowWin : DataView<List<int>>
{
    const string withoutSharing = "40";

    [Child("Infomation")] SceneObject mInformation;
    [Child("Infomation/Times")] Label mTimes;
    [Child("Infomation/Owned")] UIAddSpriteAtLabel mOwned;
    [Child("Infomation/NewTips")] SceneObject mNewTips;
    [Child("Infomation/NewTips/NewGoods")] UIGoodsItemRenderer mNewGoods;
    [Child("Infomation/Check")] SceneObject mCheck;
    [Child("Infomation/Share")] SceneObject mShare;
    [Child("Infomation/OncePrice")] RecruitCost mOncePrice;
    [Child("Infomation/TenPrice")] RecruitCost mTenPrice;
    [Child("Infomation/Once")] Button mOnce;
    [Child("Infomation/Ten")] Button mTen;

    readonly ShopModel mModel = ModelManager.GetModel<ShopModel>();

    public void OnOnce() => Recruit(1);

    public void OnTen()
    {
        // Only the coin way is checked here, since each draw there takes one coin: with 9 coins
        // ten draws are refused. For gold the request goes out without a check here.
        if (mModel.GetCurrent() is { IsForGold: false, Owned: < 10 })
            LabelAlert.Show("背包招募币不足");
        else
            Recruit(10);
    }

    public void OnCheck()
    {
        if (mData is [var first, ..])
            HeroPopup.Show(XmlModel.Get<XmlHero>(first), HeroPopup.Back, null, HeroPopup.Type.Owner, null, null);
    }

    /// <summary>What the next draws cost and promise; the server tells it anew after each.</summary>
    public void UpdateText()
    {
        // Returns early until the window has started and the model has a current way.
        if (!mIsStart || mModel.GetCurrent() is not { } way)
            return;
        mTimes.Text = way.Promise($"下次{way.Verb}", way.Verb);
        // Coins are counted even at 0, while golden letters are mentioned only if he has some.
        mOwned.Write(way.IsForGold ? way.Owned > 0 ? $"当前拥有: {way.Owned}" : "" : $"当前拥有: {IconCode.OfItem(ShopValue.Coin)} {way.Owned}");
        mOncePrice.Show(way, 1);
        mTenPrice.Show(way, 10);
        ShowButtons(way);
        ShowGift(way);
    }

    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<LoginModel>(), ShopEventType.SHARE_WECHAT, _ => OnShared());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (mData is not { Count: > 0 } heroes)
            return;
        UpdateText();
        // The old routine must end before HideAll, or it would go on to show parts that were just
        // hidden.
        StopRoutines();
        HideAll();
        mCheck.Active = heroes.Count == 1;
        mShare.Active = Edition.Shares && Config.Channel != withoutSharing;
        StartRoutine(heroes.Count == 1 ? RevealOne(heroes[0]) : RevealAll(heroes));
    }

    /// <summary>After one hero for gold one goes on with one.</summary>
    void ShowButtons(ShopValue way)
    {
        // One hero for gold leaves a single button in the middle. One for coins keeps both
        // buttons, the first worded as going on, and ten heroes bring the plain "1次" and "10次".
        var isSingle = mData is [_];
        var isAlone = isSingle && way.IsForGold;
        mOnce.Text = isAlone ? "继续购买" : isSingle ? "继续招募" : $"{way.Verb}1次";
        mTen.Text = $"{way.Verb}10次";
        mTen.Object.Active = mTenPrice.Object.Active = !isAlone;
        // The single draw mirrors the button for ten: with that at 120 it stands at -120.
        mOnce.Object.X = mOncePrice.Object.X = isAlone ? 0 : -mTen.Object.X;
        mOnce.ShowAsMain(isAlone);
    }

    void ShowGift(ShopValue way)
    {
        // The gift depends on how many heroes have just come; without data it is that for one.
        var gift = way.Gift(mData?.Count ?? 1);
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
