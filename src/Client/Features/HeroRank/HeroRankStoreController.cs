/*
 * Lists the store's offers and sells them one at a time. A click on a row sends its id through the
 * model; the reply updates the model's money and last purchase, and OnBought redraws from there
 * and shows the goods.
 */
namespace Sixfold;

/// <summary>What the money of the races buys.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankStore")]
public sealed class HeroRankStoreController : Controller
{
    [Child("Money")] Label mMoney;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    readonly HeroRankModel mModel = ModelManager.GetModel<HeroRankModel>();

    protected override void OnStart()
    {
        this.Observe(mModel, HeroRankEventType.BUY_HERO_RANK_STORE_SUCCEED, _ => OnBought());
        mListContent.eventHandler = (_, data) => mModel.DoBuyHeroRankStore(new ASObject { ["id"] = ((ShopArenaItemValue)data!).id, ["num"] = 1 });
        this.Observe(mModel, HeroRankEventType.OPEN_HERO_RANK_STORE_SUCCEED, _ => Fill());
        this.KeepAsking(mModel.DoOpenHeroRankStore, atOnce: false);
        // Shows at once what the model already holds, or an empty list; the reply fills it again.
        Fill();
    }

    void Fill()
    {
        mListContent.DataProvider = new ListCollection(mModel.ShopArenaListValue ?? []);
        ShowMoney();
    }

    void OnBought()
    {
        ShowMoney();
        mListContent.BindAnew();
        // Goods are listed per unit, so they are multiplied by the number bought: 10 pieces bought
        // 3 times show as 30. An offer no longer in the list shows no popup.
        if (mModel.ShopArenaListValue?.Find(offer => offer.id == mModel.BuyStoreId) is { } offer)
            RewardPopup.Show(offer.reward.ConvertAll(goods => goods.Times(mModel.BuyStoreNum)));
    }

    void ShowMoney() => mMoney.Text = $"排位武魂 {StringHelper.Short(mModel.Money)}";

    public void OnClose() => Object.Destroy();
}
