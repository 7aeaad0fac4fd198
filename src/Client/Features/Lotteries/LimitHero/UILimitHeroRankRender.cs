namespace Sixfold;

/// <summary>Somebody in the ranking.</summary>
[ForScripts]
[OnTemplate("LimitHero/LimitHeroRankRender")]
public sealed class UILimitHeroRankRender : UIItemRenderer
{
    [Child("Name")] Label mName;
    [Child("Point")] Label mPoint;

    protected override void CommitData()
    {
        if (Data is LimitRankValue row)
            (mName.Text, mPoint.Text) = ($"{row.rank}.{row.nickname}", $"{row.score}");
    }
}
