namespace Sixfold;

/// <summary>A god that the guild has called, and what the player can still do.</summary>
[ForScripts]
public sealed class DragonBossBattleVO : BossBattleVO
{
    internal const int OfGuild = 2;

    /// <summary>1 it prepares itself, 2 it can be attacked.</summary>
    public int battle_status;

    /// <summary>Attacks that are left.</summary>
    public int bproc;

    /// <summary>Songs that were paid for today.</summary>
    public int inspir_proc;

    // The model adds the rest.
    public int cnum;
    public int mnum;
    public int bnum;
    public List<NewDragonBossData> listBoss = [];

    public DragonBossBattleVO() => Kind = OfGuild;
}
