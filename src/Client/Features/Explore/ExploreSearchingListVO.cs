namespace Sixfold;

/// <summary>Where one could travel today.</summary>
[ForScripts]
public sealed class ExploreSearchingListVO
{
    public ExploreSearchingVO[] listvo = [];

    /// <summary>Free refreshes left, and how many were paid for.</summary>
    public int free;
    public int taxc;

    /// <summary>Travels left.</summary>
    public int getnum;

    /// <summary>The card that the team has gone to; 0 while it is at home.</summary>
    public int istick;

    /// <summary>Seconds that the team still rests.</summary>
    public int ctime;
}
