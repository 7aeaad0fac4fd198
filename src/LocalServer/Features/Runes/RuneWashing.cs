using System.Globalization;

namespace Sixfold.LocalServer.Features;

/// <summary>Washing rolls a change of one line, which the player keeps or not. Most of what a line has cost comes back when it is emptied.</summary>
static class RuneWashing
{
    /// <summary>Of what a line can hold, one wash changes at most such a part.</summary>
    const double Part = 1 / 30.0;

    /// <summary>The worst that a wash can do, against the best.</summary>
    const double Worst = -0.3;

    const int WashesToGain = 10;
    const int ReturnedPercent = 80;

    public sealed class State
    {
        /// <summary>Requests since the last sure gain, by the number of washes in one.</summary>
        public int[] Counters = new int[3];

        /// <summary>What the lines of each stone have cost.</summary>
        public Dictionary<int, List<Cost>> Costs = [];
    }

    public sealed class Cost
    {
        public int Line;
        public int Bid;
        public int Id;
        public long Count;
    }

    [Answers(31, 24)]
    static object Count(Player player) => new { listvo = player.Part<State>().Counters };

    /// <param name="wtype">A row of the ways to wash.</param>
    /// <param name="proc">How many washes that is.</param>
    [Answers(31, 20), Needs("Stone")]
    static object Wash(Player player, int etid, int line, int wtype, int proc)
    {
        var tables = player.World.Tables;
        var stone = player.Own<StoneValue>(etid);
        var row = tables.Get<XmlFushi>(stone.item_id);
        var way = tables.Get<XmlFushiWish>(wtype);
        if (line is < 1 or > StoneRules.Lines || stone.level < StoneRules.LevelOf(line) || stone.level < row.need_lv)
            throw new Refusal("该符石附属性未解锁");
        if (proc != way.time)
            throw new Refusal("请选择洗练类型");
        if (player.User.vip_lv < way.vip_limit)
            throw new Refusal($"需要VIP等级达到 {way.vip_limit} 级");
        if (StoneRules.LineOf(stone, line) is { } kept && Number(kept) >= StoneRules.Most(row, kept.type, stone.level))
            throw new Refusal("该副属性已洗到上限");
        Pay(player, stone, line, way.cost);
        var counters = player.Part<State>().Counters;
        var isSure = counters[way.help_type - 1] == WashesToGain;
        counters[way.help_type - 1] = isSure ? 0 : counters[way.help_type - 1] + 1;
        var change = Roll(player.World.Random, row, stone, line, proc, isSure);
        stone.stone_wash_data = [.. Others(stone, line), new StoneWashValue { line = line, list = [change] }];
        return Runes.Changed(stone);
    }

    /// <summary>The first lines of a new stone, as a single wash would begin them.</summary>
    public static void Begin(Player player, StoneValue stone, int lines)
    {
        var row = player.World.Tables.Get<XmlFushi>(stone.item_id);
        for (var line = 1; line <= lines; line++)
            SetLine(stone, line, Roll(player.World.Random, row, stone, line, 1, isSure: true));
    }

    /// <summary>What changes, or the whole of a line that was empty.</summary>
    static StoneAddWashValue Roll(Random random, XmlFushi row, StoneValue stone, int line, int times, bool isSure)
    {
        var kept = StoneRules.LineOf(stone, line);
        var attribute = kept?.type ?? (StoneRules.AttributesOf(row, line) is { Length: > 0 } all ? all[random.Next(all.Length)] : throw new Refusal("该符石不能洗练"));
        var most = StoneRules.Most(row, attribute, stone.level) ?? throw new Refusal("该符石不能洗练");
        var (value, step) = (kept is null ? 0 : Number(kept), Math.Max(1, most * Part));
        var change = Enumerable.Range(0, times).Sum(_ => step * (Worst + random.NextDouble() * (1 - Worst)));
        // What lies between two whole numbers is chance.
        var rolled = (int)Math.Floor(change + random.NextDouble());
        var washed = Math.Clamp(value + (isSure || kept is null ? Math.Max(rolled, 1) : rolled), 0, Math.Max(most, value));
        return new() { type = attribute, line = line, value = $"{washed - value}" };
    }

    /// <param name="od">1 keeps the result of the last wash.</param>
    [Answers(31, 21), Needs("Stone")]
    static object Decide(Player player, int etid, int od, int line)
    {
        var stone = player.Own<StoneValue>(etid);
        var result = StoneRules.ResultOf(stone, line) ?? throw new Refusal("没有可以保留的洗练结果");
        stone.stone_wash_data = Others(stone, line);
        if (od == 1)
        {
            var value = (StoneRules.LineOf(stone, line) is { } kept ? Number(kept) : 0) + Number(result);
            SetLine(stone, line, new() { type = result.type, line = line, value = $"{Math.Max(value, 0)}" });
        }

        return Runes.Changed(stone);
    }

