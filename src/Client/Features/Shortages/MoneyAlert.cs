/*
 * Tells the player that gold is short and shows what the next VIP level costs and brings. Show
 * opens the popup, has its data drawn and, if scripts have set the hook, starts a routine that
 * calls them once the tick has ended. CommitData looks up the player's level among the rows of
 * XmlVipLevel, writes the labels and gifts from it, and calls Layout last, because that measures
 * the finished texts. Recharging closes this popup before it opens the next.
 */
namespace Sixfold;

/// <summary>Says that gold has run out, what the next VIP level costs and gives, and leads to the recharge.</summary>
[ForScripts]
[OnTemplate("Controls/MoneyAlert")]
public sealed class MoneyAlert : SinglePopup<MoneyAlert>
{
    /// <summary>Set by scripts that add to the popup.</summary>
    public static Action<SceneObject>? onShow;

    [Child("Popup/Background/LabelTittle")] Label mLblTittle;
    [Child("Popup/Background/LabelPoint")] Label mLblPoint;
    [Child("Popup/Background/LabelPoint/LabelVipPoint")] Label mLblVipPoint;
    [Child("Popup/Background/LabelVIP")] Label mLblVip;
    [Child("Popup/Background/LabelVIP/Label")] Label mLblNowVip;
    [Child("Popup/Background/LabelVipDesc")] Label mLblVipDesc;
    [Child("Popup/Background/LabelVipDesc/Label")] Label mLblNextVip;
    [Child("Popup/Background/Item/ItemTittle/LabelVip")] Label mLblItem;
    [Child("Popup/Background/Item/ItemTittle/Label")] Label mLblName;
    [Child("Popup/Background/Item/ScorllView/Grid")] Grid mGrid;
    [Child("Popup/Background/Label")] Label mLblItemNullDesc;

    protected override bool IsModal => false;

    public static void Show()
    {
        // Without a popup from OpenOne nothing more happens, and the scripts are not told either.
        if (OpenOne() is not { } popup)
            return;
        popup.InvalidNow();
        // Saves the routine when nobody listens; the hook is read again after the wait, as it may
        // have been cleared by then.
        if (onShow is not null)
            popup.StartRoutine(popup.TellScripts());
    }

    public void OnClickRecharge()
    {
        Close();
        RechargePopup.Show(1);
    }

    public void OnClickClose() => Close();

    protected override void OnStart()
    {
        mLblItemNullDesc.Text = "暂未开放";
        mLblItemNullDesc.Object.Active = false;
        base.OnStart();
    }

    protected override void CommitData()
    {
        var user = GlobalModel.GetUser();
        var rows = XmlModel.GetAll<XmlVipLevel>();
        // A level without a row gives -1: next stays null, the texts are those of the highest
        // level, and the gifts are left alone.
        var index = rows.FindIndex(row => row.id == user.vip_lv);
        var next = index >= 0 && index + 1 < rows.Count ? rows[index + 1] : null;
        mLblTittle.Text = "您的元宝不足";
        mLblVip.Text = "您当前的VIP等级：";
        mLblNowVip.Text = UserText.Vip(user.vip_lv);
        mLblPoint.Text = next is null ? "您的VIP等级已经达到最高" : "再充值";
        // Both numbers count from the start, so with need_charge 1000 and vip_point 300 the label
        // asks for 700 more.
        mLblVipPoint.Text = next is null ? "" : $"{next.need_charge - user.vip_point}元宝,";
        mLblVipDesc.Text = next is null ? "" : "您将成为";
        mLblNextVip.Text = next is null ? "" : UserText.Vip(next.id);
        // The gifts come from the row of the current level, though the title names the next one.
        if (index >= 0)
            ShowGifts(rows[index], next?.id ?? user.vip_lv + 1);
        Layout();
    }

    void ShowTitle(string item, string name, bool isAlone)
    {
        mLblItem.Text = item;
        mLblItem.Pivot = isAlone ? Pivot.Centre : Pivot.Left;
        mLblItem.Object.Position = new Vector2(isAlone ? -10 : -100, 0);
        mLblName.Text = name;
    }

    void ShowGifts(XmlVipLevel row, int level)
    {
        // A player at level 0 gets level 1 here, and so sees the row's own wording, centred and
        // without a second label.
        var isFirst = level < 2;
        ShowTitle(isFirst ? row.reward_name_desc : $"VIP{level}", isFirst ? "" : "尊贵礼包", isFirst);
        // One alone stands for a gift that is not decided yet.
        var gifts = ResourceValue.ParseAll(row.rewards_desc);
        if (gifts.Count < 2)
            gifts.Clear();
        // An empty list and a list of one both end here as empty, so the notice takes the place of
        // the cells.
        mLblItemNullDesc.Object.Active = gifts.Count == 0;
        RewardCells.Fill(mGrid, gifts.ConvertAll(static gift => gift.ToValueByBID()));
    }

    /// <summary>Each text begins where the one before it ends.</summary>
    void Layout()
    {
        var (point, vipPoint) = (WidthOf(mLblPoint), WidthOf(mLblVipPoint));
        mLblVipPoint.Object.X = point + 5;
        // This label lies beside mLblPoint, not below it as mLblVipPoint does, so the parent's X
        // is added: with widths 100 and 60 it begins 175 to the right of mLblPoint.
        mLblVipDesc.Object.X = mLblPoint.Object.X + vipPoint + point + 15;
        mLblNextVip.Object.X = WidthOf(mLblVipDesc) + 5;
        mLblNowVip.Object.X = WidthOf(mLblVip) + 5;
        mLblName.Object.X = mLblItem.Object.X + WidthOf(mLblItem) + 10;
    }

    static float WidthOf(Label label) => label.PrintedSize.X;

    /// <summary>After the first drawing, so that scripts find everything in place.</summary>
    IEnumerator<Wait?> TellScripts()
    {
        yield return Wait.EndOfTick;
        onShow?.Invoke(Object);
    }
}
