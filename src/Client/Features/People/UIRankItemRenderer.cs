namespace Sixfold;

/// <summary>A line of a ranking. Whose head is touched shows his line-up.</summary>
[ForScripts]
[OnTemplate("Dungeon/RankItemRenderer")]
public sealed class UIRankItemRenderer : UIItemRenderer
{
    const int iconDistance = 24;

    [Child("Place")] RankPlace mPlace;
    [Child("Person")] Person mPerson;
    [Child("Icon")] Sprite mIcon;
    [Child("Reached")] Label mReached;
    [Child("Further")] Label mFurther;

    protected override void CommitData()
    {
        if (Data is not IRanked { Line: var line })
            return;
        mPlace.Show(line.Place);
        mPerson.Show(line.Hero, line.Name, line.Level, line.Power, line.Guild);
        mPerson.Badge = line.Badge;
        mReached.Text = line.Reached;
        mReached.Object.Y = line.Further.Length > 0 ? -34 : -53;
        mFurther.Text = line.Further;
        mIcon.Object.Active = line.Icon.Length > 0;
        if (line.Icon.Length > 0)
            mIcon.Picture = line.Icon;
        mIcon.Object.Position = mReached.Object.Position - new Vector2(mReached.PrintedSize.X + iconDistance, 0);
    }

    public void OnHead()
    {
        if (Data is IRanked { Line.Player: > 0 and var player })
            CheckFormationPopup.Show(player, "", "", null);
    }
}
