/*
 * Shows one player's place and points in the group fights.
 */
namespace Sixfold;

/// <summary>Somebody's points in the group fights.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchPrimaryRankItemRender")]
public sealed class UIStrongestMatchPrimaryRankItemRender : Cell<TusdayTopListVO>
{
    [Child] StrongestMatchRankLine mLine;
    [Child("IntegrationLabel")] Label mIntegration;

    protected override void Show(TusdayTopListVO row)
    {
        // The order goes in twice: to choose the medal for 1 to 3, and as the text from 4 on.
        mLine.Show(row.order, row.userinfo, row.order);
        mIntegration.Text = $"{row.score} 积分";
    }
}
