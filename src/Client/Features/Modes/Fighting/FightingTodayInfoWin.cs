/*
 * Lists the duels that FightingModel holds; Show opens the window and has it redrawn from the
 * model's current collection.
 */
namespace Sixfold;

/// <summary>Today's duels, each to be seen again.</summary>
[ForScripts]
[OnTemplate("Fighting/FightingTodayInfoWin")]
public sealed class FightingTodayInfoWin : SinglePopup<FightingTodayInfoWin>
{
    [Child("ScrollView/ListContent")] UIListContent listContent;

    public Template? row;

    public static void Show() => OpenOne()?.InvalidNow();

    protected override void CommitData()
    {
        // The template is set before the data, so that the rows can be made from it.
        listContent.ItemRenderer = row;
        listContent.DataProvider = ModelManager.GetModel<FightingModel>().mFightingBattleListContent;
    }

    public void OnClose() => Close();
}
