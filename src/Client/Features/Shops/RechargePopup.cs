namespace Sixfold;

/// <summary>Where gold is bought.</summary>
[ForScripts]
public sealed class RechargePopup : UIAutoCommitBehaviour
{
    /// <summary>1 is the list of prices, 2 what each VIP level is worth.</summary>
    public static void Show(int type, EventHandler? handler = null) => LabelAlert.Show("本游戏暂不开放充值");
}
