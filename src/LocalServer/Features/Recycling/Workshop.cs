/*
 * Smelt uses up as many as ten things and gives their base value together with what was spent on
 * them. Recast takes gold, keeps the thing, sets it back to its beginning and gives just what was
 * spent. Both get their things from Find, which refuses those in use, and both ask Spent.On before
 * Reset, because Reset clears the very values that Spent reads.
 */
namespace Sixfold.LocalServer.Features;

/// <summary>Takes things apart, or makes them as they came. What was spent on them comes back.</summary>
[Needs(ModuleName.Dragon)]
static class Workshop
{
    /// <summary>
    /// The is_on of a hero who counts as free.
    /// </summary>
    const int OnBench = 8;
    const int MostAtOnce = 10;
    /// <summary>
    /// A thing of quality 5 costs 50 gold to recast.
    /// </summary>
    const int GoldForQuality = 10;
    /// <summary>
    /// Smelted equipment gives its quality less 4 of these, but at least one: quality 7 gives 3,
    /// quality 4 gives 1.
    /// </summary>
    const int Tallies = 12093;
    /// <summary>
    /// Treasures give these from quality 4 on, their quality less 3: quality 5 gives 2.
    /// </summary>
    const int Polish = 12072;

    [Answers(26, 3)]
    static object Smelt(Player player, int type, string smelt_list)
    {
        var things = Find(player, type, smelt_list);
        // An unknown type ends here too, since Find returns an empty list for it.
        if (things.Count is < 1 or > MostAtOnce)
            throw new Refusal("请选择要分解的物品");
        var gains = new List<ResourceValue>();
        foreach (var thing in things)
        {
            // Null stands for what cannot be taken apart, such as a hero with a rebirth or a
            // treasure that was trained.
            var rewards = Value(player.World.Tables, thing) ?? throw new Refusal("该物品不能分解");
            var spent = Spent.On(player, thing);
            // Comes before Use, so what other features hold for the thing is undone while the
            // player still has it.
            Reset(player, thing);
            player.Use(thing);
            // The test for an empty string keeps a stray "|" off the end of the rewards.
            gains.AddRange(player.Add(spent.Length > 0 ? $"{rewards}|{spent}" : rewards));
        }

        return new { reward_info = ResourceValue.Merge(gains) };
    }

    /// <param name="is_start">0 only tells what would come back.</param>
    [Answers(26, 4)]
    static object Recast(Player player, int type, int recastid, int is_start)
    {
        var thing = Find(player, type, $"{recastid}").FirstOrDefault() ?? throw new Refusal("请选择要重铸的物品");
        var (spent, gold) = (Spent.On(player, thing), GoldForQuality * QualityOf(player.World.Tables, thing));
        // Refused before the gold is taken, as there would be nothing to give back.
        if (spent.Length == 0)
            throw new Refusal("它还是刚得到时的样子");
        // Returns before anything changes. The preview and the real recast share the same spent
        // and gold, so they agree.
        if (is_start == 0)
            return new { reward_info = ResourceValue.Merge([.. Goods.Read(spent)]), gold };
        player.Pay(MajorType.Gold, gold);
        // Its sockets close.
        if (thing is TreasureValue treasure)
            player.Loosen(treasure);
        Reset(player, thing);
        player.Tell(thing);
        return new { reward_info = ResourceValue.Merge(player.Add(spent)), gold };
    }

    /// <summary>
    /// Heroes are free on the bench, the others when their place is 0.
    /// </summary>
    static List<object> Find(Player player, int type, string numbers) => type switch
    {
        1 => Free(player.OwnAll<HeroValue>(numbers), static hero => hero.is_on == OnBench),
        2 => Free(player.OwnAll<EquipValue>(numbers), static piece => piece.hpos == 0),
        3 => Free(player.OwnAll<TreasureValue>(numbers), static treasure => treasure.hpos == 0),
        4 => Free(player.OwnAll<EquipDressValue>(numbers), static dress => dress.hpos == 0),
        7 => Free(player.OwnAll<StoneValue>(numbers), static stone => stone.suit == 0),
        _ => [],
    };

