/*
 * Opens the pages of events, most of which are reached through one hub module. Show chooses the
 * page by writing its module name and id into the hub's model and then opens the hub; Open first
 * lets the event begin on the server. Samples that need more, such as a recharge or a later hour,
 * change the server's player or the clock before the page opens. Hub and CodeWindow need no event
 * id and open their modules directly.
 */
using Sixfold.LocalServer.Features;

namespace Sixfold.Workbench.Samples;

/// <summary>The hub of events with its pages.</summary>
static class Events
{
    [Sample("MoreActivity/MoreActivityModule", "today")]
    static void Hub(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }

    [Sample("WelfareActivity/WelfareActivityModule", "the tower")]
    static void Doubling(ClientHost host) => Open(host, 14);

    [Sample("CommonActivity/CommonActivityModule")]
    static void Goals(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            // Calls the event here and not through Open, so that the count of 27 is added after
            // the event has begun and before its page is shown.
            Calendar.Call(player.World, 26);
            Deeds.Count(player, "campaign", 27);
        });
        Show(host, 26);
    }

    [Sample("WelfareGift/WelfareGiftModule")]
    static void Packs(ClientHost host) => Open(host, 6301);

    [Sample("ShareBliss/ShareBlissModule")]
    static void Bliss(ClientHost host)
    {
        // No event is called here, so the button for 25 has to be among those that EventButtons
        // makes once the two days have passed.
        host.Clock.Advance(TimeSpan.FromDays(2));
        Show(host, 25);
    }

    [Sample("EatFruit/EatFruitModule", "between the meals")]
    static void Waiting(ClientHost host) => Show(host, 1);

    [Sample("EatFruit/EatFruitModule", "served")]
    static void Served(ClientHost host)
    {
        host.Clock.Advance(TimeSpan.FromHours(8));
        Show(host, 1);
    }

    [Sample("GiftCode/GiftCodeModule")]
    static void Codes(ClientHost host) => Show(host, 7);

    [Sample("ActiveNum/ActiveNumModule")]
    static void CodeWindow(ClientHost host)
    {
        host.Enter();
        host.OpenModule(ModuleName.ActiveNum);
        host.Run(1);
    }

    [Sample("OptionalGift/OptionalGiftModule")]
    static void Choices(ClientHost host)
    {
        host.Enter();
        // The recharge is booked before Open calls event 5501, so the page already finds it.
        host.Do(static player => Ledger.Recharge(player, 1500));
        Open(host, 5501);
    }

    [Sample("OptionalGift/OptionalGiftBatchSelectPopup")]
    static void Several(ClientHost host)
    {
        Choices(host);
        host.Tap("Modules/MoreActivity/OptionalGift/ScrollView/ListContent/OptionalGiftItemRender(Clone)/Get");
        host.Run(0.5f);
    }

    [Sample("DayRedPacket/DayRedPacketModule")]
    static void Packets(ClientHost host)
    {
        host.Enter();
        host.Do(static player =>
        {
            Calendar.Call(player.World, 5309);
            // Writes the spending of today and the two days before as 0, 333 and 666. The clock
            // then moves on by two days, so these days lie two, three and four days back when the
            // page opens.
            foreach (var back in new[] { 0, 1, 2 })
                player.Part<Ledger.State>().Days[player.World.Today.AddDays(back)] = new Ledger.Page { Spent = 333 * back };
        });
        host.Clock.Advance(TimeSpan.FromDays(2));
        Show(host, 5309);
    }

    [Sample("ItemChange/ItemChangeModule")]
    static void Exchanges(ClientHost host) => Open(host, 5401);

    [Sample("ServerSprint/ServerSprintModule")]
    static void Sprint(ClientHost host)
    {
        host.Clock.Advance(TimeSpan.FromHours(10));
        Open(host, 5901);
    }

    [Sample("Wishing/WishingModule")]
    static void Wealth(ClientHost host) => Open(host, 9);

    [Sample("Wishing/WishingModule", "an offering")]
    static void Offering(ClientHost host)
    {
        Wealth(host);
        host.Tap("Modules/MoreActivity/Wishing/ButtonWish");
        host.Run(0.5f);
    }

    [Sample("Wishing/WishingModule", "after a recharge")]
    static void LaterWealth(ClientHost host) => Open(host, 6201);

    /// <summary>Lets an event begin today and opens its page.</summary>
    internal static void Open(ClientHost host, int id)
    {
        // Enter runs here because Do needs the player, and again in Show, so it has to bear being
        // called more than once on the same host.
        host.Enter();
        host.Do(player => Calendar.Call(player.World, id));
        Show(host, id);
    }

    /// <summary>Opens the page of one that runs.</summary>
    internal static void Show(ClientHost host, int id)
    {
        host.Enter();
        // Both defaults must be set before the hub opens, because they decide which page it starts
        // on. The module name is taken from the button with the same id; if there is none, Find
        // gives null and the next line throws.
        var model = ModelManager.GetModel<MoreActivityModel>();
        (model.defaultModule, model.defaultId) = (EventButtons.Make().Find(button => button.id == id)!.moduleName, id);
        host.OpenModule(ModuleName.MoreActivity);
        host.Run(1);
    }
}
