namespace Sixfold;

/// <summary>A stone that can be ticked.</summary>
[ForScripts]
public sealed class StoneCheckValue : ITickable
{
    public StoneValue stone;
    public bool isSelected;

    object ITickable.Thing => stone;
    bool ITickable.IsSelected { get => isSelected; set => isSelected = value; }
}
