namespace Sixfold;

/// <summary>What can be bought for money.</summary>
[ForScripts]
public sealed class RechargePopup : UIAutoCommitBehaviour
{
    public static void Show(int type, Action? handler = null) => ModuleGate.IsOpen(ModuleName.Charge);
}
