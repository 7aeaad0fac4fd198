/*
 * Draws a worn treasure and the crystals in it, or clears the cell when there is none.
 */
namespace Sixfold;

/// <summary>A worn treasure with the crystals that are set in it.</summary>
[ForScripts]
[OnTemplate("Formation/FormationTreasureCell")]
public sealed class UIFormationTreasureCellRenderer : UIFormationBaseCellRenderer
{
    [Children("StoneGrid")] UITreasureStoneSmallRenderer[] crystals = [];

    protected override void CommitData()
    {
        var treasure = Data as TreasureValue;
        for (var i = 0; i < crystals.Length; i++)
        {
            // Positions count from 1 and the renderers from 0: a crystal at position 3 goes to
            // crystals[2]. A place without one is hidden.
            var crystal = treasure?.listStone?.Find(stone => stone.position == i + 1);
            crystals[i].Object.Active = crystal is not null;
            crystals[i].Data = crystal;
        }

        if (treasure is null)
            Clear();
        else
            Draw(treasure, treasure.level, $"+{treasure.refine}", treasure.evolve_lv);
        // An empty cell asks with id 0.
        redDot.Active = !IsCheckOthers && Player.GetTreasureHigherQuality(treasure?.item_id ?? 0, MinorType);
    }
}
