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

    /// <summary>Tells the guilds their places, and which one is the player's.</summary>
    internal void Number()
    {
        foreach (var (index, guild) in info.Index())
            (guild.index, guild.isMyFamily) = (index + 1, guild.IsSame(familyVO));
        if (familyVO is not null)
            (familyVO.index, familyVO.isMyFamily) = (info.Find(static guild => guild.isMyFamily)?.index ?? 0, true);
    }
}
