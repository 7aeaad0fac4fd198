/*
 * Puts fights on the screen in three ways. Duel lets BattleModel start one against a chosen player
 * and waits for the battle to appear. Written and Linked enter, build a FightScript, add its steps
 * in the order they are played and hand the finished record to StartBattle; Record copies the list
 * of steps, so a step added after it would not be shown. The GuideAction samples need no fight:
 * Show loads the tables, puts one template on the screen and gives it heroes as data.
 */
namespace Sixfold.Workbench.Samples;

static partial class Fights
{
    /// <summary>Somebody in town who is about as strong as the player.</summary>
    const string equal = "900034";

    [Sample("Battle/BattleModule")]
    static void Duel(ClientHost host)
    {
        host.Enter();
        ModelManager.GetModel<BattleModel>().StartFriendBattle(equal);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
    }

    /// <summary>One step of each kind, one after the other.</summary>
    [Sample("Battle/BattleModule", "by hand")]
    static void Written(ClientHost host)
    {
        host.Enter();
        var script = new FightScript();
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11003, 2400, "x"));
        script.Add(false, 11013, BattleAction.Strike, 3, script.Change(true, 11002, 1800));
        script.Add(true, 13004, BattleAction.Strike, 4, script.Change(false, 11013, 2900, "d"));
        script.Add(false, 13012, BattleAction.Strike, 5, script.Change(true, 11010, 900, "b"));
        // One step with six results: a Change of 3000 for each of OtherHeroes, passed as the array
        // of targets. Add takes flyHeroid from the first one, here 11003.
        script.Add(true, 14001, BattleAction.Strike, 41, [.. script.OtherHeroes.Select(hero => script.Change(false, hero, 3000))]);
        // Marks are looked up one by one, so "xk" sets both isBao and isDie, and their order does
        // not matter.
        script.Add(true, 11010, BattleAction.Strike, 1, script.Change(false, 11003, 9000, "xk"));
        script.Add(false, 12018, BattleAction.Strike, 2, script.Change(true, 15034, 10000, "k"));
        ModelManager.GetModel<BattleModel>().StartBattle(script.Record());
    }

    /// <summary>Both sides with tactics and linkages; the own one is charged.</summary>
    [Sample("Battle/BattleModule", "linkage")]
    static void Linked(ClientHost host)
    {
        host.Enter();
        var script = new FightScript();
        // The campid is the id of the formation found under 1 or 2, not that number itself. Own
        // and Other are changed in place, and Record later passes on these same objects.
        foreach (var (side, tactic) in new[] { (script.Own, 1), (script.Other, 2) })
            (side.campid, side.link_age_show, side.skill_str) = (XmlModel.GetAll<XmlFormation>()[tactic].id, 1, "1|1_4|1_2|1");
        // Add reads Charge when it is called, so each value has to be set before its step: the
        // first strike carries 120, the linkage steps 200, the last two 0. In a step of the other
        // side it goes to link_age_num_target.
        script.Charge = 120;
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11003, 2400));
        script.Charge = 200;
        for (var order = 1; order <= 3; order++)
        {
            // Add returns the very course it has put in the list, so what is set on it afterwards
            // still reaches the record.
            var show = script.Add(true, 11002, BattleAction.Linkage, 0);
            (show.link_age_order, show.link_age_skill_big) = (order, new[] { 1, 4, 2 }[order - 1]);
            // The cell goes with the linkage before it: orders 1, 2, 3 have skills 1, 4, 2 and
            // cells 41, 44, 42, in the sequence of skill_str. Over the three rounds each hero is
            // given 3 x 1100 = 3300.
            script.Add(true, 11002, BattleAction.ReduceHP, new[] { 41, 44, 42 }[order - 1], [.. script.OtherHeroes.Select(hero => script.Change(false, hero, 1100))]);
        }

        script.Charge = 0;
        script.Add(true, 11002, BattleAction.Nothing, 0);
        script.Add(false, 11013, BattleAction.Strike, 3, script.Change(true, 11002, 1800));
        ModelManager.GetModel<BattleModel>().StartBattle(script.Record());
    }

    [Sample("GuideAction/GuideAction1")]
    static void Show1(ClientHost host) => Show(host, 1);

    [Sample("GuideAction/GuideAction2")]
    static void Show2(ClientHost host) => Show(host, 2);

    [Sample("GuideAction/GuideAction3")]
    static void Show3(ClientHost host) => Show(host, 3);

    [Sample("GuideAction/GuideAction4")]
    static void Show4(ClientHost host) => Show(host, 4);

    [Sample("GuideAction/GuideAction5")]
    static void Show5(ClientHost host) => Show(host, 5);

    [Sample("GuideAction/GuideAction6")]
    static void Show6(ClientHost host) => Show(host, 6);

    [Sample("GuideAction/SpecialLinkage")]
    static void ShowAlone(ClientHost host) => host.Put("GuideAction/SpecialLinkage");

    static void Show(ClientHost host, int number)
    {
        host.LoadTables();
        host.Put($"GuideAction/GuideAction{number}").Get<GuideAction>()!.Data =
            new FightScript().OtherHeroes.Select(static hero => new BattleActionValue { hero_id = hero }).ToArray();
    }
}
