namespace Sixfold;

/// <summary>The attributes of treasures.</summary>
[ForScripts]
public static class TreasureHelper
{
    // Set by scripts; what they return is added.
    public static ScriptFunction? onCalculateBase;
    public static ScriptFunction? onCalculateAwake;
    public static ScriptFunction? onCalculateRefine;
    public static ScriptFunction? onCalculateStone;
    public static ScriptFunction? onCalculateNextRefine;
    public static ScriptFunction? onCalculateTreasure;

    public static void InitLuaCalculateEquip()
    {
        onCalculateBase = Util.GetMethod("treasurehelper", "calculatebaseattribute");
        onCalculateAwake = Util.GetMethod("treasurehelper", "calculateawakeattribute");
        onCalculateRefine = Util.GetMethod("treasurehelper", "calculaterefineattribute");
        onCalculateStone = Util.GetMethod("treasurehelper", "calculatestoneattribute");
        onCalculateNextRefine = Util.GetMethod("treasurehelper", "calculatenextrefineattribute");
        onCalculateTreasure = Util.GetMethod("treasurehelper", "calculatetreasureattribute");
    }
}
