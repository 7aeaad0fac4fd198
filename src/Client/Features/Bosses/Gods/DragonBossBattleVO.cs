namespace Sixfold;

/// <summary>A god that the guild has called, and what the player can still do.</summary>
[ForScripts]
public sealed class DragonBossBattleVO
{
    public int boss_id;
    public int boss_hp;
    public int max_boss_hp;

    /// <summary>Attacks that are left.</summary>
    public int bproc;

    // The model adds the rest.
    public int cnum;
    public int mnum;
    public int bnum;
    public List<NewDragonBossData> listBoss = [];
}
