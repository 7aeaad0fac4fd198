namespace Sixfold.LocalServer.Features;

/// <summary>How far a player has claimed the ladders of events. Each run of an event begins anew.</summary>
sealed class LadderProgress
{
    public SortedDictionary<int, Run> Runs = [];

    public sealed class Run
    {
        public DateOnly Begin;

        /// <summary>By need, how often.</summary>
        public SortedDictionary<int, int> Taken = [];

        /// <summary>Battle power at the beginning.</summary>
        public long Power;
    }

    public static Run Of(Player player, int id, DateOnly begin)
    {
        var runs = player.Part<LadderProgress>().Runs;
        if (!runs.TryGetValue(id, out var run) || run.Begin != begin)
            runs[id] = run = new Run { Begin = begin, Power = Power.AtItsBest(player) };
        return run;
    }
}
