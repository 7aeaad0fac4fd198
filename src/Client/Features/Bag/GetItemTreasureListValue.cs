namespace Sixfold;

/// <summary>What came of a treasure's sublimation; it stands first in the list.</summary>
[ForScripts]
public sealed class GetItemTreasureListValue
{
    public ActionResult actionResult;
    public List<TreasureValue> listvo = [];
    public int max;
}
