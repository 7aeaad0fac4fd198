/*
 * Lists the pieces it is given and hands the chosen one to the caller. Show stores list and
 * handler, CommitData fills the list, and a cell's choose event reaches OnCell, which closes the
 * popup and then calls the handler.
 */
namespace Sixfold;

/// <summary>Chooses the piece to forge.</summary>
[ForScripts]
[OnTemplate("ForgeEquip/ForgeEquipListPopup")]
public sealed class ForgeEquipListPopup : SinglePopup<ForgeEquipListPopup>
{
    [Child("ScrollPanel/ListContent")] UIListContent mList;

    ListCollection mData = new();

    public EventHandler? CloseHandler { private get; set; }

    public static void Show(ListCollection data, EventHandler? closeHandler, SceneObject? parent)
    {
        if (IsOpen || OpenOne() is not { } popup)
            return;
        (popup.mData, popup.CloseHandler) = (data, closeHandler);
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mList.eventHandler = OnCell;
        base.OnStart();
    }

    protected override void CommitData() => mList.DataProvider = mData;

    void OnCell(string type, object? data)
    {
        if (type != ForgeEquipEventType.CHOOSE_FORGE_EQUIP)
            return;
        // Closing clears CloseHandler, so it is kept here first; otherwise the choice would be
        // lost.
        var handler = CloseHandler;
        Close();
        handler?.Invoke(data);
    }

    public void OnBack() => Close();

    /// <summary>
    /// Going back thus ends without a call, and the caller's piece stays.
    /// </summary>
    protected override void OnClosed() => CloseHandler = null;
}
