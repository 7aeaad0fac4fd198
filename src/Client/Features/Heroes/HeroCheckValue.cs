namespace Sixfold;

/// <summary>An entry of a list in which heroes are picked.</summary>
[ForScripts]
public sealed class HeroCheckValue : ITickable
{
    public HeroValue hero;
    public bool isSelected;

    object ITickable.Thing => hero;
    bool ITickable.IsSelected { get => isSelected; set => isSelected = value; }
}
