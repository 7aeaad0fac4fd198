namespace Sixfold.LocalServer.Features;

/// <summary>Forging fills a value, by luck faster, and in the end turns a piece into a better one.</summary>
static class Forging
{
    const int NeededLevel = 5;

    /// <summary>In hundredths: with an empty value, and how much more with a full one.</summary>
    const int FirstChance = 5;
    const int MoreChance = 45;

    /// <summary>How far each piece has come to its next step.</summary>
    public sealed class State
    {
        public Dictionary<int, int> Values = [];

        /// <summary>What forging has taken so far for each piece, besides gold.</summary>
        public Dictionary<int, List<ResourceValue>> Spent = [];
    }

    [Answers(3, 33)]
    static object Look(Player player, int etid) => new { item_evolve = Tell(player, player.Own<EquipValue>(etid), []) };

    /// <param name="type">1 pays most of it in gold.</param>
    [Answers(3, 34), Needs("ForgeEquip")]
    static object Forge(Player player, int etid, int type = 0)
    {
        var piece = player.Own<EquipValue>(etid);
        var arm = player.World.Tables.Get<XmlItemArm>(piece.item_id);
        var line = ForgeLine.Of(arm.id, player.World.Tables) ?? throw new Refusal("该装备不能锻造");
        if (piece.level < NeededLevel)
            throw new Refusal("装备需要达到5级才能进行锻造");
        if (line.Need(piece.evolve_lv) is not { } need)
            throw new Refusal("锻造已达到上限");
        Pay(player, line, piece, type == 1);
        var values = player.Part<State>().Values;
        var value = values.GetValueOrDefault(etid) + 1;
        if (value < need && player.World.Random.Next(100) >= Chance(value - 1, need))
        {
            values[etid] = value;
            return new { item_evolve = Tell(player, piece, []) };
        }

        values.Remove(etid);
        piece.evolve_lv++;
        if (line.LevelUpEquipId > 0 && line.LevelUpPoint == piece.evolve_lv)
            return Turn(player, piece, arm, line.LevelUpEquipId);
        piece.evolve_show = line.Bonus(piece.evolve_lv - 1);
        return new { item_evolve = Tell(player, piece, []) };
    }

    /// <summary>What comes back when the piece is made as it came. Of pieces from before that was written down, each step once.</summary>
    public static List<ResourceValue> Spent(Player player, EquipValue piece) => player.Part<State>().Spent.GetValueOrDefault(piece.etid)
        ?? (ForgeLine.Of(piece.item_id, player.World.Tables) is { } line ? [.. Enumerable.Range(0, piece.evolve_lv).SelectMany(line.Materials)] : []);

    public static void Undo(Player player, EquipValue piece)
    {
        Forget(player, piece);
        (piece.evolve_lv, piece.evolve_show) = (0, null);
    }

    public static void Forget(Player player, EquipValue piece)
    {
        player.Part<State>().Values.Remove(piece.etid);
        player.Part<State>().Spent.Remove(piece.etid);
    }

    static void Pay(Player player, ForgeLine line, EquipValue piece, bool withGold)
    {
        var level = piece.evolve_lv;
        var costs = withGold ? line.MaterialsBesideGold(level) : line.Materials(level);
        player.Pay(costs);
        player.Part<State>().Spent[piece.etid] = ResourceValue.Merge([.. Spent(player, piece), .. costs]);
        if (withGold)
            player.Pay(MajorType.Gold, line.Gold(level) is > 0 and var price ? price : throw new Refusal("不能用元宝锻造"));
    }

    /// <summary>The better piece takes the place of the old one. It stays washed. Of the same quality it also keeps what else was done to it; of a better one that comes back.</summary>
    static object Turn(Player player, EquipValue old, XmlItemArm before, int id)
    {
        var piece = (EquipValue)player.AddThing(Kind.Find(ResourceType.EquipBid)!, id);
        (piece.num, piece.hpos, piece.hero_id, piece.property_add, piece.wash_data) = (1, old.hpos, old.hero_id, old.property_add, old.wash_data);
        List<ResourceValue> back = [];
        if (player.World.Tables.Get<XmlItemArm>(id).quality == before.quality)
            (piece.level, piece.refine, piece.refine_exp, piece.sellPrice) = (old.level, old.refine, old.refine_exp, old.sellPrice);
        else
            back = player.Add(Features.Spent.OnPiece(player.World.Tables, old));
        Forget(player, old);
        player.Use(old);
        player.Tell(piece);
        return new { item_evolve = Tell(player, piece, back) };
    }

    static object Tell(Player player, EquipValue piece, List<ResourceValue> back)
    {
        var line = ForgeLine.Of(piece.item_id, player.World.Tables);
        var value = player.Part<State>().Values.GetValueOrDefault(piece.etid);
        return new
        {
            piece.etid,
            piece.item_id,
            piece.evolve_lv,
            evolve_exp = value,
            evolve_show = piece.evolve_show ?? new ForgeEquipEvolveAddValue(),
            random = line?.Need(piece.evolve_lv) is { } need ? Chance(value, need) : 0,
            award = back.Select(static thing => new { type = thing.bid, thing.id, thing.num }),
        };
    }

    static int Chance(int value, int need) => FirstChance + MoreChance * value / need;
}
