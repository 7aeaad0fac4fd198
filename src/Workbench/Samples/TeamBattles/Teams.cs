/*
 * Stages team battles, their report and the screens they end on. Record plays a real fight on the
 * server between the player's team and townspeople of similar strength and keeps its replay, and
 * Fight passes on only the key by which the client's model starts it. The finishing screens need
 * no fight: they are put up by name and filled with made-up results and rewards.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>Battles between teams, and everything that they end on.</summary>
static class Teams
{
    [Sample("BattleTeam/BattleTeamModule")]
    static void Six(ClientHost host)
    {
        host.Enter();
        ModelManager.GetModel<BattleTeamModel>().StartDungeonBattle(Fight(host, 6));
        // Starting the battle does not show it at once, so the sample ends only when its scene
        // stands below the root.
        host.RunUntil(() => host.Root.Find("BattleTeam") is not null);
    }

    [Sample("BattleTeam/BattleTeamReport")]
    static void Report(ClientHost host)
    {
        host.Enter();
        var isThere = false;
        var model = ModelManager.GetModel<BattleTeamModel>();
        model.StartReportBattle(Fight(host, 6));
        // Once rounds have been seen the flag stays true, so the wait ends even if the list is
        // found empty again on a later check.
        host.RunUntil(() => isThere = isThere || model.Rounds.Count > 0);
        UIBattleTeamReport.Show(new ListCollection(model.Rounds));
    }

    [Sample("BattleTeam/BattleTeamDungeonFinish", "won")]
    static void Won(ClientHost host) => Finish(host, "BattleTeamDungeonFinish", BattleResult.Victory);

    [Sample("BattleTeam/BattleTeamDungeonFinish", "lost")]
    static void Lost(ClientHost host) => Finish(host, "BattleTeamDungeonFinish", BattleResult.Defeat);

    [Sample("BattleTeam/BattleTeamNormalFinish")]
    static void Raid(ClientHost host) => Finish(host, "BattleTeamNormalFinish", BattleResult.Victory);

    [Sample("BattleTeam/BattleTeamDragonReward")]
    static void Pearl(ClientHost host)
    {
        host.LoadTables();
        // Only the tables are needed to draw the reward, so nobody enters the game.
        host.Put("BattleTeam/BattleTeamDragonReward").Get<UIBattleTeamDragonReward>()!.Data = new ResourceValue { bid = 9, id = 99902, num = 1 };
    }

    [Sample("BattleTeam/BattleGrabPearlFinish")]
    static void OtherEnd(ClientHost host)
    {
        host.Enter();
        host.Put("BattleTeam/BattleGrabPearlFinish").Get<UIItemRenderer>()!.Data =
            new BattleRewardValue { result = BattleResult.Victory, rewards = ResourceValue.ParseAll("6,12020,1|9,99902,50") };
    }

    /// <summary>The player and people in town who are about as strong as he, half of them against him. Returns the key of their battle.</summary>
    internal static string Fight(ClientHost host, int each) => Record(host, each).battle_key;

    /// <summary>
    /// Plays the fight inside the server's world and returns its record, with a fixed reward
    /// written over whatever the fight gave. The teams may differ in size only when the town has
    /// too few people.
    /// </summary>
    internal static BattleTeamFightValue Record(ClientHost host, int each) => host.See(player =>
    {
        var world = player.World;
        // Citizens who are not players, nearest to the player's strength first. With 6 a side that
        // is 11 people: the first 5 join the player and the other 6 stand against him. The list is
        // made once so that both teams are cut from the same order.
        var people = Town.All(world).Where(citizen => citizen.Player is null).OrderBy(citizen => Math.Abs(citizen.Power - player.User.battle_num)).Take(each * 2 - 1).ToList();
        Contender[] own = [Contender.Of(player), .. people.Take(each - 1).Select(citizen => Contender.Of(world, citizen))];
        var record = TeamFight.Play(world, own, [.. people.Skip(each - 1).Select(citizen => Contender.Of(world, citizen))]);
        (record.silver, record.getexp, record.hero_soul) = (24000, 1200, 40);
        record.rewardinfo = [.. ResourceValue.ParseAll("6,12020,2|9,99902,20")];
        // The client is given only the battle's key, so the record must be kept in the world
        // before that key is used.
        TeamReplays.Keep(world, record);
        return record;
    });

    static void Finish(ClientHost host, string name, BattleResult result)
    {
        host.Enter();
        // The component is reached as a UIItemRenderer, so one method can fill differently named
        // finishing screens with the same kind of value.
        host.Put($"BattleTeam/{name}").Get<UIItemRenderer>()!.Data = new BattleTeamRewardValue
        {
            result = result, silver = 24000, exp = 1200, soul = 40, rewards = ResourceValue.ParseAll("6,12020,2|9,99902,20"),
        };
    }
}
