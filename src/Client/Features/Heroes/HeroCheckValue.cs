namespace Sixfold;

/// <summary>An entry of a list in which heroes are picked.</summary>
[ForScripts]
public sealed class HeroCheckValue
{
    public HeroValue hero;
    public bool isSelected;
}
