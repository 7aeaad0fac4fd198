using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class CollectionTests : IDisposable
{
    const int Tallies = 12093;
    const int Piece = 21004;
    const int Treasure = 31004;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });
    readonly Player served;

    public CollectionTests()
    {
        host.Enter();
        served = host.Server.World.Players.Single();
        Do(() =>
        {
            served.Add(ResourceType.DirectBid, Tallies, 500);
            served.Add(ResourceType.EquipBid, Piece, 2);
            served.Add(ResourceType.TreasureBid, Treasure, 2);
            served.Things.Equips.Last(static piece => piece.item_id == Piece).level = 9;
        });
    }

    static GlobalModel Store => ModelManager.GetModel<GlobalModel>();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(ResourceType.HeroBid)]
    [InlineData(ResourceType.EquipBid)]
    [InlineData(ResourceType.TreasureBid)]
    public void WhatIsEnteredStrengthensTheLineupAndIsPaidOnce(int kind)
    {
        var entry = Entries(kind).First(entry => entry.IsOwned && (kind == ResourceType.HeroBid || entry.Id is Piece or Treasure));
        var fighter = Store.Heroes.First(static hero => hero.hpos == 1);
        var (before, tallies) = (HeroHelper.CalculateAllAttribute(fighter).GetValueOrDefault(entry.Attribute), Store.GetDirectCountByID(Tallies));
        for (var times = 0; times < 2; times++)
        {
            HeroBuffAlert.Show(entry);
            host.Run(0.5f);
            host.Tap("HeroBuffAlert(Clone)/BtnYes");
            host.Run(0.5f);
        }

        Assert.Equal(1, entry.Level);
        Assert.Equal(tallies - entry.Price[0].num, Store.GetDirectCountByID(Tallies));
        Assert.True(HeroHelper.CalculateAllAttribute(fighter).GetValueOrDefault(entry.Attribute) > before);
        Assert.Equivalent(served.Attributes.Sum(served.Own<HeroValue>(fighter.htid)), HeroHelper.CalculateAttribute(fighter));
    }

    [Fact]
    public void ALevelTakesACopyThatNobodyHasWorkedOn()
    {
        Do(() => served.Things.EquipCollect.Add(new CollectInfoVO { id = Piece, level = 1, activate = 2 }));
        Store.DoInitializeData();
        host.Run(1);
        var fresh = served.Things.Equips.Count(static piece => piece is { item_id: Piece, level: 1, hpos: 0 });
        var entry = Entries(ResourceType.EquipBid).Single(static entry => entry.Id == Piece);
        EquipBuffUpController.Show(entry);
        for (var times = 0; times <= fresh; times++)
        {
            host.Run(0.5f);
            host.Tap("EquipBuffUp(Clone)/BtnYes");
            host.Run(0.5f);
        }

        Assert.Equal(1 + fresh, entry.Level);
        Assert.Contains(served.Things.Equips, static piece => piece is { item_id: Piece, level: 9 });
    }

    [Fact]
    public void ACompleteGroupOfTheHandbookStrengthensTheLineupOnce()
    {
        Do(() => served.Things.TreasuresCollect.AddRange([new CollectInfoVO { id = 31001, level = 1, activate = 2 }, new CollectInfoVO { id = 31002, level = 1, activate = 2 }]));
        Store.DoInitializeData();
        host.Run(1);
        var fighter = Store.Heroes.First(static hero => hero.hpos == 1);
        var before = HeroHelper.CalculateAttribute(fighter).hp;
        var handbook = ModelManager.GetModel<CollectActivityModel>();
        // The second is complete only in part.
        foreach (var group in new[] { 101, 101, 102 })
            handbook.DoHandbookActivating(new ASObject { ["handbook_cell_id"] = group });
        host.Run(1);
        Assert.Equal(1, handbook.Completed);
        Assert.True(HeroHelper.CalculateAttribute(fighter).hp > before);
        Assert.Equivalent(served.Attributes.Sum(served.Own<HeroValue>(fighter.htid)), HeroHelper.CalculateAttribute(fighter));
    }

    static List<CollectionEntry> Entries(int kind) => kind switch
    {
        ResourceType.HeroBid => CollectionEntry.Heroes(),
        ResourceType.EquipBid => CollectionEntry.Equips(),
        _ => CollectionEntry.Treasures(),
    };

    void Do(Action change)
    {
        host.Server.World.Do(change);
        host.Run(0.5f);
    }
}
