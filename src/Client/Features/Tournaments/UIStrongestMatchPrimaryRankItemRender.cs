namespace Sixfold;

/// <summary>Somebody's points in the group fights.</summary>
[ForScripts]
[OnTemplate("StrongestMatch/StrongestMatchPrimaryRankItemRender")]
public sealed class UIStrongestMatchPrimaryRankItemRender : UIItemRenderer
{
    [Child] StrongestMatchRankLine mLine;
    [Child("IntegrationLabel")] Label mIntegration;

    protected override void CommitData()
    {
        if (Data is not TusdayTopListVO row)
            return;
        mLine.Show(row.order, row.userinfo, row.order);
        mIntegration.Text = $"{row.score} 积分";
    }
}
