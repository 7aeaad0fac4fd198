namespace Sixfold;

/// <summary>Whether a piece may go to one of the pages on which gear grows. The player hears why not.</summary>
static class GrowthGate
{
    const int neededLevel = 5;

    /// <summary>Whether the player has come far enough for the page at all.</summary>
    public static bool IsReached(EquipPromoteType type) => ModuleGate.IsReached(FeatureOf(type));

    static string FeatureOf(EquipPromoteType type) => type switch
    {
        EquipPromoteType.Strengthen => "EquipStrengthen",
        EquipPromoteType.Succinct => "EquipSuccinct",
        EquipPromoteType.Forge => "ForgeEquip",
        _ => $"{type}",
    };

    /// <param name="tooLow">What the player hears of a treasure whose level is too low to be sublimated.</param>
    public static bool MayShow(EquipPromoteType type, object? thing, string tooLow = "宝物需要达到5级才能进行升华") => (type, thing) switch
    {
        (EquipPromoteType.Strengthen, _) => ModuleGate.IsOpen(FeatureOf(type)),
        (EquipPromoteType.Succinct, EquipValue piece) => EquipGate.CanRefine(piece, "装备需要达到5级才能进行精炼"),
        (EquipPromoteType.Forge, EquipValue piece) => EquipGate.CanForge(piece),
        (_, TreasureValue treasure) when XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { } row =>
            ModuleGate.IsOpen(FeatureOf(type)) && Is(RefusalOf(type, treasure, row, tooLow)),
        _ => false,
    };

    /// <summary>From the line-up, where the limit counts before the level.</summary>
    public static bool MayRefineInLineup(TreasureValue treasure) =>
        XmlModel.Get<XmlItemTreasure>(treasure.item_id) is { } row && ModuleGate.IsOpen(FeatureOf(EquipPromoteType.TreasureRefine)) && Is(
            row.refine_able == 1 ? "该宝物不能进行精炼"
            : treasure.refine >= row.refine_limitlv ? "该宝物精炼已达上限"
            : treasure.level < neededLevel ? "宝物需要强化等级到达5级才能进行精炼" : null);

    static string? RefusalOf(EquipPromoteType type, TreasureValue treasure, XmlItemTreasure row, string tooLow) => type switch
    {
        EquipPromoteType.TreasureStrengthen => treasure.level >= row.level_max ? "该宝物强化已达上限" : null,
        EquipPromoteType.TreasureRefine => row.refine_able == 1 ? "该宝物不能进行精炼"
            : treasure.level < neededLevel ? "宝物需要达到5级才能进行精炼"
            : treasure.refine >= row.refine_limitlv ? "该宝物精炼已达上限" : null,
        _ => row.distillation_cost == 0 || (row.quality <= Quality.Purple && row.minor_type is 5 or 6) ? "只有橙色或以上品质宝物才能升华"
            : treasure.level < neededLevel ? tooLow : null,
    };

    static bool Is(string? refusal)
    {
        if (refusal is not null)
            LabelAlert.Show(refusal);
        return refusal is null;
    }
}
