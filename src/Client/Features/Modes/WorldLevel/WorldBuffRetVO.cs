namespace Sixfold;

/// <summary>The town's level, and what those gain who are far below it.</summary>
[ForScripts]
public sealed class WorldBuffRetVO
{
    public int wlv;
    public List<WorldBuffListVO> listvo = [];

    /// <summary>The player's.</summary>
    public int ulv;

    /// <summary>The farthest stage that he is in; none when he is close.</summary>
    internal WorldBuffListVO? Stage => listvo.FindLast(stage => wlv - ulv >= stage.dlv);
}
