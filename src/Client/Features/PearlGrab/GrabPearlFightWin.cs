namespace Sixfold;

/// <summary>How a raid went, duel by duel. Its data is the raid's record.</summary>
[ForScripts]
[OnTemplate("GrabPearl/GrabPearlFightWin")]
public sealed class GrabPearlFightWin : Cell<BattleTeamFightValue>
{
    [Child("ArmyCopyFightBg/Title/Text")] FinishTitle mTitle;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    protected override void Show(BattleTeamFightValue raid)
    {
        var isWon = raid.win == 1;
        mListContent.DataProvider = new ListCollection((raid.teamInfo?.battleRoundInfo ?? []).Select(Line).ToList());
        mTitle.Show(isWon ? BattleResult.Victory : BattleResult.Defeat);
        AudioManager.GetInstance().PlaySound(isWon ? "gamewon" : "gameover");
    }

    static CopyBattleTeamFightValue Line(BattleTeamRoundValue round, int index)
    {
        var line = new CopyBattleTeamFightValue { index = index + 1 };
        line.Copy(round);
        return line;
    }

    /// <summary>Whoever shows it brings what it shows up to date.</summary>
    public void OnConfirm()
    {
        Object.Active = false;
        eventHandler?.Invoke(ArmyGroupEventType.REFRESH_COPY_TEAM_WIN, null);
    }
}
