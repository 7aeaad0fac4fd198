namespace Sixfold;

/// <summary>A stone that can be ticked.</summary>
[ForScripts]
public sealed class StoneCheckValue
{
    public StoneValue stone;
    public bool isSelected;
}
