namespace Sixfold;

/// <summary>How a boss of the whole town stands, and the player with it.</summary>
[ForScripts]
public class BossBattleVO
{
    /// <summary>1 while it can be attacked.</summary>
    public int open_flag;
    public long boss_hp;
    public long max_boss_hp;

    /// <summary>Seconds until it leaves, or comes.</summary>
    public int left_time;
    public string time_list = "";

    /// <summary>More damage, in hundredths.</summary>
    public int ht_add;

    /// <summary>Seconds until the player may attack again.</summary>
    public int cold_time;
    public BossBattleConsume[] consume = [];

    /// <summary>Attacks, damage, place.</summary>
    public long[] self_hurt = [0, 0, 0];
    public int cold_consume;
    public int auto_attack;
    public BossBattleLastWinName last_win_name = new();

    /// <summary>Seconds until silver inspires again.</summary>
    public int inspire_time;

    /// <summary>Price of the next revival; 0 when there is none left.</summary>
    public int reset_proc;

    /// <summary>The hero whose text tells about the boss.</summary>
    public int boss_id;
    public int level;

    /// <summary>Whose it is: 0 the guardian's, 1 the fallen one's.</summary>
    internal int Kind;
}
