namespace Sixfold;

/// <summary>The same for the fights by the road. Scripts open it.</summary>
[ForScripts]
public static class LinkageHandUpSettingPopup
{
    public static void Show(int id, int pos)
    {
        if (id != 0 && ModelManager.GetModel<HandUpModel>().IsInBattle && ModuleGate.IsOpen(ModuleName.Linkage))
            LinkageSettingPopup.Show(PopupManager.Root, id, pos, 1);
    }
}
