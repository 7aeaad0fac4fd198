namespace Sixfold;

/// <summary>For scripts that group partner slots.</summary>
[ForScripts]
public sealed class ParnerItemItemValue
{
    public List<FormationItemValue> parnerItemData = [];
}
