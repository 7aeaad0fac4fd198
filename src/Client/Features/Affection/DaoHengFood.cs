/*
 * Holds one food entry, which DaoHengModel finds by id, counts down in num and removes once the
 * last is eaten.
 */
namespace Sixfold;

/// <summary>Food that raises a hero's affection.</summary>
[ForScripts]
public sealed class DaoHengFood
{
    public int id;
    public int item_id;
    public int major_type;
    public int minor_type;
    public int quality;
    public int sell_able;
    public int max_stack;
    public int award_exp;
    public int num;
}
