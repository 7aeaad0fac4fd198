namespace Sixfold;

/// <summary>The attributes of genuine-energy orbs.</summary>
[ForScripts]
public static class GenuineHelper
{
    /// <summary>Set by scripts: gets the orb; the table it returns is added.</summary>
    [FromScripts("genuinehelper.calculatebaseattribute")] public static ScriptFunction? onCalculateGenuineBase;
}
