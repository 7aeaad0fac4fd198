/*
 * Walks through the hero bag: Heroes opens it, Pieces turns to its second tab, and Selling opens
 * the sale and ticks a hero, from where Filter goes on.
 */
namespace Sixfold.Workbench.Samples;

static class HeroBag
{
    [Sample("Hero/HeroModule", "heroes")]
    static void Heroes(ClientHost host)
    {
        host.OpenModule(ModuleName.Hero);
        host.Run(1.5f);
    }

    [Sample("Hero/HeroModule", "pieces")]
    static void Pieces(ClientHost host)
    {
        Heroes(host);
        host.Tap(host.Find("Modules/Hero/Menu/Tab").Children[1]);
        host.Run(1.5f);
    }

    [Sample("Controls/SellItemPopup", "some are ticked")]
    static void Selling(ClientHost host)
    {
        Heroes(host);
        host.Tap("Modules/Hero/Menu/ButtonSell");
        host.Run(0.5f);
        // Ticks the second row, searched for below this popup's list so that rows elsewhere do not
        // count.
        host.Tap(host.Find("SellItemPopup(Clone)/ScrollView").GetBelow<UIHeroSellItemRenderer>()[1].Object.Find("CheckBox")!);
        host.Run(0.2f);
    }

    [Sample("Controls/SellItemPopup", "by quality")]
    static void Filter(ClientHost host)
    {
        Selling(host);
        host.Tap("SellItemPopup(Clone)/Top/Filter");
        host.Run(0.2f);
    }
}
