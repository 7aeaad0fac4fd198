/*
 * Counts fragments by item_id; for a shown reward etid stays 0.
 */
namespace Sixfold;

[ForScripts]
public sealed class EquipFragmentValue
{
    public int etid;
    public int item_id;
    public long num;
}
