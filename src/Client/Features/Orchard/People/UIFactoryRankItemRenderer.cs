/*
 * Fills a row of the week's ranking and looks up its reward in XmlFactoryRanking by region and
 * rank.
 */
namespace Sixfold;

/// <summary>Somebody's peaches of this week and their reward.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryRankItemRenderer")]
public sealed class UIFactoryRankItemRenderer : Cell<FactoryTopListValue>
{
    [Child("Place")] RankPlace mPlace;
    [Child("Person")] Person mPerson;
    [Child("Reached")] Label mScore;
    [Child("Item")] UIGoodsItemRenderer mItem;

    protected override void Show(FactoryTopListValue row)
    {
        mPlace.Show(row.order);
        mPerson.Show(row.hero_id, row.nickname, row.level, guild: row.family_name);
        mScore.Text = $"蜜桃数: {StringHelper.Short(row.exp)}";
        // The table's belong is a level, not a region number, so it goes through OrchardRegion.Of
        // first: 80 becomes 2 and matches region_id 2. Without a matching row the reward is null
        // and its icon hidden.
        var reward = XmlModel.GetAll<XmlFactoryRanking>().Find(reward => OrchardRegion.Of(reward.belong) == row.region_id && reward.ranking == row.order) is { } won ? ResourceValue.Parse(won.reward) : null;
        mItem.Object.Active = reward is not null;
        mItem.Data = reward?.ToValueByBID();
        mItem.eventHandler = UIGoodsItemRenderer.ShowTapped;
    }
}
