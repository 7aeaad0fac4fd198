namespace Sixfold;

/// <summary>About a skill of the fights by the road. Scripts open it.</summary>
[ForScripts]
[OnTemplate("Linkage/LinkageHandUpSettingPopup")]
public sealed class LinkageHandUpSettingPopup : LinkageSlotPopup<LinkageHandUpSettingPopup>
{
    public static void Show(int id, int pos)
    {
        if (id != 0 && ModelManager.GetModel<HandUpModel>().IsInBattle && ModuleGate.IsOpen(ModuleName.Linkage))
            OpenOne()?.Tell(id, pos, 1);
    }
}
