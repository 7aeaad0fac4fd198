/*
 * Answers what clients ask about the siege's evenings: the preliminaries, the towns, the
 * strongholds and the palace, one request for each. Each answer calls Siege.Now before it reads
 * evenings or matches. A number sent by the client then chooses between an overview of cities and
 * guilds, the duels of this moment, and pages of duels already seen. Duels come from SiegeReports;
 * Describe, Bracket, Signed and GuardsOf build the rest from the week's state. Matches are decided
 * before they are shown, so results are held back by the clock.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>The six evenings: who fights for what, and how.</summary>
[Needs(ModuleName.GroupWar)]
static class SiegeFights
{
    static IEnumerable<int> Towns => Enumerable.Range(Siege.FirstTown, Siege.Towns);

    /// <summary>
    /// There are as many strongholds as towns, so Siege.Towns counts both. SiegeMuster relies on
    /// the pairing too: it finds a town's stronghold by adding Siege.Towns to the town's id.
    /// </summary>
    static IEnumerable<int> Strongholds => Enumerable.Range(Siege.FirstStronghold, Siege.Towns);

    /// <param name="type">1 the duels of this moment, from 2 on those of the day.</param>
    [Answers(40, 8)]
    static object Preliminary(Player player, int day, int type, int page, string nickname = "")
    {
        var (world, state) = (player.World, Siege.Now(player.World));
        // Any type above 4 searches by nickname. An empty nickname is contained in every name, so
        // it gives the same duels as type 2.
        if (type > 1)
            return SiegeReports.Page(player, day, type switch { 2 => SiegeReports.Whose.All, 3 => SiegeReports.Whose.Guild, 4 => SiegeReports.Whose.Player, _ => SiegeReports.Whose.Named }, page, nickname);
        var match = Siege.MatchesOf(world, day).FirstOrDefault();
        // Without a match, the wait runs to 20:00 of the day asked for, counted from state.Begins:
        // for day 2 that is (24 + 20) * 3600 = 158400 seconds after it. A day out of range is
        // clamped, and a time already past gives 0.
        var (duels, wait) = match?.At(world.Now) ?? ([], Math.Max(state.Begins + ((((Math.Clamp(day, 1, Siege.PalaceDay) - 1) * 24) + 20) * 60 * 60) - world.Now, 0));
        // Where there are duels there is a match and an evening too, which is why both may be
        // taken as not null. With no duels the lambda doesn't run at all. The finish is 1 only
        // when there is neither a duel to show nor one to wait for.
        return new
        {
            listvo = duels.Select(duel => SiegeReports.Describe(player, Siege.Evening(world, day)!, match!, duel)),
            ctime = wait,
            finish = duels.Count == 0 && wait == 0 ? 1 : 0,
        };
    }

    /// <summary>
    /// Numbers that the towns and the palace share; the preliminaries and the strongholds count
    /// differently. Whatever isn't listed, such as the palace's 32, searches by name.
    /// </summary>
    static SiegeReports.Whose WhoseOf(int round) => round switch { 1 => SiegeReports.Whose.All, 16 => SiegeReports.Whose.Guild, 8 => SiegeReports.Whose.Player, _ => SiegeReports.Whose.Named };

    /// <summary>
    /// Without a city, round 0 lists the towns and other rounds give pages of the day's duels, with
    /// ak_unique as the name to search for. With a city, ak_unique and df_unique are the ids of two
    /// guilds whose match is wanted; without the first only the bracket is sent.
    /// </summary>
    [Answers(40, 9)]
    static object OfTowns(Player player, int cityid, int round, int page, string ak_unique = "", string df_unique = "")
    {
        var world = player.World;
        Siege.Now(world);
        if (cityid == 0)
            return round == 0 ? new { citylist = Describe(world, Towns) } : SiegeReports.Page(player, Siege.TownsDay, WhoseOf(round), page, ak_unique);
        // Here the client gets a list with one bracket in it, while OfPalace sends the bracket
        // itself.
        var battlelist = new[] { Bracket(world, cityid) };
        if (ak_unique.Length == 0)
            return new { battlelist };
        // When no match has both guilds, Find gives null and Present answers with its closing
        // report.
        var fight = SiegeReports.Present(player, Siege.TownsDay, Find(world, cityid, ak_unique, df_unique));
        return new { battlelist, fight.listvo, fight.ctime };
    }

    /// <summary>Two guilds' match for a town; they meet only once.</summary>
    public static SiegeMatch? Find(World world, int city, string first, string second) => Siege.MatchesOf(world, Siege.TownsDay)
        .FirstOrDefault(match => match.City == city && match.Guilds.Exists(guild => $"{guild}" == first) && match.Guilds.Exists(guild => $"{guild}" == second));

    [Answers(40, 10)]
    static object OfStrongholds(Player player, int cityid, int type, int page, string nickname = "")
    {
        var (world, state) = (player.World, Siege.Now(player.World));
        // These numbers are not those of Preliminary: 3 asks for the sign-up data here, and 5 for
        // the guild's duels.
        return type switch
        {
            0 => new { citylist = Describe(world, Strongholds), signdata = Signed(player, state, cityid), herovo = GuardsOf(world, cityid) },
            1 => SiegeReports.Present(player, Siege.StrongholdsDay, Siege.MatchesOf(world, Siege.StrongholdsDay).FirstOrDefault(match => match.City == cityid)),
            3 => new { signdata = Signed(player, state, cityid) },
            _ => SiegeReports.Page(player, Siege.StrongholdsDay, type switch { 2 => SiegeReports.Whose.All, 5 => SiegeReports.Whose.Guild, 4 => SiegeReports.Whose.Player, _ => SiegeReports.Whose.Named }, page, nickname),
        };
    }

    /// <summary>
    /// Round 0 is the overview, 1, 8, 16 and 32 are pages of past duels, and any other round shows
    /// the match whose Place is ctype: 1 or 2 for a semi-final, 3 for the final. The banquet's
    /// status goes with all three.
    /// </summary>
    [Answers(40, 12)]
    static object OfPalace(Player player, int round, int page, int ctype, string nickname = "")
    {
        var world = player.World;
        Siege.Now(world);
        var canget = SiegeBanquet.StatusOf(player);
        // The downtime runs to the final's Begins. Its first duel opens 45 seconds later, as
        // SiegeMatch leaves time to gather. Without a final it is 0.
        if (round == 0)
            return new
            {
                canget,
                citylist = Describe(world, [.. Towns, .. Strongholds, Siege.Palace]),
                battlelist = Bracket(world, Siege.Palace),
                downtime = Siege.MatchesOf(world, Siege.PalaceDay).FirstOrDefault(static match => match.Place == SiegeMatch.Final) is { } final ? Math.Max(final.Begins - world.Now, 0) : 0,
            };
        if (round is 1 or 8 or 16 or 32)
        {
            var records = SiegeReports.Page(player, Siege.PalaceDay, WhoseOf(round), page, nickname);
            return new { canget, records.listvo, records.pagecount };
        }

        var fight = SiegeReports.Present(player, Siege.PalaceDay, Siege.MatchesOf(world, Siege.PalaceDay).FirstOrDefault(match => match.Place == ctype));
        return new { canget, fight.listvo, fight.ctime };
    }

    /// <summary>
    /// For each city, who holds it now and how he looks. A city without a holder gets empty texts
    /// from SiegeLook.
    /// </summary>
    static IEnumerable<GroupWarBuildingInfoValue> Describe(World world, IEnumerable<int> cities) => cities.Select(city =>
    {
        var holder = Siege.HolderOf(world, city, world.Now);
        var look = SiegeLook.Of(world, world.Part<Siege.State>(), holder);
        var isFoughtFor = world.Part<Siege.Evenings>().All.Exists(evening => evening.Matches.Exists(match => match.City == city && world.Now >= match.Begins));
        // The flag is 2 as soon as somebody holds the city, even if it is being fought for; 1 when
        // nobody does but a match for it has begun on one of the evenings; otherwise 0.
        return new GroupWarBuildingInfoValue
        {
            cityid = city,
            flag = holder != 0 ? 2 : isFoughtFor ? 1 : 0,
            family_name = look.family_name,
            platformid = look.platformid,
            huid = look.huid,
            pattern = look.pattern,
        };
    });

    /// <summary>Who enters, who is in the final, and who has won.</summary>
    static List<GroupWarGroupInfoValue> Bracket(World world, int city)
    {
        var (now, day) = (world.Now, city == Siege.Palace ? Siege.PalaceDay : Siege.TownsDay);
        var matches = Siege.MatchesOf(world, day).Where(match => match.City == city).ToList();
        // Before the evening is gathered there are no brackets: the palace then shows those
        // LordsOf names, a town shows nobody. The same happens when the evening has no bracket for
        // this city.
        var entrants = Siege.Evening(world, day)?.Brackets.GetValueOrDefault(city) ?? (city == Siege.Palace ? SiegeCourse.LordsOf(world, now) : []);
        // A guild is listed once for each step it has reached: pos 4 as an entrant, 2 as winner of
        // a semi-final, 1 as winner of the final. The city's winner so stands here three times.
        List<GroupWarGroupInfoValue> places = [.. entrants.Select(guild => Enter(guild, 4, 0, matches.Find(match => match.IsSemiFinal && match.Guilds.Contains(guild))))];
        var final = matches.Find(static match => match.Place == SiegeMatch.Final);
        // Winner is known before the first duel is shown, so IsOver must be asked too, or the
        // bracket would tell the result early. The place says which semi-final was won, while the
        // match handed on is the final, the next one to watch.
        foreach (var semi in matches.Where(match => match.IsSemiFinal && match.IsOver(now) && match.Winner != 0))
            places.Add(Enter(semi.Winner, 2, semi.Place, final));
        if (final is { Winner: not 0 } && final.IsOver(now))
            places.Add(Enter(final.Winner, 1, 0, final));
        return places;

        // Builds one place of the bracket. The finish belongs to the match handed in: 2 when it is
        // over, 1 while a duel can still be seen, 0 before that, without a match, and during the
        // last duel once it is too late to join.
        GroupWarGroupInfoValue Enter(int guild, int pos, int place, SiegeMatch? match)
        {
            var look = SiegeLook.Of(world, world.Part<Siege.State>(), guild);
            return new GroupWarGroupInfoValue
            {
                platformid = look.platformid,
                unique = look.unique,
                family_name = look.family_name,
                huid = look.huid,
                pattern = look.pattern,
                // Those who come to the palace are shown at their towns.
                cityid = city == Siege.Palace && pos != 1 ? Towns.FirstOrDefault(town => Siege.HolderOf(world, town, now) == guild) : city,
                pos = pos,
                place = place,
                finish = match is null ? 0 : match.IsOver(now) ? 2 : match.CanBeWatched(now) ? 1 : 0,
            };
        }
    }

    /// <summary>Who wants a stronghold; without one, what the player's guild has chosen.</summary>
    static GroupWarSigndataValue Signed(Player player, Siege.State state, int city)
    {
        var world = player.World;
        // The guilds come in the order of their scores, so the index plus one is the place; a
        // guild that isn't among them gets 0.
        var order = SiegeScores.Of(world, world.Now).Guilds.ConvertAll(static guild => guild.Id);
        return new GroupWarSigndataValue
        {
            signf = SiegeSigning.StatusOf(world, state, player.User.family_id),
            signInfo = [.. from chosen in state.Strongholds
                           where city == 0 ? chosen.Key == player.User.family_id : chosen.Value == city
                           let look = SiegeLook.Of(world, state, chosen.Key)
                           let place = order.IndexOf(chosen.Key) + 1
                           orderby place
                           select new GroupWarSigninfoValue
                           {
                               platformid = look.platformid,
                               unique = look.unique,
                               family_name = look.family_name,
                               huid = look.huid,
                               pattern = look.pattern,
                               cityid = chosen.Value,
                               order_num = place,
                           }],
        };
    }

    /// <summary>Who will help in the palace; from 18:00 on those who have come there, whatever has changed in their guild since.</summary>
    static IEnumerable<GroupWarStrongholdHeroValue> GuardsOf(World world, int city)
    {
        var holder = city == 0 ? 0 : Siege.HolderOf(world, city, world.Now);
        if (holder == 0)
            return [];
        // SendHelp sets Guild to the lord's guild and keeps the helper's own in Home, so Home is
        // what finds them. Before the evening exists, the same HelpersOf that SendHelp uses gives
        // a preview.
        return Siege.Evening(world, Siege.PalaceDay) is { } evening
            ? evening.Warriors.Where(warrior => warrior.Home == holder).Select(static warrior => new GroupWarStrongholdHeroValue { name = warrior.Name, hero_id = warrior.Hero, level = warrior.Level })
            : SiegeMuster.HelpersOf(world, city, world.Now).Select(static citizen => new GroupWarStrongholdHeroValue { name = citizen.Name, hero_id = citizen.Hero, level = citizen.Level });
    }
}
