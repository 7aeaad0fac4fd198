/*
 * Adds a tick box to a crystal's row and reports ticks through TellTicks.
 */
namespace Sixfold;

/// <summary>A crystal that can be ticked.</summary>
[ForScripts]
[OnTemplate("TreasureStone/TreasureStoneMaterialItemRenderer")]
public sealed class UITreasureStoneMaterialItemRenderer : CrystalRow
{
    [Child("CheckBox")] Toggle mCheckBox;

    protected override void OnStart()
    {
        this.TellTicks(mCheckBox);
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Data is not TreasureStoneCheckValue { stone: { } crystal } entry)
            return;
        Show(crystal);
        // The entry holds the tick, so a row given another entry shows that one's state.
        mCheckBox.SetSilently(entry.isSelected);
    }
}
