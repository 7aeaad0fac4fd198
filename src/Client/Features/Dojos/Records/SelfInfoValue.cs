namespace Sixfold;

/// <summary>What the player can still do in the dojos today.</summary>
[ForScripts]
public sealed class SelfInfoValue
{
    /// <summary>New opponents that cost nothing.</summary>
    public int refreshNum;

    /// <summary>Fights that are left.</summary>
    public int battleNum;

    /// <summary>Of those opponents whom the player has beaten.</summary>
    public List<int> failHeroId = [];

    /// <summary>The player's guild.</summary>
    public FamilyVO? familyVO;

    /// <summary>Fights that were bought today.</summary>
    public int battleNumGold;

    /// <summary>All guilds, the best one first.</summary>
    public List<FamilyVO> info = [];
}
