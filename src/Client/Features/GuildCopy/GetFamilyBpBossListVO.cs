namespace Sixfold;

/// <summary>The guild's bosses of this week, and what the player can still do.</summary>
[ForScripts]
public sealed class GetFamilyBpBossListVO
{
    /// <summary>Percent by which he strikes harder.</summary>
    public int ht_add;

    /// <summary>Fights left.</summary>
    public int fightnum;

    /// <summary>Fights bought today.</summary>
    public int buy_proc;

    /// <summary>Songs paid for today.</summary>
    public int inspir_proc;

    /// <summary>Seconds until new bosses come.</summary>
    public int ctime;
    public FamilyBpBossListVO[] fblist = [];
    public FamilyTeachInfoValue? teachInfo;
}
