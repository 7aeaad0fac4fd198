/*
 * Reads the hero ids out of the record's army_show and fills the grid with one cell each, setting
 * only the id.
 */
namespace Sixfold;

/// <summary>Who guards a treasure.</summary>
[ForScripts]
[OnTemplate("TreasureMap/TreasureMapDescription")]
public sealed class TreasureMapDescription : DataPopup<TreasureMapDescription, XmlWealth>
{
    [Child("Panel/Heroes")] Grid mHeroes;

    protected override void CommitData() =>
        RewardCells.Fill(mHeroes, HeroHeads.Read(mData.army_show).ConvertAll(static hero => new HeroValue { hero_id = hero }));
}
