using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>What players watch in the war of the guilds, each evening at its own time.</summary>
static class SiegeEvenings
{
    const string Finals = "GroupWar/GroupWarFinal";
    const int Towns = 1;
    const int Strongholds = 2;
    const int Palace = 3;

    /// <summary>The player belongs to a guild in town that takes part, and it is that time.</summary>
    internal static void WaitFor(ClientHost host, string time)
    {
        host.Enter();
        host.Server.World.Do(() =>
        {
            var (world, player) = (host.Server.World, host.Server.World.Players.First());
            player.User.level = Math.Max(player.User.level, Siege.LowestLevel);
            if (player.User.family_id == 0)
                Guilds.Join(world, Guilds.Find(world, "半山茶社")!, player.Id);
        });
        host.RunUntil(static () => GlobalModel.GetUser() is { family_id: > 0, level: >= Siege.LowestLevel });
        host.WaitUntil(time);
        var isThere = false;
        var model = ModelManager.GetModel<GroupWarModel>();
        model.AddOnceObserver(GroupWarEventType.INIT_SUCCEED, _ => isThere = true);
        model.DoInitiliaze();
        host.RunUntil(() => isThere);
    }

    /// <summary>As the siege's window opens them.</summary>
    static T Open<T>(ClientHost host, string name) where T : Component => AssetManager.Instace.LoadAtModule(name, ModuleName.GroupWar)!.Make(host.ModulePlace).Get<T>()!;

    static void Preliminary(ClientHost host, string time)
    {
        WaitFor(host, time);
        Open<GroupWarPreliminary>(host, "GroupWarPreliminary");
        host.Run(1);
    }

    [Sample("GroupWar/GroupWarPreliminary", "fighting")]
    static void Fighting(ClientHost host)
    {
        Preliminary(host, "Mon 20:00");
        host.RunUntil(() => host.Root.GetBelow<UIGroupWarHeroRender>(false).Count > 0);
    }

    [Sample("GroupWar/GroupWarPreliminary", "soon")]
    static void Soon(ClientHost host) => Preliminary(host, "Mon 19:59");

    [Sample("GroupWar/GroupWarPreliminary", "over")]
    static void Over(ClientHost host) => Preliminary(host, "Mon 21:30");

    [Sample("GroupWar/GroupWarMessager", "all against all")]
    static void Standings(ClientHost host)
    {
        Preliminary(host, "Mon 20:04");
        DrawIn(host);
    }

    [Sample("GroupWar/GroupWarChat")]
    static void Chat(ClientHost host)
    {
        Preliminary(host, "Mon 21:30");
        host.Tap(host.Root.GetBelow<GroupWarNavigation>(false)[0].Object.Find("GroupWarChat")!);
        host.Run(1);
    }

    static void Map(ClientHost host, int type, string time)
    {
        WaitFor(host, time);
        Open<GroupWarFinal>(host, "GroupWarFinal").type = type;
        host.Run(1);
    }

    static void TapBuilding(ClientHost host, int number)
    {
        host.Tap(host.Root.GetBelow<UIGroupWarFinalBuildingRender>(false)[number].Object);
        host.Run(1);
    }

    static void DrawIn(ClientHost host)
    {
        host.Tap(host.Root.GetBelow<GroupWarMessager>(false)[^1].Object.Find("Message/Show")!);
        host.Run(1);
    }

    [Sample(Finals, "towns")]
    static void OfTowns(ClientHost host) => Map(host, Towns, "Thu 20:00");

    [Sample("GroupWar/GroupWarCityInfo", "semi-finals")]
    static void Bracket(ClientHost host)
    {
        OfTowns(host);
        TapBuilding(host, 0);
    }

    [Sample("GroupWar/GroupWarCityInfo", "over")]
    static void Champion(ClientHost host)
    {
        Map(host, Towns, "Thu 21:30");
        TapBuilding(host, 1);
    }

    [Sample("GroupWar/GroupWarFinalFighting")]
    static void Duels(ClientHost host)
    {
        Bracket(host);
        host.Tap(host.Root.GetBelow<GroupWarCityInfo>(false)[0].Object.Find("Fight/Checks/Check1")!);
        host.Run(1);
    }

    [Sample("GroupWar/GroupWarMessager", "two guilds")]
    static void Two(ClientHost host)
    {
        Duels(host);
        DrawIn(host);
    }

    [Sample(Finals, "strongholds, in the morning")]
    static void Morning(ClientHost host) => Map(host, Strongholds, "Fri 9:00");

    /// <summary>The player leads a guild that holds no town.</summary>
    [Sample("GroupWar/GroupWarStrongholdInfo")]
    static void Signing(ClientHost host)
    {
        WaitFor(host, "Fri 6:00");
        host.Server.World.Do(() =>
        {
            var (world, player) = (host.Server.World, host.Server.World.Players.First());
            var guild = Guilds.All(world).First(guild => guild.Id != player.User.family_id && SiegeSigning.StatusOf(world, Siege.Now(world), guild.Id) == 1);
            Guilds.Leave(world, player.Id);
            Guilds.Join(world, guild, player.Id);
            Guilds.Appoint(world, guild, player.Id, GuildMember.Leader);
        });
        Map(host, Strongholds, "Fri 9:00");
        TapBuilding(host, 4);
    }

    [Sample(Finals, "strongholds, in the evening")]
    static void Evening(ClientHost host) => Map(host, Strongholds, "Fri 20:00");

    [Sample("GroupWar/GroupWarStrongholdMaster")]
    static void Holder(ClientHost host)
    {
        Map(host, Strongholds, "Fri 21:30");
        TapBuilding(host, 4);
    }

    [Sample(Finals, "palace, semi-finals")]
    static void OfPalace(ClientHost host) => Map(host, Palace, "Sat 20:00");

    [Sample(Finals, "palace, before the final")]
    static void BeforeFinal(ClientHost host) => Map(host, Palace, "Sat 20:50");

    [Sample(Finals, "palace, decided")]
    static void Decided(ClientHost host) => Map(host, Palace, "Sat 22:01");

    [Sample("GroupWar/GroupWarPalaceInfo")]
    static void OfWinner(ClientHost host)
    {
        Decided(host);
        TapBuilding(host, 8);
    }

    [Sample("GroupWar/GroupWarFinalWinner")]
    static void Banquet(ClientHost host)
    {
        Decided(host);
        host.Tap(host.Root.GetBelow<GroupWarFinal>(false)[0].Object.Find("Center/Party")!);
        host.Run(1);
    }
}
