namespace Sixfold;

/// <summary>A hero that a bond asks for.</summary>
[ForScripts]
public sealed class ParnerHeadItemValue
{
    public XmlHero? hero;

    /// <summary>Fights in the line-up or helps it.</summary>
    public bool isOnLine;

    public string background = "officer_3";
    public string head = "head_111111";
    public bool isSelected;
}
