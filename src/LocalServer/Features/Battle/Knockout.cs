namespace Sixfold.LocalServer.Features;

/// <summary>A bracket: neighbours meet, and who wins goes on, until one is left. Part of a contest's state.</summary>
public sealed class Knockout
{
    /// <summary>In the order of their places, as many as a power of two.</summary>
    public List<Contestant> Field = [];
    public List<List<Match>> Rounds = [];

    public sealed class Match
    {
        public int First;
        public int Second;
        public List<Game> Games = [];

        public int Winner => Games.Count(static game => game.IsWon) * 2 > Games.Count ? First : Second;

        public int WinsOf(int id) => Games.Count(game => game.IsWon == (id == First));
    }

    public sealed class Game
    {
        public string Key = "";

        /// <summary>By the first one.</summary>
        public bool IsWon;
    }

    public bool IsOver => Rounds.Count > 0 && Rounds[^1].Count == 1;

    /// <summary>0 until it is over.</summary>
    public int Champion => IsOver ? Rounds[^1][0].Winner : 0;

    /// <summary>Who is still in it, by place.</summary>
    public IEnumerable<int> Left => Rounds.Count == 0 ? Field.Select(static one => one.Id) : Rounds[^1].Select(static match => match.Winner);

    /// <summary>How many matches somebody has won; -1 for who never was in it.</summary>
    public int WinsOf(int id) => Field.Exists(one => one.Id == id) ? Rounds.Count(round => round.Exists(match => match.Winner == id)) : -1;

    public Contestant Find(int id) => Field.Find(one => one.Id == id) ?? new Contestant { Id = id };

    /// <summary>The first meets the last, and the two first ones only each other's match in the final.</summary>
    /// <param name="order">From the first on. Who is too many for a power of two stays out.</param>
    public static Knockout Of(IReadOnlyList<Contestant> order)
    {
        if (order.Count == 0)
            return new Knockout();
        List<int> places = [0];
        while (places.Count * 2 <= order.Count)
            places = [.. places.SelectMany(place => new[] { place, places.Count * 2 - 1 - place })];
        return new Knockout { Field = [.. places.Select(place => order[place])] };
    }

    /// <summary>Who meets whom next; none when it is over.</summary>
    public IEnumerable<(int First, int Second)> NextMatches() => IsOver ? [] : Left.Chunk(2).Select(static pair => (pair[0], pair[1]));

    /// <param name="wins">Games that decide a match.</param>
    /// <param name="powerOf">How strong a player is now.</param>
    /// <param name="shelf">Where the records of players lie, of which there are that many at most.</param>
    public void PlayRound(World world, int wins, Func<Player, long> powerOf, string shelf, int most)
    {
        var matches = NextMatches().ToList();
        if (matches.Count == 0)
            return;
        foreach (var contestant in matches.SelectMany(static match => new[] { match.First, match.Second }).Select(Find))
            if (world.Find(contestant.Id) is { } player)
                contestant.Power = Math.Max(powerOf(player), 1);
        Rounds.Add([.. matches.Select(match => Play(world, match.First, match.Second, wins, shelf, most))]);
    }

    Match Play(World world, int first, int second, int wins, string shelf, int most)
    {
        var match = new Match { First = first, Second = second };
        while (match.WinsOf(first) < wins && match.WinsOf(second) < wins)
        {
            var (key, isWon) = Bouts.Play(world, Find(first), Find(second), shelf, most);
            match.Games.Add(new Game { Key = key, IsWon = isWon });
        }

        return match;
    }
}
