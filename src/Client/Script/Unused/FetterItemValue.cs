namespace Sixfold;

/// <summary>For scripts that list bonds.</summary>
[ForScripts]
public sealed class FetterItemValue
{
    public int fetterId;
    public bool isReach;
    public string fetterName = "";
}
