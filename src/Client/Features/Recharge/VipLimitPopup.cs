namespace Sixfold;

/// <summary>One of the offers that end.</summary>
[ForScripts]
public sealed class VipLimitPopup : UIAutoCommitBehaviour
{
    public static void Show(VipLimitChangerShopVO offer) => ModuleGate.IsOpen(ModuleName.Charge);
}
