namespace Sixfold;

/// <summary>Today's duels, each to be seen again.</summary>
[ForScripts]
[OnTemplate("Fighting/FightingTodayInfoWin")]
public sealed class FightingTodayInfoWin : SinglePopup<FightingTodayInfoWin>
{
    [Child("ScrollView/ListContent")] UIListContent listContent;

    public static void Show() => OpenOne()?.InvalidNow();

    /// <summary>The next duel may be fought meanwhile.</summary>
    protected override void OnStart()
    {
        this.Observe(ModelManager.GetModel<FightingModel>(), FightingEventType.FIGHTING_INIT_RESULT, _ => InvalidNow());
        base.OnStart();
    }

    protected override void CommitData()
    {
        listContent.DataProvider = ModelManager.GetModel<FightingModel>().mFightingBattleListContent;
    }
}
