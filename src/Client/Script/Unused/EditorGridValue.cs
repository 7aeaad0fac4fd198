namespace Sixfold;

/// <summary>For scripts that show a grid of their own.</summary>
[ForScripts]
public sealed class EditorGridValue
{
    public string pos_1 = "";
    public string pos_2 = "";
}
