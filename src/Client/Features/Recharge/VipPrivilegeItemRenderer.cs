/*
 * Draws one VIP level as a row of values, one for each entry of VipPrivilegeController.Privileges,
 * whose order must match the titles.
 */
namespace Sixfold;

/// <summary>All that one VIP level may do.</summary>
[ForScripts]
[OnTemplate("VipPrivilEge/VipPrivilegeEgeItemRenderer")]
public sealed class VipPrivilegeItemRenderer : Cell<int>
{
    [Child("VipLv")] Label mLevel;
    [Child("Pnl/Grid")] SceneObject mValues;

    protected override void Show(int level)
    {
        mLevel.Text = UserText.Vip(level);
        // The player's own level stands out in colour from the white others.
        mLevel.Tint = level == GlobalModel.GetUser().vip_lv ? QualityName.ColourOf(2) : ColorConfig.White;
        mValues.ShowEach<VipPrivilegeDescItemRenderer>(VipPrivilegeController.Privileges.ConvertAll(row => new ASObject { ["type"] = row.type, ["num"] = row.At(level) }));
        mValues.Get<Grid>()!.Place();
    }
}
