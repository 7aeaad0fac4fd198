namespace Sixfold;

/// <summary>All journeys so far.</summary>
[ForScripts]
public sealed class ExploreTotalValue
{
    public ExploreCountValue commonlist = new();
    public ExploreCountValue bosslist = new();
    public ExplorePvPValue pvplist = new();
}
