namespace Sixfold;

/// <summary>A treasure that can be ticked.</summary>
[ForScripts]
public sealed class TreasureCheckValue : ITickable
{
    public TreasureValue treasure;
    public bool isSelected;

    /// <summary>Only one of the list can be ticked.</summary>
    public bool isRadio;

    /// <summary>What it gives as food stands beside it.</summary>
    public bool isShowExp;

    object ITickable.Thing => treasure;
    bool ITickable.IsSelected { get => isSelected; set => isSelected = value; }
}
