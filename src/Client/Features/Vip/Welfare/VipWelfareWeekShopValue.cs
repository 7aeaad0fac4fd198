/*
 * Holds the packs of the week that answer request 20.
 */
namespace Sixfold;

[ForScripts]
public sealed class VipWelfareWeekShopValue
{
    public List<VipWeekShopValue> listInfo = [];
}
