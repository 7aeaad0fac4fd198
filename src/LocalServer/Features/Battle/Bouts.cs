using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>
/// Fights in which everybody is as strong as a contest says. People in town have hundreds of them a week: chance decides those as a fight would, and whoever
/// wants to see one is shown a fight that ends so. Players fight at once, and their records are kept.
/// </summary>
static class Bouts
{
    const char Kind = 'B';

    /// <summary>Somebody a tenth stronger wins six games of seven.</summary>
    const double Steepness = 19;

    /// <summary>What happens less often would be looked for too long.</summary>
    const double Rarest = 0.1;
    const int MostTries = 100;

    /// <summary>Nobody will ever be as strong, and the blows of such people can't be counted.</summary>
    const long TooStrong = 1_000_000_000_000_000;

    static readonly Refusal gone = new("战报不存在或已过期");

    /// <param name="shelf">Where the records of players lie, of which there are that many at most.</param>
    public static (string Key, bool IsWon) Play(World world, Contestant attacker, Contestant defender, string shelf, int most)
    {
        if (PlayNow(world, attacker, defender) is { } fight)
        {
            Replays.Keep(world, fight.Record, shelf, most);
            return (fight.Record.battleInfo!.battle_key, fight.IsWon);
        }

        var isWon = Foretell(world.Random, attacker.Power, defender.Power);
        return (string.Create(CultureInfo.InvariantCulture, $"{Kind}{attacker.Id}-{attacker.Power}-{defender.Id}-{defender.Power}-{world.Random.Next()}-{(isWon ? 1 : 0)}"), isWon);
    }

    /// <summary>As people see it. Players may do better than their number says, so it is seen how they fight, at their best.</summary>
    public static bool IsBetter(World world, Contestant one, Contestant other) => PlayNow(world, one, other, isAtBest: true)?.IsWon ?? one.Power > other.Power;

    static Fight? PlayNow(World world, Contestant attacker, Contestant defender, bool isAtBest = false) =>
        (world.Find(attacker.Id) ?? world.Find(defender.Id)) is not null
        && SideOf(world, attacker, BonusOf(world, attacker.Id, isAtBest)) is { } side && SideOf(world, defender, BonusOf(world, defender.Id, isAtBest)) is { } foes
            ? Fight.Play(world, side, foes) : null;

    /// <param name="isAtBest">Also for a player who has taken his gear off for a moment.</param>
    static Func<Prowess, Prowess> BonusOf(World world, int id, bool isAtBest)
    {
        var bonus = DistrictLeader.BonusOf(world, id);
        if (!isAtBest || world.Find(id) is not { } player)
            return bonus;
        var lacks = (double)Power.AtItsBest(player) / Math.Max(player.User.battle_num, 1) - 1;
        return hero => bonus(hero.Raised(lacks, lacks, lacks));
    }

    static bool Foretell(Random random, long power, long against) =>
        ChanceOf(power, against) is var chance && (chance == 1 || (chance > 0 && random.NextDouble() < chance));

    /// <summary>Of the first one to win. What is rare never happens.</summary>
    static double ChanceOf(long power, long against) => (1 / (1 + Math.Pow((double)against / power, Steepness))) switch
    {
        < Rarest => 0,
        > 1 - Rarest => 1,
        var chance => chance,
    };

    /// <summary>A player who is as strong as he is has all that he has grown.</summary>
    static Side? SideOf(World world, Contestant contestant, Func<Prowess, Prowess>? change = null) => Town.Find(world, contestant.Id) switch
    {
        null => null,
        { Player: { } player } when player.User.battle_num == contestant.Power => Sides.Of(player, change: change),
        { Person: { } person } => Sides.Of(world, Citizen.Of(Estate.Grow(person, world.Tables, contestant.Power), world), contestant.Power, change),
        var citizen => Sides.Of(world, citizen, contestant.Power, change),
    };

    [Replays(Kind)]
    static BattleFightValue Show(World world, string key)
    {
        var numbers = key[1..].Split('-').Select(static text => long.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : -1).ToArray();
        if (numbers is not [var attacker, > 0 and < TooStrong and var power, var defender, > 0 and < TooStrong and var against, >= 0 and var seed, 0 or 1] || ChanceOf(power, against) == 1 - numbers[^1])
            throw gone;
        Side Find(long id, long power) => id <= int.MaxValue && world.Find((int)id) is null && SideOf(world, new Contestant { Id = (int)id, Power = power }) is { } side ? side : throw gone;
        for (var i = 0; i < MostTries; i++)
        {
            var fight = Fight.Play(world, Find(attacker, power), Find(defender, against), unchecked((int)seed + i));
            if (fight.IsWon != (numbers[^1] == 1))
                continue;
            fight.Record.battleInfo!.battle_key = key;
            return fight.Record;
        }

        throw gone;
    }
}
