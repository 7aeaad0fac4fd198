namespace Sixfold;

/// <summary>The tactic that another player fights with.</summary>
[ForScripts]
public static class TacticsCheckOthersPopup
{
    public static void Show(TacticsValue tactic, int userId, CloseEventHandler? closeHandler)
    {
        var row = XmlModel.Get<XmlFormation>(tactic.fid);
        Alert.Show($"{row?.name} Lv.{tactic.level}\n{row?.desc}", "阵法", Alert.YES, closeHandler: detail => closeHandler?.Invoke(detail));
    }
}
