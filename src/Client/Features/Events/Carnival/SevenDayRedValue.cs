namespace Sixfold;

/// <summary>The lists of one day on which something waits.</summary>
[ForScripts]
public sealed class SevenDayRedValue
{
    public int day;
    public List<int> red = [];
}
