/*
 * Takes stakes on the matches of the bracket's next round and settles them once it is fought.
 * Cheer checks the request against the bracket, takes the silver and adds a bet to a list that the
 * whole world shares. Settle has to run after the round has joined the bracket and before the next
 * bets, since it reads the last round and empties the list. With the list empty, HasCheered lets
 * everybody cheer again.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Silver that players stake on who will win. Each may cheer once a round; gold waits in the reward center for whoever was right.</summary>
[Needs(ModuleName.MatchMagical)]
static class Cheers
{
    public sealed class State
    {
        /// <summary>On the round that comes next.</summary>
        public List<Bet> Bets = [];
    }

    public sealed class Bet
    {
        public int Player;

        /// <summary>In its round, from 0.</summary>
        public int Match;
        public bool IsOnFirst;
        /// <summary>
        /// What a right guess brings, not what was staked. It is fixed when the bet is made.
        /// </summary>
        public int Gold;
    }

    public static bool HasCheered(Player player) => player.World.Part<State>().Bets.Exists(bet => bet.Player == player.Id);

    [Answers(21, 5)]
    static void Cheer(Player player, int round_id, int id, int ctype, int win)
    {
        var (world, bracket) = (player.World, SaturdayContest.Of(player.World).Bracket);
        // The number of rounds fought is also the index of the next one: after two rounds, index
        // 2.
        var round = bracket.Rounds.Count;
        // The round must be the next one, so a request from an older screen is refused unless both
        // rounds share a number, as the two group rounds do. Matches count from 1 here and from 0
        // in the bet.
        if (bracket.IsOver || ContestRound.Number(round) != round_id || id < 1 || id > bracket.NextMatches().Count() || win is not (MagicBattleInfo.LeftWins or MagicBattleInfo.RightWins))
            throw new Refusal("这场比赛已经不能助威了");
        if (HasCheered(player))
            throw new Refusal("这一轮已经助威过了");
        var stake = ContestRound.Row(world, round).Bets.Find(stake => stake.bet_id == ctype) ?? throw new Refusal("没有这个助威档位");
        player.Pay(MajorType.Silver, stake.num);
        world.Part<State>().Bets.Add(new Bet { Player = player.Id, Match = id - 1, IsOnFirst = win == MagicBattleInfo.LeftWins, Gold = stake.bonus });
    }

    /// <summary>The bracket's last round has just been fought.</summary>
    public static void Settle(World world, Knockout bracket)
    {
        var (bets, matches, name) = (world.Part<State>().Bets, bracket.Rounds[^1], ContestRound.Row(world, bracket.Rounds.Count - 1).duel_round);
        // A bet whose player or match can't be found is dropped without a word. The others are
        // right if the winner's id is that of the side they chose.
        foreach (var bet in bets)
            if (world.Find(bet.Player) is { } player && matches.ElementAtOrDefault(bet.Match) is { } match)
                Tell(player, bet, name, Town.Find(world, bet.IsOnFirst ? match.First : match.Second)?.Name ?? "", match.Winner == (bet.IsOnFirst ? match.First : match.Second));
        bets.Clear();
    }

    static void Tell(Player player, Bet bet, string round, string name, bool isWon)
    {
        // Gold goes to the reward center to be collected; whoever was wrong just gets a letter.
        if (isWon)
            RewardCenter.Give(player, "比武助威", $"你助威的{name}在{round}中获胜，这是你的分红。", $"{ResourceType.ResourceBid},{MajorType.Gold},{bet.Gold}");
        else
            Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "比武大会", Title = "助威", Text = $"你助威的{name}在{round}中落败。下一轮再来！" });
    }
}
