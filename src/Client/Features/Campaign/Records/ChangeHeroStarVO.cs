namespace Sixfold;

/// <summary>Where the player stands with the gifts for stars.</summary>
[ForScripts]
public sealed class ChangeHeroStarVO
{
    /// <summary>The next gift, a row of <see cref="XmlCollectStar"/>; 0 when there is none.</summary>
    public int starGetRewardStateAndId;

    /// <summary>How many others have it.</summary>
    public int hasNum;
    public int starId;
}
