/*
 * The reply to 30, whose listInfo the model sorts before observers see it.
 */
namespace Sixfold;

[ForScripts]
public sealed class SundriesShopValue
{
    public ActionResult? actionResult;
    public int remainingTime;
    public string time_str = "";
    public List<SundriesShopItemValue> listInfo = [];
}
