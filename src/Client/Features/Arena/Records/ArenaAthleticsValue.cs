namespace Sixfold;

/// <summary>Where the player stands in the arena, and what he can spend there.</summary>
[ForScripts]
public sealed class ArenaAthleticsValue
{
    public int endus;
    public int endu_max;
    public int order_num;

    /// <summary>Reputation.</summary>
    public int score;
    public int next;
    public int refeash_count;

    /// <summary>What other opponents cost, in gold; -1 when there are none.</summary>
    public int refeash_gold;
    public int rewards_level;

    /// <summary>Badges.</summary>
    public int medal;

    /// <summary>The best rank ever.</summary>
    public int max_order;
}
