namespace Sixfold;

/// <summary>The attributes of treasure crystals.</summary>
[ForScripts]
public static class TreasureStoneHelper
{
    /// <summary>Set by scripts: gets a treasure's crystals as JSON text; the table it returns is added.</summary>
    public static ScriptFunction? onCalculatetreasurestone;
}
