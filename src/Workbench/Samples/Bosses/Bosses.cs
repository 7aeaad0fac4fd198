/*
 * Opens the screens of bosses at chosen moments. The BossBattle samples build on one another: Here
 * moves the clock and opens the module through Away, Fight goes on from Here, and Hits and Blow go
 * on from Fight, so a change to an early one shows in those after it. Hits and End bring the news
 * of other players by notifying the model themselves.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>Bosses that are no stage of anything.</summary>
static class Bosses
{
    [Sample("DragonQuest/DragonQuestModule")]
    static void Dragon(ClientHost host)
    {
        host.OpenModule(ModuleName.DragonQuest);
        host.Run(1);
    }

    [Sample("BossBattle/BossBattleModule", "away")]
    static void Away(ClientHost host)
    {
        host.OpenModule(ModuleName.BossBattle);
        host.Run(1);
    }

    /// <summary>Three minutes after it has come.</summary>
    [Sample("BossBattle/BossBattleModule", "here")]
    static void Here(ClientHost host)
    {
        host.Enter();
        // 17.05 hours are 17 hours and 3 minutes (0.05 x 60). The clock is moved before Away opens
        // the module, so the module opens at the later time.
        host.Clock.Advance(TimeSpan.FromHours(17.05));
        Away(host);
    }

    [Sample("BossBattle/BossBattleModule", "fight")]
    static void Fight(ClientHost host)
    {
        Here(host);
        host.Tap("Modules/BossBattle/Bottom/BtnAttack");
        host.Run(8);
    }

    /// <summary>Others strike; their numbers come two seconds later.</summary>
    [Sample("BossBattle/BossBattleModule", "hits")]
    static void Hits(ClientHost host)
    {
        Fight(host);
        foreach (var name in new[] { "老王修灯", "阿梨不吃梨", "半盏茶" })
        {
            // Three notices 0.3 apart that differ only in the name; the hp stays the same.
            ModelManager.GetModel<BossBattleModel>().NotifyAnObserver(BossBattleEventType.GET_BOSS_HP, new ASObject { ["hp"] = "58000000", ["nickname"] = name, ["kill_hp"] = "1586204" });
            host.Run(0.3f);
        }

        // At the end 2.4, 2.1 and 1.8 have passed since the three notices, so with a delay of two
        // seconds the first two numbers are out and the third is still to come.
        host.Run(1.5f);
    }

    [Sample("BossBattle/BossBattleModule", "blow")]
    static void Blow(ClientHost host)
    {
        Fight(host);
        host.Tap("Modules/BossBattle/Bottom/Attack/BtnAttack");
        // The tap does not promise a battle at once, so its object is waited for; the 8 that
        // follow are counted from its appearance.
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Run(8);
    }

    [Sample("BossBattle/BossBattleModule", "best")]
    static void Best(ClientHost host)
    {
        Here(host);
        host.Tap("Modules/BossBattle/Border/Button/BtnDanger");
        host.Run(1);
    }

    [Sample("BossBattle/BossBattleModule", "end")]
    static void End(ClientHost host)
    {
        Away(host);
        // Needs no fight: the result is handed to the model's observers, which is why the module
        // must be open before.
        ModelManager.GetModel<BossBattleModel>().NotifyAnObserver(BossBattleEventType.GET_BOSS_REWARD, new BossBattleNormalRewardVO
        {
            kill_name = "老王修灯", order_num = 12, hurt_hp = 1_382_400,
            reward = [new ResourceValue { ctype = ResourceType.Silver, num = 13440 }, new ResourceValue { ctype = ResourceType.Direct, num = 2 }],
        });
        host.Run(1);
    }

    [Sample("Diaoda/DiaodaModule")]
    static void Fallen(ClientHost host)
    {
        host.Enter();
        // 16 hours and 3 minutes, passed before the module is opened.
        host.Clock.Advance(TimeSpan.FromHours(16.05));
        host.OpenModule(ModuleName.DiaodaBattle);
        host.Run(1);
        host.Tap("Modules/Diaoda/Bottom/BtnAttack");
        host.Run(1);
    }
}
