namespace Sixfold.LocalServer.Features;

/// <summary>Payments that bring something more, each offered for a while and once, from some level on.</summary>
static class LimitedOffers
{
    const int SecondsAnHour = 3600;

    /// <summary>Seconds that a payment may be on its way. Whoever has paid for an offer gets it, also when that has ended meanwhile.</summary>
    const int Late = 300;

    public sealed class State
    {
        /// <summary>When the player first saw each offer.</summary>
        public SortedDictionary<int, int> Begun = [];
        public SortedSet<int> Taken = [];
    }

    [Answers(25, 23)]
    static object List(Player player)
    {
        var begun = player.Part<State>().Begun;
        foreach (var row in player.World.Tables.All<XmlLimitCharge>().Where(row => player.User.level >= Level(row)))
            begun.TryAdd(row.id, player.World.Now);
        var offers = Open(player).Select(row => new { row.id, cimte = Left(player, row) }).ToArray();
        return new { status = offers.Length > 0 ? 1 : 0, listvo = offers };
    }

    /// <summary>What a payment brings for the offer that it names.</summary>
    public static IEnumerable<string> Take(Player player, int id, int price)
    {
        if (Open(player, Late).FirstOrDefault(row => row.id == id) is not { } offer || offer.charge_num != price)
            return [];
        player.Part<State>().Taken.Add(id);
        player.Add(offer.reward);
        return ["限时礼包"];
    }

    /// <summary>Of those that the player has seen.</summary>
    static IEnumerable<XmlLimitCharge> Open(Player player, int late = 0)
    {
        var state = player.Part<State>();
        return player.World.Tables.All<XmlLimitCharge>().Where(row => state.Begun.ContainsKey(row.id) && !state.Taken.Contains(row.id) && Left(player, row, late) > 0);
    }

    static int Level(XmlLimitCharge row) => int.TryParse(row.limit_type, out var level) ? level : 0;

    static int Left(Player player, XmlLimitCharge row, int late = 0)
    {
        var length = row.time * SecondsAnHour + late;
        // Its beginning lies ahead when this machine's clock was ahead once.
        return Math.Clamp(player.Part<State>().Begun[row.id] - player.World.Now + length, 0, length);
    }
}
