namespace Sixfold.LocalServer.Features;

/// <summary>Boxes of three kinds, from gold to copper. One of each is opened for nothing now and then.</summary>
static class LuckyBoxes
{
    const int Event = 31;

    const int BeforeGold = 70004;
    const int Day = 86_400;

    /// <summary>Days from one free opening to the next, by kind.</summary>
    static readonly int[] pauses = [7, 3, 1];

    public sealed class State
    {
        /// <summary>When the next of each kind is free; none before the player has first looked.</summary>
        public int[] Next = [];
    }

    [Answers(22, 8)]
    static object List(Player player) => new
    {
        list = Next(player).Select((next, place) => new { ctid = place + 1, ctime = player.World.Until(next, pauses[place] * Day), bkey = 0, bbox = 0 }),
        dis = "",
        time_str = "",
    };

    [Unclaimed(Event)]
    static IEnumerable<string> Free(Player player, EventRun run) => Next(player).Where((next, place) => player.World.Until(next, pauses[place] * Day) == 0).Select(static _ => "");

    /// <returns>The box, which costs nothing this time.</returns>
    public static XmlItemDirect TakeFree(Player player, int kind)
    {
        var next = Next(player);
        if (kind < 1 || kind > next.Length || player.World.Until(next[kind - 1], pauses[kind - 1] * Day) > 0)
            throw new Refusal("现在没有免费次数");
        next[kind - 1] = player.World.Now + pauses[kind - 1] * Day;
        Deeds.Count(player, "boxes", 1);
        return player.World.Tables.Get<XmlItemDirect>(BeforeGold - kind);
    }

    /// <summary>Copper is free at once, the others after their first pause.</summary>
    static int[] Next(Player player)
    {
        var state = player.Part<State>();
        if (state.Next.Length == 0)
            state.Next = Array.ConvertAll(pauses, pause => player.World.Now + (pause > 1 ? pause * Day : 0));
        return state.Next;
    }
}
