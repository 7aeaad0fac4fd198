namespace Sixfold.LocalServer.Features;

/// <summary>The arena's order of ranks, from the first on: everybody in town stands somewhere, and whoever beats somebody better takes his place.</summary>
static class Ladder
{
    public sealed class State
    {
        /// <summary>Ids by rank.</summary>
        public List<int> Order = [];
    }

    /// <summary>People are ranked by their strength at first; players who come later begin at the end.</summary>
    static List<int> Of(World world)
    {
        var order = world.Part<State>().Order;
        var known = order.ToHashSet();
        if (world.People.Count > 0 && world.People.All(person => known.Contains(person.Id)))
            return order;
        order.RemoveAll(id => Town.Find(world, id) is null);
        foreach (var person in world.People.Where(person => !known.Contains(person.Id)).Select(person => Citizen.Of(person, world)).OrderByDescending(static person => person.Power))
        {
            var place = order.FindIndex(id => Town.Find(world, id)!.Power < person.Power);
            order.Insert(place < 0 ? order.Count : place, person.Id);
        }

        return order;
    }

    public static int Length(World world) => Of(world).Count;

    /// <summary>From 1 on. A player who asks for the first time gets the last one.</summary>
    public static int RankOf(Player player)
    {
        var order = Of(player.World);
        if (!order.Contains(player.Id))
            order.Add(player.Id);
        return order.IndexOf(player.Id) + 1;
    }

    /// <summary>0 for somebody who has never fought here.</summary>
    public static int RankOf(World world, int id) => Of(world).IndexOf(id) + 1;

    /// <summary>Who stands between two ranks, both included.</summary>
    public static IEnumerable<Citizen> Between(World world, int first, int last)
    {
        var order = Of(world);
        for (var rank = Math.Max(first, 1); rank <= Math.Min(last, order.Count); rank++)
            if (Town.Find(world, order[rank - 1]) is { } citizen)
                yield return citizen;
    }

    /// <summary>The winner takes the loser's place, if that is better than his own, and leaves him his own.</summary>
    public static void Take(World world, int winner, int loser)
    {
        var order = Of(world);
        var (from, to) = (order.IndexOf(winner), order.IndexOf(loser));
        if (to >= 0 && to < from)
            (order[from], order[to]) = (loser, winner);
    }
}
