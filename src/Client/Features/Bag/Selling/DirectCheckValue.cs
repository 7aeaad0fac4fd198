namespace Sixfold;

/// <summary>A consumable that can be ticked.</summary>
[ForScripts]
public sealed class DirectCheckValue
{
    public DirectValue direct;
    public bool isSelected;
}
