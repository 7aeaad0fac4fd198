/*
 * Tells the player what a reset costs and how many are left today, and passes on the confirmation
 * through onTrigger. Show hands over the list as Data, and CommitData writes the texts from it and
 * the player's VIP row.
 */
namespace Sixfold;

/// <summary>Offers to begin the night anew for gold.</summary>
[ForScripts]
public sealed class UIGhostResetCatchPanel : UIScriptBehaviour
{
    [Child("Description/Desc2")] Label mDesc2;
    [Child("Description/Desc3")] Label mDesc3;
    [Child("Description/Desc2")] UIAddSpriteAtLabel mAddSprite;

    public void Show(object? list)
    {
        Object.Active = true;
        Data = list;
    }

    public void Hide() => Object.Active = false;

    public void OnConfirm() => onTrigger?.Invoke(GhostEventType.CLICK_RESET_CATCH_CONFIRM, true);

    protected override void CommitData()
    {
        if (Data is not GhostListValue list || XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv) is not { } vip)
            return;
        var resets = new ExtraAttempts(vip.ghost_reload_limit, vip.ghost_reload_cost);
        // Three cases: this VIP level grants no resets, all are used, or the price of the next one
        // is shown, red if the player can't pay.
        mDesc2.Text = resets.Most == 0 ? "提高vip等级能增加次数"
            : list.reset_num >= resets.Most ? "本日重置次数已用完" + UserText.OfHigherVip(",提高vip等级能增加次数")
            : $"是否花费 {{daoju_05}}{(CostText.CanPay(ResourceValue.Gold(resets.Price(list.reset_num))) ? "[FFFF00]" : CostText.Red)}{resets.Price(list.reset_num)}[-]进行重置?";
        // With 3 granted and 1 used it says 2; it stops at 0 if more were used than are granted.
        mDesc3.Text = $"[ffff00]您是VIP{vip.vip_level}的玩家,今天还可重置：[-][00ff00]{Math.Max(0, resets.Most - list.reset_num)}次[-]";
        mAddSprite.Refresh();
    }
}
