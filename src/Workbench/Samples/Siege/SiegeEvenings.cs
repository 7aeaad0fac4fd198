using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>What players watch in the war of the guilds.</summary>
static class SiegeEvenings
{
    static GroupWarModel Model => ModelManager.GetModel<GroupWarModel>();

    static List<GroupWarFightValue> People(ClientHost host)
    {
        var people = new List<GroupWarFightValue>();
        host.Server.World.Do(() =>
        {
            var world = host.Server.World;
            foreach (var citizen in Town.All(world).Where(citizen => citizen.Player is null && Guilds.Of(world, citizen.Id) is not null).OrderByDescending(static citizen => citizen.Power))
            {
                var guild = Guilds.Of(world, citizen.Id)!;
                people.Add(new GroupWarFightValue { hero_id = citizen.Hero, name = citizen.Name, fname = guild.Name, pid = "墨山", pattern = guild.Banner, curhp = 70, maxhp = 100, curnum = 5, power = (int)citizen.Power, iself = people.Count == 1 ? 1 : 0 });
            }
        });
        return people;
    }

    static GroupWarReportValue Duel(List<GroupWarFightValue> people, int first, int side) => new() { akinfo = people[first], dfinfo = people[first + 1], bkey = "x", wside = side, wintype = side };

    static T Show<T>(ClientHost host, string name) where T : Component
    {
        host.Enter();
        return AssetManager.Instace.LoadAtModule(name, ModuleName.GroupWar)!.Make(host.ModulePlace).Get<T>()!;
    }

    [Sample("GroupWar/GroupWarPreliminary")]
    static void Preliminary(ClientHost host)
    {
        Show<GroupWarPreliminary>(host, "GroupWarPreliminary");
        host.Run(0.5f);
        var people = People(host);
        Model.NotifyAnObserver(GroupWarEventType.GET_PRELIMINARY_THREE_SUCCEED, new List<GroupWarReportValue> { Duel(people, 0, 1), Duel(people, 2, 2), Duel(people, 4, 1) });
    }

    [Sample("GroupWar/GroupWarFinalFighting")]
    static void Fight(ClientHost host)
    {
        host.Enter();
        var people = People(host);
        GroupWarFinalFighting.Watch(host.ModulePlace, new WatchedFight(4, 100001, 1, "X", () => { }));
        Model.NotifyAnObserver("X", new List<GroupWarReportValue> { Duel(people, 0, 1) });
    }

    [Sample("GroupWar/GroupWarMessager", "standings")]
    static void Standings(ClientHost host) => Board(host, 1);

    [Sample("GroupWar/GroupWarMessager", "duel")]
    static void Duel(ClientHost host) => Board(host, 4);

    static void Board(ClientHost host, int day)
    {
        Preliminary(host);
        host.Run(1);
        host.Root.GetBelow<GroupWarMessager>(true)[0].day = day;
        host.Tap(host.Root.GetBelow<GroupWarMessager>(true)[0].Object.Find("Message/Show")!);
        host.Run(1);
        var people = People(host);
        Model.NotifyAnObserver(GroupWarEventType.GET_MESSAGE_SUCCEED, new GroupWarMessageValue
        {
            reportDataVO = [.. people.Take(10).Select(one => $"{one.name} 击败了 {people[3].name}，剩余生命 60%")],
            selfDataVO = new GroupWarMessageSelfValue { name = people[0].fname, platformid = "墨山", cur_num = 3, max_num = 5, kill_num = 4, order_num = 2, nickname = people[0].name },
            topDataVO = [.. people.Take(10).Select(static (one, i) => new GroupWarMessageRankValue { family_name = one.fname, platformid = one.pid, score = 60 - i * 3, cur_num = 3, max_num = 5, kill_num = 7, nickname = one.name })],
        });
        host.Run(1);
    }

    [Sample("GroupWar/GroupWarChat")]
    static void Chat(ClientHost host)
    {
        Preliminary(host);
        host.Run(1);
        host.Tap(host.Root.GetBelow<GroupWarNavigation>(true)[0].Object.Find("GroupWarChat")!);
        host.Run(1);
        Model.NotifyAnObserver(GroupWarEventType.GET_CHAT_LIST_SUCCEED, People(host).Take(14).Select(static one => new GroupWarChatMessageValue { platformid = one.pid, family_name = one.fname, nickname = one.name, msg = "今晚城下见！[ff0000]谁也别想跑" }).ToList());
        host.Run(0.5f);
    }

