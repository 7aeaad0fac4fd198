/*
 * Sends clicks on to the model and handles what comes after a fight or a claim. A challenge goes
 * from OnRow to the model; its result returns as an event to Play, which starts the replay that
 * fits the race, and OnFought redraws once the update event arrives.
 */
namespace Sixfold;

/// <summary>What its buttons and those of its rows do.</summary>
public sealed partial class HeroRankPointRaceController
{
    void OnRow(string type, object? data)
    {
        if (data is HeroRankWinItemValue win)
            mModel.DoGetHeroRankReward(mModel.BattleType, win.info.id);
        else if (data is HeroRankBattleItemValue { enemy: var enemy, battleType: var race })
        {
            // Called even without an attempt, because the model has to keep the challenge first:
            // BuyFight(1) then has it sent after the purchase.
            mModel.DoFightHeroRank(enemy.accountid, enemy.serverid, race, enemy.rank, Left.fight_num > 0);
            if (Left.fight_num < 1)
                BuyFight(1);
        }
    }

    /// <param name="isFight">1 when a challenge waits for it.</param>
    void BuyFight(int isFight)
    {
        var vip = XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv);
        // The limit depends on the VIP level and on the race; a level without a table row allows
        // no purchase.
        var most = (IsPointRace ? vip?.jifen_times : vip?.paiwei_times) ?? 0;
        // With a limit of 5 and 3 bought, the price is asked for. With 5 bought and 10 price rows,
        // a higher VIP level is suggested; once the limit equals the number of price rows, the
        // day's purchases are used up.
        if (Left.buy_fight_num < most)
            Alert.Ask($"购买挑战次数需要花费{PriceOf(Left.buy_fight_num)?.fight_buy ?? 0}元宝，是否购买?", () => mModel.DoAddHeroRankTime(buysFight, isFight), "提示");
        else if (most < XmlModel.GetAll<XmlFightJifen>().Count)
            Alert.Show("请提高vip等级,可购买更多次数");
        else
            LabelAlert.Show("今天购买挑战次数已用完");
    }

    public void OnClickAdd()
    {
        if (Left.fight_num > 0)
            LabelAlert.Show("您还有挑战次数，不需要购买");
        else
            BuyFight(0);
    }

    public void OnClickRefresh()
    {
        if (Left.flash_num > 0)
            mModel.DoRefreshRankEnemy(mModel.BattleType);
        else
            Alert.Ask($"购买刷新数需要花费{PriceOf(Left.buy_flash_num)?.refresh_buy ?? 0}元宝，是否购买?", () => mModel.DoAddHeroRankTime(buysRefresh, 0), "提示");
    }

    public void OnClickTopBattle() => mModel.DoGetHeroRankTopBattleRecord();

    public void OnClickRefreshFormation() => mModel.DoRefreshFormation();

    public void OnClickDesc() => ExplainPopup.Show(HeroRankRules.Of(mModel.BattleType));

    void Play(ArenaResultValue result)
    {
        if (IsPointRace)
            mModel.DoStartReportBattle(result.battle_key);
        else
            mModel.DoCheckTopBattleRecord(result.battle_key);
    }

    void OnFought()
    {
        ShowFigures();
        ShowOpponentsAgain();
        // A win can change which rewards are reached, so they are asked for again; ShowWins then
        // updates the red dot too.
        mModel.DoOpenHeroRankReward(mModel.BattleType);
    }

    void OnClaimed(List<ResourceValue> goods)
    {
        RewardPopup.Show(goods);
        ShowFigures();
        ShowWins();
    }

    /// <summary>
    /// The lists live in the shared model and would outlast this view. ShowWins and the store read
    /// a missing list as empty.
    /// </summary>
    protected override void OnDestroyed()
    {
        (mModel.ListOpenWinArenaValue, mModel.ShopArenaListValue, mModel.ListHeroRankFamous) = (null, null, null);
        base.OnDestroyed();
    }
}
