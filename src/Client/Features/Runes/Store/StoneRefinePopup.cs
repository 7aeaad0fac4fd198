/*
 * Shows a stone's attributes with a lock beside each, and the price of rolling them anew. The
 * state of a lock is kept only in the picture of its sprite; the count, the text of locked numbers
 * and the price are all worked out from that. Clicking a lock or a change of the user's data
 * redraws the cost, and OnClickRefine hands the wish to the handler given to Show, which does the
 * asking.
 */
namespace Sixfold;

/// <summary>Rolls the main attribute of a precious stone anew. Attributes with a closed lock would stay, and make it dearer.</summary>
[ForScripts]
[OnTemplate("Stone/StoneRefinePopup")]
public sealed class StoneRefinePopup : SinglePopup<StoneRefinePopup>
{
    const string closed = "lock";
    const string open = "unlock";

    [Child("Name")] Label mName;
    [Child("Attribute")] Label mAttribute;
    [Child("Cost/Value")] Label mCost;
    [Child("Refine")] Button mRefine;
    [Child("IconRender")] UIStoneIconRender mRender;
    [Children("Locker")] Sprite[] mLocker = [];

    TypeEventHandler? onTrigger;
    StoneValue mData;

    int Attributes => mData.wash_add?.Length ?? 0;

    /// <summary>
    /// Looks no further than the stone's own attributes, so a closed lock beyond them doesn't
    /// count. With two attributes and four sprites only the first two are read.
    /// </summary>
    IEnumerable<int> Locked => Enumerable.Range(0, Math.Min(Attributes, mLocker.Length)).Where(i => mLocker[i].Picture == closed);

    /// <param name="handler">Hears <see cref="StoneEventType.DO_REFINE"/> with what to ask the server for.</param>
    public static void Show(StoneValue value, TypeEventHandler? handler)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.onTrigger) = (value, handler);
        popup.InvalidNow();
    }

    public int GetLockCount() => Locked.Count();

    /// <summary>Numbers of the locked attributes, one after the other.</summary>
    public string GetLockString() => string.Concat(Locked.Select(static i => i + 1));

    /// <summary>In gold.</summary>
    public int GetCostPrice() => (int)(TableText.Rows(XmlModel.Get<XmlFushi>(mData.item_id)?.casting_cost).FirstOrDefault(entry => (int)entry[0] == GetLockCount())?[1] ?? 0);

    protected override void OnStart()
    {
        foreach (var locker in mLocker)
            locker.Object.Clicked.Add(_ => OnClickLocker(locker));
        this.Observe(ModelManager.GetModel<StoneModel>(), StoneEventType.REFINE_SUCCEED, _ => InvalidNow());
        // Whether the price can be paid may have changed, so only the cost is drawn again.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.UPDATE_USER_AFTER, _ => ShowCost());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => InvalidNow());
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (XmlModel.Get<XmlFushi>(mData.item_id) is not { } row)
            return;
        mRender.Data = mData;
        mName.WriteName(row.name, row.quality);
        mAttribute.Text = StoneText.AttributesOf(mData);
        // With a single attribute there is nothing to keep.
        for (var i = 0; i < mLocker.Length; i++)
            mLocker[i].Object.Active = Attributes > 1 && i < Attributes;
        ShowCost();
    }

    void ShowCost()
    {
        // The price depends on the number of closed locks: the first entry of casting_cost that
        // starts with that number gives it, and no such entry means 0.
        var canPay = CostText.CanPay(ResourceValue.Gold(GetCostPrice()));
        mCost.Text = (canPay ? "" : CostText.Red) + GetCostPrice();
        mRefine.IsDim = !canPay;
    }

    void OnClickLocker(Sprite locker)
    {
        if (locker.Picture != open)
            locker.Picture = open;
        else if (GetLockCount() + 1 < Attributes)
            locker.Picture = closed;
        else
            LabelAlert.Show("请至少解锁一项精铸属性");
        ShowCost();
    }

    /// <summary>
    /// The locked numbers count from 1 and stand in ascending order without a separator: the first
    /// and third locks give "13", and no lock gives an empty text.
    /// </summary>
    public void OnClickRefine() => onTrigger?.Invoke(StoneEventType.DO_REFINE, new ASObject { ["lock"] = GetLockString(), ["etid"] = mData.etid });
}
