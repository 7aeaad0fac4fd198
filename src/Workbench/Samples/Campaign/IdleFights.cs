/*
 * Shows the small battle view with a fight asked for from the model or one written with
 * FightScript. In both cases the fight must be with HandUpModel before Open puts the view on the
 * screen and starts it.
 */
namespace Sixfold.Workbench.Samples;

static class IdleFights
{
    [Sample("HandUp/HandUpBattleView")]
    static void Fought(ClientHost host)
    {
        host.Enter();
        var isReady = false;
        // The observer is added before the fight is asked for, so that an answer which comes at
        // once is not missed.
        ModelManager.GetModel<GlobalModel>().AddObserver(GlobalEventType.ON_SHOW_HAND_UP_BATTLE, _ => isReady = true);
        ModelManager.GetModel<HandUpModel>().DoHandUpBattleList();
        host.RunUntil(() => isReady);
        Open(host);
    }

    /// <summary>Where a linkage takes the fight, and a show in so small a window.</summary>
    [Sample("HandUp/HandUpBattleView", "linkage")]
    static void Linked(ClientHost host)
    {
        host.Enter();
        var script = new FightScript { Charge = 200 };
        (script.Own.link_age_show, script.Own.skill_str) = (1, "1|1_4|1_2|1");
        script.Add(false, 11013, BattleAction.Strike, 3, script.Change(true, 11002, 1800));
        var link = script.Add(true, 11002, BattleAction.Linkage, 0);
        (link.link_age_order, link.link_age_skill_big) = (1, 4);
        script.Add(true, 11002, BattleAction.ReduceHP, 44, [.. script.OtherHeroes.Select(hero => script.Change(false, hero, 1100))]);
        // From here on the own steps carry no charge; the four steps before were added with 200.
        script.Charge = 0;
        script.Add(true, 11010, BattleAction.ReduceHP, 71, [.. script.OtherHeroes.Select(hero => script.Change(false, hero, 1100))]);
        script.Add(false, 13012, BattleAction.Strike, 21, script.Change(true, 11010, 900, "b"));
        var record = script.Record();
        record.rewardInfo = [.. ResourceValue.ParseAll("9,99901,3200|9,99911,450|6,12020,1")];
        // Rewards are put into the record first, and the record is complete when the model gets
        // it.
        ModelManager.GetModel<HandUpModel>().Prepare(record, record.actionResult!);
        Open(host);
    }

    static void Open(ClientHost host) => host.Put("HandUp/HandUpBattleView").Get<HandUpBattleController>()!.BattleStart();
}
