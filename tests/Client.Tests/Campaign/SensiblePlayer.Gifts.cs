using Sixfold.LocalServer;

namespace Sixfold.Tests;

// What lies ready for whoever looks.
sealed partial class SensiblePlayer
{
    const int TaskLists = 3;
    const int HalfPrice = 4;

    /// <summary>One of four good heroes comes to whoever opens it.</summary>
    const int Invitation = 12304;

    /// <summary>Letters, the reward center, a meal, a surprise, and what another self has earned.</summary>
    void TakeWhatIsThere()
    {
        foreach (var (module, command) in ((int, int)[])[(12, 2), (10, 3), (24, 2), (23, 4), (23, 6)])
            Do(module, command);
    }

    /// <summary>Whatever he has found, as far as he has the keys. Buns are kept until he is hungry.</summary>
    void OpenBags()
    {
        foreach (var etid in Look(player => player.Things.Directs.Where(stack => stack.item_id != Bun && player.World.Tables.Get<XmlItemDirect>(stack.item_id).minor_type == 1).Select(static stack => stack.etid).ToArray()))
            while (Do(3, 13, new { etid }))
            {
            }
    }

    /// <summary>What the day's deeds have earned.</summary>
    void EndDay()
    {
        foreach (var task in Ready(client.Ask(32, 1)["list_task"]))
            Do(32, 2, new { task_id = task });
        foreach (var chest in Ready(client.Ask(32, 1)["list_score"]))
            Do(32, 3, new { score_id = chest });
        foreach (var goal in Ready(client.Ask(32, 5)["list_task"]))
            while (Do(32, 6, new { id = goal }))
            {
            }

        TakeFromCarnival();
    }

    static int[] Ready(object? rows) => [.. ((object?[])rows!).Cast<ASObject>().Where(static row => row.Int("finish") == 1).Select(static row => row.Int("id"))];

    void TakeFromCarnival()
    {
        foreach (var waiting in ((object?[])client.Ask(32, 9)["info"]!).Cast<ASObject>())
            for (var type = 1; type <= TaskLists; type++)
                foreach (var id in Ready(client.Ask(32, 7, new { type, day = waiting.Int("day") })["info"]))
                    Do(32, 8, new { id, type });
        Do(32, 8, new { id = day, type = HalfPrice });
        if (Look(static player => player.Things.Directs.Find(static stack => stack.item_id == Invitation)) is { } invitation)
            Do(3, 13, new { invitation.etid });
    }
}
