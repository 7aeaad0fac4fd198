namespace Sixfold;

/// <summary>Ends replays and fights between friends: who won, and who is how strong.</summary>
[ForScripts]
[OnTemplate("Battle/BattleReportFinish")]
public class BattleReportFinishController : FinishScreen
{
    static readonly Colour lost = Colour.From(0.56f, 0.58f, 0.66f);

    [Child("UserInfo")] FinishSides mSides;
    [Child("UserInfo/LeftResult")] Label mLeftResult;
    [Child("UserInfo/RightResult")] Label mRightResult;

    /// <summary>Who looks on takes no side.</summary>
    protected virtual FinishSky Sky => FinishSky.Night;

    protected override void CommitData()
    {
        ShowBackground(Sky);
        if (Reward is { } reward)
        {
            mSides.Show(reward);
            ShowResult(mLeftResult, IsWon);
            ShowResult(mRightResult, !IsWon);
        }

        CloseLater();
    }

    static void ShowResult(Label label, bool isWinner)
    {
        label.Text = isWinner ? "胜" : "负";
        label.Tint = isWinner ? ColorConfig.Orange : lost;
    }
}
