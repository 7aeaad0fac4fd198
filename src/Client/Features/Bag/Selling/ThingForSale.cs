namespace Sixfold;

/// <summary>A thing among those for sale, whichever kind it is.</summary>
/// <param name="Thing">The stored record.</param>
/// <param name="Quality">As the filter counts it: from 1, for treasures from their third. What has grown is only ticked by hand.</param>
readonly record struct ThingForSale(object Thing, bool IsSelected, int Quality, long Silver, long Soul)
{
    const int plainTreasures = 2;

    /// <summary>None when the record is no offer.</summary>
    public static ThingForSale? Of(object? record) => record switch
    {
        HeroCheckValue { hero: { } hero } entry => OfHero(hero, entry.isSelected),
        TreasureCheckValue { treasure: { } treasure } entry => XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { } row
            ? new ThingForSale(treasure, entry.isSelected, treasure.IsUntouched() ? row.quality - plainTreasures : 0, treasure.num * row.sell_num, 0)
            : new ThingForSale(treasure, entry.isSelected, 0, 0, 0),
        DirectCheckValue { direct: { } direct } entry => new ThingForSale(direct, entry.isSelected, 0, direct.num * (XmlModel.Get<XmlItemDirect>(direct.item_id)?.sell_num ?? 0), 0),
        _ => null,
    };

    /// <summary>Heroes leave silver, and some of their soul.</summary>
    static ThingForSale OfHero(HeroValue hero, bool isSelected)
    {
        var row = XmlModel.Get<XmlHero>(hero.hero_id);
        var (silver, soul) = PriceOf(row);
        return new ThingForSale(hero, isSelected, row?.quality ?? 0, hero.num * silver, hero.num * soul);
    }

    public static (long Silver, long Soul) PriceOf(XmlHero? row) => TableText.Rows(row?.sell_num) is [[_, _, var silver], [_, _, var soul], ..] ? ((long)silver, (long)soul) : (0, 0);
}
