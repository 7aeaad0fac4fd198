namespace Sixfold;

/// <summary>A bonus for the day.</summary>
[ForScripts]
public sealed class FightingAttributeVO
{
    /// <summary>Key of <see cref="XmlNumericBaseCell"/>; below 1 for none.</summary>
    public int type;
    public int value;
}
