namespace Sixfold;

/// <summary>A consumable that can be ticked.</summary>
[ForScripts]
public sealed class DirectCheckValue : ITickable
{
    public DirectValue direct;
    public bool isSelected;

    object ITickable.Thing => direct;
    bool ITickable.IsSelected { get => isSelected; set => isSelected = value; }
}
