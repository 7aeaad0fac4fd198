/*
 * Runs the page of one fund, chosen when the page is made. The model's answer leads to Draw, which
 * reads the fund and its rows from the model and writes condition, price, button and list.
 * Purchases and claims go back to the model with the fund's number, because one model serves all
 * the funds.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("GrowthProject/GrowthProjectModule")]
public sealed class GrowthProjectController : Component
{
    [Child] EventPage mPage;
    [Child("Condition")] Label mCondition;
    [Child("Price")] PriceTag mPrice;
    [Child("Buy")] Button mBuy;

    readonly GrowthProjectModel mModel = ModelManager.GetModel<GrowthProjectModel>();
    /// <summary>
    /// Read once, so a later choice in the hub doesn't turn this page's requests to another fund.
    /// </summary>
    readonly int mFund = ModelManager.GetModel<MoreActivityModel>().selectID;

    string Fund => GrowthProjectModel.NameOf(mFund);

    /// <summary>Some servers leave it out.</summary>
    int LeastVip => mModel.growthProjectValue.vip is > 0 and var told ? told : mFund switch { 3 => 6, 79 => 7, 80 => 9, _ => 0 };

    public void OnBuy()
    {
        // LeastVip takes the server's number if it is above 0, else one by fund: fund 79 without a
        // number asks for 7.
        if (GlobalModel.GetUser().vip_lv < LeastVip)
            Alert.Ask($"需要{UserText.Vip(LeastVip)}才能购买，请提升VIP等级", static () => RechargePopup.Show(1), "提示");
        else
            mModel.Buy(mFund);
    }

    public void OnRecharge() => RechargePopup.Show(1);

    protected override void OnStart()
    {
        mPage.Title = Fund;
        mPage.Handler = (_, row) => mModel.Claim((GrowthProjectItemValue)row!, mFund);
        this.Observe(mModel, GrowthProjectEventType.GROW_OPEN_TREASURE_SUCCEED, _ => Draw());
        // The question is repeated after a recharge, and its answer redraws the page.
        this.Observe(ModelManager.GetModel<ShopModel>(), ShopEventType.RECHARGE_SUCCESS, _ => mModel.DoGrowOpenTreasure(mFund));
        this.KeepAsking(() => mModel.DoGrowOpenTreasure(mFund));
    }

    void Draw()
    {
        var (fund, rows) = (mModel.growthProjectValue, mModel.GetRewardListConllection());
        var isOwned = fund.get == 1;
        // The sum covers claimed rows too, so the promised total doesn't shrink as gold is
        // collected.
        mPage.About = $"只需购买[ffff00]{Fund}[-]，\n就可以获得高达[ffff00]{rows.OfType<GrowthProjectItemValue>().Sum(static row => row.gold)}元宝[-]的稳定返还~";
        mCondition.Text = isOwned ? "" : $"{UserText.Vip(LeastVip)}玩家及以上可购买";
        mPrice.Object.Active = !isOwned;
        mPrice.isClosed = GlobalModel.GetUser().vip_lv < LeastVip;
        mPrice.Show(ResourceValue.Gold(fund.buy));
        if (isOwned)
            mBuy.Refuse("已购买");
        else
            mBuy.Offer("购买");
        // False sorts before true, so claimed rows go last; the sort is stable and otherwise keeps
        // the server's order.
        mPage.Fill(new ListCollection(rows.OfType<GrowthProjectItemValue>().OrderBy(static row => row.status == 2).ToArray()));
    }
}
