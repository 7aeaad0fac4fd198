/*
 * Plain data for scripts: three integers about a steal, unchecked here.
 */
namespace Sixfold;

[ForScripts]
public sealed class BattleSnatchValue
{
    public int fragmentid;
    public int steal_type;
    public int steal_id;
}
