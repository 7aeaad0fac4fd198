namespace Sixfold;

[ForScripts]
public sealed class DaoHengModel : Model
{
    /// <summary>The hero that the friendship screen shows.</summary>
    public int HeroTid { get; internal set; }

    /// <summary>What the player can feed, as last heard.</summary>
    public List<DaoHengFood> DaoHengFood { get; set; } = [];
}
