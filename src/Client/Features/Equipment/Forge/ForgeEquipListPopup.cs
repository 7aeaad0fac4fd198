namespace Sixfold;

/// <summary>Chooses the piece to forge.</summary>
[ForScripts]
[OnTemplate("ForgeEquip/ForgeEquipListPopup")]
public sealed class ForgeEquipListPopup : UIAutoCommitBehaviour
{
    static ForgeEquipListPopup? mInstance;

    [Child("ScrollPanel/ListContent")] UIListContent mList;

    ListCollection mData = new();

    public EventHandler? CloseHandler { private get; set; }

    public static void Show(ListCollection data, EventHandler? closeHandler, SceneObject? parent)
    {
        if (mInstance.Live() is null)
        {
            mInstance = AssetManager.Instace.LoadAtModule("ForgeEquipListPopup", "ForgeEquip")!.Make().Get<ForgeEquipListPopup>()!;
            PopupManager.AddPopup(mInstance.Object);
            (mInstance.mData, mInstance.CloseHandler) = (data, closeHandler);
        }

        mInstance!.InvalidNow();
    }

    protected override void OnStart()
    {
        mList.ItemRenderer = AssetManager.Instace.LoadAtModule("ForgeEquipListItemRenderer", "ForgeEquip");
        mList.eventHandler = OnCell;
        base.OnStart();
    }

    protected override void CommitData() => mList.DataProvider = mData;

    void OnCell(string type, object? data)
    {
        if (type != ForgeEquipEventType.CHOOSE_FORGE_EQUIP)
            return;
        var handler = CloseHandler;
        Close();
        handler?.Invoke(data);
    }

    public void OnBack()
    {
        AudioManager.PlayButtonSound();
        Close();
    }

    public void Close()
    {
        CloseHandler = null;
        PopupManager.RemovePopup(Object);
    }
}
