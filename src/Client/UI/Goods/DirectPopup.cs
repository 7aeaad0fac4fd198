/*
 * Keeps one popup in a static field and uses it again: Show makes and opens it when there is none,
 * then hands it the data in either case. CommitData finds the description by the type of the data
 * and lets GoodsLook paint frame, icon and name. Layout then picks the small box with its button
 * or the larger one with a gift's rewards. Close empties the field, so the next Show starts with a
 * new popup.
 */
namespace Sixfold;

/// <summary>Tells about a consumable, a resource or a piece of a tactic, and what the player may choose from a gift.</summary>
[ForScripts]
[OnTemplate("Controls/DirectPopup")]
public sealed class DirectPopup : UIScriptBehaviour
{
    /// <summary>Minor type of gifts from which one thing is chosen.</summary>
    const int choice = 7;
    const int perLine = 4;

    static DirectPopup? mInstance;

    /// <summary>Set by scripts that add to the popup: its object and the record.</summary>
    public static Action<SceneObject, object>? onShow;

    [Child("Main")] SceneObject mMain;
    [Child("Main/Form")] Sprite mForm;
    [Child("Main/Background")] Sprite mBackground;
    [Child("Main/Confirm")] SceneObject mConfirm;
    [Child("Main/Form/Item/Color")] Sprite mFrameColor;
    [Child("Main/Form/Item/Border")] Sprite mFrameBorder;
    [Child("Main/Form/Item/Icon")] Sprite mIcon;
    [Child("Main/Form/Name")] Label mName;
    [Child("Main/Form/Number")] Label mNumber;
    [Child("Main/Form/Description")] Label mDescription;
    [Child("Main/Form/SelectReward")] SceneObject mSelectReward;
    [Child("Main/Form/SelectReward/ScrollView/ListContent")] UIListLayoutTiled mListContent;

    public static void Show(object data)
    {
        if (mInstance == null)
        {
            if (AssetManager.Instace.LoadAtControls("DirectPopup")?.Make() is not { } popup)
                return;
            mInstance = popup.Get<DirectPopup>()!;
            mInstance.Open();
        }

        mInstance!.Data = data;
        // Runs on each Show that gets this far, also when the open popup only changes its data, so
        // a script must expect the same object again.
        onShow?.Invoke(mInstance.Object, data);
    }

    /// <summary>
    /// The bid picks the record that is built, and with it the table read in CommitData. For a
    /// resource etid becomes its tid; major_type and isNew count only in the last case, where any
    /// isNew but 0 means true.
    /// </summary>
    public static void Show(int item_id, int bid, int etid, int num, int major_type, int isNew) => Show(bid switch
    {
        ResourceType.TacticsBid => new TacticsFragmentValue { etid = etid, item_id = item_id, num = num },
        ResourceType.ResourceBid => new ResourceValue { bid = bid, id = item_id, num = num, tid = etid },
        _ => new DirectValue { etid = etid, item_id = item_id, num = num, major_type = major_type, isNew = isNew != 0 },
    });

    public static void Hide() => mInstance.Live()?.Close();

    public void Open() => PopupManager.AddPopup(Object, true, true);

    public void Close()
    {
        mData = null;
        mInstance = null;
        PopupManager.RemovePopup(Object);
    }

    [NotForScripts]
    public void OnClickItem(string type, object? data) => UIGoodsItemRenderer.ShowTapped(type, data);

    /// <summary>Reads "kind,id,count".</summary>
    [NotForScripts]
    public static ResourceValue GetResourceValue(string reward) => ResourceValue.Parse(reward) ?? new ResourceValue();

    protected override void OnStart()
    {
        mListContent.EventHandler = OnClickItem;
        base.OnStart();
    }

    protected override void CommitData()
    {
        var description = Data switch
        {
            DirectValue direct => XmlModel.Get<XmlItemDirect>(direct.item_id)?.info,
            TacticsFragmentValue piece => XmlModel.Get<XmlFormationFragment>(piece.item_id)?.fargment_dec,
            ResourceValue resource => XmlModel.Get<XmlResourceBaseCell>(resource.id)?.desc,
            _ => null,
        };
        // Data of another type, a missing row or a missing look ends here, before any widget is
        // touched.
        if (description is null || GoodsLook.Of(Data!) is not { } look)
            return;
        look.Paint(mFrameColor, mFrameBorder, mIcon, mName);
        mNumber.Text = $"数量: {look.Count}";
        mDescription.Text = description;
        Layout(Data is DirectValue consumable ? XmlModel.Get<XmlItemDirect>(consumable.item_id) : null);
    }

    /// <summary>Anything but a gift needs only the small box, also when a gift was shown before.</summary>
    void Layout(XmlItemDirect? row)
    {
        // Without a row the left side is null, which differs from 7 as well, so resources and
        // pieces of tactics take this branch too.
        if (row?.minor_type != choice)
        {
            Resize(300, 170, 0);
            ShowRewards(false);
            return;
        }

        // Each entry of the preview is turned by its bid into the record of its kind before the
        // list gets it.
        var rewards = new ListCollection(ResourceValue.ParseAll(row.preview).ConvertAll(reward => reward.ToValueByBID()));
        mListContent.DataProvider = rewards;
        // Four rewards still fit one line and get the lower box; a fifth begins a second line and
        // needs the higher one.
        if (rewards.Count > perLine)
            Resize(537, 465, 160);
        else
            Resize(413, 342, 120);
        ShowRewards(true);
    }

    /// <summary>The rewards take the place of the button; the popup closes like any other by its corner or beside it.</summary>
    void ShowRewards(bool shown)
    {
        mSelectReward.Active = shown;
        mConfirm.Active = !shown;
    }

    /// <summary>
    /// Takes the heights of background and form, and how far the whole popup is moved from the
    /// middle.
    /// </summary>
    void Resize(int background, int form, int y)
    {
        mBackground.Height = background;
        mForm.Height = form;
        mMain.Position = new Vector2(0, y);
    }
}
