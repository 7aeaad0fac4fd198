/*
 * Shows the carnival and the festival, each with its tabs. Carnival and Festival bring the player
 * into the module, and Tab runs one of them before it taps a tab by its path. Prize and NextSeason
 * add a step of their own after or before that path.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The carnival and the festival, a few days after they have begun.</summary>
static class Feasts
{
    [Sample("SevenDay/SevenDayModule", "gifts")]
    static void Carnival(ClientHost host)
    {
        host.Enter();
        // The player enters before the clock moves, so three days pass while he is in the game.
        // The second that follows lets the client run on the new day before the module opens.
        host.Clock.Advance(TimeSpan.FromDays(3));
        host.Run(1);
        host.OpenModule(ModuleName.SevenDay);
        host.Run(1.5f);
    }

    [Sample("SevenDay/SevenDayModule", "tasks")]
    static void Tasks(ClientHost host) => Tab(host, Carnival, "SevenDay", "TabDay2");

    [Sample("SevenDay/SevenDayModule", "half price")]
    static void Sale(ClientHost host) => Tab(host, Carnival, "SevenDay", "TabHalf");

    [Sample("SevenDay/SevenDayModule", "the last day")]
    static void Prize(ClientHost host)
    {
        Carnival(host);
        host.Tap("Modules/SevenDay/DayCanvas/Help");
        host.Run(0.5f);
    }

    [Sample("FestivalActivity/FestivalActivityModule", "gifts")]
    static void Festival(ClientHost host)
    {
        host.Enter();
        // The goods are given before the module opens, so they are there for its first view.
        host.Do(static player => player.Add("6,12501,33|6,12502,33|6,12503,33"));
        host.OpenModule(ModuleName.FestivalActivity);
        host.Run(1.5f);
    }

    [Sample("FestivalActivity/FestivalActivityModule", "shop")]
    static void Shop(ClientHost host) => Tab(host, Festival, "FestivalActivity", "TabDay2");

    [Sample("FestivalActivity/FestivalActivityModule", "half price")]
    static void FestivalSale(ClientHost host) => Tab(host, Festival, "FestivalActivity", "TabHalf");

    [Sample("FestivalActivity/FestivalActivityModule", "the next season")]
    static void NextSeason(ClientHost host)
    {
        // Here the clock moves before Shop enters, unlike in Carnival, so the player comes in when
        // the fourteen days are already over.
        host.Clock.Advance(TimeSpan.FromDays(14));
        Shop(host);
    }

    static void Tab(ClientHost host, Action<ClientHost> open, string module, string tab)
    {
        open(host);
        host.Tap($"Modules/{module}/Tab/{tab}");
        host.Run(1);
    }
}
