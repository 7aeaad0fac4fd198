using System.Globalization;
using System.Reflection;

namespace Sixfold.LocalServer.Features;

/// <summary>Fights between people can be seen again by their keys: the last ones of everybody, and those that a contest keeps on a shelf of its own.</summary>
static class Replays
{
    const int MostKept = 30;
    const char BehindShelf = '-';

    static readonly Dictionary<char, MethodInfo> kinds = typeof(Replays).Assembly.GetTypes()
        .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(static method => method.IsDefined(typeof(ReplaysAttribute))).ToDictionary(static method => method.GetCustomAttribute<ReplaysAttribute>()!.Kind);

    public sealed class State
    {
        public int LastKey = 1000;
        public List<Kept> Fights = [];
    }

    public sealed class Shelves
    {
        public SortedDictionary<string, List<Kept>> Of = [];
    }

    public sealed class Kept
    {
        public string Key = "";

        /// <summary>The packed message.</summary>
        public string Record = "";
    }

    /// <summary>Gives the record the key that others find it by. What the fight brought stays with those who fought.</summary>
    public static void Keep(World world, BattleFightValue record) => Keep(world, world.Part<State>().Fights, record, "", MostKept);

    /// <summary>On a shelf, where only others of that shelf take its place.</summary>
    /// <param name="shelf">A word in small letters.</param>
    public static void Keep(World world, BattleFightValue record, string shelf, int most)
    {
        var shelves = world.Part<Shelves>().Of;
        if (!shelves.TryGetValue(shelf, out var fights))
            shelves[shelf] = fights = [];
        Keep(world, fights, record, shelf + BehindShelf, most);
    }

    static void Keep(World world, List<Kept> fights, BattleFightValue record, string before, int most)
    {
        var key = before + (++world.Part<State>().LastKey).ToString(CultureInfo.InvariantCulture);
        record.battleInfo!.battle_key = key;
        fights.Add(Pack(key, new BattleFightValue { battleInfo = record.battleInfo }), most);
    }

    /// <summary>A new round of the contest begins.</summary>
    public static void Clear(World world, string shelf) => world.Part<Shelves>().Of.Remove(shelf);

    public static Kept Pack(string key, object message) => new() { Key = key, Record = Convert.ToBase64String(GZip.Compress(ProtobufCoder.Encode(message)!)) };

    public static T Unpack<T>(Kept? kept) where T : class =>
        ProtobufCoder.Decode<T>(GZip.Decompress(Convert.FromBase64String((kept ?? throw new Refusal("战报不存在或已过期")).Record)));

    /// <summary>For who is in the game: some of them have to be fought first.</summary>
    [Answers(20, 1)]
    [Answers(20, 4)]
    [Answers(20, 5)]
    [Answers(20, 6)]
    static BattleFightValue Replay(Player player, string battle_key = "")
    {
        var (world, key) = (player.World, battle_key.Trim());
        if (key.Length > 0 && kinds.TryGetValue(key[0], out var method))
            return (BattleFightValue)method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [world, key], CultureInfo.InvariantCulture)!;
        var fights = key.Split(BehindShelf) is [var shelf, _] ? world.Part<Shelves>().Of.GetValueOrDefault(shelf) : world.Part<State>().Fights;
        return Unpack<BattleFightValue>(fights?.Find(fight => fight.Key == key));
    }
}
