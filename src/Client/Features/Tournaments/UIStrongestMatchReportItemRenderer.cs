/*
 * Shows both fighters of one game with a won or lost mark each, and reports Play with the record
 * when the player wants to see it.
 */
namespace Sixfold;

/// <summary>One game: who has won it, and the way to see it.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchReportItemRenderer")]
public sealed class UIStrongestMatchReportItemRenderer : Cell<TopFightReportValue>
{
    /// <summary>
    /// StrongestMatchReportPopup compares with this same constant.
    /// </summary>
    public const string Play = "StrongestMatchReportPlay";

    [Child("TitleBg/Label")] Label mTitle;
    [Child("Left")] UIStrongestMatchTeamFightHeadItem mLeft;
    [Child("Right")] UIStrongestMatchTeamFightHeadItem mRight;
    [Child("Left/WinIcon")] Sprite mLeftWin;
    [Child("Right/WinIcon")] Sprite mRightWin;

    /// <summary>
    /// A win of 1 gives the left side, ak, the won mark; any other value gives it to the right.
    /// </summary>
    protected override void Show(TopFightReportValue report)
    {
        (mLeft.Data, mRight.Data) = (report.ak, report.df);
        mTitle.Text = $"第{report.battle_result.num}场";
        (mLeftWin.Picture, mRightWin.Picture) = report.battle_result.win == 1 ? ("winTab", "loseTab") : ("loseTab", "winTab");
    }

    public void OnPlay() => eventHandler?.Invoke(Play, Record);
}
