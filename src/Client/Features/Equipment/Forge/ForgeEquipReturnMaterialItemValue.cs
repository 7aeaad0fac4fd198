/*
 * One returned material, which the level-up popup lists only if num is above 0.
 */
namespace Sixfold;

[ForScripts]
public sealed class ForgeEquipReturnMaterialItemValue
{
    public int type;
    public int id;
    public int num;
}
