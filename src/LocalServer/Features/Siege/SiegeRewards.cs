/*
 * Pays out the siege in letters and hands out the badges that guilds wear. PayEvening runs through
 * an evening once it has been fought: a letter to each player who was enlisted, then the prizes of
 * the winning guilds, and after the palace the week's places. PayHolders is separate and pays for
 * what is held at the moment given. All letters go through Post and all badges through Give. Only
 * players get letters; townspeople fight and take places, but nothing is sent to them.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>What the siege brings, by letter: for each evening at 22:00, for what a guild holds at midnight, and for the week's places on Saturday.</summary>
static class SiegeRewards
{
    public const int PlacesOfPeople = 30;

    /// <summary>Rows of <see cref="XmlGvGPerson"/> are named after their last place, those of guilds from here on.</summary>
    const int FirstGuildRow = 100;

    public static void PayEvening(World world, Siege.State state, SiegeEvening evening, int moment)
    {
        // The old badges must go before the winners below get theirs, or the new ones would be
        // taken away again at once.
        if (evening.Day == Siege.TownsDay)
            TakeBadges(world, state);
        SiegeChat.Remember(world, evening);
        // Two rows for each kind of evening: who takes part, and who wins.
        var row = (Math.Max(evening.Day - Siege.Preliminaries, 0) * 2) + 1;
        // Evenings up to Siege.Preliminaries share rows 1 and 2; the first one after them has 3
        // and 4, the next 5 and 6.
        var (entry, victory) = (world.Tables.Get<XmlGvGBattle>(row), world.Tables.Get<XmlGvGBattle>(row + 1));
        foreach (var warrior in evening.Warriors)
            if (world.Find(warrior.Id) is { } player)
                Post(player, entry.info, Tell(world, evening, warrior), entry.battle_reward, moment);
        foreach (var guild in WinnersOf(evening))
        {
            // A row without a badge leaves the guild the one it wears.
            if (victory.zuhui.Length > 0)
                Give(world, state, guild, victory.zuhui);
            // Everybody of the guild whom PlayersOf lets through shares in the victory, whether he
            // fought or not, so a fighter on the winning side can get two letters.
            foreach (var player in PlayersOf(world, state, guild, moment))
                Post(player, victory.info, $"{Guilds.Find(world, guild)?.Name}赢下了今晚的{entry.info}。旗子升起来了，大家都有份。", victory.battle_reward, moment);
        }

        if (evening.Day == Siege.PalaceDay)
            PayPlaces(world, state, moment);
    }

    /// <summary>
    /// Counts his duels over all matches of the evening. Three victories on day 4, at 5 points
    /// each, are told as 15. Who was sent to help has a Home, and reads the name of the guild that
    /// he fought for. Without a duel he is told that his turn never came.
    /// </summary>
    static string Tell(World world, SiegeEvening evening, SiegeWarrior warrior)
    {
        var duels = evening.Matches.SelectMany(static match => match.Duels).Where(duel => duel.Left.Who == warrior.Id || duel.Right.Who == warrior.Id).ToList();
        var won = duels.Count(duel => duel.Winner.Who == warrior.Id);
        return duels.Count == 0 ? "还没轮到您出手，对面就没人了。"
            : won == 0 ? $"您今晚打了{duels.Count}场，一场也没赢。战报里都能重看。"
            : $"您今晚打了{duels.Count}场，赢了{won}场，为{(warrior.Home == 0 ? "军团" : Guilds.Find(world, warrior.Guild)?.Name)}挣得{won * evening.Points}分。战报里都能重看。";
    }

    /// <summary>
    /// After the preliminaries each match that isn't a semi-final gives its winner. In the
    /// preliminaries a single guild wins, the one with the most duels won; among equals, the one
    /// whose first victory comes earliest in the lists. An evening without duels has no winner.
    /// </summary>
    static IEnumerable<int> WinnersOf(SiegeEvening evening) => evening.Day > Siege.Preliminaries
        ? evening.Matches.Where(static match => !match.IsSemiFinal && match.Winner != 0).Select(static match => match.Winner)
        : evening.Matches.SelectMany(static match => match.Duels).GroupBy(duel => evening.WarriorOf(duel.Winner).Guild).OrderByDescending(static duels => duels.Count()).Take(1).Select(static duels => duels.Key);

    /// <summary>Those who have come since last week's war have no part in this one yet.</summary>
    static IEnumerable<Player> PlayersOf(World world, Siege.State state, int guild, int moment) => moment < state.Since ? []
        : (Guilds.Find(world, guild)?.Players(world) ?? []).Where(static player => player.HasReached(ModuleName.GroupWar));

    static void PayPlaces(World world, Siege.State state, int moment)
    {
        var rows = world.Tables.All<XmlGvGPerson>().ToList();
        // Takes the first row whose last place isn't below the one asked for, so the rows must
        // stand in rising order. With guild rows 101 and 103, place 2 is past the first and gets
        // the reward of 103. Beyond the last row there is none.
        string? RewardOf(int place, bool isGuild) => rows.Find(row => row.reward_type == (isGuild ? 2 : 1) && place <= row.id - (isGuild ? FirstGuildRow : 0))?.rank_reward;
        var (guilds, people) = SiegeScores.Of(world, moment);
        // A townsperson keeps his place in the list though no letter is sent, so players behind
        // him don't move up.
        foreach (var (index, score) in people.Index())
            if (RewardOf(index + 1, false) is { } reward && world.Find(score.Id) is { } player)
                Post(player, "个人总积分", $"您以{score.Points}分排在本周攻城战第{index + 1}名。", reward, moment);
        foreach (var (index, score) in guilds.Index())
            if (RewardOf(index + 1, true) is { } reward)
                foreach (var player in PlayersOf(world, state, score.Id, moment))
                    Post(player, "军团总积分", $"{Guilds.Find(world, score.Id)?.Name}以{score.Points}分排在本周攻城战第{index + 1}名。", reward, moment);
    }

    /// <summary>Each day of a town, a stronghold and the palace.</summary>
    public static void PayHolders(World world, Siege.State state, int moment)
    {
        // Goes city by city, so a guild that holds two gets a letter for each.
        foreach (var city in world.Tables.All<XmlGvGCity>())
            if (Siege.HolderOf(world, city.id, moment) is var guild and not 0)
                foreach (var player in PlayersOf(world, state, guild, moment))
                    Post(player, city.name, $"{city.name}今天的供奉，随信送到。", city.city_reward, moment);
    }

    static void Post(Player player, string title, string text, string reward, int moment) =>
        Mailbox.Post(player, new Letter { Kind = Letter.FromTown, Sender = "攻城战", Title = title, Text = text, Reward = reward, Time = moment });

    /// <summary>A guild wears what it has conquered until the next towns are.</summary>
    static void TakeBadges(World world, Siege.State state)
    {
        // The keys are copied first, as Give writes to the same collection during the loop. The
        // guilds stay in it with an empty badge.
        foreach (var guild in state.Badges.Keys.ToList())
            Give(world, state, guild, "");
    }

    static void Give(World world, Siege.State state, int guild, string badge)
    {
        // Comes before the return below because SiegeLook reads the badge from here, for
        // neighbours too.
        state.Badges[guild] = badge;
        // Neighbours are as they are.
        if (Guilds.All(world).FirstOrDefault(known => known.Id == guild) is not { } own)
            return;
        own.Badge = badge;
        // Each player's record has its own copy of the badge, so it must be set along with the
        // guild's.
        foreach (var player in own.Players(world))
            player.User.huid = badge;
    }
}
