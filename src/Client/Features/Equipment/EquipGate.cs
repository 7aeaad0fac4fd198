namespace Sixfold;

/// <summary>Whether a piece can be refined or forged yet. Every road to these pages asks here, and the player hears why not.</summary>
static class EquipGate
{
    const int neededLevel = 5;

    public static bool CanRefine(EquipValue piece) => ModuleGate.IsOpen("EquipSuccinct") && IsFree(RefusalToRefine(piece));

    /// <summary>Why the piece can't be refined; none when it can.</summary>
    public static string? RefusalToRefine(EquipValue piece)
    {
        var row = XmlModel.Get<XmlItemArm>(piece.item_id);
        return !(row?.quality >= Quality.Purple) ? "装备需要紫色或以上品质才能进行精炼"
            : piece.level < neededLevel ? "装备强化等级到达5级才能进行精炼！"
            : row.forge_able == 0 ? "4星以下的装备不能精炼！" : null;
    }

    public static bool CanForge(EquipValue piece) => ModuleGate.IsOpen("ForgeEquip") && IsFree(
        !(XmlModel.Get<XmlItemArm>(piece.item_id)?.evolve_id > 0) ? "该装备不能锻造"
        : piece.level < neededLevel ? "装备需要达到5级才能进行锻造" : null);

    static bool IsFree(string? refusal)
    {
        if (refusal is not null)
            LabelAlert.Show(refusal);
        return refusal is null;
    }
}
