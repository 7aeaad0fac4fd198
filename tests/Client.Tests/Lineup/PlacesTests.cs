/*
 * Plays a client against a local server and checks the line-up (module 2), gear and treasures
 * (module 3) and orbs (module 6). Each test gets its own world in a temporary folder, with a fake
 * clock and a fixed random seed, and a client that has entered it. Requests go through client.Ask;
 * server.Do prepares the player and server.See reads what the server holds, so a test needn't rely
 * on the reply alone. Heroes are picked by template number but named by htid in requests, and
 * pieces of gear by etid.
 */
using Sixfold.LocalServer;
using Sixfold.LocalServer.Features;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the server says to changes of the line-up, and what it keeps.</summary>
public sealed class PlacesTests : IDisposable
{
    readonly string file = Path.Combine(Directory.CreateTempSubdirectory("sixfold").FullName, "world.db");
    readonly FakeClock clock = new();
    Server server;
    TestClient client;

    public PlacesTests() => Start();

    /// <summary>
    /// Runs from the constructor and again in mid-test, to open the same state file anew. The
    /// attribute tells the compiler that both fields are set here, which it can't see from the
    /// constructor.
    /// </summary>
    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(server), nameof(client))]
    void Start()
    {
        server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "middle", StateFile = file, Clock = clock, Random = new Random(1) });
        client = new TestClient(server);
        client.Enter(server, "墨白");
    }

    public void Dispose()
    {
        // Client and server end before the folder is deleted, since the state file lies in it.
        client.Dispose();
        server.Dispose();
        Directory.Delete(Path.GetDirectoryName(file)!, true);
    }

    /// <summary>
    /// Throws when the player has no hero of that template; of several, the first in the list
    /// counts.
    /// </summary>
    HeroValue Hero(int template) => server.See(player => player.Things.Heroes.First(hero => hero.hero_id == template));

    /// <summary>Slot, cell and role of everyone who is not on the bench.</summary>
    string Standing() => server.See(static player => string.Join(' ', player.Things.Heroes.Where(hero => hero.hpos > 0).OrderBy(hero => hero.hpos)
        .Select(hero => $"{hero.hpos}:{(hero.is_on == 1 ? "lord" : hero.hero_id)}@{hero.form_id}/{hero.is_on}")));

    static IEnumerable<ASObject> Records(ASObject reply, string key) => ((object?[])reply[key]!).Cast<ASObject>();

    [Fact]
    public void WhoComesTakesThePlaceTheCellAndTheGearOfWhoLeaves()
    {
        // An entry reads slot:hero@cell/role. Slots 1 to 6 have a cell of the same number at the
        // start; slot 7 has cell 0 and role 4, so its hero helps without standing in the
        // formation.
        Assert.Equal("1:lord@1/1 2:11001@2/2 3:12005@3/2 4:13002@4/2 5:14005@5/2 6:11004@6/2 7:12008@0/4", Standing());
        var (new1, old) = (Hero(13003), Hero(12005));
        // 13003 comes from the bench into slot 3 and inherits cell 3 from 12005. The gear belongs
        // to the slot: it stays at hpos 3 and gets a new hero_id.
        var reply = client.Ask(2, 5, new { pos = 3, new1.htid });
        Assert.Equal([new1.htid, old.htid], Records(reply, "heroinfo").Select(hero => hero["htid"]));
        Assert.All(server.See(player => player.Things.Equips.Where(item => item.hpos == 3)), item => Assert.Equal(13003, item.hero_id));

        // pos1 and pos2 are cells here, not slots: 13003 goes to cell 1 and the lord to cell 3,
        // while they keep slots 3 and 1.
        client.Ask(2, 8, new { pos1 = 3, pos2 = 1, tid1 = new1.htid, tid2 = server.See(player => player.Things.Heroes.First(hero => hero.is_on == 1)).htid });
        // Taking 11004 out empties slot 6 and cell 6, so that 13003 can move there next; tid2 = 0
        // says that nobody stands in the target cell.
        client.Ask(2, 7, new { pos = 6, Hero(11004).htid });
        client.Ask(2, 8, new { pos1 = 1, pos2 = 6, tid1 = new1.htid, tid2 = 0 });
        // 12005, back on the bench since the first request, now takes the helper's slot 7 from
        // 12008.
        client.Ask(2, 6, new { pos = 7, old.htid });
        const string after = "1:lord@3/1 2:11001@2/2 3:13003@6/2 4:13002@4/2 5:14005@5/2 7:12005@0/4";
        Assert.Equal(after, Standing());

        // A new server on the same file has to show the same line-up, which proves that the
        // changes were stored and not just held in memory.
        client.Dispose();
        server.Dispose();
        Start();
        Assert.Equal(after, Standing());
    }

    [Fact]
    public void GearMovesFromOneToAnotherAndTheBestIsFound()
    {
        // item_id / 1000 gives the kind of a piece: 21004 and 21005 are both of kind 21.
        var sword = server.See(player => player.Things.Equips.First(item => item.hpos == 2 && item.item_id / 1000 == 21));
        var other = server.See(player => player.Things.Equips.First(item => item.hpos == 5 && item.item_id / 1000 == 21));
        // Slot 5 already wears a piece of this kind, so the two change places: the other one goes
        // to slot 2 and its hero 11001.
        var reply = client.Ask(3, 17, new { pos = 5, sword.etid, minor_type = 1 });
        Assert.Equal([(other.etid, 2, 11001), (sword.etid, 5, 14005)], Records(reply, "itemvo").Select(item => ((int)item["etid"]!, (int)item["hpos"]!, (int)item["hero_id"]!)));

        client.Ask(3, 18, new { pos = 5, sword.etid, minor_type = 1 });
        // Command 18 has put the sword into the bag. The search for slot 2 must prefer it to the
        // piece that came there by the exchange.
        client.Ask(3, 19, new { pos = 2 });
        Assert.Equal((2, 11001), server.See(player => player.Things.Equips.Where(item => item.etid == sword.etid).Select(item => (item.hpos, item.hero_id)).Single()));
    }

    /// <summary>The first hero wears a whole suit of the fourth quality at level 39, and two treasures at levels 11 and 9.</summary>
    [Theory]
    [InlineData(21005, 1, 0, false)]
    [InlineData(21004, 60, 2, true)]
    [InlineData(22014, 39, 2, false)]
    [InlineData(32004, 2, 10, true)]
    public void TheBestIsWhatMakesTheHeroStronger(int id, int level, int refine, bool isTaken)
    {
        var treasure = id > 30000;
        // The test relies on Add appending: from here on [^1] is the new piece, also when it is
        // read after the request.
        server.Do(player => player.Add($"{(treasure ? ResourceType.TreasureBid : ResourceType.EquipBid)},{id},1"));
        server.Do(player =>
        {
            if (treasure)
                (player.Things.Treasures[^1].level, player.Things.Treasures[^1].refine) = (level, refine);
            else
                (player.Things.Equips[^1].level, player.Things.Equips[^1].refine) = (level, refine);
        });
        // Measured while the new piece is still unworn, so a rise can be put down to the request.
        var before = Strength();
        client.Ask(3, 19, new { pos = 1 });
        // Being worn and being stronger must go together: a piece that is refused must not come
        // with a rise, and one that is taken must bring it.
        Assert.Equal(isTaken, server.See(player => treasure ? player.Things.Treasures[^1].hpos : player.Things.Equips[^1].hpos) == 1);
        Assert.Equal(isTaken, Strength() > before);
    }

    /// <summary>Only what is worn can be strengthened. The silver has to be enough for what the others wear, too, whoever comes first then.</summary>
    [Fact]
    public void AFinerSuitIsWornAsSoonAsItCanGrow()
    {
        int[] suit = [21005, 22005, 23005, 24005];
        var price = 0L;
        server.Do(player =>
        {
            Array.ForEach(suit, id => player.Add($"{ResourceType.EquipBid},{id},1"));
            // The silver to bring the gear of the other slots and the new suit to the highest
            // level. What slot 1 wears now is left out, because the new suit is to replace it.
            price = player.Things.Equips.Where(piece => piece.hpos > 1 || suit.Contains(piece.item_id)).Sum(piece => Strengthening.Rest(player, piece).Silver);
        });
        // One silver too few has to come first: once the suit is worn, the case that expects it to
        // stay off could no longer be tried.
        foreach (var isEnough in new[] { false, true })
        {
            server.Do(player => player.User.silver = isEnough ? price : price - 1);
            client.Ask(3, 19, new { pos = 1 });
            Assert.Equal(isEnough, server.See(player => suit.All(id => player.Things.Equips.Exists(piece => piece.item_id == id && piece.hpos == 1))));
        }

        // Slot 1 with its costly suit comes last, after the others have drawn on the same silver.
        // All that is worn must still reach the highest level, so the price was reckoned right.
        for (var pos = 6; pos > 0; pos--)
            client.Ask(3, 23, new { pos });
        Assert.All(server.See(static player => player.Things.Equips.Where(static piece => piece.hpos > 0)), piece => Assert.Equal(server.See(Strengthening.MostLevel), piece.level));
    }

    /// <summary>There is silver for one of the two finer pieces. What fills the empty place must not cost him the sword that has grown.</summary>
    [Fact]
    public void WhatTheSilverIsNotEnoughForMakesNobodyWeaker()
    {
        server.Do(static player =>
        {
            player.Things.Equips.RemoveAll(static piece => piece.hpos != 1 || piece.item_id / 1000 != 21);
            // Only the sword of slot 1 is left in the list, so index 0 is that sword.
            player.Things.Equips[0].level = Strengthening.MostLevel(player);
            player.Add($"{ResourceType.EquipBid},21005,1|{ResourceType.EquipBid},22005,1");
            // The last piece added is 22005. The silver pays for its whole growth, so there is
            // none left to grow 21005 into a match for the old sword.
            player.User.silver = Strengthening.Rest(player, player.Things.Equips[^1]).Silver;
        });
        var before = Strength();
        client.Ask(3, 19, new { pos = 1 });
        Assert.True(Strength() > before);
    }

    /// <summary>No single piece of it would be worth breaking the other one for.</summary>
    [Fact]
    public void AWholeSuitTakesThePlaceOfAWeakerOne()
    {
        // hpos and hero_id together say who wears a piece, so both are cleared. The suit then lies
        // in the bag at level 39, free for slot 6.
        server.Do(static player => player.Things.Equips.Where(static piece => piece.hpos == 1).ToList().ForEach(static piece => piece.hpos = piece.hero_id = 0));
        client.Ask(3, 19, new { pos = 6 });
        Assert.All(server.See(static player => player.Things.Equips.Where(static piece => piece.hpos == 6)), static piece => Assert.Equal(39, piece.level));
    }

    [Fact]
    public void AGrownOrbIsWorthMoreThanAFinerOne()
    {
        // Puts orbs on first, so that the next step has worn ones to raise to level 30.
        client.Ask(6, 9, new { hpos = 1 });
        server.Do(static player =>
        {
            player.Things.Genuines.Where(static orb => orb.hpos == 1).ToList().ForEach(static orb => orb.level = 30);
            player.Add("12,71115,1");
        });
        // Result 0 means that nothing better was found: the new orb has not grown yet. Once it is
        // at level 30 like the worn ones, the same request puts it on.
        Assert.Equal(0, client.Ask(6, 9, new { hpos = 1 })["result"]);
        server.Do(static player => player.Things.Genuines[^1].level = 30);
        client.Ask(6, 9, new { hpos = 1 });
        Assert.Equal(1, server.See(static player => player.Things.Genuines[^1].hpos));

        // One that only helps in fights doesn't take the place of what makes the hero stronger.
        var before = Strength();
        server.Do(static player => player.Add("12,71156,1"));
        server.Do(static player => player.Things.Genuines[^1].level = 30);
        client.Ask(6, 9, new { hpos = 1 });
        // The range includes its lower end, so equal strength passes and a loss fails.
        Assert.InRange(Strength(), before, long.MaxValue);
    }

    /// <summary>
    /// The first entry of the measure is set against requests for pos = 1. It is measured anew at
    /// each call, so a value from before a request can be compared with one from after it.
    /// </summary>
    long Strength() => server.See(static player => Power.Measure(player)[0].power);

    [Fact]
    public void WhatThePlayerMayNotDoIsRefusedAndChangesNothing()
    {
        var lord = server.See(player => player.Things.Heroes.First(hero => hero.is_on == 1)).htid;
        // One hero for each state: 13003 is on the bench, 11001 stands in slot 2 and 12008 helps
        // in slot 7.
        var (waits, fights, helps) = (Hero(13003).htid, Hero(11001).htid, Hero(12008).htid);
        var sword = server.See(player => player.Things.Equips.First(item => item.hpos == 2 && item.item_id / 1000 == 21)).etid;
        var before = Standing();
        (int Module, int Command, object Request)[] refused =
        [
            (2, 5, new { pos = 1, htid = waits }),
            (2, 5, new { pos = 7, htid = waits }),
            (2, 5, new { pos = 3, htid = fights }),
            (2, 5, new { pos = 3, htid = helps }),
            (2, 5, new { pos = 3, htid = 999999 }),
            (2, 6, new { pos = 17, htid = waits }),
            (2, 6, new { pos = 3, htid = waits }),
            (2, 7, new { pos = 1, htid = lord }),
            (2, 7, new { pos = 3, htid = fights }),
            (2, 8, new { pos1 = 2, pos2 = 3, tid1 = fights, tid2 = 0 }),
            (2, 8, new { pos1 = 2, pos2 = 7, tid1 = fights, tid2 = 0 }),
            (3, 17, new { pos = 3, etid = sword, minor_type = 2 }),
            (3, 17, new { pos = 7, etid = sword, minor_type = 1 }),
            (3, 18, new { pos = 3, etid = sword, minor_type = 1 }),
        ];
        // The requests break one rule each, for example: command 5 can't fill the lord's slot 1 or
        // the helper's slot 7, command 6 can't fill slot 3, and a hero can't be taken from a slot
        // he isn't in. Cell 3 is not empty, as tid2 = 0 claims, and a sword doesn't fit minor_type
        // 2. A refusal is result 0 with a msg other than the empty text.
        foreach (var (module, command, request) in refused)
            Assert.True(client.Ask(module, command, request) is var reply && Equals(reply["result"], 0) && reply["msg"] is not "", $"{module}/{command} {request}");
        // Compared once after the whole list, so a hero moved by one of the requests shows here.
        Assert.Equal(before, Standing());
    }
}
