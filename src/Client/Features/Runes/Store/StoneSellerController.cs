/*
 * Lists the stones that the model gives for selling, collects the ticked ones and sends them off
 * as one order. Fill starts over with nothing ticked, and OnTick then moves single entries in and
 * out of mSelectItems. Count and price are worked out from that list in CommitData, so InvalidNow
 * follows where the list changes. A finished sale and a lost answer both lead back to Fill.
 */
namespace Sixfold;

/// <summary>Sells the stones that are ticked. It lies over the package.</summary>
[ForScripts]
[OnTemplate("Stone/StoneModule", "Seller")]
public sealed class StoneSellerController : UIScriptBehaviour
{
    [Child("ScrollView")] ScrollView mScroll;
    [Child("ScrollView/Layout")] UIListLayoutVertical mLayout;
    [Child("Bottom/Select/Label")] Label mCount;
    [Child("Bottom/Price/Label")] Label mPrice;
    [Child("NoStoneLabel")] SceneObject mEmpty;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    readonly List<StoneCheckValue> mSelectItems = [];

    protected override void OnStart()
    {
        mLayout.EventHandler = OnTick;
        this.Observe(mModel, StoneEventType.SELL_SUCCEED, _ => OnSold());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => mScroll.KeepPlace(Fill));
        base.OnStart();
        Fill();
    }

    protected override void OnShown()
    {
        // Before the start there is nothing to refresh, as OnStart does the first Fill itself.
        if (mIsStart)
            Fill();
    }

    protected override void CommitData()
    {
        mCount.Text = $"{mSelectItems.Count}";
        mPrice.Text = $"{mSelectItems.Sum(static entry => (XmlModel.Get<XmlFushi>(entry.stone.item_id)?.sell_num ?? 0) * entry.stone.num)}";
    }

    public void OnBack() => Object.Active = false;

    void Fill()
    {
        mSelectItems.Clear();
        var stones = mModel.GetSellStones();
        // The ticks are taken off before the layout gets the entries, because the rows draw their
        // check boxes from isSelected.
        foreach (StoneCheckValue entry in stones)
            entry.isSelected = false;
        mLayout.DataProvider = stones;
        mEmpty.Active = stones.Count == 0;
        InvalidNow();
    }

    void OnTick(string type, object? data)
    {
        // When flag and list already agree there is nothing to do, so a tick told twice doesn't
        // add an entry twice.
        if (data is not StoneCheckValue entry || entry.isSelected == mSelectItems.Contains(entry))
            return;
        if (entry.isSelected)
            mSelectItems.Add(entry);
        else
            mSelectItems.Remove(entry);
        InvalidNow();
    }

    public void OnClickSell()
    {
        // Each stone goes out as "etid:num|", so etid 7 with 1 piece and etid 9 with 2 become
        // "7:1|9:2|".
        if (mSelectItems.Count == 0)
            LabelAlert.Show("还没有选择需要出售的符石");
        else
            mModel.DoSellStone(string.Concat(mSelectItems.Select(static entry => $"{entry.stone.etid}:{entry.stone.num}|")));
    }

    void OnSold()
    {
        LabelAlert.Show("出售成功");
        mScroll.KeepPlace(Fill);
    }
}
