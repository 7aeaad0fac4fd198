namespace Sixfold;

/// <summary>A treasure that can be ticked.</summary>
[ForScripts]
public sealed class TreasureCheckValue
{
    public TreasureValue treasure;
    public bool isSelected;

    /// <summary>Only one of the list can be ticked.</summary>
    public bool isRadio;
}
