namespace Sixfold;

/// <summary>A duel of a team battle: who met whom, and how it went. It can be seen again.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyCopyStandingsItemRenderer")]
public sealed class UIArmyCopyStandingsItemRenderer : Cell<CopyBattleTeamFightValue>
{
    [Child("Title")] Label mTitleLabel;
    [Child("Player")] UIBattleTeamHeadRender mPlayer;
    [Child("Boss")] UIBattleTeamHeadRender mBoss;
    [Child("State")] Sprite mState;

    protected override void Show(CopyBattleTeamFightValue duel)
    {
        mTitleLabel.Text = $"第{duel.index}场";
        (mPlayer.Data, mBoss.Data) = (duel.userinfo.ElementAtOrDefault(0), duel.userinfo.ElementAtOrDefault(1));
        mState.Picture = duel.winSide == 1 ? "win" : "lose";
    }

    public void OnCheck()
    {
        if (Record is { } duel)
            ModelManager.GetModel<ReportModel>().DoReport(duel.battleKey);
    }
}
