namespace Sixfold;

/// <summary>The attributes of rune stones.</summary>
[ForScripts]
public static class StoneHelper
{
    /// <summary>Set by scripts: gets the number of a line-up slot; the table it returns is added.</summary>
    [FromScripts("stonehelper.calculatestoneattribute")] public static ScriptFunction? onCalculateStone;
}
