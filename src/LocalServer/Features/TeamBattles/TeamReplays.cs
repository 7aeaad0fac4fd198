using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Team battles that were fought while nobody looked are kept for those who took part. What they brought was given when they were decided.</summary>
static class TeamReplays
{
    const int MostKept = 10;

    public sealed class State
    {
        public int LastKey;
        public List<Replays.Kept> Battles = [];
    }

    public static string Keep(World world, BattleTeamFightValue record)
    {
        var state = world.Part<State>();
        record.battle_key = $"T{(++state.LastKey).ToString(CultureInfo.InvariantCulture)}";
        state.Battles.Add(Replays.Pack(record.battle_key, record), MostKept);
        return record.battle_key;
    }

    [Answers(20, 2)]
    [Answers(20, 3)]
    static BattleTeamFightValue Replay(World world, string battle_key) =>
        Replays.Unpack<BattleTeamFightValue>(world.Part<State>().Battles.Find(battle => battle.Key == battle_key));
}
