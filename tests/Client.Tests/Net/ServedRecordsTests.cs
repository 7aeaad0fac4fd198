/*
 * Compares the replies of a real local server with the client's record types, in both directions.
 * ListsFillTheirRecords asks for each entry of lists and hands the rows to Fill, which sets a
 * record from the row and then has HasFieldsFor look up a field for every key.
 * WhatPlayersGetExists buys, draws and claims by commands, then looks into the server's own state
 * to see whether the ids gained are in the tables. Both use the starting player "top" and a
 * FakeClock.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the server writes fits the records that the client fills with it, for a player who has everything.</summary>
public sealed class ServedRecordsTests
{
    /// <summary>
    /// Key is where the reply holds its rows. ASObject as the record means that the client has no
    /// type to fill here, so only the presence of rows is checked.
    /// </summary>
    static readonly (int Module, int Command, string Key, Type Record)[] lists =
    [
        (2, 1, "herolist", typeof(HeroValue)), (2, 2, "listvo", typeof(HeroDebrisValue)), (3, 1, "itemVO", typeof(EquipValue)),
        (3, 6, "itemVO", typeof(EquipFragmentValue)), (3, 9, "dressList", typeof(EquipDressValue)), (3, 12, "itemVO", typeof(DirectValue)),
        (3, 14, "listvo", typeof(TreasureValue)), (3, 35, "itemVO", typeof(AwakeBagValue)), (3, 41, "listvo", typeof(TreasureStoneValue)),
        (6, 6, "listvo", typeof(GenuineValue)), (27, 2, "heroShenmoList", typeof(DaoHengHeroValue)), (31, 1, "formList", typeof(TacticsValue)),
        (31, 1, "fargmentList", typeof(TacticsFragmentValue)), (31, 6, "stoneList", typeof(StoneValue)), (36, 1, "data", typeof(CollectInfoVO)),
        (36, 4, "data", typeof(CollectInfoVO)), (36, 13, "data", typeof(CollectInfoVO)), (2, 12, "listvo", typeof(UserHeroPowerValue)),
        (22, 5, "shopList", typeof(ASObject)), (24, 3, "dayAwardList", typeof(ASObject)), (24, 5, "dayAwardList", typeof(ASObject)),
        (24, 9, "levelAwardList", typeof(ASObject)), (24, 27, "dayAwardList", typeof(ASObject)), (22, 1, "shopList", typeof(ASObject)), (22, 3, "shopList", typeof(ASObject)),
    ];

    [Fact]
    public void ListsFillTheirRecords()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top", Clock = new FakeClock() });
        using var client = new TestClient(server);
        // The log has to be open before the first Fill, because its lines are judged at the end.
        using var log = new ClientLog();
        Fill(typeof(UserValue), client.Enter(server, "小满满")["playerVO"]!);
        foreach (var (module, command, key, record) in lists)
        {
            var reply = client.Ask(module, command);
            var rows = Assert.IsType<object?[]>(reply[key]);
            // Without this an empty list would pass, as there would be no row to compare.
            Assert.True(rows.Length > 0, $"{module}/{command} is empty");
            if (record != typeof(ASObject))
                foreach (var row in rows)
                    Fill(record, row!);
        }

        // Catches failures in filling that are logged and not thrown.
        Assert.DoesNotContain(log.Lines, line => line.Contains("failed"));
    }

    /// <summary>
    /// Setting the values tests their types; the second step finds keys for which the record has no
    /// field.
    /// </summary>
    static void Fill(Type record, object row)
    {
        ObjectHelper.SetValue(Activator.CreateInstance(record)!, row);
        HasFieldsFor(record, row);
    }

    /// <summary>
    /// Goes down through the value and the type together. For rows the type is that of an array's
    /// element or a list's first type argument, so List&lt;HeroValue&gt; continues with HeroValue.
    /// For an object each key must name a field, whose type is used for the value below it. Null
    /// and simple values end the descent.
    /// </summary>
    static void HasFieldsFor(Type type, object? value)
    {
        if (value is object?[] rows)
            Assert.All(rows, row => HasFieldsFor(type.GetElementType() ?? type.GetGenericArguments()[0], row));
        else if (value is ASObject fields)
            Assert.All(fields, field => HasFieldsFor((RecordType.Of(type).Field(field.Key) ?? throw new MissingFieldException(type.Name, field.Key)).Type, field.Value));
    }

    /// <summary>Everything that can be bought, opened, drawn and claimed at the start leaves things that the client can show.</summary>
    [Fact]
    public void WhatPlayersGetExists()
    {
        var clock = new FakeClock();
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top", Clock = clock, Random = new Random(1) });
        using var client = new TestClient(server);
        client.Enter(server, "小满满");
        // This is asked before the two hours pass; the claim 23/2 further down comes after them.
        client.Ask(23, 1);
        clock.Advance(TimeSpan.FromHours(2));

        // The shopid stands on both sides only so that a failure tells which goods could not be
        // bought.
        foreach (var row in ((object?[])client.Ask(22, 3)["shopList"]!).Cast<ASObject>())
            Assert.Equal((1, row["shopid"]), (client.Ask(22, 4, new { shopid = row["shopid"], num = 1 })["result"], row["shopid"]));
        // The answers are not judged here. What was gained is checked at the end against the
        // tables.
        foreach (var direct in ((object?[])client.Ask(3, 12)["itemVO"]!).Cast<ASObject>())
            client.Ask(3, 13, new { etid = direct["etid"], num = 1, inkey = 0 });
        Assert.Equal(10, ((object?[])client.Ask(22, 2, new { shopid = 3102, buy_proc = 10 })["heroinfo"]!).Length);
        Assert.Equal(1, client.Ask(22, 7)["result"]);
        foreach (var goods in ((object?[])client.Ask(22, 5)["shopList"]!).Cast<ASObject>())
        {
            // Goods of this shop can be bought once: the same request gives 1 and then 0.
            Assert.Equal(1, client.Ask(22, 6, new { sid = goods["sid"], id = goods["id"] })["result"]);
            Assert.Equal(0, client.Ask(22, 6, new { sid = goods["sid"], id = goods["id"] })["result"]);
        }

        // The elements are evaluated from left to right, so the first request must succeed and its
        // repetition must be refused.
        foreach (var (module, command, claim) in ((int, int, object)[])[(24, 4, new { day = 1 }), (24, 6, new { day = 1 }), (24, 10, new { level = 10 }), (23, 2, new { id = 1 }), (25, 3, new { buyVipLv = 0 })])
            Assert.Equal([1, 0], [client.Ask(module, command, claim)["result"], client.Ask(module, command, claim)["result"]]);

        server.Do(static player =>
        {
            var things = player.Things;
            // Assert.All notices only exceptions, so the check rests on Get throwing for an id
            // that its table lacks.
            Assert.All(things.Directs, direct => player.World.Tables.Get<XmlItemDirect>(direct.item_id));
            Assert.All(things.Heroes, hero => player.World.Tables.Get<XmlHero>(hero.hero_id));
            Assert.All(things.HeroDebris, debris => player.World.Tables.Get<XmlHerosDebris>(debris.id));
        });
    }
}
