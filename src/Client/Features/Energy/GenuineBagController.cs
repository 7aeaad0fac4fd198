/*
 * Lists the player's orbs in sorted order, with a count against the most they may carry.
 * GenuineController sets Data and then calls InvalidNow, and CommitData does the drawing. Each
 * time the page is shown, the list also sways once after a short wait.
 */
namespace Sixfold;

/// <summary>All orbs that the player has, also those that heroes wear.</summary>
[ForScripts]
public sealed class GenuineBagController : UIAutoCommitBehaviour
{
    const float rowsComeIn = 1;

    [Child("ScrollView")] public Panel pnlBag;
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/ListContent")] UIListContent mBagContent;
    [Child("Bottom/LabelCapacity")] Label mLabelCapacity;
    [Child("Empty")] SceneObject mEmpty;

    List<GenuineValue>? mData;

    /// <summary>Takes a copy.</summary>
    public List<GenuineValue>? Data
    {
        set => mData = value is null ? null : [.. value];
    }

    public static XmlZhenqi? setXmlZhenqi(GenuineValue value) => XmlModel.Get<XmlZhenqi>(value.item_id);

    protected override void OnShown() => StartRoutine(SwayOnceRowsAreIn());

    IEnumerator<Wait?> SwayOnceRowsAreIn()
    {
        // The sway waits one second for the rows to come in.
        yield return Wait.Seconds(rowsComeIn);
        mScroll.Sway(-100, 50, 40);
    }

    protected override void CommitData()
    {
        if (mData is null)
            return;
        // The copied list still holds the same orb objects, so these resets reach everyone who
        // shares them. GenuineEquipItemRenderer reads shop and back, and leftovers from another
        // screen would change its buttons.
        mData.ForEach(static orb => (orb.item_type, orb.shop, orb.check, orb.back) = (0, 0, false, 0));
        // Sorting goes into a new array; mData keeps its order.
        mBagContent.DataProvider = new ListCollection(mData.Order(GenuineValueComparer.Instance).ToArray());
        mBagContent.InvalidAnimateNow(1);
        mEmpty.Active = mData.Count == 0;
        mLabelCapacity.Text = CarriedText.Of(mData.Count, GlobalModel.GetUser().max_genuine);
    }
}
