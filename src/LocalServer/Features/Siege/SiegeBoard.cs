/*
 * Reports a siege match as it unfolds: the latest duels in words, the player's own guild, and a
 * table of the guilds in it. Show finds the match for the day, takes the duels that are past by
 * now, and has Count turn them into one Camp for each guild. Describe and Tell put the results
 * into the client's form. Nothing is stored here, so each call counts afresh.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What goes on where guilds are fighting, as far as everybody has seen it.</summary>
[Needs(ModuleName.GroupWar)]
static class SiegeBoard
{
    const int Lines = 10;

    /// <summary>Of <see cref="SiegeWarrior"/>s who fight for the same guild.</summary>
    sealed record Camp(int Guild, int Came, int Standing, int Won, SiegeWarrior? Best);

    /// <param name="place">Which of the palace's matches.</param>
    [Answers(40, 21)]
    static object Show(Player player, int day, int cityid = 0, int place = 0, string ak_unique = "", string df_unique = "")
    {
        var (world, state) = (player.World, Siege.Now(player.World));
        // Towns need the city and both guilds, strongholds the city, the palace the place. Other
        // days take the first match, and a day without matches gives null.
        var match = day switch
        {
            Siege.TownsDay => SiegeFights.Find(world, cityid, ak_unique, df_unique),
            Siege.StrongholdsDay => Siege.MatchesOf(world, day).FirstOrDefault(match => match.City == cityid),
            Siege.PalaceDay => Siege.MatchesOf(world, day).FirstOrDefault(match => match.Place == place),
            _ => Siege.MatchesOf(world, day).FirstOrDefault(),
        };
        if (match is null || Siege.Evening(world, day) is not { } evening)
            return new { reportDataVO = new[] { "战鼓还没有敲响。" }, selfDataVO = Describe(player, state, null, 0), topDataVO = Array.Empty<GroupWarMessageRankValue>() };
        // SiegeCourse decides a whole match in one go, so match.Duels may hold what is still to
        // come. Counting from anything but the past duels would give the outcome away.
        var past = match.Past(world.Now).ToList();
        var camps = match.Guilds.ConvertAll(guild => Count(evening, past, guild));
        // Of two guilds the first one stands on the left.
        if (match.Place == 0)
            camps = [.. camps.OrderByDescending(static camp => camp.Won).ThenByDescending(static camp => camp.Standing)];
        // Must follow the sorting, because own + 1 is the rank that the player sees. A guild that
        // isn't in the match gives -1, hence rank 0 and no camp.
        var own = camps.FindIndex(camp => camp.Guild == player.User.family_id);
        return new
        {
            reportDataVO = past.Count == 0 ? ["双方已经列阵。"] : past.AsEnumerable().Reverse().Take(Lines).Select(duel => Tell(world, state, evening, duel)),
            selfDataVO = Describe(player, state, own < 0 ? null : camps[own], own + 1),
            topDataVO = camps.Select(camp =>
            {
                var look = SiegeLook.Of(world, state, camp.Guild);
                return new GroupWarMessageRankValue
                {
                    family_name = look.family_name,
                    platformid = look.platformid,
                    score = camp.Won * evening.Points,
                    cur_num = camp.Standing,
                    max_num = camp.Came,
                    kill_num = camp.Won,
                    nickname = camp.Best?.Name ?? "",
                };
            }),
        };
    }

    /// <summary>
    /// Works from the duels passed in, not from the final result. If ten came for the guild and
    /// three past duels were lost by its warriors, seven are standing.
    /// </summary>
    static Camp Count(SiegeEvening evening, List<SiegeDuel> past, int guild)
    {
        var came = evening.Warriors.Count(warrior => warrior.Guild == guild);
        var won = past.Select(duel => evening.WarriorOf(duel.Winner)).Where(winner => winner.Guild == guild).ToList();
        // Best is whoever won most of these duels. In a tie it is the one whose first win came
        // earlier, and without a win it is null.
        return new Camp(guild, came, came - past.Count(duel => evening.WarriorOf(duel.Loser).Guild == guild), won.Count, won.GroupBy(static winner => winner).MaxBy(static wins => wins.Count())?.Key);
    }

    /// <summary>The player's own guild, also where it doesn't fight.</summary>
    static GroupWarMessageSelfValue Describe(Player player, Siege.State state, Camp? camp, int place)
    {
        var look = SiegeLook.Of(player.World, state, player.User.family_id);
        return new GroupWarMessageSelfValue
        {
            name = look.family_name,
            platformid = look.platformid,
            max_num = camp?.Came ?? 0,
            cur_num = camp?.Standing ?? 0,
            kill_num = camp?.Won ?? 0,
            order_num = place,
            nickname = camp?.Best?.Name ?? "",
        };
    }

    static string Tell(World world, Siege.State state, SiegeEvening evening, SiegeDuel duel)
    {
        var (winner, loser) = (evening.WarriorOf(duel.Winner), evening.WarriorOf(duel.Loser));
        // Named after the guild he belongs to, which may differ from the one he fights for.
        string Name(SiegeWarrior warrior) => Citizen.Word(SiegeLook.Of(world, state, warrior.Own).family_name, warrior.Name);
        // Streak counts the winner's victories in this match, this one included. The loser's
        // Standing was taken before he dropped out, so 1 means the last of his guild. That line
        // comes only with a first victory: a third one over a last warrior is told as a streak.
        return duel.Streak switch
        {
            1 when duel.Loser.Standing == 1 => $"{Name(winner)}送走了{Name(loser)}，对面的旗倒了",
            1 => $"{Name(winner)}胜了{Name(loser)}",
            2 => $"{Name(winner)}再胜{Name(loser)}",
            _ => $"{Name(winner)}{duel.Streak}连胜，{Name(loser)}退场",
        };
    }
}
