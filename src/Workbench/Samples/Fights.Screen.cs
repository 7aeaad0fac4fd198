/*
 * Stages a scripted battle on the battle screen, and the finish panel after a victory and a
 * defeat. Screen puts its own skill cells into the XML model, writes the moves with FightScript
 * and starts the battle model on the finished record. Won and Lost need no battle: each builds a
 * reward value by hand, which Finish gives to the panel.
 */
namespace Sixfold.Workbench.Samples;

static partial class Fights
{
    /// <summary>
    /// The ids must differ, as Screen uses them for keys and Add throws on a key that is already
    /// there. Text fields without content hold an empty string rather than null.
    /// </summary>
    static readonly XmlSkillCell[] cells =
    [
        new() { id = 1, action_id = "2,6", use_effect_id = "", trajectory_effect_id = "", hit_effect_id = "1,0,0,cut,0,blade,0", injur_id = "1,1,3,0,2", damage_type = "1,1,0", damage_time = "1,1,0", scene_change = "", buf_effect = "" },
        new() { id = 2, action_id = "1,8", use_effect_id = "", trajectory_effect_id = "1,fly_arrow,0,bow,0", hit_effect_id = "1,0,0,pierce,0,0,0", injur_id = "0", damage_type = "1,1,0", damage_time = "1,1,0", scene_change = "", buf_effect = "" },
        new() { id = 3, action_id = "1,7", use_effect_id = "2,0,0,side_fire,4,0,fire,0", trajectory_effect_id = "", hit_effect_id = "", injur_id = "1,0,1,3,8", damage_type = "2,3,1", damage_time = "3,2,0,2,4", scene_change = "2,2,2", buf_effect = "" },
    ];

    [Sample("Battle/BattleModule")]
    static void Screen(ClientHost host)
    {
        host.Enter();
        var rows = new OrderedDictionary<string, object>();
        foreach (var cell in cells)
            rows.Add($"{cell.id}", cell);
        // The rows go in under the class name, keyed by the id as text. This has to happen before
        // StartBattle, so that the battle finds these cells.
        XmlModel.GetInstance().AddXml(nameof(XmlSkillCell), rows);
        var script = new FightScript();
        // The flags in Add and Change are opposite in each move, as one side acts and the other is
        // changed.
        script.Add(true, 11002, BattleAction.Strike, 1, script.Change(false, 11003, 2400, "x"));
        script.Add(false, 11013, BattleAction.Strike, 1, script.Change(true, 11002, 1800));
        script.Add(true, 13004, BattleAction.Strike, 2, script.Change(false, 11013, 2900));
        script.Add(false, 13012, BattleAction.Strike, 2, script.Change(true, 11010, 900, "b"));
        // One blow that falls on the whole other side, with a change of 3000 for each of its
        // heroes.
        script.Add(true, 14001, BattleAction.Strike, 3, [.. script.OtherHeroes.Select(hero => script.Change(false, hero, 3000))]);
        script.Add(true, 11010, BattleAction.Strike, 1, script.Change(false, 11003, 9000, "xk"));
        script.Add(false, 12018, BattleAction.Strike, 1, script.Change(true, 15034, 10000, "k"));
        ModelManager.GetModel<BattleModel>().StartBattle(script.Record());
    }

    /// <summary>
    /// Each part between the | signs is parsed by itself, and OfType drops those that come out as
    /// null, so the list holds only real values.
    /// </summary>
    [Sample("Battle/BattleNormalFinish", "won")]
    static void Won(ClientHost host) => Finish(host, new BattleRewardValue
    {
        result = BattleResult.Victory, difficulty = 3, silver = 128000, soul = 35, exp = 4200,
        rewards = [.. "6,12020,1|9,99902,50|1,101,1|7,11004,1".Split('|').Select(ResourceValue.Parse).OfType<ResourceValue>()],
    });

    [Sample("Battle/BattleNormalFinish", "lost")]
    static void Lost(ClientHost host) => Finish(host, new BattleRewardValue { result = BattleResult.Defeat, difficulty = 1, node = "断桥渡口" });

    static void Finish(ClientHost host, BattleRewardValue reward)
    {
        host.Enter();
        host.Put("Battle/BattleNormalFinish").Get<UIItemRenderer>()!.Data = reward;
    }
}
