/*
 * Raises the flag of the tactics in the city when some tactics can be composed. A changed fragment
 * checks only the first tactics made from it, while entering the game checks them all. Both stop
 * early while the module is not reached, and neither lowers the flag.
 */
namespace Sixfold;

// The button of the tactics.
public static partial class NavigationHelper
{
    public static void CheckTactics(int etid) => Check(Player.GetTacticsFragmentByTID(etid), CheckTactics);

    /// <summary>Of all tactics made from the same fragments only the first one counts.</summary>
    public static void CheckTactics(TacticsFragmentValue fragment)
    {
        if (!ModuleGate.IsReached(ModuleName.Tactics))
            return;
        foreach (var tactics in Player.Tactics)
        {
            if (XmlModel.Get<XmlFormation>(tactics.fid) is not { } row || row.fragment_id != fragment.item_id)
                continue;
            if (CanCompose(tactics, row, fragment))
                City.UpdateFlag(ModuleName.Tactics, true, 0);
            // Ends the search at the first match, whether or not it could be composed.
            return;
        }
    }

    public static void CheckTactics()
    {
        if (!ModuleGate.IsReached(ModuleName.Tactics))
            return;
        foreach (var tactics in Player.Tactics)
            if (XmlModel.Get<XmlFormation>(tactics.fid) is { } row && CanCompose(tactics, row, Player.GetTacticsFragmentByID(row.fragment_id)))
                City.UpdateFlag(ModuleName.Tactics, true, 0);
    }

    /// <summary>
    /// Needs combine to be 0, enough fragments and an unlocked row. A missing fragment compares as
    /// false, even if fragment_nums were 0.
    /// </summary>
    static bool CanCompose(TacticsValue tactics, XmlFormation row, TacticsFragmentValue? fragment) =>
        tactics.combine == 0 && fragment?.num >= row.fragment_nums && TacticsHelper.IsUnlocked(row);

    [Hears]
    static void MarkTactics(GameEntered game) => CheckTactics();

    [Hears]
    static void OnTactics(Change<TacticsFragmentValue> change) => Check(change.After, CheckTactics);
}
