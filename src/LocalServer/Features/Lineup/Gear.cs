namespace Sixfold.LocalServer.Features;

/// <summary>Equipment and treasures of those who fight. They belong to the slot: whoever takes it wears them.</summary>
static class Gear
{
    const int FirstTreasure = 5;
    const int Types = 6;

    [Answers(3, 17)]
    static object PutOn(Player player, int pos, int etid, int minor_type)
    {
        var hero = Wearer(player, pos);
        var pieces = Pieces(player);
        var piece = pieces.Find(piece => piece.Number == etid && piece.Type == minor_type) ?? throw new Refusal("您没有这个物品");
        return Changed([.. Wear(pieces, piece, hero, FindWearer(player, piece.Slot))], "装备成功");
    }

    [Answers(3, 18)]
    static object TakeOff(Player player, int pos, int etid, int minor_type)
    {
        var piece = Pieces(player).Find(piece => piece.Number == etid && piece.Type == minor_type);
        if (piece is null || pos < 1 || piece.Slot != pos)
            throw new Refusal("该物品不在这个位置");
        piece.Wear(null);
        return Changed([piece], "卸下成功");
    }

    /// <summary>
    /// What makes the hero strongest, of what he and nobody wears. Only what is worn can be strengthened, so equipment counts as if it were already,
    /// where the silver is enough for that and for what the other heroes wear.
    /// </summary>
    [Answers(3, 19)]
    static object PutOnBest(Player player, int pos)
    {
        var hero = Wearer(player, pos);
        var pieces = Pieces(player).Where(piece => piece.Slot == 0 || piece.Slot == pos).DistinctBy(static piece => piece.Likeness).ToList();
        var worn = pieces.FindAll(piece => piece.Slot == pos);
        var spare = player.User.silver - player.Things.Equips.Where(equip => equip.hpos > 0 && equip.hpos != pos).Sum(equip => Strengthening.Rest(player, equip).Silver);
        long PowerNow() => Power.Of(player.Attributes.Sum(hero));
        var before = PowerNow();

        // He tries them on, since suits, masters and rates depend on what else he wears.
        long PowerIn(List<Piece> outfit, long silver)
        {
            foreach (var piece in pieces)
                piece.Wear(outfit.Contains(piece) ? hero : null);
            return Strengthening.Foresee(player, [.. outfit.Select(static piece => piece.Thing).OfType<EquipValue>()], silver, PowerNow);
        }

        // One kind after the other. Of equals he takes the first, so what he wears stays unless something has grown further.
        List<Piece> Improve(List<Piece> outfit, long silver)
        {
            foreach (var kind in pieces.GroupBy(static piece => piece.Type))
            {
                var others = outfit.FindAll(piece => piece.Type != kind.Key);
                outfit = kind.Select(piece => others.Append(piece).ToList()).MaxBy(outfit => PowerIn(outfit, silver))!;
            }

            return outfit;
        }

        // A whole suit can be stronger where none of its pieces is, so he also begins with nothing on.
        List<Piece> Best(long silver) => new[] { Improve(worn, silver), Improve([], silver) }.MaxBy(outfit => PowerIn(outfit, silver))!;

        // What makes him strongest now only gives way to what will be stronger for good.
        var (best, strongest) = (Best(spare), Best(0));
        if (PowerIn(strongest, long.MaxValue) >= PowerIn(best, spare))
            best = strongest;
        PowerIn(best, 0);
        var changed = pieces.FindAll(piece => worn.Contains(piece) != best.Contains(piece));
        if (changed.Count > 0)
            return Changed(changed, PowerNow() < before ? "换上了更好的装备，强化后才会更强" : "一键装备成功");
        var isFinerLeft = best.Exists(piece => pieces.Exists(other => other.Type == piece.Type && other.Quality > piece.Quality));
        return Changed([], isFinerLeft ? "这身已经最好了，品质更高的等凑齐、养得起再换" : "眼下没有更好的装备了");
    }

    /// <summary>All that lies on the hero's slot is his now.</summary>
    public static void Dress(Player player, HeroValue hero)
    {
        foreach (var piece in Pieces(player).Where(piece => piece.Slot == hero.hpos))
        {
            piece.Wear(hero);
            player.Tell(piece.Thing);
        }

        foreach (var orb in player.Things.Genuines.Where(orb => orb.hpos == hero.hpos))
        {
            orb.hero_id = hero.hero_id;
            player.Tell(orb);
        }
    }

    public static HeroValue Wearer(Player player, int pos) => FindWearer(player, pos) ?? throw new Refusal("该位置还没有武将");

    public static HeroValue? FindWearer(Player player, int pos) => player.Things.Heroes.Find(hero => hero.hpos == pos && hero.is_on is 1 or 2);

    /// <summary>Puts it on, and tells what has changed: the piece, and the one that was there.</summary>
    /// <param name="giver">Who has worn the piece until now gets the other one for it.</param>
    static IEnumerable<Piece> Wear(List<Piece> pieces, Piece piece, HeroValue hero, HeroValue? giver)
    {
        if (pieces.Find(other => other.Slot == hero.hpos && other.Type == piece.Type) is { } before && before != piece)
        {
            before.Wear(giver);
            yield return before;
        }

        piece.Wear(hero);
        yield return piece;
    }

    static object Changed(IReadOnlyCollection<Piece> pieces, string text) => new
    {
        itemvo = pieces.Select(piece => piece.Thing).OfType<EquipValue>(),
        treasurevo = pieces.Select(piece => piece.Thing).OfType<TreasureValue>(),
        actionResult = new { msg = text },
    };

    /// <summary>Those of the highest level first, and of equals what is worn.</summary>
    static List<Piece> Pieces(Player player)
    {
        var tables = player.World.Tables;
        var pieces = new List<Piece>();
        foreach (var item in player.Things.Equips.OrderByDescending(static item => (item.level, item.hpos)))
            if (tables.Find<XmlItemArm>(item.item_id) is { minor_type: > 0 and < FirstTreasure } row)
                pieces.Add(new Piece(item, item.etid, row.minor_type, row.quality, item.hpos, (slot, hero) => (item.hpos, item.hero_id) = (slot, hero)));
        foreach (var item in player.Things.Treasures.OrderByDescending(static item => (item.level, item.hpos)))
            if (tables.Find<XmlItemTreasure>(item.item_id) is { minor_type: FirstTreasure or Types } row)
                pieces.Add(new Piece(item, item.etid, row.minor_type, row.quality, item.hpos, (slot, hero) => (item.hpos, item.hero_id) = (slot, hero)));
        return pieces;
    }

    /// <summary>A piece of equipment or a treasure.</summary>
    sealed class Piece(object thing, int number, int type, int quality, int slot, Action<int, int> move)
    {
        public object Thing => thing;

        public int Number => number;

        public int Type => type;

        public int Quality => quality;

        /// <summary>The same for all in the bag that differ in nothing but their level: the highest of them is as good as any.</summary>
        public object Likeness => thing switch
        {
            EquipValue { hpos: 0, refine: 0, evolve_lv: 0, property_add: null } equip => equip.item_id,
            TreasureValue { hpos: 0, refine: 0, evolve_lv: 0, evolve_exp: 0 } treasure => treasure.item_id,
            _ => thing,
        };

        public int Slot { get; private set; } = slot;

        /// <param name="hero">None takes it off.</param>
        public void Wear(HeroValue? hero)
        {
            Slot = hero?.hpos ?? 0;
            move(Slot, hero?.hero_id ?? 0);
        }
    }
}
