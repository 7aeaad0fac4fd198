namespace Sixfold;

/// <summary>The attributes of treasure crystals.</summary>
[ForScripts]
public static class TreasureStoneHelper
{
    /// <summary>Set by scripts: gets a treasure's crystals as JSON text; the table it returns is added.</summary>
    [FromScripts("treasurestonehelper.calculatetreasurestone")] public static ScriptFunction? onCalculatetreasurestone;

    /// <summary>How many places for crystals a treasure has opened by its refinement.</summary>
    public static int openCount(TreasureValue treasure)
    {
        if (XmlModel.Get<XmlItemTreasure>(treasure.item_id) is not { quality: > 3, minor_type: 5 or 6, add_position: { } levels })
            return 0;
        return levels.Split(',').Count(level => int.TryParse(level, out var needed) && treasure.refine >= needed);
    }
}
