namespace Sixfold;

/// <summary>One of the first on the ladder.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaRankItemRenderer")]
public sealed class UIArenaRankItemRenderer : ArenaRow
{
    static readonly Vector2 besideName = new(20, 0);

    [Child("lineUpBtn")] Button mLineUp;
    [Child("Badge")] FamilyWarLogo mBadge;

    protected override void CommitData()
    {
        base.CommitData();
        if (Row is not { } row)
            return;
        mLineUp.Object.Active = !IsOwn;
        mBadge.Depth = NameLabel.Depth;
        mBadge.Data = row.huid;
        mBadge.Object.Position = NameLabel.Object.Position + besideName + new Vector2(NameLabel.PrintedSize.X, 0);
    }

    public void OnLineUp()
    {
        if (Row is { } row)
            CheckFormationPopup.Show(row.userid, "", "", null);
    }
}
