namespace Sixfold.LocalServer.Features;

/// <summary>Who comes back after hours gets what another self has earned meanwhile: once a day, for a while but not beyond midnight, and three times as much after a payment.</summary>
static class OtherSelves
{
    const int Lasts = 2 * 3600;

    public sealed class State : DailyState
    {
        /// <summary>Today.</summary>
        public int Until;
        public bool IsTaken;

        protected override void BeginDay() => (Until, IsTaken) = (0, false);
    }

    [Answers(23, 5)]
    static object Show(Player player)
    {
        var left = Left(player);
        var (row, isTaken) = (Row(player), player.Part<State>().IsTaken);
        return new { listvo = new[] { left > 0 && !isTaken ? row.id : 0, 0, left, isTaken ? 0 : 1, isTaken || HasPaid(player) ? 0 : 1 } };
    }

    [Answers(23, 6)]
    static void Take(Player player)
    {
        var state = player.Part<State>();
        if (state.IsTaken || Left(player) == 0)
            throw new Refusal("奖励已经不在了");
        state.IsTaken = true;
        player.Add(HasPaid(player) ? Row(player).more_reward : Row(player).reward);
    }

    static int Left(Player player)
    {
        var state = player.Part<State>();
        if (state.Until == 0 && Absence.HasReturned(player))
            state.Until = player.World.Now + Math.Min(Lasts, player.World.UntilEndOf(player.World.Today));
        return player.World.Until(state.Until, Lasts);
    }

    static bool HasPaid(Player player) => Ledger.On(player, player.World.Today).Payments.Count > 0;

    static XmlOfflineReward Row(Player player) => player.World.Tables.All<XmlOfflineReward>().Last(row => row.id <= player.User.level / 10 + 1);
}
