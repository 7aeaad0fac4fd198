namespace Sixfold;

/// <summary>One of the guild's bosses.</summary>
[ForScripts]
public sealed class FamilyBpBossListVO
{
    /// <summary>Key of <see cref="XmlBpDungeon"/>.</summary>
    public int fuben_id;

    /// <summary>0 locked, 1 the one that stands in the way, 2 fallen.</summary>
    public int opend;

    /// <summary>Its reward: 1 waits, 2 was claimed.</summary>
    public int rstatus;
    public long hp;
    public long maxhp;
}
