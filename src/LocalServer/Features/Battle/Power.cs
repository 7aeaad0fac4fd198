namespace Sixfold.LocalServer.Features;

/// <summary>How strong the line-up is.</summary>
static class Power
{
    public sealed class Best : DailyState
    {
        public long Today;
        public long DayBefore;

        protected override void BeginDay() => (DayBefore, Today) = (Today, 0);
    }

    /// <summary>No line-up is quite even. From here on it counts.</summary>
    const double UsualUnevenness = 1.1;

    [Answers(2, 12)]
    static object Current(Player player)
    {
        var heroes = Measure(player);
        // The client shows the difference to what it knew.
        player.Knows(nameof(UserValue.battle_num));
        return new { power = player.User.battle_num.ToString(), listvo = heroes };
    }

    /// <summary>Brings the player's record up to date, and tells each hero's part.</summary>
    [AtEntry]
    public static List<UserHeroPowerValue> Measure(Player player)
    {
        var heroes = Heroes(player);
        player.User.battle_num = heroes.Sum(hero => hero.power);
        var best = player.Part<Best>();
        best.Today = Math.Max(best.Today, player.User.battle_num);
        return heroes;
    }

    static List<UserHeroPowerValue> Heroes(Player player)
    {
        var attributes = player.Attributes;
        return player.Things.Heroes.Where(hero => hero.hpos > 0 && hero.is_on is 1 or 2)
            .Select(hero => new UserHeroPowerValue { pos = hero.hpos, power = Of(attributes.Sum(hero)) }).ToList();
    }

    /// <summary>
    /// The line-up at its best, today or the day before. What is measured once and then stays goes by it: goals and foes would be easier for who takes his gear off for a moment.
    /// </summary>
    public static long AtItsBest(Player player)
    {
        var best = player.Part<Best>();
        return Math.Max(player.User.battle_num, Math.Max(best.Today, best.DayBefore));
    }

    /// <summary>
    /// How strong others have to be for an even fight. One hero among beginners strikes until the end, and so beats six whose powers come to the same sum: as in any battle, the squares count.
    /// </summary>
    /// <param name="isKept">They stay as strong as that.</param>
    public static long ToMatch(Player player, bool isKept = false)
    {
        var powers = Heroes(player).ConvertAll(static hero => (double)hero.power);
        var unevenness = Math.Sqrt(powers.Count * powers.Sum(static power => power * power)) / Math.Max(powers.Sum(), 1);
        return (long)((isKept ? AtItsBest(player) : player.User.battle_num) * Math.Max(unevenness / UsualUnevenness, 1));
    }

    /// <summary>The strength of one hero as a single number, which foretells who wins: each of its parts counts as much as it helps in a fight.</summary>
    public static long Of(AttributeValue sum) => (long)(2.0 * sum.damage + sum.hp / 4.0 + 0.6 * (sum.phyDefend + sum.magDefend));
}
