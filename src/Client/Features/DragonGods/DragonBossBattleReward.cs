/*
 * Spreads a list of gods over the reward rows already in the template, one row for each god.
 */
namespace Sixfold;

/// <summary>What each member gets when a god falls.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleModule", "RewardPopup")]
public sealed class DragonBossBattleReward : Cell<List<NewDragonBossData>>
{
    protected override void Show(List<NewDragonBossData> gods) => Object.GetBelow<NewDragonBossRewardItremRenderer>(true).ShowEach(gods);

    public void OnClickClose() => Object.Active = false;
}
