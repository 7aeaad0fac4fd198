namespace Sixfold;

/// <summary>What a level changes: the value before, with its name, and after.</summary>
[ForScripts]
public sealed class LvUpChangeValue
{
    public string afterStr = "";
    public string beforeStr = "";
}
