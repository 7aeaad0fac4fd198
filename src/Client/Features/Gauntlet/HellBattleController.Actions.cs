/*
 * Turns the clicks at the entrance into requests to HellBattleModel or into a change of module,
 * and opens the popups and panels that lie over the screen. The answers do not come back to the
 * click methods: they arrive as events, which OnStart ties to the handlers here. Several of these
 * end by asking for the state again, which lets Show rebuild the screen.
 */
namespace Sixfold;

// What the player does at the entrance, and what opens over the screen.
public sealed partial class HellBattleController
{
    const string rules = "1.每天00：00过后将会恢复1次挑战次数，每次开始挑战可获得3次复活机会。\n\n2.闯关失败会消耗1次复活机会，当复活机会用完后，将不能继续闯关，可点击【重置】按钮结束当前闯关。\n\n3.闯关中也可使用重置功能，强制结束本次挑战，返回到入口。\n\n4.每个关卡设有三种难度，闯过越高难度能获得越多的星星。\n\n5.总累计获得的星星越多，每闯过五关，将能够获得越多的奖励。\n\n6.每闯过三关，玩家可使用获得的星星来兑换属性百分比加成。\n\n7.当日最高闯关数全服排名前20位的玩家在次日0点可获得丰厚的奖励；而没有进入前20名的玩家则会在明天的闯关中根据今日的累计星星数获得相应的初始属性加成。\n\n8.玩家达到vip4每日可购买1次挑战次数；玩家达到vip8每日可购买2次挑战次数。";

    public void OnClickStart() => mHellBattleModel.DoInitBreakHellRequest();

    public void OnClickRank() => mHellBattleModel.DoGetHellOrderRequest();

    public void OnClickHellStore() => GoTo(ModuleName.HellStoreNew);

    public void OnClickMerchant() => GoTo(ModuleName.HellStore);

    public void OnClickExplain() => ExplainPopup.Show(rules);

    public void OnClose() => ModuleManager.Back(Object);

    public void OnClickMysteryShop()
    {
        // The field is null when nothing is on offer, and then the click does nothing.
        if (recordItemVO is { } gift)
            HellBattleMysteryGiftPopup.Show(gift, mHellBattleModel.DoBuyUnderHell);
    }

    /// <summary>
    /// Also used by the pass view, so both places go through the same check that the store is open.
    /// </summary>
    internal static void GoTo(string store)
    {
        if (ModuleGate.IsOpen(store))
            ModuleManager.GoOn(store);
    }

    void OnGiftBought()
    {
        HellBattleMysteryGiftPopup.Hide();
        mBtnMysteryShop.Active = false;
        // The gift is read here before the field is cleared below; a later click then finds no
        // offer to buy twice.
        if (recordItemVO?.gift is { } gift)
            RewardPopup.Show([gift]);
        recordItemVO = null;
    }

    /// <summary>With attempts left only the answer was lost: nobody is asked to pay for a run that has begun.</summary>
    void OnNotBegun()
    {
        // The count dates from the last state shown. At 0 the model is asked for the price, whose
        // answer leads to OfferAttempt; otherwise the state is fetched anew.
        if (mAttempts == 0)
            mHellBattleModel.DoPreBuyHellResquest();
        else
            mHellBattleModel.DoGetHellBattleRequest();
    }

    /// <summary>
    /// Paying happens only after the player agrees. The model begins the run itself once the
    /// purchase succeeds.
    /// </summary>
    void OfferAttempt(HellBattleBuyVO offer) =>
        BuyConfirmPopup.Show(offer, $"今天的过关斩将挑战次数已经用完，\n是否花费 {{daoju_05}} [ffff00]{offer.gold}[-] 购买一次挑战次数?", _ => mHellBattleModel.DoBuyHellReseResquest());

    void ShowRanking(ASObject ranking)
    {
        // The ranking panel is created on first use and reused while it is alive; a destroyed one
        // is replaced.
        mHellBattleRank = mHellBattleRank.Live() ?? this.Host<HellBattleRankController>("HellBattleRankPanle", ModuleName.HellBattle);
        mHellBattleRank?.Data = ranking;
    }

    void ShowSkipped(List<ResourceValue> rewards) => HellBattleRewardOneClickController.Show(rewards, Object, told =>
    {
        // The run has moved on behind the popup, so the state is fetched when it closes; other
        // signals from it are ignored.
        if (told is HellBattleRewardOneClickController.CLOSED)
            mHellBattleModel.DoGetHellBattleRequest();
    });

    void ShowSeveral(HellBattleAutoVO fights)
    {
        // Stays up until its own button hides it or the next state arrives, as Show switches it
        // off.
        mHellBattleAutoPanel.Active = true;
        mHellBattleAuto?.Data = fights;
        mHellBattleAutoReward?.Data = fights;
    }
}
