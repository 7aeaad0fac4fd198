/*
 * Shows one fought duel from the current player's side: head, name and level are his own, and
 * OnReplay hands the battle's key to ReportModel.
 */
namespace Sixfold;

[ForScripts]
[OnTemplate("Fighting/FightingInfoItemRenderer")]
public sealed class FightingInfoItemRenderer : Cell<FightingBattleVO>
{
    [Child("Head")] HeroHead mHead;
    [Child("Name")] Label mName;
    [Child("Match")] Label mRound;
    [Child("Results")] Sprite mResults;
    [Child("LabelReward")] Label mLblReward;

    public void OnReplay()
    {
        if (Record is { } battle)
            ModelManager.GetModel<ReportModel>().DoReport(battle.key);
    }

    protected override void Show(FightingBattleVO battle)
    {
        var user = GlobalModel.GetUser();
        mHead.Show(user.hero_id);
        mName.Text = $"Lv.{user.level} {Label.LiteralLine(user.nickname)}";
        mRound.Text = $"{battle.time}:00";
        mResults.Picture = battle.win == 1 ? "win" : "lose";
        // Opens the colour that [-] closes after each award; a win value other than 1 counts as
        // lost and gets the red minus.
        var mark = battle.win == 1 ? ColorConfig.GreenString + "+" : CostText.Red + "-";
        mLblReward.Text = string.Join("  ", battle.award.Select(award => $"{mark}{award.type} X{StringHelper.Short(award.num)}[-]"));
    }
}
