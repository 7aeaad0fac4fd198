using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>Boxes open after one tap, with all that was missing bought on the way.</summary>
public sealed class LuckyBoxesTests : IDisposable
{
    const int silverBox = 70002;
    const int silverKey = 71002;

    readonly ClientHost host = new(new HostOptions { Player = "middle" });

    public LuckyBoxesTests()
    {
        host.Enter();
        ModelManager.GetModel<MoreActivityModel>().defaultModule = ModuleName.BoxActivity;
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }

    public void Dispose() => host.Dispose();

    static long Owned(int item) => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(item);

    SceneObject Row(string title) => host.Find("Modules/MoreActivity/BoxActivity/ScrollView/ListContent").GetBelow<BoxActivityItemRenderer>().First(row => row.Object.Find<Label>("Title")!.Text == title).Object;

    void Press(string title, string button) => host.Tap(Row(title).Find(button)!);

    void Tap(string title, string button)
    {
        Press(title, button);
        host.RunUntil(static () => PopupManager.Root!.Find("RewardPopup(Clone)") is not null);
        RewardPopup.Hide();
        host.Run(0.5f);
    }

    [Fact]
    public void WhatIsMissingForTenBoxesIsBought()
    {
        var gold = GlobalModel.GetUser().gold;
        var (boxes, keys) = (Math.Max(0, 10 - Owned(silverBox)), Math.Max(0, 10 - Owned(silverKey)));
        Tap("银箱", "Ten");
        Assert.Equal(gold - boxes * 130 - keys * 30, GlobalModel.GetUser().gold);
        Assert.Equal(0, Owned(silverBox));
    }

    /// <summary>Of boxes and keys each, in whole ingots.</summary>
    [Fact]
    public void ADiscountIsTakenOffThePrice()
    {
        var kind = new BoxActivityItemValue { ctid = 1, ctime = -1 };
        var (boxes, keys) = (Math.Max(0, 10 - Owned(kind.Box)), Math.Max(0, 10 - Owned(kind.Key)));
        ModelManager.GetModel<BoxActivityModel>().NotifyAnObserver(BoxActivityModel.GET_BOXKEYLIST_RESULT, new BoxActivityVO { list = [kind], dis = "9.2", time_str = "今日" });
        Assert.Equal(boxes * 880 * 92 / 100 + keys * 98 * 92 / 100, BoxActivityItemRenderer.Price(kind, 10).num);
    }

    /// <summary>The gold would do for the boxes, but not for their keys.</summary>
    [Fact]
    public void WhoCannotPayForAllOfItPaysNothing()
    {
        var owned = Owned(silverBox);
        var gold = (10 - owned) * 130;
        host.Do(player =>
        {
            player.User.gold = gold;
            player.Pay(ResourceType.DirectBid, silverKey, player.Count(ResourceType.DirectBid, silverKey));
        });
        host.RunUntil(() => GlobalModel.GetUser().gold == gold && Owned(silverKey) == 0);
        Press("银箱", "Ten");
        host.Run(1);
        Assert.Equal((gold, owned), (GlobalModel.GetUser().gold, Owned(silverBox)));
        Assert.NotNull(host.Root.Find("MoneyAlert(Clone)"));
    }

    [Fact]
    public void OneCopperBoxADayIsFree()
    {
        var owned = (Owned(70001), Owned(71001));
        Tap("铜箱", "One");
        Assert.Equal(owned, (Owned(70001), Owned(71001)));
        Assert.Throws<InvalidOperationException>(() => host.Ask(3, 13, new ASObject { ["type"] = 1, ["is_free"] = 3 }));
        Tap("铜箱", "One");
        Assert.Equal((owned.Item1 - 1, owned.Item2 - 1), (Owned(70001), Owned(71001)));
    }

    /// <summary>The shop sells silver from level 10 on, gold from level 20 on.</summary>
    [Fact]
    public void WhatTheShopDoesntSellYetIsNotOffered()
    {
        string[] Offers() => [.. new[] { "金箱", "银箱" }.Select(title => Row(title).Find<Button>("Ten")!.Text)];
        new Pupil(host).GrowTo(9);
        Assert.Equal(["20级开启", "10级开启"], Offers());
        new Pupil(host).GrowTo(10);
        Assert.Equal(["20级开启", "开十次"], Offers());
    }

    /// <summary>The shop hears the same answers.</summary>
    [Fact]
    public void ARefusedPurchaseIsToldOnce()
    {
        _ = ModelManager.GetModel<ShopModel>();
        ModelManager.GetModel<BoxActivityModel>().DoBuy(new ASObject { ["shopid"] = BoxActivityItemRenderer.ShopRow(silverBox)!.id, ["num"] = 0, ["type"] = 1 });
        host.RunUntil(() => host.Root.Find("LabelAlert(Clone)") is not null);
        Assert.Single(host.Root.GetBelow<LabelAlert>());
    }
}
