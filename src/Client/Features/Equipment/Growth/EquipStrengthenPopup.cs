/*
 * Holds the popup's state and its requests. Show sets Data and the close handler, then redraws
 * through CommitData. The two buttons go through Ask to mEquipModel, whose answers arrive at the
 * observers set in OnStart; these replace Data with the risen record. On closing, the latest Data
 * goes to the close handler.
 */
namespace Sixfold;

/// <summary>Strengthens one piece, once or as far as it goes, and shows each step. Nothing in the game opens it; it stands ready.</summary>
[OnTemplate("Equip/EquipStrengthenPopup")]
public sealed partial class EquipStrengthenPopup : SinglePopup<EquipStrengthenPopup>
{
    [Child("CenterCanvas")] HammerShow mHammer;
    [Child("CenterCanvas/EquipBodyRender")] UIEquipBodyRender mEquip;
    [Child("CenterCanvas/RightPanel/WhitePanel/ItemName")] Label mName;
    [Child("CenterCanvas/RightPanel/WhitePanel/LvLabel")] Label mLevel;
    [Child("CenterCanvas/RightPanel/WhitePanel/InfoLabel")] Label mInfo;
    [Child("CenterCanvas/RightPanel/WhitePanel/ListContent")] UIListContent mChanges;
    [Child("buttonGroup/StrengthenBtn")] Button mStrengthen;
    [Child("buttonGroup/AutomaticBtn")] Button mAutomatic;

    EquipModel mEquipModel;
    EventHandler? mCloseHandler;

    /// <summary>The steps of an automatic run are being shown.</summary>
    bool mAuto;

    public object? Data { get; set; }

    /// <summary>Hears the piece when the popup closes.</summary>
    public EventHandler? CloseHandler
    {
        set => mCloseHandler = value;
    }

    /// <summary>
    /// Null when Data is something other than equipment; drawing and requests then do nothing.
    /// </summary>
    EquipValue? Piece => Data as EquipValue;

    public static void Show(object? data, SceneObject? parent, EventHandler? closeHandler)
    {
        // If no popup opens, the close handler isn't kept and won't be called.
        if (OpenOne(parent) is not { } popup)
            return;
        (popup.Data, popup.CloseHandler) = (data, closeHandler);
        // Comes after Data is set, because drawing reads it.
        popup.InvalidNow();
    }

    protected override bool IsModal => false;

    /// <summary>Takes over another record of the piece, and stores it.</summary>
    public void UpdateEquip(EquipValue piece)
    {
        // The record is taken without comparing its etid with the one on show, so it may also
        // switch the popup to another piece.
        Data = piece;
        ModelManager.GetModel<GlobalModel>().UpdateEquip(piece);
        InvalidNow();
    }

    protected override void OnStart()
    {
        mEquipModel = ModelManager.GetModel<EquipModel>();
        mInfo.Text = "[006600]分解或出售将返\n还全部强化花费";
        this.Observe(mEquipModel, EquipEventType.UP_ITEM_LEVEL, OnOneUpItem);
        this.Observe(mEquipModel, EquipEventType.AUTO_UP_ITEM_LEVEL, OnAutoUpItem);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Piece is not { } piece || XmlModel.Get<XmlItemArm>(piece.item_id) is not { } row)
            return;
        mEquip.Data = piece;
        mName.WriteName(row.name, row.quality);
        ShowLevel(piece);
    }

    public void OnStrengthen() => Ask(piece => mEquipModel.DoUpItemLevel(piece.etid, 1));

    public void OnAutomatic() => Ask(piece => mEquipModel.DoAutoUpItemLevel(piece.etid));

    /// <summary>
    /// CommitData calls this with the real record, Replay with copies that stand at a step's level.
    /// It must therefore draw from its parameter and not from Piece.
    /// </summary>
    void ShowLevel(EquipValue piece)
    {
        mLevel.Text = $"[0033ff]等级[-][000000]{piece.level}/{EquipHelper.MostLevel}[-]";
        // Lists what the next level would change: at level 10 the level row goes from 10 to 11. At
        // level 0 that row is left out.
        mChanges.DataProvider = new ListCollection(EquipGain.Changes(piece));
    }

    void Ask(Action<EquipValue> request)
    {
        // Nothing is sent while an automatic run is replayed, even if a button is on between two
        // blows.
        if (!mAuto && Piece is { } piece)
            request(piece);
    }

    protected override void OnClosed() => mCloseHandler?.Invoke(Data);
}
