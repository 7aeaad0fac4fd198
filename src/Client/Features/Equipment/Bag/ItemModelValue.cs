namespace Sixfold;

/// <summary>A page of the equipment bag, and how many such things there is room for.</summary>
[ForScripts]
public sealed class ItemModelValue
{
    public ListCollection item = new();
    public int max;
}
