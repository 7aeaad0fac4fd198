/*
 * Shows the finish screens of fights with made-up rewards. Each sample names a template and fills
 * in just the fields that matter to it; Duel adds names, strengths and gains where two players
 * meet. All of them go through Show, which enters, completes the reward and hands it to the
 * template as Data.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>All ends that a fight can have.</summary>
static class Finishes
{
    [Sample("Battle/BattleNormalFinish", "won")]
    static void Won(ClientHost host) => Show(host, "BattleNormalFinish", new() { difficulty = 3, silver = 128000, soul = 35, exp = 4200 });

    [Sample("Battle/BattleNormalFinish", "lost")]
    static void Lost(ClientHost host) => Show(host, "BattleNormalFinish", new() { result = BattleResult.Defeat, difficulty = 1, node = "断桥渡口" });

    [Sample("Battle/BattleDragFinish", "snatched")]
    static void Snatched(ClientHost host) => Show(host, "BattleDragFinish", Duel(new() { type = BattleType.Snatch, fragment = 40021 }));

    [Sample("Battle/BattleDragFinish", "ranked")]
    static void Ranked(ClientHost host)
    {
        // The reward has to be on the screen before Item2 can be tapped, so Show comes first and a
        // moment is left to pass.
        Show(host, "BattleDragFinish", Duel(new() { type = BattleType.Arena }));
        host.Run(1);
        host.Tap("BattleDragFinish/Victory/Items/Item2");
    }

    [Sample("Battle/BattleDragFinish", "lost")]
    static void Beaten(ClientHost host) => Show(host, "BattleDragFinish", Duel(new() { type = BattleType.Arena, result = BattleResult.Defeat }));

    /// <summary>
    /// Differs from the sample below in enemyID alone: "900001" here, "0" for a pass.
    /// </summary>
    [Sample("Battle/BattlePeentoFinish")]
    static void Orchard(ClientHost host) => Show(host, "BattlePeentoFinish", new() { enemyID = "900001" });

    [Sample("Battle/BattlePeentoFinish", "a pass")]
    static void Pass(ClientHost host) => Show(host, "BattlePeentoFinish", new() { enemyID = "0" });

    [Sample("Battle/BattleReportFinish")]
    static void Replay(ClientHost host) => Show(host, "BattleReportFinish", Duel(new()));

    [Sample("Battle/BattleHeroRankFinish")]
    static void HeroRank(ClientHost host) => Show(host, "BattleHeroRankFinish", Duel(new() { result = BattleResult.Defeat }));

    /// <summary>
    /// The goods given here are otherRewards, a field apart from rewards, which Show still fills
    /// when it is null.
    /// </summary>
    [Sample("Battle/BattleDiamondFinish")]
    static void Stakes(ClientHost host) => Show(host, "BattleDiamondFinish", Duel(new() { otherRewards = Goods("9,99902,80|6,12020,3") }));

    [Sample("Battle/BattleBossFinish")]
    static void Boss(ClientHost host) => Show(host, "BattleBossFinish", new() { damage = 4821734, prestige = 60 });

    [Sample("Battle/BattleMoneyFinish")]
    static void Idol(ClientHost host) => Show(host, "BattleMoneyFinish", new() { damage = 731204, silver = 86000, rewards = ResourceValue.ParseAll("6,12011,1") });

    [Sample("Battle/BattleDragonFinish")]
    static void Dragon(ClientHost host) => Show(host, "BattleDragonFinish", new() { damage = 731204 });

    static void Show(ClientHost host, string name, BattleRewardValue reward)
    {
        host.Enter();
        // Error is replaced by Victory, so a sample has to name its result only when the fight is
        // lost; Defeat goes through unchanged.
        if (reward.result == BattleResult.Error)
            reward.result = BattleResult.Victory;
        // Fills in three goods only where rewards is null: Idol keeps the single one it brings,
        // and an empty list would stay empty too.
        reward.rewards ??= Goods("6,12020,1|9,99902,50|7,11004,1");
        host.Put($"Battle/{name}").Get<UIItemRenderer>()!.Data = reward;
    }

    /// <summary>
    /// Writes over the six fields below whatever the caller has put there, and leaves the others,
    /// such as type, result and fragment, as given. Silver or exp for a duel therefore has to be
    /// changed here or after the call.
    /// </summary>
    static BattleRewardValue Duel(BattleRewardValue reward)
    {
        (reward.leftName, reward.rightName, reward.leftAbility, reward.rightAbility) = ("墨白", "听雨楼的灯下客", 138912, 1204877);
        (reward.silver, reward.exp) = (12800, 320);
        return reward;
    }

    static List<ResourceValue> Goods(string text) => ResourceValue.ParseAll(text);
}
