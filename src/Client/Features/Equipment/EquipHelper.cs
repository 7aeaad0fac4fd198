namespace Sixfold;

/// <summary>The attributes of equipment.</summary>
[ForScripts]
public static class EquipHelper
{
    // Set by scripts. What the first ones and the current ones return replaces the computed attributes, the rest is added.
    public static ScriptFunction? onCalculateEquipBase;
    public static ScriptFunction? onCalculateEquip;
    public static ScriptFunction? onCalculateEquipRefine;
    public static ScriptFunction? onCalculateEquipDressCollect;
    public static ScriptFunction? onCalculateEquipCurrent;
    public static ScriptFunction? onCalculateEquipCurrentRefine;
    public static ScriptFunction? onCalculateEquipCurrentSum;
    public static ScriptFunction? onCalculateEquipevolve;

    public static void InitLuaCalculateEquip()
    {
        onCalculateEquipBase = Util.GetMethod("equiphelper", "calculateequipattribute");
        onCalculateEquip = Util.GetMethod("equiphelper", "calculateattribute");
        onCalculateEquipRefine = Util.GetMethod("equiphelper", "calculaterefineattribute");
        onCalculateEquipDressCollect = Util.GetMethod("equiphelper", "calculatedresscollectattribute");
        onCalculateEquipCurrent = Util.GetMethod("equiphelper", "calculatecurrentattribute");
        onCalculateEquipCurrentRefine = Util.GetMethod("equiphelper", "calculatecurrentrefineattribute");
        onCalculateEquipCurrentSum = Util.GetMethod("equiphelper", "calculatecurrentsumattribute");
        onCalculateEquipevolve = Util.GetMethod("equiphelper", "calculateequipevolveattribute");
    }
}
