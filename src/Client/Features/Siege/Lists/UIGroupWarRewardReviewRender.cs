namespace Sixfold;

/// <summary>What an evening of the siege brings: first the badge, if the guild will wear one.</summary>
[ForScripts]
[OnTemplate("GroupWar/GroupWarRewardReviewRender")]
public sealed class UIGroupWarRewardReviewRender : Cell<XmlGvGBattle>
{
    [Child("Title")] Label mTitle;
    [Child("Rewards")] Grid mGrid;

    protected override void Show(XmlGvGBattle reward)
    {
        mTitle.Text = reward.info;
        var cells = RewardCells.ByKind(ResourceValue.ParseAll(reward.battle_reward.Replace(':', ',')));
        if (reward.zuhui.Length > 0 && XmlModel.Get<XmlGVGZuHui>(reward.zuhui) is { } badge)
            cells.Insert(0, badge);
        RewardCells.Fill(mGrid, cells);
    }
}
