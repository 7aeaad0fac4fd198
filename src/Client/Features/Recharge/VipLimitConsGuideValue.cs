namespace Sixfold;

/// <summary>What is offered for a while.</summary>
[ForScripts]
public sealed class VipLimitConsGuideValue
{
    /// <summary>Above 0 while there is an offer.</summary>
    public int status;
    public List<VipLimitChangerShopVO> listvo = [];
}
