/*
 * Holds one tactics fragment entry as plain fields, without logic.
 */
namespace Sixfold;

[ForScripts]
public sealed class TacticsFragmentValue
{
    public int etid;
    public int item_id;
    public long num;
    public bool selected;
    public int compose_id;
}
