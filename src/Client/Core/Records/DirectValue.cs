/*
 * Holds a stack's state; for a shown reward ResourceValue leaves etid at 0.
 */
namespace Sixfold;

/// <summary>A stack of consumables.</summary>
[ForScripts]
public sealed class DirectValue
{
    public int etid;
    public int item_id;
    public int major_type;
    public long num;
    public bool isNew;
}
