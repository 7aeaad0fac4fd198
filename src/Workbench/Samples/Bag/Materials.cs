/*
 * Shows the popup for choosing materials, once for each kind of target. The game is entered first,
 * because the heroes and treasures come from the player's own data.
 */
namespace Sixfold.Workbench.Samples;

/// <summary>What things can be strengthened with.</summary>
static class Materials
{
    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    [Sample("Controls/StrengthenMaterialPopup", "heroes")]
    static void Heroes(ClientHost host)
    {
        host.Enter();
        // Needs a player with a hero in position 2; the treasures likewise need one in position 1.
        var target = Player.GetHeroByHPos(2)!;
        // One material at most is handed over, and an empty list if the player has none.
        StrengthenMaterialPopup.Show(target, Player.GetAllMaterialHeros(target.htid).Take(1).ToList(), null);
    }

    [Sample("Controls/StrengthenMaterialPopup", "treasures")]
    static void Treasures(ClientHost host)
    {
        host.Enter();
        StrengthenMaterialPopup.Show(Player.GetTreasuresByHPos(1)[0], new List<TreasureValue>(), null, false, false, true);
    }

    [Sample("Controls/StrengthenMaterialPopup", "crystals")]
    static void Crystals(ClientHost host)
    {
        host.Enter();
        host.Run(0.5f);
        // The cast gives the null a type, so that the overload for stones is chosen.
        StrengthenMaterialPopup.Show((TreasureStoneValue?)null, new List<TreasureStoneValue>(), null, false);
    }
}
