/*
 * Lists the gifts for victories with their state and lets the player claim them. The list is built
 * anew whenever the model's gift data arrives. A claim is sent from a row, and its answer updates
 * that row, shows the reward and renews the red dot.
 */
namespace Sixfold;

/// <summary>Gifts for the day's victories in the dojos.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyWinRewardView")]
public sealed class WarFamilyWinRewardController : DojoList
{
    protected override void OnStart()
    {
        this.Observe(Model, WarFamilyEventType.OPEN_WARD_FAMILY_WIN_AWARD, _ => ShowGifts());
        this.Observe(Model, WarFamilyEventType.GIVE_WARD_FAMILY_WIN_AWARD, request => OnClaimed(((ASObject)request!).Int("awardId")));
        Model.DoOpenWarFamilyWinAward();
    }

    /// <summary>
    /// The state is computed here once per row, so a later change must be written into the row, as
    /// OnClaimed does.
    /// </summary>
    void ShowGifts() => Show(Model.AllTeamFightWinGiftXmls.ConvertAll(static gift => new WarFamilyWinRewardItemValue { info = gift, status = Model.StateOf(gift), winNum = Model.WarWinAwardInfo.wimNum }),
        static (_, gift) => Model.DoGiveWarFamilyWinAward(((WarFamilyWinRewardItemValue)gift!).info.id));

    void OnClaimed(int gift)
    {
        // From here on StateOf gives 2 for this gift, which the red dot check at the end relies
        // on.
        Model.WarWinAwardInfo.awardId.Add(gift);
        // Without a matching row the claim is still recorded, only no reward is shown.
        if (Rows.Cast<WarFamilyWinRewardItemValue>().FirstOrDefault(row => row.info.id == gift) is { } claimed)
        {
            claimed.status = 2;
            Rows.UpdateItem(claimed);
            RewardPopup.Show(RewardCells.ByNumber(ResourceValue.ParseAll(claimed.info.reward)));
        }

        Model.CheckWarFamilyWinAwardRedDot();
    }
}
