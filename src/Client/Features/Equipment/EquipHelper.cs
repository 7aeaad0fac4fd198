namespace Sixfold;

/// <summary>The attributes of equipment.</summary>
[ForScripts]
public static class EquipHelper
{
    // Set by scripts. What the first ones and the current ones return replaces the computed attributes, the rest is added.
    [FromScripts("equiphelper.calculateequipattribute")] public static ScriptFunction? onCalculateEquipBase;
    [FromScripts("equiphelper.calculateattribute")] public static ScriptFunction? onCalculateEquip;
    [FromScripts("equiphelper.calculaterefineattribute")] public static ScriptFunction? onCalculateEquipRefine;
    [FromScripts("equiphelper.calculatedresscollectattribute")] public static ScriptFunction? onCalculateEquipDressCollect;
    [FromScripts("equiphelper.calculatecurrentattribute")] public static ScriptFunction? onCalculateEquipCurrent;
    [FromScripts("equiphelper.calculatecurrentrefineattribute")] public static ScriptFunction? onCalculateEquipCurrentRefine;
    [FromScripts("equiphelper.calculatecurrentsumattribute")] public static ScriptFunction? onCalculateEquipCurrentSum;
    [FromScripts("equiphelper.calculateequipevolveattribute")] public static ScriptFunction? onCalculateEquipevolve;

    /// <summary>Finds them anew, after scripts have replaced their own.</summary>
    public static void InitLuaCalculateEquip() => ScriptFunctions.Find(typeof(EquipHelper));
}
