/*
 * Holds a costume's state; for a shown reward ResourceValue sets item_id alone, so num stays 0.
 */
namespace Sixfold;

/// <summary>One costume.</summary>
[ForScripts]
public sealed class EquipDressValue
{
    public int etid;
    public int item_id;
    public int num;
    public int major_type;
    public int level;
    public int hpos;
    public int ctime;
}
