using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the server writes fits the records that the client fills with it, for a player who has everything.</summary>
public sealed class ServedRecordsTests
{
    static readonly (int Module, int Command, string Key, Type Record)[] lists =
    [
        (2, 1, "herolist", typeof(HeroValue)), (2, 2, "listvo", typeof(HeroDebrisValue)), (3, 1, "itemVO", typeof(EquipValue)),
        (3, 6, "itemVO", typeof(EquipFragmentValue)), (3, 9, "dressList", typeof(EquipDressValue)), (3, 12, "itemVO", typeof(DirectValue)),
        (3, 14, "listvo", typeof(TreasureValue)), (3, 35, "itemVO", typeof(AwakeBagValue)), (3, 41, "listvo", typeof(TreasureStoneValue)),
        (6, 6, "listvo", typeof(GenuineValue)), (27, 2, "heroShenmoList", typeof(DaoHengHeroValue)), (31, 1, "formList", typeof(TacticsValue)),
        (31, 1, "fargmentList", typeof(TacticsFragmentValue)), (31, 6, "stoneList", typeof(StoneValue)), (36, 1, "data", typeof(CollectInfoVO)),
        (36, 4, "data", typeof(CollectInfoVO)), (36, 13, "data", typeof(CollectInfoVO)), (2, 12, "listvo", typeof(UserHeroPowerValue)),
        (22, 5, "shopList", typeof(ASObject)), (24, 3, "dayAwardList", typeof(ASObject)), (24, 5, "dayAwardList", typeof(ASObject)),
        (24, 9, "levelAwardList", typeof(ASObject)), (22, 1, "shopList", typeof(ASObject)), (22, 3, "shopList", typeof(ASObject)),
    ];

    [Fact]
    public void ListsFillTheirRecords()
    {
        using var server = new Server(new WorldOptions { ContentFolder = Project.Content, StartingPlayer = "top", Clock = new FakeClock() });
        using var client = new TestClient(server);
        using var log = new ClientLog();
        ObjectHelper.SetValue(new UserValue(), client.Enter(server, "小满满")["playerVO"]);
        foreach (var (module, command, key, record) in lists)
        {
            var reply = client.Ask(module, command);
            var rows = Assert.IsType<object?[]>(reply[key]);
            Assert.True(rows.Length > 0, $"{module}/{command} is empty");
            if (record != typeof(ASObject))
                foreach (var row in rows)
                    ObjectHelper.SetValue(Activator.CreateInstance(record)!, row);
        }

        Assert.DoesNotContain(log.Lines, line => line.Contains("failed"));
    }
}
