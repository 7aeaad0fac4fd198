namespace Sixfold;

/// <summary>On what terms more attempts of a day can be had.</summary>
[ForScripts]
public sealed class VipPreBuyData
{
    /// <summary>Whose attempts, as the asking feature numbers them.</summary>
    public int type;
    public int gold;
    public int has_buy;
    public int vip_lv;
    public int max_buy;
}
