/*
 * Shows a stage's name above the rewards parsed from its pass_gift.
 */
namespace Sixfold;

/// <summary>What one of the guild's bosses brings.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyRewardItemRenderer")]
public sealed class UIArmyCopyRewardItemRenderer : Cell<XmlBpDungeon>
{
    const int mostRewards = 4;

    [Child("Title")] Label floorLabel;
    [Child("Rewards")] Grid rewardGrid;

    protected override void Show(XmlBpDungeon stage)
    {
        floorLabel.Text = stage.name;
        // Cut before the cells are made, so of six rewards the first four are shown.
        RewardCells.Fill(rewardGrid, RewardCells.ByNumber([.. ResourceValue.ParseAll(stage.pass_gift).Take(mostRewards)]));
    }
}
