/*
 * Fills the cell of an area from its server value and its XmlExploreArea row, and lets one area
 * stand out as the recommended one. The button at the end tells whether a journey can start; a
 * press hands the area to the handler that the list has set.
 */
namespace Sixfold;

/// <summary>An area: how strong one should be, what was won there, and what it holds.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreNode")]
public sealed class UIExploreNode : Cell<ExploreNodeValue>
{
    [Child("Name")] Label mName;
    [Child("Ability")] Label mAbility;
    [Child("Point")] Label mPoint;
    [Child("BossOutput/ScrollView/Layout")] Grid mBossOutput;
    [Child("AreaOutput/ScrollView/Layout")] Grid mAreaOutput;
    [Child("Explore")] Button mExplore;

    /// <summary>The last one that the player's heroes are strong enough for; else the first.</summary>
    static ExploreNodeValue? Best => ModelManager.GetModel<ExploreModel>().Area.arealist is var areas
        ? areas.FindLast(static area => area.opened == 1 && XmlModel.Get<XmlExploreArea>(area.area_id)?.fighting_adv <= GlobalModel.GetUser().battle_num) ?? areas.FirstOrDefault()
        : null;

    public void OnExplore() => eventHandler?.Invoke(ExploreEventType.CLICK_START, Record);

    protected override void Show(ExploreNodeValue node)
    {
        // Without a table row nothing is written, and the cell keeps what it showed.
        if (XmlModel.Get<XmlExploreArea>(node.area_id) is not { } row)
            return;
        mName.Text = row.name;
        mAbility.Text = $"建议战力:{CostText.Colour(GlobalModel.GetUser().battle_num >= row.fighting_adv)} {StringHelper.Short(row.fighting_adv)}";
        mPoint.Text = $"你的本区域 BOSS战绩:[ffff00] {node.wb}[-]    PVP战绩:[ffff00] {node.wpvp}[-]";
        RewardCells.Fill(mBossOutput, RewardCells.ByNumber(ResourceValue.ParseAll(row.boss_dropshow)));
        RewardCells.Fill(mAreaOutput, RewardCells.ByNumber(ResourceValue.ParseAll(row.explore_dropshow)));
        // With a battle_num of 500 and open areas that need 100, 400 and 900, the second is Best.
        // An area without a table row can't qualify, since a comparison with null is false.
        mExplore.ShowAsMain(node == Best);
        // Being closed is tested before the status, so a closed area names its condition even if
        // its status is 1.
        if (node.opened != 1)
            mExplore.Refuse(ButtonState.OpensAt(row.open_need1));
        else if (node.status == 1)
            mExplore.Refuse("今日已游历");
        else
            mExplore.Offer("出发");
    }
}
