/*
 * Holds three tallies that start out empty, so they can be read before any answer arrives.
 */
namespace Sixfold;

/// <summary>All journeys so far.</summary>
[ForScripts]
public sealed class ExploreTotalValue
{
    public ExploreCommonValue commonlist = new();
    public ExploreBossValue bosslist = new();
    public ExplorePvPValue pvplist = new();
}
