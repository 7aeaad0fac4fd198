/*
 * Names a bar button in type; state 1 turns its red dot on.
 */
namespace Sixfold;

[ForScripts]
public sealed class ArmyNavigationUpdateFlagValue
{
    public string type;
    public int state;
}
