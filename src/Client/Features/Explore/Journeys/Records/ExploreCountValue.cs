namespace Sixfold;

[ForScripts]
public sealed class ExploreCountValue
{
    /// <summary>Journeys, bosses or raids.</summary>
    public int proc;
    public int win;
    public int lost;
}
