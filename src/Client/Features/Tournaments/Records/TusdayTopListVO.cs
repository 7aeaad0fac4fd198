/*
 * Pairs a contestant with his order and score, as a row of OpenTusdayTopListVO.
 */
namespace Sixfold;

[ForScripts]
public sealed class TusdayTopListVO
{
    public int order;
    public int score;
    public TopFightTWedndayVO userinfo = new();
}
