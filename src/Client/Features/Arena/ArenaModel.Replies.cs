/*
 * Handles the ladder's answers, the end of a fight and the push about a new best rank. List
 * answers store the player's figures before they notify, so observers read fresh ones. The
 * best-rank reward may come during a fight, so OnBestRank keeps it in mBestRank and ShowBestRank
 * releases it once fight, victory effect and tour are over. While IsEffectPlaying is set,
 * ArenaController is the one who calls ShowBestRank.
 */
namespace Sixfold;

public sealed partial class ArenaModel
{
    const int bestRankDepth = 58;
    const float untilBestRank = 2;

    /// <summary>Better than ever before: the gold for it waits until the fight is over.</summary>
    (ResourceValue Gold, string Title)? mBestRank;

    /// <summary>Whoever shows how the rank was won tells of the reward afterwards.</summary>
    internal bool IsEffectPlaying { get; set; }

    void OnChallengeList(ASObject reply)
    {
        ReadOwn(reply);
        // An answer without the time keeps the last known one.
        if (reply.ContainsKey("ctime"))
            ctime = reply.Int("ctime");
        var list = Rows(reply);
        // Done before the notice, so that rows are drawn with their strength filled in.
        foreach (var row in list.Cast<ArenaDefianterInfoValue>())
            FormatRankPowerNum(row);
        NotifyAnObserver(ArenaEventType.GET_CHALLENGE_LIST_SUCC, list);
    }

    void OnRefreshed()
    {
        LabelAlert.Show("刷新成功");
        DoChallengeList();
    }

    void OnRankingList(ASObject reply)
    {
        ReadOwn(reply);
        NotifyAnObserver(ArenaEventType.GET_RANK_LIST_SUCC, Rows(reply));
    }

    void OnExchangeList(ASObject reply)
    {
        ReadOwn(reply);
        mExchangeList = new ListCollection(ObjectHelper.Get<List<ArenaExchangeListValue>>(reply["exchangeList"]));
        NotifyAnObserver(ArenaEventType.GET_EXCHANGE_LIST_SUCC, mExchangeList);
    }

    void OnExchanged(ASObject reply, ASObject request)
    {
        if (XmlModel.Get<XmlRankingExchange>(request.Int("exid")) is not { exchage_things.Length: > 0 } row)
            return;
        // The reward is worked out from the table row times the requested number; the reply itself
        // isn't read.
        RewardPopup.Show(ResourceValue.ParseAll(row.exchage_things).ConvertAll(thing => thing.Times(request.Int("num"))));
        NotifyAnObserver(ArenaEventType.ExchangeResult, new ASObject { ["exid"] = request["exid"], ["num"] = request["num"] });
    }

    /// <summary>Scripts register it for what <see cref="DoRankingShame"/> asks.</summary>
    public void RankingShameCallback(ASObject? reply, ASObject? request) => ActionResult.Check(reply?.GetValueOrDefault("actionResult"), true);

    /// <summary>
    /// Replaces the whole object, so what ArenaController subtracted after an exchange lasts only
    /// until the next list answer.
    /// </summary>
    void ReadOwn(ASObject reply) => athleticsVal = ObjectHelper.Get<ArenaAthleticsValue>(reply["athletics"]);

    /// <summary>By rank, without empty places.</summary>
    static ListCollection Rows(ASObject reply) =>
        new(ObjectHelper.Get<List<ArenaDefianterInfoValue>>(reply["defianterList"]).Where(static row => row.userid != 0).OrderBy(static row => row.order_num).ToArray());

    void OnBattleFinish(object? result)
    {
        // After a victory the observer of CHANGE_MY_RANK decides when to reload; a defeat reloads
        // nothing, and any other result, null included, asks for the list at once.
        if (result is BattleResult.Victory)
            NotifyAnObserver(ArenaEventType.CHANGE_MY_RANK);
        else if (result is not BattleResult.Defeat)
            DoChallengeList();
        NotifyAnObserver(ArenaEventType.UPDATE_AREA_USER);
        // Read only after CHANGE_MY_RANK, because its observer may have just started the effect.
        if (!IsEffectPlaying)
            ShowBestRank();
    }

    void OnBestRank(ASObject push)
    {
        mBestRank = (ResourceValue.Gold(push.Int("gold")), $"[ffd800]历史最高排名上升：[18FF00]{push.Int("order_num")}");
        // During a fight nothing is scheduled, since OnBattleFinish leads to the reward.
        if (!ModelManager.GetModel<BattleModel>().IsBattle)
            ShowBestRankLater();
    }

    /// <summary>
    /// Tries again every 2 seconds while a fight is on. If the reward has been shown by another way
    /// meanwhile, the late call finds mBestRank empty and does nothing.
    /// </summary>
    void ShowBestRankLater() => UpdateManager.GetInstance().DelayCall(
        () =>
        {
            if (ModelManager.GetModel<BattleModel>().IsBattle)
                ShowBestRankLater();
            else
                ShowBestRank();
        },
        untilBestRank);

    /// <returns>False when there was nothing to tell.</returns>
    internal bool ShowBestRank()
    {
        // Cleared even if there is nothing to tell, because this call also marks the end of the
        // effect.
        IsEffectPlaying = false;
        if (mBestRank is not var (gold, title))
            return false;
        // The tour of what a new level opens would close it unread.
        if (ModelManager.GetModel<LevelTours>().IsLeading)
        {
            ShowBestRankLater();
            // False although the reward still waits, so that the caller reloads the list itself.
            return false;
        }

        // Emptied before the popup opens, so that a delayed call still under way can't show the
        // same reward twice.
        mBestRank = null;
        RewardPopup.Show([gold], _ => AskWhileOpen(), title, bestRankDepth);
        NotifyAnObserver(ArenaEventType.HIDE_ARENA_RANK);
        return true;
    }

    void AskWhileOpen()
    {
        // The player may have left the arena before closing the popup, and a refused list answer
        // would send him to the main page.
        if (ModuleManager.Current.Live()?.Name == ModuleName.Arena)
            DoChallengeList();
    }

    /// <summary>What a rank is usually worth, for rows that don't say how strong somebody is.</summary>
    public void FormatRankPowerNum(ArenaDefianterInfoValue row)
    {
        if (row.btscore > 0)
            return;
        // Rounds down before multiplying, so results are multiples of 5: rank 1001 gives
        // 109577.65, then 109577 * 5 = 547885.
        long Line(float slope, float start) => (long)MathF.Floor(row.order_num * slope + start) * 5;
        // The first matching case wins, so the bounds must stay in falling order. Ranks from 3001
        // on get flat values, and the first ten keep what they came with.
        row.btscore = row.order_num switch
        {
            >= 4001 => 20700,
            >= 3001 => 45255,
            >= 2901 => Line(-76.2f, 239693.2f),
            >= 1001 => Line(-47.35f, 156975),
            >= 11 => Line(-56.8f, 188338.8f),
            _ => row.btscore,
        };
    }
}
