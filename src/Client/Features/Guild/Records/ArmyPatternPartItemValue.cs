namespace Sixfold;

/// <summary>A part that can be chosen for the banner.</summary>
[ForScripts]
public sealed class ArmyPatternPartItemValue
{
    public XmlPattern pattern = new();
    public bool isSelected;
}
