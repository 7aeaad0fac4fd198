/*
 * Draws one level of a fund with the gold it returns; a press on its button is announced as
 * CLICK_GET.
 */
namespace Sixfold;

/// <summary>A <see cref="GrowthProjectItemValue"/>.</summary>
[ForScripts]
[OnTemplate("GrowthProject/GrowthProjectRewardItemRenderer")]
public sealed class UIGrowthProjectRewardItemRenderer : RewardRow<GrowthProjectItemValue>
{
    [Child("Description")] Label mAbout;

    protected override string GetEvent => GrowthProjectEventType.CLICK_GET;

    protected override void Show(GrowthProjectItemValue row)
    {
        Show($"{row.level}级成长计划", RewardCells.ByKind([row.Gain]), row.status);
        // If the item has no table row, its name is simply left out.
        mAbout.Text = $"达到{row.level}级即可领取{row.gold}{XmlModel.Get<XmlItemDirect>(GrowthProjectItemValue.SavedGold)?.name}";
        // Comes after the Show that is given the status, so that an unbought fund decides the
        // button.
        if (ModelManager.GetModel<GrowthProjectModel>().growthProjectValue.get == 0)
            mGet.Refuse(ButtonState.NotBought);
    }
}
