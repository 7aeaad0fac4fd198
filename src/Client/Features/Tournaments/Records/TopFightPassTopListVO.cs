namespace Sixfold;

/// <summary>The best four of one week, from the first on.</summary>
[ForScripts]
public sealed class TopFightPassTopListVO
{
    public int num;
    public List<TopFightTWedndayVO> listvo = [];
}
