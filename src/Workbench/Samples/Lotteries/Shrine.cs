/*
 * Opens the shrine event and moves on to its tabs and discount windows. Wishes is the common
 * start: Tab adds a toggle, Cards opens the discount popup, and Card goes on from there to a
 * single card.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>The shrine where wishes are made.</summary>
static class Shrine
{
    const int shrine = 88;

    [Sample("GodWishing/GodWishingModule")]
    static void Wishes(ClientHost host) => Events.Open(host, shrine);

    [Sample("GodWishing/GodWishingModule", "a wish")]
    static void Wish(ClientHost host)
    {
        Wishes(host);
        host.Tap("Modules/MoreActivity/GodWishing/MainView/Find");
        host.Run(1);
    }

    [Sample("GodWishing/GodWishingModule", "recharges")]
    static void Paid(ClientHost host) => Tab(host, "Paid");

    [Sample("GodWishing/GodWishingModule", "exchange")]
    static void Exchange(ClientHost host)
    {
        host.Enter();
        // The goods are given before the shrine opens, so the exchange tab is drawn with them
        // already in hand.
        host.Do(static player => player.Add("6,12138,3|6,12139,35"));
        Tab(host, "Exchange");
    }

    [Sample("GodWishing/GodWishingDiscountPopup")]
    static void Cards(ClientHost host)
    {
        Wishes(host);
        host.Tap("Modules/MoreActivity/GodWishing/MainView/Discount");
        host.Run(0.5f);
    }

    [Sample("GodWishing/GodWishingDiscountUsePopup")]
    static void Card(ClientHost host)
    {
        Cards(host);
        host.Tap("GodWishingDiscountPopup(Clone)/Center/Card1/Item");
        host.Run(0.5f);
    }

    static void Tab(ClientHost host, string tab)
    {
        Wishes(host);
        // The tab argument is the toggle's own name in the path, so "Paid" taps Toggles/Paid and
        // must match it exactly.
        host.Tap($"Modules/MoreActivity/GodWishing/Toggles/{tab}");
        host.Run(1);
    }
}
