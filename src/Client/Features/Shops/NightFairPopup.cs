/*
 * Passes "ShopSale" to ModuleGate.IsOpen and drops the result.
 */
namespace Sixfold;

[ForScripts]
public sealed class NightFairPopup : UIAutoCommitBehaviour
{
    public static void Show() => ModuleGate.IsOpen("ShopSale");
}
