/*
 * Shows the player's progress to the next VIP level above a table with a column for each privilege
 * and a row for each level. Show stores the data, and CommitData draws it.
 */
namespace Sixfold;

/// <summary>What each VIP level may do.</summary>
[ForScripts]
[OnTemplate("VipPrivilEge/VipPrivilEgeCanvas")]
public sealed class VipPrivilegeController : SinglePopup<VipPrivilegeController>
{
    [Child("Background/ProgressBar")] Bar mBar;
    [Child("Background/ProgressBar/Vip")] Label mVip;
    [Child("Background/ProgressBar/NumLabel")] Label mNumber;
    [Child("Background/TittlePnl/Grid")] SceneObject mTitles;
    [Child("Background/ScrollView/UIListContent")] UIListContent mList;

    VipInfoValue? mData;

    /// <summary>
    /// VipPrivilegeItemRenderer builds its values from this same list, which keeps them in the
    /// order of the titles.
    /// </summary>
    internal static List<XmlVipDesc> Privileges => XmlModel.GetAll<XmlVipDesc>().FindAll(static row => row.id > 0);

    public static VipPrivilegeController? Show(VipInfoValue data)
    {
        if (OpenOne() is not { } page)
            return null;
        page.mData = data;
        page.InvalidNow();
        return page;
    }

    protected override void CommitData()
    {
        if (mData is not { } info)
            return;
        var levels = XmlModel.GetAll<XmlVip>();
        // Counts on levels numbered from 0 without gaps: with 13 rows, 12 is the highest.
        var isHighest = info.vip_lv >= levels.Count - 1;
        mVip.Text = UserText.Vip(info.vip_lv);
        // With need_gold_max 1000 and need_gold 300 this reads 700/1000, and the bar stands at
        // 0.7.
        mNumber.Text = isHighest ? "max" : $"{info.need_gold_max - info.need_gold}/{info.need_gold_max}";
        mBar.Value = isHighest ? 1 : info.Progress;
        mTitles.ShowEach<VipPrivilegeTittleItemRenderer>(Privileges.ConvertAll(static row => row.desc));
        mTitles.Get<Grid>()!.Place();
        mList.DataProvider = new ListCollection(levels.FindAll(static row => row.vip_level >= XmlVipDesc.FirstLevel).ConvertAll(static row => row.vip_level));
    }
}