    /// <summary>
    /// One thing in use refuses the whole list. Distinct drops repeats, so a thing named twice is
    /// not paid for twice.
    /// </summary>
    static List<object> Free<T>(List<T> things, Func<T, bool> isFree) where T : class =>
        things.TrueForAll(thing => isFree(thing)) ? [.. things.Distinct()] : throw new Refusal("使用中的不能放入");

    /// <summary>Of the thing as it came; none for what stays whole. A hero leaves soul jade here, and vigour when he is sold.</summary>
    static string? Value(Tables tables, object thing) => thing switch
    {
        HeroValue { relive_level: 0, awaken_lv: 0, evo_lv: 0 } hero when tables.Get<XmlHero>(hero.hero_id) is { decompose_able: 1 } row =>
            row.sell_num.Replace($"9,{MajorType.HeroSoul},", $"9,{MajorType.SoulJade},"),
        EquipValue piece when tables.Get<XmlItemArm>(piece.item_id) is { decompose_able: 1 } row =>
            $"9,{MajorType.Silver},{row.sell_num}|6,{Tallies},{Math.Max(row.quality - 4, 1)}",
        TreasureValue treasure when treasure.IsUntouched() && tables.Get<XmlItemTreasure>(treasure.item_id) is { can_smelt: 0 } row =>
            $"9,{MajorType.Silver},{row.sell_num}" + (row.quality > 3 ? $"|6,{Polish},{row.quality - 3}" : ""),
        StoneValue stone => StoneRules.Step(tables, 1, tables.Get<XmlFushi>(stone.item_id).quality)?.refine_coin,
        _ => null,
    };

    /// <summary>
    /// Sets the price of a recast; the quality comes from the table row, not from the thing.
    /// </summary>
    static int QualityOf(Tables tables, object thing) => thing switch
    {
        HeroValue hero => tables.Get<XmlHero>(hero.hero_id).quality,
        EquipValue piece => tables.Get<XmlItemArm>(piece.item_id).quality,
        TreasureValue treasure => tables.Get<XmlItemTreasure>(treasure.item_id).quality,
        StoneValue stone => tables.Get<XmlFushi>(stone.item_id).quality,
        EquipDressValue dress => tables.Get<XmlDress>(dress.item_id).quality,
        _ => 0,
    };

    /// <summary>Heroes who were made as they came in earlier versions have kept a part of their head start.</summary>
    [AtEntry]
    static void FinishResets(Player player)
    {
        // A hero whose evo_lv is already 0 stays as he is, so running this again changes nothing.
        foreach (var hero in player.Things.Heroes.Where(static hero => hero is { hero_level: 1, relive_level: 0 }))
            hero.evo_lv = 0;
    }

    /// <summary>As it came, but for what was washed on a piece of equipment: nothing of that comes back. Lines that a rune stone came with stay.</summary>
    public static void Reset(Player player, object thing)
    {
        // Callers that give back what was spent must work it out first; afterwards the counters
        // are gone. A thing of another type is left as it is.
        switch (thing)
        {
            case HeroValue hero:
                (hero.hero_level, hero.exp, hero.relive_level, hero.evo_lv, hero.daoheng_lv, hero.now_exp, hero.race_type, hero.race_level) = (1, 0, 0, 0, 0, 0, Factions.None, 0);
                Awakening.Undo(player, hero);
                Affection.ForgetLuck(player, hero);
                break;
            // sellPrice holds the silver that Spent.OnPiece gives back. If it stayed, a second
            // recast would pay the same silver again.
            case EquipValue piece:
                (piece.level, piece.sellPrice, piece.refine, piece.refine_exp) = (1, 0, 0, 0);
                Forging.Undo(player, piece);
                break;
            // Treasures begin at level 0, while heroes, equipment and stones begin at 1.
            case TreasureValue treasure:
                (treasure.level, treasure.exp) = (0, 0);
                Polishing.Undo(player, treasure);
                Sublimating.Undo(player, treasure);
                break;
            case StoneValue stone:
                (stone.level, stone.exp) = (1, 0);
                RuneWashing.Undo(player, stone);
                break;
            // Level 0 also leaves Spent no steps to count for the dress.
            case EquipDressValue dress:
                dress.level = 0;
                break;
        }
    }
}
