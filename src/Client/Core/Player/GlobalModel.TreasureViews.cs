/*
 * Picks treasures out of the store for the bag, the hero slots and the choice of material. Each
 * query filters the current list anew and mostly joins a record with its template, so a treasure
 * without a template row drops out there. An hpos of 0 means the bag, and excludeTid is the etid
 * of a treasure to leave out, not a template id.
 */
namespace Sixfold;

public sealed partial class GlobalModel
{
    static XmlItemTreasure? Template(TreasureValue item) => XmlModel.Get<XmlItemTreasure>(item.item_id);

    /// <summary>In the bag, for one of the two treasure slots: 5 or 6; the experience treasures of a slot have its number and 3 more.</summary>
    public List<TreasureValue> GetBackupTreasures(int minorType, int excludeTid) => Treasures.FindAll(item =>
        item.hpos == 0 && item.etid != excludeTid && Template(item) is { } template
        && (template.minor_type == minorType || template.minor_type == minorType + 3));

    /// <summary>Untouched ones of a template.</summary>
    public List<TreasureValue> GetBackupTreasuresByID(int templateId, int excludeTid) =>
        Treasures.FindAll(item => item.item_id == templateId && item.etid != excludeTid && item.IsUntouched());

    public List<TreasureValue> GetTreasuresByMinorType(int minorType) => Treasures.FindAll(item => Template(item)?.minor_type == minorType);

    /// <summary>
    /// Position 0 would match the whole bag, so it gives an empty list.
    /// </summary>
    public List<TreasureValue> GetTreasuresByHPos(int hpos) => hpos <= 0 ? [] : Treasures.FindAll(item => item.hpos == hpos);

    public TreasureValue? GetTreasureByHPosAndType(int hpos, int minorType) =>
        Treasures.Find(item => item.hpos == hpos && Template(item)?.minor_type == minorType);

    /// <summary>
    /// The level does not matter here, unlike in GetExpMaterialTreasures: an unrefined, unevolved
    /// treasure of quality 4 and level 3 is in this list but not in that one.
    /// </summary>
    public List<TreasureValue> GetAllMaterialTreasures(int minorType, int excludeTid) => GetMaterial(excludeTid, (item, template) =>
        minorType is 5 or 6 && item is { refine: 0, evolve_exp: 0, evolve_lv: 0 }
        && (template.minor_type == minorType + 3 || (template.minor_type == minorType && template.quality <= 4)));

    /// <summary>
    /// Experience treasures count in whatever state they are; those of the type itself only at
    /// level 0 and up to quality 4.
    /// </summary>
    public List<TreasureValue> GetExpMaterialTreasures(int minorType, int excludeTid) => GetMaterial(excludeTid, (item, template) =>
        (minorType is 5 or 6 && template.minor_type == minorType + 3)
        || (template.minor_type == minorType && template.quality <= 4 && item.level == 0));

    public List<TreasureValue> GetNoExpMaterialTreasures(int minorType, int excludeTid) => GetMaterial(excludeTid, (item, template) =>
        template.minor_type == minorType && template.quality == 5 && item is { level: 0, evolve_exp: 0, evolve_lv: 0 });

    /// <summary>
    /// The conditions shared by the three material lists: in the bag, not the excluded one, and
    /// with a template.
    /// </summary>
    List<TreasureValue> GetMaterial(int excludeTid, Func<TreasureValue, XmlItemTreasure, bool> match) => Treasures.FindAll(item =>
        item.hpos == 0 && item.etid != excludeTid && Template(item) is { } template && match(item, template));

    public int GetTreasuresCountCanCollectById(int templateId) => Treasures.Count(item => item.item_id == templateId && item.IsUntouched());

    /// <summary>
    /// Counts records that no hero has, not their num. Owned uses it for treasure costs.
    /// </summary>
    public int GetTresaureCountByID(int templateId) => Treasures.Count(item => item.item_id == templateId && item.hero_id == 0);

    /// <summary>Whether something better than this template lies in the bag; for 0, whether anything does.</summary>
    public bool GetTreasureHigherQuality(int treasureId, int minorType)
    {
        // With 0, any quality is higher than int.MinValue. An id without a template gives null,
        // and comparing with null is false, so the answer is no.
        var quality = treasureId == 0 ? int.MinValue : XmlModel.Get<XmlItemTreasure>(treasureId)?.quality;
        // The type is tested again because GetBackupTreasures also returns the experience
        // treasures: for 5, those of type 8.
        return GetBackupTreasures(minorType, 0).Exists(item =>
            Template(item) is { } template && template.minor_type == minorType && template.quality > quality);
    }
}
