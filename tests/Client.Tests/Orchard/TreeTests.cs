/*
 * Plays the server's rules for trees: how they are taken, robbed and picked, what they yield, and
 * what becomes of them over days, a change of week and a restart. List, Take and At build the
 * requests of one client, while host.Do changes trees and players on the server, often by moving a
 * tree's Since back so that it has borne for hours. A player holds one tree at a time, so a test
 * that wants another must first give up the one it has. Some tests add a second client or run
 * servers of their own.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;
using Player = Sixfold.LocalServer.Player;

namespace Sixfold.Tests;

/// <summary>Trees are taken, robbed and picked, in a week in which an event doubles what they bring.</summary>
public sealed class TreeTests : IDisposable
{
    const int Hour = 60 * 60;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public TreeTests() => host.Enter();

    public void Dispose() => host.Dispose();

    OpenFactoryInfoListValue List(int page = 1) => ObjectHelper.Get<OpenFactoryInfoListValue>(host.Ask(30, 11, new ASObject { ["region_id"] = 1, ["page_id"] = page }));

    /// <summary>
    /// Sends along the accountid that was listed for the tree, so the request names both the place
    /// and its holder.
    /// </summary>
    OccupFactoryBattleValue Take(FactoryPageInfoValue tree) => ObjectHelper.Get<OccupFactoryBattleValue>(host.Ask(30, 13, At(tree, tree.accountid)));

    /// <summary>
    /// Picking one's own tree needs no holder, hence the empty default.
    /// </summary>
    static ASObject At(FactoryPageInfoValue tree, string holder = "") =>
        new() { ["region_id"] = tree.region_id, ["page_id"] = tree.page_id, ["page_pos"] = tree.page_pos, ["df"] = holder };

    static void MakeStrong(Player player, int level)
    {
        // Strength and endurance are set together, since a robbery needs both: heroes who win and
        // 10 endurance to pay with.
        foreach (var hero in player.Things.Heroes)
            hero.hero_level = level;
        player.User.endurace = 30;
    }

    /// <summary>Of those who hold one, the weakest.</summary>
    FactoryPageInfoValue AnyTree(bool isFree) => Enumerable.Range(1, 2).SelectMany(page => List(page).pageinfo).Where(tree => (tree.level == 0) == isFree).MinBy(static tree => tree.power)!;

    [Fact]
    public void ATreeBearsForADayAndIsLeftWithTheHarvest()
    {
        var tree = AnyTree(isFree: true);
        host.Do(static player => player.User.endurace = 30);
        Assert.Equal("", Take(tree).battle_key);
        // A second tree is refused while the first is held.
        Assert.Throws<InvalidOperationException>(() => Take(AnyTree(isFree: true)));
        // Nobody comes.
        host.Do(player => Orchard.HeldBy(player.World, player.Id)!.Since -= 30 * Hour);
        // Taking the tree cost 10 of the 30 endurance, and the refused attempt cost nothing.
        Assert.Equal(20, GlobalModel.GetUser().endurace);

        var silver = GlobalModel.GetUser().silver;
        var harvest = ObjectHelper.Get<OccupFactoryBattleValue>(host.Ask(30, 14, At(tree)));
        var hourly = ResourceValue.ParseAll(XmlModel.Get<XmlFactory>(tree.ftype)!.output_50);
        // Thirty hours have passed but 24 count. The fraction is dropped before the event doubles
        // the amount: 7 an hour would give 201.6, then 201, then 402 and not 403.
        Assert.Equal([2 * (int)(hourly[0].num * 24 * 1.2m), 2 * (int)(hourly[1].num * 24 * 1.2m)], [harvest.silver, harvest.exp]);
        // The client's own balance may follow later than the answer, so it is awaited.
        host.RunUntil(() => GlobalModel.GetUser().silver == silver + harvest.silver);
        Assert.Throws<InvalidOperationException>(() => host.Ask(30, 14, At(tree)));
        Assert.Empty(List().selfinfo);
    }

    [Fact]
    public void RobbingBringsAPartThreeTimesADayAndABadName()
    {
        var won = new List<int>();
        for (var i = 0; i < 5; i++)
        {
            // Repeated in each round, because a robbery uses up endurance.
            host.Do(static player => MakeStrong(player, 160));
            var result = Take(AnyTree(isFree: false));
            Assert.Equal(1, result.win);
            won.Add(result.exp);
            var own = List().selfinfo.Single();
            // Leaves the robbed tree again, as the next one couldn't be taken while it is held.
            host.Ask(30, 14, new ASObject { ["region_id"] = own.region_id, ["page_id"] = own.page_id, ["page_pos"] = own.page_pos });
        }

        // All five robberies are won, but from the fourth on they bring no peaches.
        Assert.Equal(3, won.Count(static peaches => peaches > 0));
        Assert.InRange(List().kb, -100, -25);
        Assert.Equal([0, 0, 0, 0, 0, 0], List().fight);
        // Endurance is full and no tree is held, so neither can be the reason for this refusal.
        host.Do(static player => MakeStrong(player, 160));
        Assert.Throws<InvalidOperationException>(() => Take(AnyTree(isFree: false)));
    }

    [Fact]
    public void ATreeTakenOnAClockThatWasAheadBearsOnceItIsRight()
    {
        var world = host.Server.World;
        host.Do(player => Orchard.Take(world, Orchard.Trees(world).First(static tree => tree.Kind == 5), player.Id));
        // Puts the start forty days ahead, as if the tree had been taken while the clock was
        // wrong.
        host.Do(player => Orchard.HeldBy(world, player.Id)!.Since += 40 * 24 * Hour);
        List();
        host.Clock.Advance(TimeSpan.FromMinutes(50));
        // Fifty minutes after a listing there must be peaches, without waiting for those forty
        // days to go by.
        host.Do(player => Assert.NotEqual(0, Harvest.Of(world, Orchard.HeldBy(world, player.Id)!).Peaches));
    }

    /// <summary>Whoever watches his tree for long is too tired to defend it.</summary>
    [Fact]
    public void WhoIsRobbedWhileAwayFindsWhatWasLeft()
    {
        host.Do(static player => player.User.endurace = 30);
        var world = host.Server.World;
        host.Do(player => Orchard.Take(world, Orchard.Trees(world).First(static tree => tree is { Region: 1, Kind: 5 }), player.Id));
        // Asks once a day until somebody has robbed the tree. The limit of ten days keeps the loop
        // from running on if nobody comes, and the assertions below then fail.
        for (var day = 0; day < 10 && List().bag is null; day++)
            world.Later(TimeSpan.FromDays(1));
        // The loop's last request has shown the bag already, so this also checks that looking at
        // it doesn't empty it.
        var list = List();
        Assert.Empty(list.selfinfo);
        Assert.True(list.bag is { silver: > 0, exp: > 0, sad: "0.2" });
        var report = ObjectHelper.Get<OpenPeentoMailValue>(host.Ask(30, 19, new ASObject { ["page"] = 1 })).mailinfo[0];
        Assert.Equal("桃树被抢", report.mtitle);
        // The key in the report must be enough to play the battle again.
        ModelManager.GetModel<BattleModel>().StartFactoryBattleReportBattle(report.battle_key);
        host.RunUntil(() => host.Root.Find("Battle") is not null);

        // The bag holds the plain amount, and the event doubles it when it is collected. A second
        // request finds nothing and is refused.
        Assert.Equal(2 * list.bag.silver, host.Ask(30, 24, []).Int("silver"));
        Assert.Throws<InvalidOperationException>(() => host.Ask(30, 24, []));
    }

    /// <summary>A week in which hardly anybody came leaves one page of large trees, and nobody loses what he had.</summary>
    [Fact]
    public void WhoseTreeIsGivenUpKeepsWhatItHasBorne()
    {
        List();
        host.WaitUntil("Sun 23:40");
        host.Do(static player =>
        {
            var state = player.World.Part<Orchard.State>();
            state.Contenders[0].Clear();
            // With the contenders cleared and the trees free, nearly nobody has a claim when the
            // week changes; the player is given his tree after that, or it would be emptied too.
            foreach (var tree in state.Trees)
                tree.PassTo(0, player.World.Now);
            var own = state.Trees.First(static tree => tree is { Region: 1, Page: 2 });
            Orchard.Take(player.World, own, player.Id);
            own.Since -= 5 * Hour;
        });
        host.WaitUntil("Mon 0:01");
        var list = List();
        // The player still has one tree, on the second of two pages, and the five hours wait in
        // his bag. A robbery sets sad to 0.2, here it is 0.
        Assert.Equal((2, 2), (list.totalpage, list.selfinfo.Single().page_id));
        Assert.True(list.bag is { silver: > 0, exp: > 0, sad: "0" });
    }

    [Fact]
    public void OnePlayerRobsAnother()
    {
        using var other = new TestClient(host.Server);
        other.Enter(host.Server, "小满满");
        host.Do(static player =>
        {
            var world = player.World;
            var owner = world.Online.Single(static player => player.User.nickname == "小满满");
            var tree = Orchard.Trees(world).First(static tree => tree is { Region: 1, Page: 1, Holder: 0 });
            Orchard.Take(world, tree, owner.Id);
            // Gives the owner something to lose before the robber comes.
            tree.Since -= 40 * Hour;
            player.User.endurace = 30;
        });
        var tree = List().pageinfo.Single(static tree => tree.nickname == "小满满");
        Assert.Equal(1, Take(tree).win);
        // The robbed player asks with his own connection and must find a bag, the robber's name in
        // its message and one report.
        var bag = (ASObject)other.Ask(30, 11, new { region_id = 1, page_id = 1 })["bag"]!;
        Assert.True(bag.Int("silver") > 0);
        Assert.Contains("试玩者", (string)bag["msg"]!);
        Assert.Single((object?[])other.Ask(30, 19, new { page = 1 })["mailinfo"]!);
    }

    [Fact]
    public void ATreeCanBeKeptAgainstSomebodyAsStrong()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top", Clock = new FakeClock() });
        using var client = new TestClient(server);
        client.Enter(server, "小满满");
        server.Do(static player =>
        {
            var (tree, own) = (new Tree { Since = player.World.Now }, Citizen.Of(player));
            // The player fights himself, so both sides are equally strong. The outcome varies, and
            // one defeat in thirty fights is enough.
            Assert.Contains(Enumerable.Range(0, 30), _ => !Robbery.Fight(player.World, own, tree, own).IsWon);
        });
    }

    [Fact]
    public void TheTownWantsTreesToo()
    {
        var world = host.Server.World;
        List();
        var (before, holders) = (new List<int>(), new HashSet<(int, int)>());
        host.Do(player => before = Orchard.Trees(world).ConvertAll(static tree => tree.Holder));
        for (var day = 0; day < 3; day++)
        {
            world.Later(TimeSpan.FromDays(1));
            // Pairs the tree's index with its holder after each day. The set drops repeats, so a
            // tree that changed hands has more than one pair.
            host.Do(player => holders.UnionWith(Orchard.Trees(world).Select(static (tree, index) => (index, tree.Holder))));
        }

        host.Do(player =>
        {
            var trees = Orchard.Trees(world);
            // As many different holders as held trees means that nobody has two.
            Assert.Equal(trees.Count(static tree => tree.Holder > 0), trees.Where(static tree => tree.Holder > 0).DistinctBy(static tree => tree.Holder).Count());
            // Each tree of kind 5 must have shown at least two values of Holder in three days,
            // where 0 for a free tree counts as one.
            Assert.All(trees.Index().Where(static one => one.Item.Kind == 5), one => Assert.True(holders.Count(holder => holder.Item1 == one.Index) > 1));
        });
    }

    [Fact]
    public void TreesAndWhatWaitsSurviveARestart()
    {
        var folder = Directory.CreateTempSubdirectory();
        // Both servers get the same options: the file carries the state over, and the shared clock
        // keeps times in the answers equal.
        var options = new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", StateFile = Path.Combine(folder.FullName, "world.db"), Clock = new FakeClock() };
        string before;
        using (var server = new Server(options))
        {
            using var client = new TestClient(server);
            client.Enter(server, "小满满");
            server.Do(static player =>
            {
                Orchard.Take(player.World, Orchard.Trees(player.World).Find(static tree => tree.Holder == 0)!, player.Id);
                player.Part<Robbery.State>().Basket = new FactoryBagValue { silver = 7, exp = 5, msg = "x" };
                OrchardReports.Write(player, "题", "文");
            });
            before = Describe(client);
        }

        // The first server is disposed by now, so the second starts from what was stored. Entering
        // under the same name leads back to the same player.
        using (var server = new Server(options))
        {
            using var client = new TestClient(server);
            client.Enter(server, "小满满");
            Assert.Equal(before, Describe(client));
        }

        folder.Delete(true);
    }

    /// <summary>
    /// Joins the full answers for the trees and the reports as text, so a difference in any field
    /// that the client receives is noticed.
    /// </summary>
    static string Describe(TestClient client) => Json.Write(client.Ask(30, 11, new { region_id = 1, page_id = 1 })) + Json.Write(client.Ask(30, 19, new { page = 1 }));
}
