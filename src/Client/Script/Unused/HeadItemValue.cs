namespace Sixfold;

/// <summary>For scripts that show heads of their own.</summary>
[ForScripts]
public sealed class HeadItemValue
{
    public int index;
    public int id;
    public string head = "";
    public string background = "";
    public bool isSelected;
}
