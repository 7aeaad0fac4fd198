namespace Sixfold;

// What changes while the screen stands: the player, the day, and what the server tells anew.
public sealed partial class DungeonController
{
    /// <summary>A new star may be enough for the next level of fate.</summary>
    void OnWon()
    {
        ShowMap();
        if (!ModuleGate.IsReached(ModuleName.Fate))
            return;
        var fate = ModelManager.GetModel<FateModel>();
        fate.isAfterBattle = true;
        fate.DoGetFateList();
    }

    void AskAgain()
    {
        mModel.DoInitializeGeneralDungeon();
        mModel.DoGetActivityFuben();
        if (Level >= DungeonModel.EliteLevel)
            mModel.DoInitializeEliteDungeon();
    }

    /// <summary>Its tab tells that fights are left before anybody opens it.</summary>
    void AskForElite()
    {
        if (Level >= DungeonModel.EliteLevel && mModel.mEliteDungeonList.Count == 0)
            mModel.DoInitializeEliteDungeon();
    }

    /// <summary>After a new list an open map would go on with the old record. A fight that runs still has to be added to that one.</summary>
    void RenewMap()
    {
        if (mMap.Live() is null || ModelManager.GetModel<BattleModel>().IsBattle
            || mModel.GetDungeonData(mModel.mCurDungeonVO?.dungeon_id ?? 0) is not { } chapter || chapter == mModel.mCurDungeonVO)
            return;
        mModel.EnterDungeonMap(chapter);
        ShowMap();
    }

    /// <summary>It may have opened what the list shows as closed.</summary>
    void OnLevelup()
    {
        foreach (var row in mListContent.DataProvider?.ToArray() ?? [])
            mListContent.DataProvider!.UpdateItem(row);
        mFightSelect.Live()?.InvalidNow();
        ShowLocks();
        Questions.AskAgain(AskForElite);
        CheckRedPoints();
    }

    /// <summary>The city is marked as long as something waits here.</summary>
    void CheckRedPoints()
    {
        eliteRedPoint.Object.Active = Level >= DungeonModel.EliteLevel && mModel.EliteLeft > 0 && mModel.HasOpenElite;
        activityRedPoint.Object.Active = Level >= ActivityLevel && mModel.CheckActivityDungeonRed();
        ModelManager.GetModel<CityModel>().UpdateFlag(ModuleName.Dungeon, eliteRedPoint.Object.Active || activityRedPoint.Object.Active, 0);
    }
}
