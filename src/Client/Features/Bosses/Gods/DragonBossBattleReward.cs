/*
 * Hands the list of gods to the row renderer below once it arrives; data of another type changes
 * nothing, and closing merely hides the popup.
 */
namespace Sixfold;

/// <summary>What each member gets when a god falls.</summary>
[ForScripts]
[OnTemplate("NewDragonBossBattle/NewDragonBossBattleModule", "RewardPopup")]
public sealed class DragonBossBattleReward : UIItemRenderer
{
    protected override void CommitData()
    {
        if (mData is List<NewDragonBossData> gods)
            Object.GetBelow<NewDragonBossRewardItremRenderer>(true).ShowEach(gods);
    }

    public void OnClickClose() => Object.Active = false;
}
