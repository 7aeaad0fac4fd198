namespace Sixfold;

/// <summary>On what terms there is one more attempt today.</summary>
[ForScripts]
public sealed class HellBattleBuyVO
{
    public ActionResult actionResult;
    public int gold;
    public int has_buy;
    public int vip_lv;
    public int max_buy;
}
