/*
 * Carries one ranking row, which UILimitHeroRankRender prints as place, nickname and score.
 */
namespace Sixfold;

[ForScripts]
public sealed class LimitRankValue
{
    public int rank;
    public string nickname;
    public int score;
}
