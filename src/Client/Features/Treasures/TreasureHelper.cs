namespace Sixfold;

/// <summary>The attributes of treasures.</summary>
[ForScripts]
public static class TreasureHelper
{
    // Set by scripts; what they return is added.
    [FromScripts("treasurehelper.calculatebaseattribute")] public static ScriptFunction? onCalculateBase;
    [FromScripts("treasurehelper.calculateawakeattribute")] public static ScriptFunction? onCalculateAwake;
    [FromScripts("treasurehelper.calculaterefineattribute")] public static ScriptFunction? onCalculateRefine;
    [FromScripts("treasurehelper.calculatestoneattribute")] public static ScriptFunction? onCalculateStone;
    [FromScripts("treasurehelper.calculatenextrefineattribute")] public static ScriptFunction? onCalculateNextRefine;
    [FromScripts("treasurehelper.calculatetreasureattribute")] public static ScriptFunction? onCalculateTreasure;

    /// <summary>Finds them anew, after scripts have replaced their own.</summary>
    public static void InitLuaCalculateEquip() => ScriptFunctions.Find(typeof(TreasureHelper));
}
