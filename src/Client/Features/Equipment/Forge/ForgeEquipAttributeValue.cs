namespace Sixfold;

/// <summary>Two bonuses of the next step, each "attribute,value".</summary>
[ForScripts]
public sealed class ForgeEquipAttributeValue
{
    public string leftAttribute = "";
    public string rightAttribute = "";
}