    /// <summary>Moves all lines to a stone without any. It can't hold more than it can hold.</summary>
    [Answers(31, 22), Needs("Stone")]
    static object Move(Player player, int etid1, int etid2)
    {
        var tables = player.World.Tables;
        var (from, to) = (player.Own<StoneValue>(etid1), Runes.Free(player, etid2));
        var (row, target) = (tables.Get<XmlFushi>(from.item_id), tables.Get<XmlFushi>(to.item_id));
        if (HasResult(from) || HasResult(to))
            throw new Refusal("无法转换，有符石的洗练结果还未确认");
        if (!StoneRules.IsWashed(from))
            throw new Refusal("无法转换，该符石还没有洗练出副属性");
        if (from == to || row.minor_type != target.minor_type || to.level < from.level || StoneRules.IsWashed(to))
            throw new Refusal("无法转换，有符石未解锁属性");
        player.Pay(MajorType.Gold, (long)(TableText.Rows(row.change).FirstOrDefault()?[2] ?? 0));
        to.stone_add_data = Fit(from.stone_add_data!.OfType<StoneAddWashValue>(), target, to.level);
        from.stone_add_data = null;
        var costs = player.Part<State>().Costs;
        // The other stone may have been washed as well, with nothing that was kept.
        if (costs.Remove(etid1, out var paid))
            costs[etid2] = [.. paid, .. costs.GetValueOrDefault(etid2) ?? []];
        return Runes.Changed(from, to);
    }

    [Answers(31, 23), Needs("Stone")]
    static object Empty(Player player, int etid, int line)
    {
        var stone = player.Own<StoneValue>(etid);
        var costs = player.Part<State>().Costs.GetValueOrDefault(etid) ?? [];
        var paid = costs.FindAll(cost => cost.Line == line);
        if (StoneRules.LineOf(stone, line) is null && paid.Count == 0)
            throw new Refusal("该副属性还没有洗练");
        SetLine(stone, line, null);
        stone.stone_wash_data = Others(stone, line);
        costs.RemoveAll(cost => cost.Line == line);
        return new
        {
            stoneList = new[] { stone },
            rewardvo = player.Add(Returned(paid)),
        };
    }

    /// <summary>Of all lines of a stone that leaves for good or is made as it came.</summary>
    public static IEnumerable<ResourceValue> Returned(Player player, StoneValue stone) => Returned(player.Part<State>().Costs.GetValueOrDefault(stone.etid) ?? []);

    static IEnumerable<ResourceValue> Returned(List<Cost> paid) =>
        paid.Select(static cost => Goods.Make(cost.Bid, cost.Id, cost.Count * ReturnedPercent / 100)).Where(static part => part.num > 0);

    /// <summary>Empties the lines that washing has cost something for. Those that a stone came with stay, as far as the first level can hold them.</summary>
    public static void Undo(Player player, StoneValue stone)
    {
        var row = player.World.Tables.Get<XmlFushi>(stone.item_id);
        player.Part<State>().Costs.Remove(stone.etid, out var paid);
        var own = (stone.stone_add_data ?? []).OfType<StoneAddWashValue>().Where(line => paid?.Exists(cost => cost.Line == line.line) != true);
        (stone.stone_add_data, stone.stone_wash_data) = (Fit(own, row, 1), null);
    }

    /// <summary>No line holds more than such a stone can hold.</summary>
    static StoneAddWashValue[] Fit(IEnumerable<StoneAddWashValue> lines, XmlFushi row, int level) =>
        [.. lines.Select(line => new StoneAddWashValue { type = line.type, line = line.line, value = $"{Math.Min(Number(line), StoneRules.Most(row, line.type, level) ?? 0)}" })];

    static void Pay(Player player, StoneValue stone, int line, string price)
    {
        var state = player.Part<State>();
        if (!state.Costs.TryGetValue(stone.etid, out var costs))
        {
            // Stones that are gone will never be emptied.
            foreach (var gone in state.Costs.Keys.Except(player.Things.Stones.Select(static owned => owned.etid)).ToList())
                state.Costs.Remove(gone);
            state.Costs[stone.etid] = costs = [];
        }

        foreach (var part in Goods.Read(price.Replace(',', '|').Replace('_', ',')))
        {
            player.Pay(part.bid, part.id, part.num);
            if (costs.Find(cost => (cost.Line, cost.Bid, cost.Id) == (line, part.bid, part.id)) is { } known)
                known.Count += part.num;
            else
                costs.Add(new() { Line = line, Bid = part.bid, Id = part.id, Count = part.num });
        }
    }

    static void SetLine(StoneValue stone, int line, StoneAddWashValue? value)
    {
        var others = (stone.stone_add_data ?? []).Where(washed => washed is not null && washed.line != line);
        stone.stone_add_data = [.. value is null ? others : others.Append(value)];
    }

    static StoneWashValue?[] Others(StoneValue stone, int line) => [.. (stone.stone_wash_data ?? []).Where(washed => washed is not null && washed.line != line)];

    static bool HasResult(StoneValue stone) => Enumerable.Range(1, StoneRules.Lines).Any(line => StoneRules.ResultOf(stone, line) is not null);

    static int Number(StoneAddWashValue washed) => int.Parse(washed.value, CultureInfo.InvariantCulture);
}
