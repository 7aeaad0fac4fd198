namespace Sixfold;

/// <summary>A treasure that may come of an evolution.</summary>
[ForScripts]
public sealed class TreasureEvoluationSelectItemValue
{
    public TreasureValue treasureValue;
    public bool isSelected;
}
