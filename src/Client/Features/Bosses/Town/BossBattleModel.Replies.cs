namespace Sixfold;

public sealed partial class BossBattleModel
{
    void Listen()
    {
        foreach (var module in (ReadOnlySpan<int>)[guardian, fallen])
        {
            var kind = module - guardian;
            Hear(module, 1, (reply, _) => OnBoss(reply, kind));
            Hear(module, 2, InspirProcCallback);
            Hear(module, 3, static (reply, _) => ActionResult.Check(reply, alert: true));
            Hear(module, 5, (reply, _) => Confirm(reply, BossBattleEventType.DEC_COLD_RESULT));
            Hear(module, 6, (reply, _) => Confirm(reply, BossBattleEventType.AUTO_ATTACK_RESULT));
            Hear(module, 7, (reply, _) => Confirm(reply, BossBattleEventType.STOP_AUTO_ATTACK_RESULT));
            Hear(module, 8, TopTenCallback);
        }

        Hear(fallen, 9, WishProcCallback);
        mSocketManager.RegisterCallback(130, 2, (push, _) => NotifyAnObserver(BossBattleEventType.GET_BOSS_HP, push));
        mSocketManager.RegisterCallback(100, 105, (push, _) => OnReward(push, 0));
        mSocketManager.RegisterCallback(100, 106, OnAutomaticAttack);
        mSocketManager.RegisterCallback(100, 107, (push, _) => NotifyAnObserver(BossBattleEventType.GET_DIAODA_HP, push?.Long("hp") ?? 0));
        mSocketManager.RegisterCallback(100, 108, (push, _) => OnReward(push, 1));
        mSocketManager.RegisterCallback(100, 109, (_, _) =>
        {
            battleFlag = 1;
            DoGetDiaodaRequest();
        });
    }

    void Hear(int module, int command, SocketCallback callback) => mSocketManager.RegisterCallback(module, command, callback, isShowConnecting: true);

    void Confirm(ASObject? reply, string tells)
    {
        if (ActionResult.Check(reply, alert: true))
            NotifyAnObserver(tells);
    }

    void OnBoss(ASObject? reply, int kind)
    {
        var tells = battleFlag == 0 ? BossBattleEventType.GET_BOSS_BATTLE_RESULT : BossBattleEventType.ATTACK_BOSS;
        battleFlag = 0;
        if (!ActionResult.Check(reply, alert: true))
            return;
        var boss = ObjectHelper.Get<BossBattleVO>(reply!["bossInfo"]);
        boss.Kind = kind;
        NotifyAnObserver(tells, boss);
    }

    void InspirProcCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, ActionResult.Type.LABEL))
            return;
        var isHeard = reply!.Int("suc_flag") == 1;
        LabelAlert.Show(isHeard ? "恭喜你鼓舞成功，伤害提升5%!" : "不给力啊，鼓舞未起效果!");
        NotifyAnObserver(BossBattleEventType.INSPIR_PROC_RESULT, new ASObject { ["suc_flag"] = isHeard ? 1 : 0, ["coldtime"] = reply.Int("coldtime") });
    }

    void TopTenCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: true))
            return;
        var rows = ObjectHelper.Get<List<BossBattleTopListVO>>(reply!["listvo"]);
        foreach (var (index, row) in rows.Index())
            row.rank = index + 1;
        NotifyAnObserver(BossBattleEventType.GET_TOP_TEN_RESULT, rows);
    }

    void OnAutomaticAttack(ASObject? push, ASObject? request)
    {
        (battleFlag, AutoFlag) = (1, 1);
        (mSilver, mPrestige) = (push?.Int("silver") ?? 0, push?.Int("prestige") ?? 0);
        DoGetBossBattleRequest();
    }

    void OnReward(ASObject? push, int kind)
    {
        if (push is null)
            return;
        var result = new BossBattleNormalRewardVO
        {
            type = kind,
            kill_name = push["kill_name"] as string ?? "",
            hurt_hp = push.Long("hurt_hp"),
            order_num = push.Int("order_num"),
            reward = kind == 0 ? ObjectHelper.Get<List<ResourceValue>>(push["reward"]) : [],
            wish_proc = push.Int("wish_proc"),
        };
        var tells = kind == 0 ? BossBattleEventType.GET_BOSS_REWARD : BossBattleEventType.GET_DIAODA_BOSS_REWARD;
        // The player has gone on to something else.
        if (!HasObserver(tells))
            LabelAlert.Show($"龙神之战结束，您的伤害排名第{result.order_num}\n{GainLines.Of(result.reward)}".TrimEnd());
        NotifyAnObserver(tells, result);
    }

    void WishProcCallback(ASObject? reply, ASObject? request)
    {
        if (!ActionResult.Check(reply, alert: true))
            return;
        var rewards = ObjectHelper.Get<List<ResourceValue>>(reply!["rewardvo"]);
        if (rewards is [{ ctype: ResourceType.Silver or ResourceType.Gold } money, ..])
            Alert.Show($"恭喜你获得{(money.ctype == ResourceType.Gold ? "元宝" : "铜币")}{money.num}");
        else if (rewards.Count > 0)
            RewardPopup.Show(rewards);
        NotifyAnObserver(BossBattleEventType.WISH_PROC_RESULT);
    }
}
