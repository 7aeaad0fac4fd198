namespace Sixfold;

/// <summary>Robbers who were beaten, and those who were not.</summary>
[ForScripts]
public sealed class ExplorePvPValue
{
    public ExploreResultValue win = new();
    public ExploreResultValue lost = new();
}
