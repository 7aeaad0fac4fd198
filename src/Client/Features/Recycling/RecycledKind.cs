using System.Collections;

namespace Sixfold;

/// <summary>A kind of things that the workshop takes: what the player has of it, and what can be done with that.</summary>
/// <param name="Type">As the server calls it.</param>
/// <param name="Most">How many are taken apart at once; 0 for what can only be made as it came.</param>
sealed record RecycledKind(int Type, string Name, int Most, Func<IEnumerable<object>> Owned, Func<object, bool> CanSmelt, Func<object, bool> CanRecast, Func<object, int> Number)
{
    const int onBench = 8;

    public static readonly RecycledKind Heroes = Of<HeroValue>(1, "武将", 10, static player => player.Heroes, static hero => hero.htid,
        static hero => hero is { is_on: onBench, relive_level: 0, awaken_lv: 0, evo_lv: 0 } && XmlModel.Get<XmlHero>(hero.hero_id) is { decompose_able: 1 },
        static hero => hero.is_on == onBench && ((hero.hero_level > 1 && XmlModel.Get<XmlHero>(hero.hero_id) is { quality: > 1 }) || hero.daoheng_lv > 0 || hero.race_type > 0))
        with { Row = "Dragon/DragonHeroSellItemRenderer", Order = DragonHeroValueComparer.Instance };

    public static readonly RecycledKind Equips = Of<EquipValue>(2, "装备", 10, static player => player.GetBackupEquips(), static piece => piece.etid,
        static piece => XmlModel.Get<XmlItemArm>(piece.item_id) is { decompose_able: 1 },
        static piece => piece.level > 1 && XmlModel.Get<XmlItemArm>(piece.item_id) is { can_smelt: 1 })
        with { Row = "Dragon/DragonEquipSellItemRenderer", Order = DragonEquipValueComparer.Instance, SmeltRule = "\n蓝色以上的装备才可分解" };

    public static readonly RecycledKind Stones = Of<StoneValue>(7, "符石", 10, static player => player.Stones, static stone => stone.etid,
        static stone => stone.suit == 0, static stone => stone is { suit: 0, level: > 1 })
        with { Row = "Dragon/DragonStoneSellItemRenderer", Order = DragonStoneValueComparer.Instance };

    public static readonly RecycledKind Treasures = Of<TreasureValue>(3, "宝物", 5, static player => player.Treasures, static treasure => treasure.etid,
        static treasure => treasure.IsUntouched() && XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { can_smelt: 0 },
        static treasure => treasure.hpos == 0 && !treasure.IsUntouched()
            && XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { can_reborn: 1, quality: >= Quality.Purple })
        with { Row = "Dragon/DragonTreasureSellRenderer", Order = DragonTreasureValueComparer.Instance };

    public static readonly RecycledKind Dresses = Of<EquipDressValue>(4, "皮肤", 0, static player => player.GetBackupDresses(), static dress => dress.etid,
        static _ => false, static dress => dress.level > 0 && XmlModel.Get<XmlDress>(dress.item_id) is { can_recast: 1 })
        with { Row = "Dragon/DragonDressItemRenderer" };

    /// <summary>In the order of their tabs.</summary>
    public static readonly RecycledKind[] All = [Heroes, Equips, Stones, Treasures, Dresses];

    /// <summary>The template of its rows.</summary>
    public string Row { get; init; } = "";

    /// <summary>None keeps the player's own order.</summary>
    public IComparer? Order { get; init; }

    /// <summary>A line more for who finds nothing to take apart.</summary>
    public string SmeltRule { get; init; } = "";

    public static int QualityOf(object thing) => GoodsLook.Of(thing)?.Quality ?? 0;

    /// <summary>What goes first when the slots are filled at once: heroes by their aptitude, all else by its quality.</summary>
    public static int WorthOf(object thing) => thing is HeroValue hero ? XmlModel.Get<XmlHero>(hero.hero_id)?.qualifications ?? 0 : QualityOf(thing);

    /// <summary>Whether the workshop could return what was spent on a piece, once the player makes it as it came.</summary>
    public static bool CanGiveBack(EquipValue piece) => (piece.level > 1 || piece.refine > 0 || piece.evolve_lv > 0) && XmlModel.Get<XmlItemArm>(piece.item_id) is { can_smelt: 1 };

    /// <summary>What its row shows.</summary>
    public static ITickable EntryOf(object thing, bool isSelected)
    {
        ITickable entry = thing switch
        {
            HeroValue hero => new HeroCheckValue { hero = hero },
            EquipValue piece => EquipSaleValue.Of(piece),
            StoneValue stone => new StoneCheckValue { stone = stone },
            TreasureValue treasure => new TreasureCheckValue { treasure = treasure },
            _ => new EquipDressSaleValue { dress = (EquipDressValue)thing },
        };
        entry.IsSelected = isSelected;
        return entry;
    }

    /// <summary>None for a hero, who comes back by himself.</summary>
    public static ResourceValue? Itself(object thing) => thing switch
    {
        EquipValue piece => new() { bid = ResourceType.EquipBid, id = piece.item_id, num = 1 },
        TreasureValue treasure => new() { bid = ResourceType.TreasureBid, id = treasure.item_id, num = 1 },
        StoneValue stone => new() { bid = ResourceType.StoneBid, id = stone.item_id, num = 1 },
        EquipDressValue dress => new() { bid = ResourceType.DressBid, id = dress.item_id, num = 1 },
        _ => null,
    };

    /// <summary>As servers read lists of numbers.</summary>
    public string Numbers(IEnumerable<object> things) => string.Concat(things.Select(thing => $"{Number(thing)},"));

    static RecycledKind Of<T>(int type, string name, int most, Func<GlobalModel, IEnumerable<T>> owned, Func<T, int> number, Func<T, bool> canSmelt, Func<T, bool> canRecast) where T : class =>
        new(type, name, most, () => owned(ModelManager.GetModel<GlobalModel>()), thing => canSmelt((T)thing), thing => canRecast((T)thing), thing => number((T)thing));
}
