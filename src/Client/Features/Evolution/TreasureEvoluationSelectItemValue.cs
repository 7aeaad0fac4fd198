namespace Sixfold;

/// <summary>A treasure that may come of an evolution.</summary>
[ForScripts]
public sealed class TreasureEvoluationSelectItemValue : ITickable
{
    public TreasureValue treasureValue;
    public bool isSelected;

    object ITickable.Thing => treasureValue;
    bool ITickable.IsSelected { get => isSelected; set => isSelected = value; }
}
