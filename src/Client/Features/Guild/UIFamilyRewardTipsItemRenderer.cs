/*
 * Shows what one temple level pays, with level 0 titled as the starting salary, and turns the
 * row's reward text into cells.
 */
namespace Sixfold;

/// <summary>The salary of one level of the temple.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/FamilyRewardTipsItemRenderer")]
public sealed class UIFamilyRewardTipsItemRenderer : Cell<XmlBpTemple>
{
    [Child("Title")] Label titleLabel;
    [Child("Rewards")] Grid itemGrid;

    protected override void Show(XmlBpTemple row)
    {
        titleLabel.Text = row.temple_lv == 0 ? "初始工资" : $"{row.temple_lv}级工资";
        RewardCells.Fill(itemGrid, RewardCells.ByNumber(ResourceValue.ParseAll(row.temple_reward)));
    }
}
