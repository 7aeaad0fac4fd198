/*
 * Holds a call's result beside two untyped arrays, empty until filled.
 */
namespace Sixfold;

/// <summary>The guild's pearls.</summary>
[ForScripts]
public sealed class ArmyGroupActivityValue
{
    public ActionResult? actionResult;
    public object?[] listInfo = [];
    public object?[] opens = [];
}
