namespace Sixfold;

/// <summary>Fights among the first, the latest one on top.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankTopBattles")]
public sealed class HeroRankTopBattleReportController : Controller
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    public List<ArenaTopReportItemValue> Data
    {
        set => mListContent.DataProvider = new ListCollection(value.AsEnumerable().Reverse().ToArray());
    }

    public void OnClose() => Object.Destroy();
}
