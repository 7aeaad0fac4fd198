/*
 * Maps the type of a fight to a template name and its module, then builds that screen under the
 * given parent. Of makes the choice and Make loads it.
 */
namespace Sixfold;

/// <summary>Which screen ends which kind of fight.</summary>
static class FinishScreens
{
    const string normal = "BattleNormalFinish";

    /// <summary>The plain one stands in for those that aren't there yet.</summary>
    public static UIItemRenderer? Make(BattleType type, SceneObject parent)
    {
        var (name, module) = Of(type);
        var assets = AssetManager.Instace;
        // The normal screen is tried only when the first load gives null. HandUp, for instance,
        // asks for HandUpBattleNormalFinish in module HandUp, then for BattleNormalFinish in
        // Battle. The result is null if neither loads, so callers must check it.
        return (assets.LoadAtModule(name, module) ?? assets.LoadAtModule(normal, "Battle"))?.Make(parent).Get<UIItemRenderer>();
    }

    /// <summary>
    /// A type without an arm of its own gets the normal screen.
    /// </summary>
    static (string Name, string Module) Of(BattleType type) => type switch
    {
        BattleType.Arena or BattleType.Snatch => ("BattleDragFinish", "Battle"),
        BattleType.Peento or BattleType.Hell => ("BattlePeentoFinish", "Battle"),
        BattleType.Friend or BattleType.Report => ("BattleReportFinish", "Battle"),
        BattleType.BOSS => ("BattleBossFinish", "Battle"),
        BattleType.Dragon => ("BattleDragonFinish", "Battle"),
        BattleType.Money => ("BattleMoneyFinish", "Battle"),
        BattleType.Diamond => ("BattleDiamondFinish", "Battle"),
        BattleType.HandUp => ("HandUpBattleNormalFinish", "HandUp"),
        BattleType.HeroRank1 or BattleType.HeroRank2 => ("BattleHeroRankFinish", "Battle"),
        _ => (normal, "Battle"),
    };
}
