namespace Sixfold;

/// <summary>The four stones that refine equipment, and what a piece still needs of them.</summary>
static class RefineStones
{
    public static readonly int[] Ids = [12061, 12062, 12063, 12064];

    /// <summary>Experience for each step; their number is the highest one.</summary>
    public static double[] Steps(EquipValue piece) => [.. TableText.Rows(XmlModel.Get<XmlItemArm>(piece.item_id)?.refine_cost).Select(static step => step[0])];

    /// <summary>Experience for the next step; none after the highest.</summary>
    public static double? Next(EquipValue piece) => Steps(piece) is var steps && piece.refine >= 0 && piece.refine < steps.Length ? steps[piece.refine] : null;

    public static long Owned(int id) => ModelManager.GetModel<GlobalModel>().GetDirectCountByID(id);

    public static int Experience(int id) => XmlModel.Get<XmlArmRefineStone>(id)?.exp ?? 0;

    /// <summary>Never below none.</summary>
    public static long Needed(int id, double experience) => Experience(id) is > 0 and var gain ? (long)Math.Ceiling(Math.Max(0, experience) / gain) : 0;
}
