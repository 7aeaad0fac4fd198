/*
 * Fills one ranking line from the Line of its record: place, person, reached value, icon and
 * caption. The last three are laid out from right to left, so a longer value pushes icon and
 * caption further left. A touch on the head opens the line-up through the same record.
 */
namespace Sixfold;

/// <summary>A line of a ranking. Whose head is touched shows his line-up.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankItemRenderer")]
public sealed class UIRankItemRenderer : Cell<IRanked>
{
    const int iconDistance = 24;
    const int iconWidth = 36;
    const int captionDistance = 4;

    [Child("Place")] RankPlace mPlace;
    [Child("Person")] Person mPerson;
    [Child("Icon")] Sprite mIcon;
    [Child("Reached")] Label mReached;
    [Child("Further")] Label mFurther;
    [Child("Caption")] Label mCaption;

    /// <summary>The player's own line, below the others.</summary>
    public bool IsOwn { private get; set; }

    protected override void Show(IRanked row)
    {
        var line = row.Line;
        mPlace.Show(line.Place);
        mPerson.Show(line.Hero, line.Name, line.Level, line.Power, line.Guild, line.Colour);
        mPerson.Badge = line.Badge;
        mReached.Text = line.Reached;
        // Moves up to -34 when a second text has to fit below it.
        mReached.Object.Y = line.Further.Length > 0 ? -34 : -53;
        mFurther.Text = line.Further;
        mIcon.Object.Active = line.Icon.Length > 0;
        if (line.Icon.Length > 0)
            mIcon.Picture = line.Icon;
        // PrintedSize depends on the text, so this must follow its assignment. With the value at x
        // 200 and 60 wide, before is 136, the icon lands at 116, and the caption at 100, or at 136
        // without an icon.
        var before = mReached.Object.Position - new Vector2(mReached.PrintedSize.X + captionDistance, 0);
        mIcon.Object.Position = before - new Vector2(iconDistance - captionDistance, 0);
        mCaption.Text = IsOwn ? line.Caption.Own : line.Caption.Others;
        mCaption.Object.Position = before - new Vector2(line.Icon.Length > 0 ? iconWidth : 0, 0);
    }

    public void OnHead()
    {
        // Without a record, or with a player number of 0 or less, the touch does nothing.
        if (Record is { Line.Player: > 0 and var player })
            CheckFormationPopup.Show(player, "", "", null);
    }
}
