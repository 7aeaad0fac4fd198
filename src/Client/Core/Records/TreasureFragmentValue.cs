/*
 * Holds one treasure fragment entry as plain fields, without logic.
 */
namespace Sixfold;

[ForScripts]
public sealed class TreasureFragmentValue
{
    public int etid;
    public int item_id;
    public long num;
}
