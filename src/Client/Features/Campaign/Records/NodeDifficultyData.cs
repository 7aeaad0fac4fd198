namespace Sixfold;

/// <summary>One of the three difficulties of a place on the map.</summary>
[ForScripts]
public sealed class NodeDifficultyData
{
    /// <summary>1 easy, 2 normal, 3 hard.</summary>
    public int difficultyId;
    public string getStarDesc = "";
    public int soulNum;
    public int silverNum;
    public bool isBeat;
    public bool isOpen;

    /// <summary>How many fights a sweep would take; below 1 none are left today.</summary>
    public int fightCount;
    public int cdTime;
    public bool isDisplay = true;
    public int recommend;
}
