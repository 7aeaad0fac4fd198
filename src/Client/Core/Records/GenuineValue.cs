/*
 * Holds an orb's state; for a shown reward ResourceValue sets item_id and num alone, so etid,
 * level and hero_id stay 0.
 */
namespace Sixfold;

/// <summary>One genuine-energy orb.</summary>
[ForScripts]
public sealed class GenuineValue
{
    public int etid;
    public int item_id;
    public int major_type;
    public int level;
    public long num;
    public int exp;
    public int hero_id;
    public int hpos;
    public int position;
    public int item_type;
    public int shop;
    public bool check;
    public int back;
}
