/*
 * Adds the guild's badge and a look at the line-up to the row that the base class shows; the
 * player's own row has no such button.
 */
namespace Sixfold;

/// <summary>One of the first on the ladder.</summary>
[ForScripts]
[OnTemplate("Arena/ArenaRankItemRenderer")]
public sealed class UIArenaRankItemRenderer : ArenaPersonRow
{
    static readonly Vector2 besideName = new(20, 0);

    [Child("lineUpBtn")] Button mLineUp;
    [Child("Badge")] FamilyWarLogo mBadge;

    protected override void Show(ArenaDefianterInfoValue row)
    {
        base.Show(row);
        mLineUp.Object.Active = !IsOwn;
        mBadge.Depth = NameLabel.Depth;
        mBadge.Data = row.huid;
        // A name printed 80 wide puts the badge 100 right of the label's position.
        mBadge.Object.Position = NameLabel.Object.Position + besideName + new Vector2(NameLabel.PrintedSize.X, 0);
    }

    public void OnLineUp()
    {
        if (Record is { } row)
            CheckFormationPopup.Show(row.userid, "", "", null);
    }
}
