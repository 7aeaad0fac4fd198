namespace Sixfold;

/// <summary>Whether a piece can be refined or forged yet. Every road to these pages asks here, and the player hears why not.</summary>
static class EquipGate
{
    const int neededLevel = 5;

    /// <param name="tooLow">What is said of a piece that isn't strong enough; each screen has its own words.</param>
    public static bool CanRefine(EquipValue piece, string tooLow = "装备强化等级到达5级才能进行精炼！") =>
        ModuleGate.IsOpen("EquipSuccinct") && IsFree(RefusalToRefine(piece, tooLow));

    /// <summary>Why the piece can't be refined; none when it can.</summary>
    public static string? RefusalToRefine(EquipValue piece, string tooLow = "装备强化等级到达5级才能进行精炼！")
    {
        var row = XmlModel.Get<XmlItemArm>(piece.item_id);
        return !(row?.quality >= Quality.Purple) ? "装备需要紫色或以上品质才能进行精炼"
            : piece.level < neededLevel ? tooLow
            : row.forge_able == 0 ? "4星以下的装备不能精炼！" : null;
    }

    public static bool CanForge(EquipValue piece, string never = "该装备不能锻造", string tooLow = "装备需要达到5级才能进行锻造") => ModuleGate.IsOpen("ForgeEquip") && IsFree(
        !(XmlModel.Get<XmlItemArm>(piece.item_id)?.evolve_id > 0) ? never
        : piece.level < neededLevel ? tooLow : null);

    static bool IsFree(string? refusal)
    {
        if (refusal is not null)
            LabelAlert.Show(refusal);
        return refusal is null;
    }
}
