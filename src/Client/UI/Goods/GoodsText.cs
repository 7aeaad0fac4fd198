/*
 * Finds the description of a thing by its `bid`, which decides the table in which `id` is looked
 * up. A missing row, a row without text and an unlisted kind all end as an empty string, so
 * callers need no test for null.
 */
namespace Sixfold;

/// <summary>
/// Debris is described by its hero, so its id is first translated through `compose_hero_id`, with 0
/// when the debris has no row.
/// </summary>
static class GoodsText
{
    /// <summary>What a thing is for, in the words of its table; nothing for kinds that have none.</summary>
    public static string InfoOf(ResourceValue thing) => thing.bid switch
    {
        ResourceType.EquipBid => XmlModel.Get<XmlItemArm>(thing.id)?.info,
        ResourceType.EquipFragmentBid => XmlModel.Get<XmlItemFragment>(thing.id)?.info,
        ResourceType.TreasureBid => XmlModel.Get<XmlItemTreasure>(thing.id)?.info,
        ResourceType.TreasureFragmentBid => XmlModel.Get<XmlItemTreasureFragment>(thing.id)?.info,
        ResourceType.DressBid => XmlModel.Get<XmlDress>(thing.id)?.info,
        ResourceType.DirectBid => XmlModel.Get<XmlItemDirect>(thing.id)?.info,
        ResourceType.HeroBid => XmlModel.Get<XmlHero>(thing.id)?.info,
        ResourceType.HeroDebrisBid => XmlModel.Get<XmlHero>(XmlModel.Get<XmlHerosDebris>(thing.id)?.compose_hero_id ?? 0)?.info,
        ResourceType.ResourceBid => XmlModel.Get<XmlResourceBaseCell>(thing.id)?.desc,
        _ => null,
    } ?? "";
}
