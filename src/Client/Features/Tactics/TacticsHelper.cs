namespace Sixfold;

/// <summary>The attributes of tactics.</summary>
[ForScripts]
public static class TacticsHelper
{
    /// <summary>Set by scripts: gets the tactics record; the table it returns is added.</summary>
    [FromScripts("tacticshelper.calculatetacticsattribute")] public static ScriptFunction? onCalculateTactics;
}
