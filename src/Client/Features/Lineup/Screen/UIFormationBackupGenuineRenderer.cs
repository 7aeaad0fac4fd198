/*
 * Shows a GenuineValue as a row to choose from; a click on its cell opens an alert, whose answer
 * goes on to the row's listener as an event.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Formation/FormationBackupGenuineItemRenderer")]
public sealed class UIFormationBackupGenuineRenderer : UIFormationBackupRenderer
{
    protected override (string Module, string Template, string[] Hidden) Inner => (ModuleName.Genuine, "GenuineEquipItemRenderer", []);

    protected override int Level => (mData as GenuineValue)?.level ?? 0;

    protected override object? InnerData
    {
        get
        {
            // Without its buttons to grow.
            if (mData is GenuineValue orb)
                orb.back = 1;
            // This is the object itself, not a copy, so back stays 1 on it wherever else it is
            // shown.
            return mData;
        }
    }

    public void OnClickSetup() => Choose(FormationEventType.SETUP_GENUINE);

    protected override void OnClickHead() => OnShowGenuine();

    public void OnShowGenuine()
    {
        if (mData is GenuineValue orb)
            GenuineAlert.Show(orb, OnStrengthen, "升级", "关闭", true, "进阶");
    }

    /// <summary>
    /// MORE is text, so MORE + 1 is that text with "1" at its end. Other answers raise nothing.
    /// </summary>
    void OnStrengthen(string type, object? data)
    {
        if (type == GenuineAlert.YES)
            Raise("StrengthenGenuine", data);
        else if (type == GenuineAlert.MORE + 1)
            Raise("SuccintGenuine", data);
    }
}
