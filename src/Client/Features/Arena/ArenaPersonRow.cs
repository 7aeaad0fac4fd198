/*
 * Fills the common ladder row from an arena record, lets it shine when the record is the player's
 * own, and adds the two daily rewards.
 */
namespace Sixfold;

/// <summary>Somebody in the arena, with what his rank brings every evening.</summary>
public abstract class ArenaPersonRow : ArenaRow<ArenaDefianterInfoValue>
{
    [Child("Reward1")] Label mReputation;
    [Child("Reward2")] Label mGold;

    /// <summary>
    /// False as long as the cell has no record, since null equals no id.
    /// </summary>
    protected bool IsOwn => Record?.userid == GlobalModel.GetUser().id;

    protected override void Show(ArenaDefianterInfoValue row)
    {
        Show(row.nickname, row.family_name, $"排名:{row.order_num}", row.btscore, row.Heroes, IsOwn);
        mReputation.Text = row.DailyReward(MajorType.Prestige);
        mGold.Text = row.DailyReward(MajorType.Gold);
    }
}
