/*
 * Buys one piece of goods in the siege's store, reached through the hero's popup and the awakening
 * page, and goes back again. The test follows the taps of a player, and waits after each until the
 * next window is there. The host belongs to the single test and is disposed of with it.
 */
using Sixfold.LocalServer;
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class JadeStoreTests
{
    const string page = "Modules/HeroPromotePopup(Clone)/HeroAwake/";

    /// <summary>It opens over the awakening page, also where that lies over a hero's popup, and gives it back.</summary>
    [Fact]
    public void GodJadeBuysWhatAwakensHeroes()
    {
        using var host = new ClientHost(new HostOptions { Player = "top" });
        host.Enter();
        host.Ask(2, 12, []);
        var player = ModelManager.GetModel<GlobalModel>();
        host.OpenModule(ModuleName.Hero);
        HeroPopup.Show(player.GetHeroByHPos(6), "Replace|Setdown", null, HeroPopup.Type.Owner, null, null);
        host.Run(1);
        host.Tap("HeroPopup(Clone)/Panel/BtnAwake");
        host.Run(1);
        host.Tap(page + "AwakeCanvas/Border/BtnStore");
        // The store fills its cells only after an answer, so the test waits for all eight.
        host.RunUntil(() => host.Root.GetBelow<UIGroupWarStoreItemRender>(false).Count == 8);
        host.Run(1);
        // The balance is noted before the purchase, together with the first cell whose price is
        // asked in "9,99922", the kind that is paid from godjade.
        var (jade, goods) = (player.User.godjade, host.Root.GetBelow<UIGroupWarStoreItemRender>(false).First(static cell => XmlModel.Get<XmlGvGShop>(((SecretStoreItemValue)cell.Data!).sid)!.spend_type == "9,99922"));
        var price = XmlModel.Get<XmlGvGShop>(((SecretStoreItemValue)goods.Data!).sid)!.spend_num;
        host.Tap(goods.Object.Find("Buy")!);
        host.RunUntil(() => player.User.godjade == jade - price);
        // Balance and cell are awaited one after the other, as neither shows that the other has
        // been updated.
        host.RunUntil(() => ((SecretStoreItemValue)goods.Data!).has == 1);
        host.Run(1);
        host.Tap(page + "GroupWarStore(Clone)/Back");
        host.Run(0.5f);
        // With true, hidden ones count too, so the store has to be gone and not merely out of
        // sight.
        Assert.Empty(host.Root.GetBelow<GroupWarStore>(true));
    }
}
