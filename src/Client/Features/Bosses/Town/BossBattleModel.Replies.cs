/*
 * Turns the server's answers and pushes into the events that the screens observe. Listen, run by
 * the constructor, ties the same handlers to the modules of both bosses and adds the pushes, which
 * come under modules of their own. battleFlag links a request to its answer: it is set to 1 before
 * the boss is asked for after a fight or a revival, and OnBoss reads it to choose the event and
 * sets it back to 0.
 */
namespace Sixfold;

public sealed partial class BossBattleModel
{
    const int news = 100;
    const int fights = 130;

    void Listen()
    {
        foreach (var module in (int[])[guardian, fallen])
        {
            // Gives 17 - 17 = 0 for the guardian and 18 - 17 = 1 for the fallen one, the values of
            // BossBattleVO.Kind. A refusal must clear battleFlag too, or the next ordinary answer
            // would pass for one about an attack.
            var kind = module - guardian;
            Answer<ASObject>(1, reply => OnBoss(reply, kind), refused: () => battleFlag = 0, of: module);
            Answer<ASObject>(2, OnInspired, ActionResult.Type.LABEL, of: module);
            Answer<ASObject>(3, static _ => { }, of: module);
            Answer<ASObject>(5, _ => OnRevived(kind), of: module);
            Answer<ASObject>(6, BossBattleEventType.AUTO_ATTACK_RESULT, of: module);
            Answer<ASObject>(7, BossBattleEventType.STOP_AUTO_ATTACK_RESULT, of: module);
            Answer<ASObject>(8, reply => NotifyAnObserver(BossBattleEventType.GET_TOP_TEN_RESULT, BossBattleTopListVO.Read(reply)), of: module);
        }

        Answer<ASObject>(9, OnWish, of: fallen);
        Hear<ASObject>(2, push => NotifyAnObserver(BossBattleEventType.GET_BOSS_HP, push), of: fights);
        Hear<ASObject>(105, push => OnReward(push, 0), of: news);
        Hear<ASObject>(106, OnAutomaticAttack, of: news);
        Hear<ASObject>(107, push => NotifyAnObserver(BossBattleEventType.GET_DIAODA_HP, push.Long("hp")), of: news);
        Hear<ASObject>(108, push => OnReward(push, 1), of: news);
        Hear<ASObject>(109, _ =>
        {
            // Set before asking, so that the answer arrives as ATTACK_BOSS. AutoFlag is left
            // alone, so no silver or prestige is reported.
            battleFlag = 1;
            DoGetDiaodaRequest();
        }, of: news);
    }

    void OnBoss(ASObject reply, int kind)
    {
        var tells = battleFlag == 0 ? BossBattleEventType.GET_BOSS_BATTLE_RESULT : BossBattleEventType.ATTACK_BOSS;
        // Cleared before the observers run, so that a flag set while they run is not wiped out.
        battleFlag = 0;
        var boss = ObjectHelper.Get<BossBattleVO>(reply["bossInfo"]);
        // Both bosses' answers go out under the same event, and the screens tell them apart by
        // this.
        boss.Kind = kind;
        NotifyAnObserver(tells, boss);
    }

    void OnInspired(ASObject reply)
    {
        var isHeard = reply.Int("suc_flag") == 1;
        LabelAlert.Show(isHeard ? "恭喜你鼓舞成功，伤害提升5%!" : "不给力啊，鼓舞未起效果!");
        // Passes on the two fields that the attack panel reads, with suc_flag brought down to 0 or
        // 1.
        NotifyAnObserver(BossBattleEventType.INSPIR_PROC_RESULT, new ASObject { ["suc_flag"] = isHeard ? 1 : 0, ["coldtime"] = reply.Int("coldtime") });
    }

    /// <summary>Only the boss's next answer says whether there is another revival.</summary>
    void OnRevived(int kind)
    {
        // The panel ends its wait at once, and the record asked for below then brings the true
        // state.
        NotifyAnObserver(BossBattleEventType.DEC_COLD_RESULT);
        battleFlag = 1;
        Questions.AskAgain(kind == 0 ? DoGetBossBattleRequest : DoGetDiaodaRequest);
    }

    void OnAutomaticAttack(ASObject push)
    {
        (battleFlag, AutoFlag) = (1, 1);
        (mSilver, mPrestige) = (push.Int("silver"), push.Int("prestige"));
        DoGetBossBattleRequest();
    }

    void OnReward(ASObject push, int kind)
    {
        var result = new BossBattleNormalRewardVO
        {
            type = kind,
            kill_name = push["kill_name"] as string ?? "",
            hurt_hp = push.Long("hurt_hp"),
            order_num = push.Int("order_num"),
            reward = kind == 0 ? ObjectHelper.Get<List<ResourceValue>>(push["reward"]) : [],
            wish_proc = push.Int("wish_proc"),
        };
        // The fallen one's list is empty, so the alert has no second line and TrimEnd removes the
        // line break.
        var tells = kind == 0 ? BossBattleEventType.GET_BOSS_REWARD : BossBattleEventType.GET_DIAODA_BOSS_REWARD;
        // The player has gone on to something else.
        if (!HasObserver(tells))
            LabelAlert.Show($"龙神之战结束，您的伤害排名第{result.order_num}\n{GainLines.Of(result.reward)}".TrimEnd());
        NotifyAnObserver(tells, result);
    }

    void OnWish(ASObject reply)
    {
        // If silver or gold comes first, an alert names that entry alone; otherwise the popup
        // shows the whole list, and an empty one shows nothing.
        var rewards = ObjectHelper.Get<List<ResourceValue>>(reply["rewardvo"]);
        if (rewards is [{ ctype: ResourceType.Silver or ResourceType.Gold } money, ..])
            Alert.Show($"恭喜你获得{(money.ctype == ResourceType.Gold ? "元宝" : "铜币")}{money.num}");
        else if (rewards.Count > 0)
            RewardPopup.Show(rewards);
        // Told even without a reward, because the result screen counts the wish off by it.
        NotifyAnObserver(BossBattleEventType.WISH_PROC_RESULT);
    }
}
