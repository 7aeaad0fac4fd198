namespace Sixfold;

/// <summary>All that one VIP level may do.</summary>
[ForScripts]
[OnTemplate("VipPrivilege/VipPrivilegeEgeItemRenderer")]
public sealed class VipPrivilegeItemRenderer : UIItemRenderer
{
    [Child("VipLv")] Label mLevel;
    [Child("Pnl/Grid")] SceneObject mValues;

    protected override void CommitData()
    {
        if (mData is not int level)
            return;
        mLevel.Text = UserText.Vip(level);
        mLevel.Tint = level == GlobalModel.GetUser().vip_lv ? QualityName.ColourOf(2) : ColorConfig.White;
        mValues.ShowEach<VipPrivilegeDescItemRenderer>(VipPrivilegeController.Privileges.ConvertAll(row => new ASObject { ["type"] = row.type, ["num"] = row.At(level) }));
        mValues.Get<Grid>()!.Place();
    }
}
