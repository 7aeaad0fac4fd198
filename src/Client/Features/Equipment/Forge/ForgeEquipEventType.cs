/*
 * Event names of forging; the two SUCCEED events from the model carry a ForgeEquipBaseValue,
 * ForgeEquipSucceedToUpdate carries null.
 */
namespace Sixfold;

[ForScripts]
public static class ForgeEquipEventType
{
    public const string INIT_SUCCEED = "InitSucceed";
    public const string CHOOSE_FORGE_EQUIP = "ChooseForgeEquip";
    public const string FORGE_EQUIP_SUCCEED = "ForgeEquipSucceed";
    public const string FORGE_EQUIP_SUCCEED_TOUPDATE = "ForgeEquipSucceedToUpdate";
}
