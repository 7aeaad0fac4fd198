namespace Sixfold.LocalServer.Features;

/// <summary>On Saturday evening everybody who took part hears how far he came.</summary>
static class ContestRewards
{
    [At("Sat 23:00")]
    static void Pay(World world)
    {
        var bracket = SaturdayContest.Of(world).Bracket;
        foreach (var player in world.Players)
            if (bracket.WinsOf(player.Id) is >= 0 and var wins)
                Mailbox.Post(player, new Letter
                {
                    Kind = Letter.FromTown,
                    Sender = "比武大会",
                    Title = "战绩",
                    Text = wins == bracket.Rounds.Count ? "恭喜你夺得本届冠军！" : wins > 0 ? $"你在本届赢了{wins}场，最后止步于{ContestRound.Row(world, wins).duel_round}。" : "你在本届首战失利，下周再来！",
                    Reward = RewardOf(world, wins),
                });
    }

    /// <summary>That of the last round he has won; each match in the groups brings its own.</summary>
    static string RewardOf(World world, int wins) =>
        wins == 0 ? "" : ContestRound.IsSeen(wins - 1) ? ContestRound.Row(world, wins - 1).duel_reward : string.Join('|', Enumerable.Repeat(ContestRound.Row(world, 0).duel_reward, wins));
}
