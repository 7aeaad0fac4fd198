namespace Sixfold;

/// <summary>A match of the first round, with its number.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightGroupItem : UIStrongestMatchTeamFight8GroupItem
{
    [Child("TeamLabel")] Label mTeamLabel;

    protected override void CommitData()
    {
        base.CommitData();
        mTeamLabel.Text = mData is { } match ? $"{match.order}组" : "";
    }
}
