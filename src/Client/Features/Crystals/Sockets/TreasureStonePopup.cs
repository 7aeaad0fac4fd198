/*
 * Shows a crystal and passes on what the player wants done with it, to a C# handler, a script
 * function or neither. Both public ways to open it end in the private Show, which sets all fields
 * together before the popup is drawn. A button runs Answer, which closes the popup and then calls
 * whoever was given.
 */
namespace Sixfold;

/// <summary>About one crystal. One that is set in a treasure can be replaced.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStonePopup")]
public sealed class TreasureStonePopup : SinglePopup<TreasureStonePopup>
{
    [Child("Name")] Label mName;
    [Child("Level")] Label mLevel;
    [Child("Attribute")] Label mAttribute;
    [Child("IconRender")] UITreasureStoneIconRenderer mRender;
    [Child("Replace")] Button mReplace;

    TreasureStoneValue? mData;
    TypeEventHandler? mHandler;
    bool mIsCheck;

    public ScriptFunction? LuaHandler;

    /// <param name="isCheck">It is only looked at.</param>
    /// <param name="handler">Hears that the player wants another one in its place.</param>
    public static void Show(TreasureStoneValue value, bool isCheck, TypeEventHandler? handler) => Show(value, isCheck, handler, null);

    /// <summary>For scripts: the player's crystal with this number, else one of this template.</summary>
    public static void Show(int item_id, int etid, int num, bool isCheck, ScriptFunction? handler)
    {
        // An etid above 0 is looked up among the player's crystals. Otherwise a value is built
        // from the template number and num, which need not belong to the player. If neither gives
        // a crystal, nothing opens.
        var crystal = etid > 0 ? ModelManager.GetModel<GlobalModel>().GetTreasureStoneByTID(etid)
            : new ResourceValue { bid = ResourceType.TreasureStoneBid, id = item_id, num = num }.ToValueByBID() as TreasureStoneValue;
        if (crystal is not null)
            Show(crystal, isCheck, null, handler);
    }

    static void Show(TreasureStoneValue crystal, bool isCheck, TypeEventHandler? handler, ScriptFunction? script)
    {
        if (OpenOne() is not { } popup)
            return;
        (popup.mData, popup.mIsCheck, popup.mHandler, popup.LuaHandler) = (crystal, isCheck, handler, script);
        popup.InvalidNow();
    }

    protected override void CommitData()
    {
        // Without a crystal or its template the labels stay as they were.
        if (mData is not { } crystal || XmlModel.Get<XmlItemTreasureGem>(crystal.item_id) is not { } row)
            return;
        mRender.Data = crystal;
        mName.WriteName(row.name, row.quality + 1);
        mLevel.Text = $"{row.quality}星";
        mAttribute.Text = CrystalText.Lines(crystal);
        // Only the replace button depends on isCheck.
        mReplace.Object.Active = !mIsCheck;
    }

    public void OnClickReplace() => Answer(TreasureStoneEventType.SHOW_LIST_POPUP);

    public void OnClickIdentify() => Answer(TreasureStoneEventType.SHOW_IDENTIFY_STONE);

    /// <summary>
    /// Lets go of the crystal and of both listeners, so the next opening cannot reach them.
    /// </summary>
    protected override void OnClosed() => (mData, mHandler, LuaHandler) = (null, null, null);

    void Answer(string answer)
    {
        // Copied first, because OnClosed empties these fields.
        var (crystal, handler, script) = (mData, mHandler, LuaHandler);
        Close();
        handler?.Invoke(answer, crystal);
        // Scripts get the crystal as JSON text, or null, where the C# handler gets the object
        // itself.
        script?.Call(answer, crystal is null ? null : Json.Write(crystal));
    }
}
