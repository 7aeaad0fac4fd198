namespace Sixfold;

/// <summary>The hero ranking: a race for points through the week, and one for ranks at its end.</summary>
[ForScripts]
public sealed partial class HeroRankModel : RemoteModel
{
    public const int PointRace = 1;
    public const int RankRace = 2;

    int mEnd;

    public HeroRankModel() : base(14, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(10, OnRaces, ActionResult.Type.LABEL);
        Answer<OpenEnterArenaListValue>(11, OnOpponents);
        Answer<ASObject>(12, OnWinRewards);
        Answer<OpenArenaListValue>(13, OnClaimed);
        Answer<OpenArenaTopListValue>(14, HeroRankEventType.GET_HERO_RANK_RANK_SUCCEED);
        Answer<ASObject>(15, OnStore);
        Answer<OpenArenaListValue>(16, OnBought);
        Answer<ASObject>(17, OnFought, refused: _ => DoOpenHeroRankBattle(BattleType, 0));
        Answer<ASObject>(18, reply => NotifyAnObserver(HeroRankEventType.GET_HERO_RANK_BATTLE_RECORD_SUCCEED, ObjectHelper.Get<List<ArenaReportItemValue>>(reply["listvo"])));
        Answer<ASObject>(19, OnTopFights);
        Answer<ASObject>(20, OnRefreshed);
        Answer<ASObject>(21, OnAttemptBought);
        Answer<ASObject>(22, OnFamous);
        Answer<ASObject>(24, static _ => LabelAlert.Show("刷新阵容成功"));
    }

    /// <summary>None before the first answer.</summary>
    public OpenEnterArenaListValue? OpenEnterArenaListValue { get; private set; }

    public List<OpenWinArenaValue>? ListOpenWinArenaValue { get; set; }

    public List<ShopArenaItemValue>? ShopArenaListValue { get; set; }

    public List<HeroRankFamousItemValue>? ListHeroRankFamous { get; set; }

    /// <summary>The race that is shown: 1 for points, 2 for ranks.</summary>
    public int BattleType { get; private set; }

    /// <summary>Points.</summary>
    public int Num { get; private set; }

    public long Money { get; private set; }

    /// <summary>Of today.</summary>
    public int WinNum { get; private set; }

    public int SelfRank { get; private set; }

    /// <summary>Seconds until the race that runs is over.</summary>
    public int OverTime
    {
        get => Math.Max(0, mEnd - TimeHelper.ServerTime);
        set => mEnd = TimeHelper.ServerTime + value;
    }

    public int BuyStoreId { get; private set; }

    public int BuyStoreNum { get; private set; }

    /// <summary>The last challenge, which is sent once an attempt for it has been bought.</summary>
    public ASObject? mTempFightInfo { get; private set; }

    /// <summary>What the last fight has brought: it is told when the fight has been seen.</summary>
    public int mCurSPNum { get; private set; }

    public int GetFightNum => OpenEnterArenaListValue?.otherinfo.fight_num ?? 0;

    public void DoOpenHeroRank() => Ask(10);

    public void DoOpenHeroRankBattle(int type, int isAfterBattle) => Ask(11, new ASObject { ["type"] = type, ["isAfterBattle"] = isAfterBattle });

    public void DoOpenHeroRankReward(int type) => Ask(12, new ASObject { ["type"] = type });

    public void DoGetHeroRankReward(int type, int id) => Send(13, new ASObject { ["type"] = type, ["id"] = id });

    public void DoGetHeroRankRank() => Ask(14, new ASObject { ["type"] = BattleType });

    public void DoOpenHeroRankStore() => Ask(15);

    public void DoBuyHeroRankStore(ASObject data) => Send(16, data);

    /// <param name="canFight">Without an attempt the challenge is only kept.</param>
    public void DoFightHeroRank(string accountid, string serverid, int type, int rank, bool canFight)
    {
        mTempFightInfo = new ASObject { ["accountid"] = accountid, ["serverid"] = serverid, ["type"] = type, ["rank"] = rank };
        if (canFight)
            Send(17, mTempFightInfo);
    }

    public void DoHeroRankBattleRecord() => Ask(18);

    public void DoGetHeroRankTopBattleRecord() => Ask(19);

    public void DoRefreshRankEnemy(int type) => Send(20, new ASObject { ["type"] = type });

    /// <param name="f">1 for other opponents, 2 for a fight.</param>
    /// <param name="isFight">1 sends the kept challenge afterwards.</param>
    public void DoAddHeroRankTime(int f, int isFight) => Send(21, new ASObject { ["type"] = BattleType, ["f"] = f, ["isFight"] = isFight });

    public void DoGetHeroRankFamous() => Ask(22);

    public void DoRefreshFormation() => Send(24);

    public void DoStartReportBattle(string key)
    {
        var battle = ModelManager.GetModel<BattleModel>();
        battle.AfterFight(OnBattleFinish);
        battle.StartTopHeroRank1ReportBattle(key);
    }

    public void DoCheckTopBattleRecord(string key)
    {
        var battle = ModelManager.GetModel<BattleModel>();
        battle.AfterFight(OnBattleFinish);
        battle.StartTopHeroRank2ReportBattle(key);
    }

    [FirstQuestion(ModuleName.HeroRank)]
    static void AskFirst() => ModelManager.GetModel<HeroRankModel>().DoOpenHeroRank();

    [Waits(ModuleName.HeroRank)]
    static bool CanFight() => ModelManager.GetModel<HeroRankModel>() is { OverTime: > 0, GetFightNum: > 0 };
}
