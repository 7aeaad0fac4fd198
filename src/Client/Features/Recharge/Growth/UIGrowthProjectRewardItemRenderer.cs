namespace Sixfold;

/// <summary>A <see cref="GrowthProjectItemValue"/>.</summary>
[ForScripts]
[OnTemplate("GrowthProject/GrowthProjectRewardItemRenderer")]
public sealed class UIGrowthProjectRewardItemRenderer : RewardRow<GrowthProjectItemValue>
{
    protected override string GetEvent => "click_get";

    protected override void Show(GrowthProjectItemValue row)
    {
        Show($"达到{row.level}级即可领取", new[] { ResourceValue.Gold(row.gold) }, row.status);
        if (ModelManager.GetModel<GrowthProjectModel>().growthProjectValue.get == 0)
            mGet.Refuse(ButtonState.NotBought);
    }
}
