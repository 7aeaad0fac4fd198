namespace Sixfold;

/// <summary>The first three of the evening. A place that nobody has yet stays empty.</summary>
[ForScripts]
[OnTemplate("DiamondBattle/DiamondBattleModule", "Background/RankCanvas")]
public sealed class DiamondBattleTopRankCanvas : UIScriptBehaviour
{
    const int places = 3;

    [Child("Grid")] SceneObject mGridRank;

    protected override void CommitData()
    {
        if (mData is DiamondBattleRankInfoValue ranking)
            mGridRank.ShowEach<DiamondBattleTopRankItemRenderer>(
                Enumerable.Range(1, places).Select(place => ranking.rankList.Find(somebody => somebody.rank == place) ?? new DiamondBattleRankVal { rank = place }).ToList());
    }
}
