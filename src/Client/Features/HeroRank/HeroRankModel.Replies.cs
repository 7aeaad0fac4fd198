/*
 * Turns the server's replies into model state and then into events, so that observers read fresh
 * figures. The constructor binds each On method to its command number. A fight runs through
 * several of them: OnFought patches the held list and asks for the opponents again, OnOpponents
 * replaces those figures with the server's, and OnBattleFinish shows the money that mCurSPNum has
 * kept since OnFought.
 */
namespace Sixfold;

public sealed partial class HeroRankModel
{
    const int running = 1;
    const int preparing = 2;

    void OnRaces(ASObject reply)
    {
        var races = ObjectHelper.Get<OpenArenaValue>(reply["listvo"]);
        Money = races.num;
        // The race for points goes first, and 0 means that neither runs. With pstat 1 and pctime
        // 600 the result is 600 whatever ostat says; with pstat 2 and ostat 1 it is octime.
        OverTime = races.pstat == running ? races.pctime : races.ostat == running ? races.octime : 0;
        // The city wants to know whether there are fights left.
        if (ModuleManager.Current.Live()?.Name != ModuleName.HeroRank && races.pstat is running or preparing)
            DoOpenHeroRankBattle(races.pstat, 0);
        NotifyAnObserver(HeroRankEventType.OPEN_HERO_RANK_SUCCEED, races);
    }

    void OnOpponents(OpenEnterArenaListValue list, ASObject request)
    {
        OpenEnterArenaListValue = list;
        BattleType = request.Int("type");
        (Num, WinNum, SelfRank, Money) = (list.selfinfo.score, list.otherinfo.win_num, list.selfinfo.rank, list.selfinfo.pnum);
        // Only a fight in the race for points raises the update event. After a fight for ranks
        // (type 2, isAfterBattle 1) the open event is raised, as on entering.
        NotifyAnObserver(request.Int("isAfterBattle") != 0 && BattleType != RankRace ? HeroRankEventType.UPDATE_HERO_RANK_INFO_SUCCEED : HeroRankEventType.OPEN_HERO_RANK_BATTLE_SUCCEED, list);
    }

    void OnWinRewards(ASObject reply)
    {
        ListOpenWinArenaValue = ObjectHelper.Get<List<OpenWinArenaValue>>(reply["listvo"]);
        NotifyAnObserver(HeroRankEventType.OPEN_HERO_RANK_REWARD_SUCCEED, ListOpenWinArenaValue);
    }

    void OnClaimed(OpenArenaListValue reply, ASObject request)
    {
        // A reply without an action result leaves the money as it was.
        Money = reply.actionResult?.silver ?? Money;
        // Only reach is copied into the rows already held, matched by id; a row that the reply
        // leaves out keeps its old state.
        foreach (var reward in ListOpenWinArenaValue ?? [])
            reward.reach = reply.listvo.Find(row => row.id == reward.id)?.reach ?? reward.reach;
        // The event carries the goods of the claimed row, so it is raised only when that row is in
        // the held list.
        if (ListOpenWinArenaValue?.Find(reward => reward.id == request.Int("id")) is { } claimed)
            NotifyAnObserver(HeroRankEventType.GET_HERO_RANK_REWARD_SUCCEED, claimed.reward);
    }

    void OnStore(ASObject reply)
    {
        ShopArenaListValue = ObjectHelper.Get<List<ShopArenaItemValue>>(reply["listvo"]);
        Money = reply.Int("num");
        NotifyAnObserver(HeroRankEventType.OPEN_HERO_RANK_STORE_SUCCEED, ShopArenaListValue);
    }

    void OnBought(OpenArenaListValue reply, ASObject request)
    {
        (BuyStoreId, BuyStoreNum, Money) = (request.Int("id"), request.Int("num"), reply.num);
        NotifyAnObserver(HeroRankEventType.BUY_HERO_RANK_STORE_SUCCEED, reply);
    }

