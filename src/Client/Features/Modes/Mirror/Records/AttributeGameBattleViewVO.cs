/*
 * Wraps the opponent's data, to which the model adds the place.
 */
namespace Sixfold;

[ForScripts]
public sealed class AttributeGameBattleViewVO
{
    public ActionResult? actionResult;
    public AttributeGameBattleInfoVO info = new();
}
