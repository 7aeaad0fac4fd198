/*
 * Writes a ranking row into two labels: rank 3 with the nickname Ann gives "3.Ann", and the score
 * stands alone.
 */
namespace Sixfold;

/// <summary>Somebody in the ranking.</summary>
[ForScripts]
[OnTemplate("LimitHero/LimitHeroRankRender")]
public sealed class UILimitHeroRankRender : Cell<LimitRankValue>
{
    [Child("Name")] Label mName;
    [Child("Point")] Label mPoint;

    protected override void Show(LimitRankValue row) => (mName.Text, mPoint.Text) = ($"{row.rank}.{row.nickname}", $"{row.score}");
}
