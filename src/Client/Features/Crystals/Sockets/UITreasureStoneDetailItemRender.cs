namespace Sixfold;

/// <summary>A crystal that can be set into a treasure, or laid on the wheel; one that is set already says so.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneDetailItemRender")]
[OnTemplate("TreasureStone/TreasureStoneGambleDetailItemRender")]
public sealed class UITreasureStoneDetailItemRender : CrystalRow
{
    [Child("Inserted")] SceneObject mInserted;
    [Child("Insert")] Button mInsert;

    protected override void CommitData()
    {
        if (Data is not TreasureStoneValue crystal)
            return;
        Show(crystal);
        mInserted.Active = crystal.position != 0;
        mInsert.Object.Active = crystal.position == 0;
    }

    public void OnInsert() => eventHandler?.Invoke(TreasureStoneEventType.DO_INSERT_STONE, Data);
}
