/*
 * Shows who was given what: Show makes the window visible and fills it anew, with a label for an
 * empty list, and OnClose only hides it.
 */
namespace Sixfold;

/// <summary>What was given to whom.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyWarehouse", "AllocationLogWin")]
public sealed class AllocationLogWin : Component
{
    [Child("ScrollView/ListContent")] UIListContent mListContent;
    [Child("Empty")] Label mEmpty;

    public void Show(List<AllocationLogValue> given)
    {
        Object.Active = true;
        mListContent.DataProvider = new ListCollection(given);
        mEmpty.Object.Active = given.Count == 0;
    }

    public void OnClose() => Object.Active = false;
}
