namespace Sixfold;

/// <summary>A match of the first round, with its number.</summary>
[ForScripts]
public sealed class UIStrongestMatchTeamFightGroupItem : UIStrongestMatchTeamFight8GroupItem
{
    [Child("TeamLabel")] Label mTeamLabel;
    [Child("Line3")] SceneObject mLine3;

    protected override void CommitData()
    {
        base.CommitData();
        mLine3.Active = mData?.WinnerAt(CurState) is not null;
        mTeamLabel.Text = mData is { } match ? $"{match.order}组" : "";
    }
}
