/*
 * Answers what the contest's screen asks and takes sign-ups, the one thing it changes in the
 * contest itself. What it shows comes from SaturdayContest: the champion, the list of those signed
 * up and the bracket. The bracket keeps just ids, and Town.Find turns them into names, heroes and
 * guilds at each request, so these are as they are now. Rounds go by their index in the bracket
 * until ContestRound turns it into the number that clients know.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What players see of the contest, and how they take part.</summary>
[Needs(ModuleName.MatchMagical)]
static class ContestScreen
{
    const int NotFought = MagicBattleInfo.NotFought;

    static bool IsSaturday(World world) => world.Today.DayOfWeek == DayOfWeek.Saturday;

    /// <summary>
    /// On Saturday the latest final is compared with the latest midnight. At noon, before the
    /// final, the latest one is a week old and so the earlier of the two; once today's is over, it
    /// is the later.
    /// </summary>
    [Offers(ModuleName.MatchMagical)]
    static string Offer(Player player) =>
        IsSaturday(player.World) ? player.World.Last(SaturdayContest.Final) > player.World.Last("0:00") ? "今日已决出冠军" : "今日开赛" : SaturdayContest.Of(player.World).SignedUp.Contains(player.Id) ? "已报名，周六开赛" : "周六开赛，报名中";

    [Answers(21, 1)]
    static object Show(Player player)
    {
        var (world, state) = (player.World, SaturdayContest.Of(player.World));
        // On Saturday a player who stands in the bracket counts as signed up until it is over,
        // even if the list no longer has him. WinsOf is below 0 for those who aren't in it.
        // Without a champion an empty object is sent instead of null.
        return new MatchMagicalVO
        {
            sign_status = state.SignedUp.Contains(player.Id) || (IsSaturday(world) && !state.Bracket.IsOver && state.Bracket.WinsOf(player.Id) >= 0) ? MatchMagicalVO.SignedUp
                : IsSaturday(world) ? MatchMagicalVO.SignUpClosed : MatchMagicalVO.SignUpOpen,
            worship = Bows.Describe(player),
            last_champ = Town.Find(world, state.Champion) is { } champion ? Describe(world, champion) : new MatchMagicalLastChamp(),
            wchamp = Bows.Offers,
            lefttime = world.Next(SaturdayContest.Begin) - world.Now,
        };
    }

    static MatchMagicalLastChamp Describe(World world, Citizen champion) => new()
    {
        nickname = champion.Name,
        cuid = champion.Id,
        hero_id = champion.Hero,
        family_name = champion.Guild,
        pattern = Guilds.Of(world, champion.Id)?.Banner ?? "",
    };

    [Answers(21, 2)]
    static void SignUp(Player player)
    {
        var state = SaturdayContest.Of(player.World);
        // Refused for the whole of Saturday, even after the final.
        if (IsSaturday(player.World))
            throw new Refusal("周六不能报名，周日起可以报下一届");
        if (state.SignedUp.Contains(player.Id))
            throw new Refusal("已报名");
        state.SignedUp.Add(player.Id);
    }

    /// <summary>Line-ups are always as they are now, and the screen opens by itself.</summary>
    [Answers(21, 3)]
    [Answers(21, 8)]
    static void Nothing(Player player) => SaturdayContest.Of(player.World);

    [Answers(21, 4)]
    static object Bracket(Player player)
    {
        var (world, bracket) = (player.World, SaturdayContest.Of(player.World).Bracket);
        // Rounds get their index before the filter drops those of the groups. The other way round,
        // the first one shown would be index 0 and carry the wrong number and stakes.
        var rounds = bracket.Rounds.Index().Where(static round => ContestRound.IsSeen(round.Index))
            .Select(round => Describe(world, round.Index, round.Item.Select((match, index) => Describe(world, index, match.First, match.Second, match))));
        // The next round has pairs but no results, so null stands for the match. It is added
        // without asking IsSeen, so a group round shows, too, while it is the next. One cheer
        // closes all its matches, as HasCheered looks at the round as a whole.
        if (!bracket.IsOver)
            rounds = rounds.Append(Describe(world, bracket.Rounds.Count, bracket.NextMatches().Select((match, index) => Describe(world, index, match.First, match.Second, null, !Cheers.HasCheered(player)))));
        // Once the bracket is over there is no round to wait for, and the time left is 0.
        return new { listvo = rounds, lefttime = bracket.IsOver ? 0 : world.Next(SaturdayContest.Rounds) - world.Now };
    }

    static MagicBattleReviseVO Describe(World world, int round, IEnumerable<MagicBattleInfo> matches) =>
        new() { round = ContestRound.Number(round), support = ContestRound.Row(world, round).Bets, battle_info = [.. matches] };

    /// <summary>
    /// Without a match nothing has been fought, and there is no winner and no key. The id is one
    /// above the index, and Cheers.Cheer takes that one off again. Somebody who isn't found keeps
    /// the id but has an empty name and hero 0. The key is that of the match's first game.
    /// </summary>
    static MagicBattleInfo Describe(World world, int index, int first, int second, Knockout.Match? match, bool canCheer = false)
    {
        var (left, right) = (Town.Find(world, first), Town.Find(world, second));
        return new MagicBattleInfo
        {
            ak = first, ak_name = left?.Name ?? "", ak_hero_id = left?.Hero ?? 0, ak_fn = left?.Guild ?? "",
            df = second, df_name = right?.Name ?? "", df_hero_id = right?.Hero ?? 0, df_fn = right?.Guild ?? "",
            id = index + 1,
            win = match is null ? NotFought : match.Winner == first ? MagicBattleInfo.LeftWins : MagicBattleInfo.RightWins,
            battle_key = match?.Games[0].Key ?? "",
            sup = canCheer ? 1 : 0,
        };
    }

    /// <summary>The last one first.</summary>
    [Answers(21, 6)]
    static object OwnMatches(Player player)
    {
        // All rounds are searched, those of the groups as well. Index comes before Reverse, so
        // each round keeps its own number: of five, index 4 comes first.
        var (world, bracket) = (player.World, SaturdayContest.Of(player.World).Bracket);
        return new
        {
            listvo = from round in bracket.Rounds.Index().Reverse()
                     from match in round.Item
                     where match.First == player.Id || match.Second == player.Id
                     let other = Town.Find(world, match.First == player.Id ? match.Second : match.First)
                     select new MatchMagicalMyGameVO
                     {
                         // The opponent, whichever side the player stood on; zeros and empty names
                         // where he can't be found.
                         hero_id = other?.Hero ?? 0, hf_user_id = other?.Id ?? 0, hf_level = other?.Level ?? 0, hf_nickname = other?.Name ?? "", hf_fname = other?.Guild ?? "",
                         round = ContestRound.Number(round.Index),
                         win = match.Winner == player.Id ? 1 : 0,
                         battle_key = match.Games[0].Key,
                     },
        };
    }
}
