namespace Sixfold;

/// <summary>What can be snatched now.</summary>
[ForScripts]
public sealed class SnatchTreasureValue
{
    public ActionResult? actionResult;
    public List<SnatchTreasureItemValue>? fragment;
    public int times;
    public int num;
}
