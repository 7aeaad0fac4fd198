namespace Sixfold;

/// <summary>For scripts that group line-up heroes by their bonds.</summary>
[ForScripts]
public sealed class ParnerGroupValue
{
    public List<FormationPartnerItemValue> parnerItemData = [];
}
