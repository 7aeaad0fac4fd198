namespace Sixfold;

/// <summary>Asks how many of a stack. Within the bag they are used then; who opens it by itself hears the number.</summary>
[ForScripts]
[OnTemplate("Bag/BagUseWindow")]
public sealed class BagUseWindowController : UIAutoCommitBehaviour
{
    const int mostItems = 50;
    const int mostAwakening = 10;

    static BagUseWindowController? mInstance;

    [Child("Title")] Label mTitle;
    [Child("Confirm")] Button mConfirm;
    [Child("Form/Number")] Label mNumber;
    [Child("Form/Name")] Label mName;
    [Child("Form")] CountForm mForm;

    object? mData;

    public EventHandler? CloseHandler { get; set; }

    /// <summary>A stack of consumables, or an awakening item.</summary>
    public object? Data
    {
        set
        {
            mData = value;
            InvalidNow();
        }
    }

    /// <param name="closeHandler">Gets the number as "num" and the record as "data".</param>
    public static BagUseWindowController? Show(object data, EventHandler? closeHandler)
    {
        if (mInstance.Live() is null)
        {
            mInstance = AssetManager.Instace.LoadAtModule("BagUseWindow", ModuleName.Bag)?.Make().Get<BagUseWindowController>();
            mInstance?.Object.Get<UIModuleAnchor>()?.Destroy();
        }

        mInstance?.Open();
        mInstance?.Data = data;
        mInstance?.CloseHandler = closeHandler;
        return mInstance;
    }

    public void Open() => PopupManager.AddPopup(Object, false);

    public void Close() => PopupManager.RemovePopup(Object);

    protected override void CommitData()
    {
        switch (mData)
        {
            case DirectValue item when XmlModel.Get<XmlItemDirect>(item.item_id) is { } row:
                var keys = row.need_item == 0 ? null : ModelManager.GetModel<GlobalModel>().GetDirectByID(row.need_item);
                Draw(row.name, item.num, (int)Math.Min(keys?.num ?? mostItems, mostItems));
                break;
            case AwakeBagValue item when XmlModel.Get<XmlHeroAwakenDirect>(item.item_id) is { } row:
                // They are only chosen here to be melted down.
                mTitle.Text = mConfirm.Text = "熔炼";
                Draw(row.name, item.num, (int)Math.Min(item.num, mostAwakening));
                break;
        }
    }

    void Draw(string name, long owned, int most)
    {
        mNumber.Text = $"共拥有 [ffff00]{owned}[-] 个";
        mName.Text = name;
        // Never more than there are, or the server refuses.
        mForm.Begin((int)Math.Min(owned, most));
    }

    public void OnConfirm()
    {
        var count = mForm.Count;
        if (CloseHandler is { } handler)
        {
            Close();
            handler(new ASObject { ["num"] = count, ["data"] = mData });
            return;
        }

        if (mData is DirectValue item)
            ModelManager.GetModel<BagModel>().DoUseDirect(item.etid, count, 0);
        Leave();
    }

    /// <summary>Within the bag it waits for the next use.</summary>
    public void Leave()
    {
        if (CloseHandler is null)
            Object.Active = false;
        else
            Close();
    }
}
