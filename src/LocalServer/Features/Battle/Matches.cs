using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Fights of a contest, of which there may be hundreds, each to be seen again.</summary>
static class Matches
{
    const char Kind = 'M';

    /// <summary>
    /// Lets the two fight, and says who has won and which key shows it. People in town own what they own, so who fought and the seed are enough for it;
    /// of fights with players, who grow, the record is kept.
    /// </summary>
    /// <param name="shelf">Where the records of players lie, of which there are that many at most.</param>
    public static (string Key, bool IsWon) Play(World world, Citizen attacker, Citizen defender, string shelf, int most)
    {
        var seed = world.Random.Next();
        var fight = Play(world, attacker, defender, seed);
        if (attacker.Player is null && defender.Player is null)
            return (string.Create(CultureInfo.InvariantCulture, $"{Kind}{attacker.Id}-{defender.Id}-{seed}"), fight.IsWon);
        Replays.Keep(world, fight.Record, shelf, most);
        return (fight.Record.battleInfo!.battle_key, fight.IsWon);
    }

    static Fight Play(World world, Citizen attacker, Citizen defender, int seed) => Fight.Play(world, Sides.Of(world, attacker), Sides.Of(world, defender), seed);

    [Replays(Kind)]
    static BattleFightValue Show(World world, string key)
    {
        Citizen Find(string id) => int.TryParse(id, out var number) && Town.Find(world, number) is { Player: null } citizen ? citizen : throw new Refusal("战报不存在或已过期");
        if (key[1..].Split('-') is not [var attacker, var defender, var text] || !int.TryParse(text, out var seed))
            throw new Refusal("战报不存在或已过期");
        var record = Play(world, Find(attacker), Find(defender), seed).Record;
        record.battleInfo!.battle_key = key;
        return record;
    }
}
