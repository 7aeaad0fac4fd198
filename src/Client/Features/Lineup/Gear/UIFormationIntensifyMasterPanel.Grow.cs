/*
 * Answers a tap on a row of the panel: it says why the piece can't grow, or opens the promotion
 * popup for the kind of growth that the row's page stands for. When the popup calls back, the
 * piece goes out through onTrigger.
 */
namespace Sixfold;

// A tap on a piece leads to where it grows.
public sealed partial class UIFormationIntensifyMasterPanel
{
    const int levelToRefine = 5;

    void OnClickItem(SceneObject touched)
    {
        // Without a listener nobody would hear what the popup reports, so the tap does nothing.
        if (onTrigger is null || touched.Get<UIFormationIntensifyMasterItemRenderer>() is not { } row)
            return;
        // Null means that the piece can grow. The empty string, for a row whose Data doesn't fit
        // its openType, isn't null, so it ends here too and the popup stays closed.
        if (RefusalOf(row) is { } refusal)
            LabelAlert.Show(refusal);
        else if (GrowthGate.MayShow(WhereToGrow(row.openType), row.Data))
            EquipPromotePopup.Show(WhereToGrow(row.openType), row.Data, null, (_, _) => onTrigger?.Invoke(FormationEventType.CLICK_INTENSIFT_SHOW_ITEM, row.Data), 0);
    }

    static EquipPromoteType WhereToGrow(IntensifyMasterType type) => type switch
    {
        IntensifyMasterType.EquipStrength => EquipPromoteType.Strengthen,
        IntensifyMasterType.EquipRefine => EquipPromoteType.Succinct,
        IntensifyMasterType.TreasureStrength => EquipPromoteType.TreasureStrengthen,
        _ => EquipPromoteType.TreasureRefine,
    };

    /// <summary>Why the piece can't grow; none when it can.</summary>
    static string? RefusalOf(UIFormationIntensifyMasterItemRenderer row) => (row.openType, row.Data) switch
    {
        (IntensifyMasterType.EquipStrength, EquipValue equip) => equip.level >= EquipHelper.MostLevel ? "强化等级已达上限！" : null,
        (IntensifyMasterType.EquipRefine, EquipValue equip) => EquipGate.RefusalToRefine(equip) ?? (equip.refine >= row.maxLevel ? "精炼等级已达上限！" : null),
        (IntensifyMasterType.TreasureStrength, TreasureValue treasure) => XmlModel.Get<XmlItemTreasure>(treasure.item_id)?.level_max > treasure.level ? null : "强化等级已达上限！",
        (_, TreasureValue treasure) => treasure.level < levelToRefine ? "宝物需要强化等级到达5级才能进行精炼" : treasure.refine >= row.maxLevel ? "精炼等级已达上限！" : null,
        _ => "",
    };
}