    void OnFought(ASObject reply, ASObject request)
    {
        var result = ObjectHelper.Get<ArenaResultValue>(reply["listvo"]);
        // Only a win changes the held figures here. After a defeat they stay until OnOpponents
        // brings the next ones.
        if (result.win_flag == 1 && OpenEnterArenaListValue is { arenalistvo.Count: > 0 } list)
        {
            // Account and server must both match, compared as text, since the request holds
            // untyped values. The win is counted only when the opponent is found in the list.
            if (list.arenalistvo.Find(row => row.accountid == request["accountid"]?.ToString() && row.serverid == request["serverid"]?.ToString()) is { } beaten)
            {
                beaten.isf = 1;
                WinNum++;
            }

            list.selfinfo.score += result.score;
            list.otherinfo.fight_num--;
            mCurSPNum = result.spit;
        }

        // The 1 marks the question as coming after a fight, which OnOpponents reads back from the
        // request.
        DoOpenHeroRankBattle(BattleType, 1);
        NotifyAnObserver(HeroRankEventType.FIGHT_HERO_RANK_SUCCEED, result);
    }

    void OnTopFights(ASObject reply)
    {
        var fights = ObjectHelper.Get<List<ArenaTopReportItemValue>>(reply["listvo"]);
        // An empty list raises no event, only a message.
        if (fights.Count > 0)
            NotifyAnObserver(HeroRankEventType.GET_HERO_RANK_TOP_BATTLE_REPORT_SUCCEED, fights);
        else
            LabelAlert.Show("当前尚未有排位赛数据，请排位赛结束后再来尝试");
    }

    void OnRefreshed(ASObject reply, ASObject request)
    {
        BattleType = request.Int("type");
        DoOpenHeroRankBattle(BattleType, 0);
        // The event carries no list; the new opponents arrive through OnOpponents.
        NotifyAnObserver(HeroRankEventType.REFRESH_HERO_RANK_STORE_ENEMY_SUCCEED);
    }

    void OnAttemptBought(ASObject reply, ASObject request)
    {
        var isRefresh = request.Int("f") == 1;
        // The else belongs to the inner if, so nothing is counted when no opponents have been
        // loaded. Both the attempts left and the number bought go up by one, and the latter
        // decides the next price.
        if (OpenEnterArenaListValue?.otherinfo is { } left)
            if (isRefresh)
                (left.flash_num, left.buy_flash_num) = (left.flash_num + 1, left.buy_flash_num + 1);
            else
                (left.fight_num, left.buy_fight_num) = (left.fight_num + 1, left.buy_fight_num + 1);
        LabelAlert.Show(isRefresh ? "购买刷新次数成功" : "购买挑战次数成功");
        // Sends the challenge that DoFightHeroRank kept when there was no attempt left.
        if (request.Int("isFight") == 1 && mTempFightInfo is { } challenge)
            Send(17, challenge);
        NotifyAnObserver(HeroRankEventType.ADD_HERO_RANK_TIME_SUCCEED);
    }

    void OnFamous(ASObject reply)
    {
        // Places count from 1 in the order of the reply: the first entry with serverid 7 gets
        // index 1 and the name [S7].
        ListHeroRankFamous = [.. ObjectHelper.Get<List<HallOfFameValue>>(reply["listvo"]).Select(static (info, index) => new HeroRankFamousItemValue { index = index + 1, info = info, serverName = $"[S{info.serverid}]" })];
        NotifyAnObserver(HeroRankEventType.GET_HERO_RANK_FAMOUS_SUCCEED, ListHeroRankFamous);
    }

    /// <summary>What a fight has brought belongs to no other one, however it ended.</summary>
    void OnBattleFinish(object? result)
    {
        var won = mCurSPNum;
        mCurSPNum = 0;
        if (result is BattleResult.Victory && won > 0)
            RewardPopup.Show([ResourceValue.Of(MajorType.RaceSoul, won)]);
    }
}
