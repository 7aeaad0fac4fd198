/*
 * Fills a reward row with the floor's caption, items and status, and names the event under which
 * the wish for that reward is reported.
 */
namespace Sixfold;

/// <summary>A floor and what waits there.</summary>
[ForScripts]
[OnTemplate("LockDemonTower/SpecialRewardItemRenderer")]
public sealed class SpecialRewardItemRenderer : RewardRow<TowerSpecialRewardData>
{
    protected override string GetEvent => LockDemonTowerEventType.TOWER_GET_FLOOR_REWARD;

    protected override void Show(TowerSpecialRewardData row) => Show($"镇妖塔{row.floor}层", Array.ConvertAll(row.itemValues, static item => item.ToValue()), row.status);
}
