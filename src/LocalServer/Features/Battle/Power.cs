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
        var attributes = player.Attributes;
        var heroes = player.Things.Heroes.Where(hero => hero.hpos > 0 && hero.is_on is 1 or 2)
            .Select(hero => new UserHeroPowerValue { pos = hero.hpos, power = Of(attributes.Sum(hero)) }).ToList();
        player.User.battle_num = heroes.Sum(hero => hero.power);
        var best = player.Part<Best>();
        best.Today = Math.Max(best.Today, player.User.battle_num);
        return heroes;
    }

    /// <summary>
    /// The line-up at its best, today or the day before. Goals and foes that follow the player's strength go by it: they would be easier for who takes his gear off for a moment,
    /// or lets beginners stand beside one strong hero, who beats more than the number of them all. Foes whom he is meant to beat go by what he has now.
    /// </summary>
    public static long AtItsBest(Player player)
    {
        var best = player.Part<Best>();
        return Math.Max(player.User.battle_num, Math.Max(best.Today, best.DayBefore));
    }

    /// <summary>Nobody in town ever weakens himself.</summary>
    public static long AtItsBest(Citizen citizen) => citizen.Player is { } player ? AtItsBest(player) : citizen.Power;

    /// <summary>The strength of one hero as a single number, which foretells who wins: each of its parts counts as much as it helps in a fight.</summary>
    public static long Of(AttributeValue sum) => (long)(2.0 * sum.damage + sum.hp / 4.0 + 0.6 * (sum.phyDefend + sum.magDefend));
}
