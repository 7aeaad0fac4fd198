/*
 * Holds plain totals that start at 0: life, attack and both defences as whole numbers, the rest as
 * fractions.
 */
namespace Sixfold;

/// <summary>For scripts that add up what masters give.</summary>
[ForScripts]
public sealed class IntensifyMasterAttributeValue
{
    public int life;
    public int attack;
    public int mDefense;
    public int pDefense;
    public float hit;
    public float miss;
    public float crit;
    public float deCrit;
    public float block;
    public float deBlock;
    public float lifePercent;
    public float attackPercent;
}