    static List<GroupWarBuildingInfoValue> Buildings(ClientHost host, int flag) =>
        [.. People(host).DistinctBy(static one => one.fname).Concat(People(host)).Take(9).Select((one, i) => new GroupWarBuildingInfoValue { cityid = 100001 + i, flag = i == 2 ? 1 : flag, family_name = one.fname, platformid = one.pid, pattern = one.pattern })];

    static GroupWarFinal Map(ClientHost host, int type)
    {
        var map = Show<GroupWarFinal>(host, "GroupWarFinal");
        map.type = type;
        host.Run(0.5f);
        return map;
    }

    [Sample("GroupWar/GroupWarFinal", "towns")]
    static void Towns(ClientHost host)
    {
        Map(host, 1);
        Model.NotifyAnObserver(GroupWarEventType.GET_CITY_MASTER_SUCCEED, Buildings(host, 2)[..4]);
    }

    [Sample("GroupWar/GroupWarFinal", "strongholds")]
    static void Strongholds(ClientHost host)
    {
        Map(host, 2);
        Model.NotifyAnObserver(GroupWarEventType.GET_STRONGHOLD_MASTER_SUCCEED, Buildings(host, 2)[..8]);
    }

    [Sample("GroupWar/GroupWarFinal", "palace")]
    static void Palace(ClientHost host)
    {
        Map(host, 3);
        Model.NotifyAnObserver(GroupWarEventType.GET_PALACE_MASTER_SUCCEED, Buildings(host, 2)[..8]);
        Model.NotifyAnObserver(GroupWarEventType.GET_PALACE_INFO_SUCCEED, Groups(host, 2));
    }

    static List<GroupWarGroupInfoValue> Groups(ClientHost host, int finish)
    {
        var guilds = People(host).DistinctBy(static one => one.fname).Take(4).Select((one, i) => new GroupWarGroupInfoValue { cityid = 100001 + i, unique = one.fname, family_name = one.fname, platformid = one.pid, pattern = one.pattern, pos = 4, finish = i % 2 == 0 ? finish : 1 }).ToList();
        foreach (var i in (int[])[0, 3])
            guilds.Add(new GroupWarGroupInfoValue { cityid = 100001 + i, unique = guilds[i].unique, family_name = guilds[i].family_name, platformid = "墨山", pattern = guilds[i].pattern, pos = 2, place = i == 0 ? 1 : 2 });
        return guilds;
    }

    [Sample("GroupWar/GroupWarCityInfo")]
    static void Bracket(ClientHost host)
    {
        Towns(host);
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIGroupWarFinalBuildingRender>(true)[0].Object);
        host.Run(1);
        Model.NotifyAnObserver(GroupWarEventType.GET_CITY_INFO_SUCCEED, Groups(host, 2));
        host.Run(0.5f);
    }

    [Sample("GroupWar/GroupWarStrongholdMaster")]
    static void Holder(ClientHost host)
    {
        Strongholds(host);
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIGroupWarFinalBuildingRender>(true)[4].Object);
        host.Run(1);
        Model.NotifyAnObserver(GroupWarEventType.GET_STRONGHOLD_INFO_SUCCEED, new GroupWarStrongholdMasterValue { building_info = Buildings(host, 2)[4], five_hero = [.. People(host).Take(5).Select(static one => new GroupWarStrongholdHeroValue { name = one.name, hero_id = one.hero_id })] });
        host.Run(0.5f);
    }

    [Sample("GroupWar/GroupWarFinalWinner")]
    static void Banquet(ClientHost host)
    {
        Palace(host);
        host.Run(1);
        var people = People(host);
        Model.NotifyAnObserver(GroupWarEventType.GET_PALACE_PARTY_SUCCEED, new GroupWarPartyValue { family_name = people[0].fname, platformid = "墨山", pattern = people[0].pattern, namelist = [.. people.Take(17).Select(static (one, i) => new GroupWarMemberHeroValue { hero_id = one.hero_id, nickname = one.name, ftype = i < 2 ? 1 : i < 8 ? 3 : 4 })] });
        host.Run(0.5f);
    }

    [Sample("GroupWar/GroupWarPalaceInfo")]
    static void PalaceInfo(ClientHost host)
    {
        Palace(host);
        host.Run(1);
        host.Tap(host.Root.GetBelow<UIGroupWarFinalBuildingRender>(true)[8].Object);
        host.Run(1);
    }
}
