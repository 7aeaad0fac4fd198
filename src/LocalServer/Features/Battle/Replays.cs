using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Fights between people can be seen again, until newer ones take their place.</summary>
static class Replays
{
    const int MostKept = 30;

    public sealed class State
    {
        public int LastKey = 1000;
        public List<Kept> Fights = [];
    }

    public sealed class Kept
    {
        public string Key = "";

        /// <summary>The packed message.</summary>
        public string Record = "";
    }

    /// <summary>Gives the record the key that others find it by. What the fight brought stays with those who fought.</summary>
    public static void Keep(World world, BattleFightValue record)
    {
        var state = world.Part<State>();
        var key = (++state.LastKey).ToString(CultureInfo.InvariantCulture);
        record.battleInfo!.battle_key = key;
        state.Fights.Add(Pack(key, new BattleFightValue { battleInfo = record.battleInfo }));
        if (state.Fights.Count > MostKept)
            state.Fights.RemoveAt(0);
    }

    public static Kept Pack(string key, object message) => new() { Key = key, Record = Convert.ToBase64String(GZip.Compress(ProtobufCoder.Encode(message)!)) };

    public static T Unpack<T>(Kept? kept) where T : class =>
        ProtobufCoder.Decode<T>(GZip.Decompress(Convert.FromBase64String((kept ?? throw new Refusal("战报不存在或已过期")).Record)));

    [Answers(20, 1)]
    [Answers(20, 4)]
    [Answers(20, 5)]
    [Answers(20, 6)]
    static BattleFightValue Replay(World world, string battle_key = "") =>
        Unpack<BattleFightValue>(world.Part<State>().Fights.Find(fight => fight.Key == battle_key.Trim()));
}
