namespace Sixfold;

/// <summary>The four stones that refine equipment, and what a piece still needs of them.</summary>
public static class RefineStones
{
    public static readonly int[] Ids = [12061, 12062, 12063, 12064];

    /// <summary>Experience for each step; their number is the highest one.</summary>
    public static int[] Steps(XmlItemArm? row) => [.. TableText.Rows(row?.refine_cost).Select(static step => (int)step[0])];

    /// <summary>Experience for the next step; none after the highest.</summary>
    public static int? Next(EquipValue piece) => Steps(XmlModel.Get<XmlItemArm>(piece.item_id)) is var steps && piece.refine >= 0 && piece.refine < steps.Length ? steps[piece.refine] : null;

    public static long Owned(int id) => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(id);

    public static int Experience(int id) => XmlModel.Get<XmlArmRefineStone>(id)?.exp ?? 0;

    /// <summary>Never below none.</summary>
    public static long Needed(int id, long experience) => Experience(id) is > 0 and var gain ? (Math.Max(0, experience) + gain - 1) / gain : 0;
}
