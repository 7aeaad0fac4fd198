namespace Sixfold;

/// <summary>A crystal that can be ticked.</summary>
[ForScripts]
public sealed class TreasureStoneCheckValue : ITickable
{
    public TreasureStoneValue stone;
    public bool isSelected;

    /// <summary>Only one of the list can be ticked.</summary>
    public bool isRadio;

    object ITickable.Thing => stone;
    bool ITickable.IsSelected { get => isSelected; set => isSelected = value; }
}
