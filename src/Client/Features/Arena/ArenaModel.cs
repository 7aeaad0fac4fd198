using System.Globalization;

namespace Sixfold;

/// <summary>The arena: a ladder on which players fight for ranks, and a shop for what that brings.</summary>
[ForScripts]
public sealed partial class ArenaModel : RemoteModel
{
    string mShowType = "";

    public ArenaModel() : base(14, ActionResult.Type.ALERT)
    {
        Answer<ASObject>(1, OnChallengeList, refused: static () => ModuleManager.Show("Main"));
        Answer<ASObject>(2, _ => OnRefreshed());
        Answer<ASObject>(3, OnRankingList);
        Answer<ASObject>(4, OnExchangeList);
        Answer<ASObject>(5, OnExchanged, ActionResult.Type.LABEL, refused: _ => NotifyAnObserver(ArenaEventType.EXCHANGE_FAIL));
        Answer<ASObject>(23, reply => NotifyAnObserver(ArenaEventType.RANKING_MORE_FIGHT_SUCCESS, ObjectHelper.Get<List<ResourceValue>>(reply["rewardinfo"])), refused: DoChallengeList);
        Hear<ASObject>(119, OnBestRank, of: 100);
    }

    /// <summary>None before the first answer.</summary>
    public ListCollection? mExchangeList { get; private set; }

    /// <summary>None before the first answer.</summary>
    public ArenaAthleticsValue? athleticsVal { get; private set; }

    /// <summary>Seconds until ranks are paid.</summary>
    public int ctime { get; private set; }

    /// <summary>The page that the arena opens with: 1 the ranking, 2 the exchange. Numbers and texts do.</summary>
    public object ShowType
    {
        get => mShowType;
        set => mShowType = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
    }

    public void DoChallengeList() => Ask(1);

    public void DoChallengeRefeash() => Send(2);

    public void DoRankingList() => Ask(3);

    public void DoExchangeList() => Ask(4);

    public void DoExchangeGoods(int exid, int num) => Send(5, new ASObject { ["exid"] = exid, ["num"] = num });

    /// <summary>For scripts, which hear the answer, too.</summary>
    public void DoRankingShame() => Send(7);

    /// <param name="data">The opponent's row.</param>
    public void DoRankingFight(object data)
    {
        if (data is not ArenaDefianterInfoValue opponent)
            return;
        var battle = ModelManager.GetModel<BattleModel>();
        battle.AfterFight(OnBattleFinish);
        battle.StartBattle(new BattleArenaValue { order_num = opponent.order_num, opponentid = opponent.userid });
    }

    public void DoOneKeyChallenge(int orderNum, int tid, int num) => Send(23, new ASObject { ["order_num"] = orderNum, ["opponentid"] = tid, ["num"] = num });

    /// <summary>Whether a row is open that still has something.</summary>
    public bool CheckExchangeGoodsRedDot() => OpenRows.Any();

    IEnumerable<ArenaExchangeListValue> OpenRows => mExchangeList?.Cast<ArenaExchangeListValue>().Where(row =>
        row.extime > 0 && XmlModel.Get<XmlRankingExchange>(row.exid)?.IsOpenTo(athleticsVal?.order_num ?? int.MaxValue) != false) ?? [];

    /// <summary>For scripts.</summary>
    public void UpdateActivityRedDot()
    {
        if (CheckExchangeGoodsRedDot())
            NotifyAnObserver(CityEventType.UPDATE_FLAG, new CityNavigationValue { name = ModuleName.Arena, value = true });
    }

    [FirstQuestion(ModuleName.Arena)]
    static void AskFirst() => ModelManager.GetModel<ArenaModel>().DoExchangeList();

    [Waits(ModuleName.Arena)]
    static bool CanExchange()
    {
        var model = ModelManager.GetModel<ArenaModel>();
        return model.athleticsVal is { } own && model.OpenRows.Any(row =>
            XmlModel.Get<XmlRankingExchange>(row.exid) is { } goods && goods.exchange_cost <= own.score && goods.exchange_cost_hz <= own.medal);
    }
}
