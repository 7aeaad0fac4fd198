namespace Sixfold;

/// <summary>Robbers who were beaten, and those who were not.</summary>
[ForScripts]
public sealed class ExplorePvPValue
{
    public ExploreCountValue win = new();
    public ExploreCountValue lost = new();
}
