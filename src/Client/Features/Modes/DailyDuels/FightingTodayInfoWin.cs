namespace Sixfold;

/// <summary>Today's duels, each to be seen again.</summary>
[ForScripts]
[OnTemplate("Fighting/FightingTodayInfoWin")]
public sealed class FightingTodayInfoWin : SinglePopup<FightingTodayInfoWin>
{
    [Child("ScrollView/ListContent")] UIListContent listContent;

    public static void Show() => OpenOne()?.InvalidNow();

    protected override void CommitData()
    {
        listContent.DataProvider = ModelManager.GetModel<FightingModel>().mFightingBattleListContent;
    }
}
