/*
 * Hands scripts one floor number, which is zero until set.
 */
namespace Sixfold;

[ForScripts]
public sealed class BattleTowerValue
{
    public int floor;
}
