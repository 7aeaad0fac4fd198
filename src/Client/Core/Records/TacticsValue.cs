namespace Sixfold;

/// <summary>One tactic; the active one has <see cref="is_on"/> 1.</summary>
[ForScripts]
public sealed class TacticsValue
{
    public int tid;
    public int fid;
    public int level;
    public int exp;
    public int combine;
    public int is_on;
    public int battle_num;
}
