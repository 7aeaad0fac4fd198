namespace Sixfold;

/// <summary>What the guild has in store.</summary>
[ForScripts]
public sealed class FamilyWarehouseValue
{
    public ActionResult? actionResult;
    public int have;
    public List<ResourceValue> itemListVO = [];
}
