/*
 * Draws one socket of the chosen treasure and reports clicks on it, whatever its state; the
 * handler decides what a click means.
 */
namespace Sixfold;

/// <summary>A socket: closed with the refinement that opens it, empty, or with its crystal.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneInsertItemRenderer")]
public sealed class UITreasureStoneInsertItemRenderer : UIItemRenderer
{
    [Child("Ring")] SceneObject mRing;
    [Child("Add")] SceneObject mAdd;
    [Child("Lock")] SceneObject mLock;
    [Child("Item")] UITreasureStoneIconRenderer mItem;
    [Child("OpenLevel")] Label mOpenLevel;

    protected override void CommitData()
    {
        // Null when no treasure is chosen: lock, plus sign and crystal are then all hidden, and
        // only the ring is left.
        var socket = Data as TreasureStoneInsertValue;
        mLock.Active = socket is { isLock: true };
        mAdd.Active = socket is { isLock: false, treasureStone: null };
        mOpenLevel.Text = socket is { isLock: true } ? $"精炼+{socket.openLevel}\n开放" : "";
        mItem.Object.Active = socket?.treasureStone is not null;
        // The ring is the opposite of the crystal, so it also surrounds locked sockets.
        mRing.Active = !mItem.Object.Active;
        mItem.Data = socket?.treasureStone;
    }

    protected override void OnClick() => eventHandler?.Invoke(TreasureStoneEventType.CLICK_STONE, Data);
}
