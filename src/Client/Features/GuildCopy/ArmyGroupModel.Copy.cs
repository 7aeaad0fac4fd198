namespace Sixfold;

// Bosses that the guild wears down together.
public sealed partial class ArmyGroupModel
{
    public GetFamilyBpBossListVO FamilyBpBossList { get; set; } = new();

    /// <summary>All stages, for the preview of their rewards.</summary>
    public ListCollection FamilyBpRewardList
    {
        get => field ??= new(XmlModel.GetAll<XmlBpDungeon>());
        set;
    }

    void HearCopy()
    {
        Answer<ASObject>(64, OnBosses);
        Answer<ASObject>(65, reply => OnSong(reply.Int("cold_time")));
        Answer<ASObject>(66, _ => OnFightBought());
        Answer<ASObject>(67, OnStageReward);
        Message<BattleFightValue>(68, OnFight, say: ActionResult.Type.LABEL);
        Answer<ASObject>(69, OnRanking);
    }

    public void DoOpenFamilyFuben() => Ask(64);

    public void DoFubenInspirProc() => Send(65);

    public void DoFubenBuyProc() => Send(66);

    /// <param name="fbid">A stage, or 0 with a batch of 1 for all of them.</param>
    public void DoGetFamilyFubenReward(int fbid, int batch) => Send(67, new ASObject { ["fbid"] = fbid, ["batch"] = batch });

    public void DoBeginFamilyFubenFight(int fbid) => Send(68, new ASObject { ["fbid"] = fbid });

    public void DoGetFBossTop() => Ask(69);

    /// <param name="rewardStr">"kind,id,count" with | between them.</param>
    public ItemValue[] GetRewardItemValue(string rewardStr) => [.. ResourceValue.ParseAll(rewardStr).Select(ItemValue.Of)];

    /// <summary>Whoever has done most comes first.</summary>
    public int SortFBossTop(GetFamilyFubenListVO genA, GetFamilyFubenListVO genB) => genB.hp.CompareTo(genA.hp);

    void OnRanking(ASObject reply)
    {
        var rows = Read<GetFamilyFubenListVO>(reply["listvo"]);
        rows.Sort(SortFBossTop);
        NotifyAnObserver(ArmyGroupEventType.GET_FBOSS_TOP_SUCCESS, rows);
    }

    void OnBosses(ASObject reply)
    {
        FamilyBpBossList = ObjectHelper.Get<GetFamilyBpBossListVO>(reply["listvo"]);
        NotifyAnObserver(ArmyGroupEventType.OPEN_FAMILY_FUBEN_SUCCESS, FamilyBpBossList);
    }

    void OnSong(int courage)
    {
        FamilyBpBossList.inspir_proc++;
        FamilyBpBossList.ht_add = courage;
        NotifyAnObserver(ArmyGroupEventType.FUBEN_INSPIR_PROC_SUCCESS, courage);
    }

    void OnFightBought()
    {
        FamilyBpBossList.buy_proc++;
        User.SetMark(Marks.GuildCopy, ++FamilyBpBossList.fightnum);
        NotifyAnObserver(ArmyGroupEventType.FUBEN_BUY_PROC_SUCCESS);
    }

    void OnStageReward(ASObject reply, ASObject request)
    {
        RewardPopup.Show(RewardCells.ByNumber(Read<ResourceValue>(reply["listvo"])));
        if (request.Int("batch") == 1)
            Questions.AskAgain(DoOpenFamilyFuben);
        else
            NotifyAnObserver(ArmyGroupEventType.GET_FAMILY_FUBEN_REWARD_SUCCESS, request.Int("fbid"));
    }

    void OnFight(BattleFightValue record)
    {
        // A refusal costs nothing; the fight's own check tells of it.
        if (record.battleInfo is not null)
        {
            // Whether another boss waits is the server's to say.
            if (--FamilyBpBossList.fightnum < 1)
                User.SetMark(Marks.GuildCopy, 0);
            NotifyAnObserver(ArmyGroupEventType.CHECK_FUBEN_FIGHT_NUM, FamilyBpBossList.fightnum);
        }

        // While the city is hidden another fight is being shown.
        if (ModuleManager.City.Live() is { Active: false })
            return;
        var battle = ModelManager.GetModel<BattleModel>();
        battle.Type = BattleType.ArmyGroupBoss;
        battle.AfterFight(_ => DoOpenFamilyFuben());
        battle.StartBattle(record);
    }
}
