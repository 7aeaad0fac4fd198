/*
 * Draws one row of yesterday's ranking: the place, the person who held it and the reward for it.
 * The reward comes from the XmlHellReward table by order_num, so a place that nobody holds still
 * shows what it brings.
 */
namespace Sixfold;

/// <summary>One of yesterday's first, with what his place has brought him.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleRankItemRenderer")]
public sealed class HellBattleRankItemRenderer : Cell<HellBattleRankVO>
{
    [Child("Place")] RankPlace mPlace;
    [Child("Rank")] SceneObject mRank;
    [Child("Rank/Person")] Person mPerson;
    [Child("Rank/LabelNowNum")] Label mLblNowNum;
    [Child("Rank/LabelSum")] Label mLblSum;
    [Child("Reward")] Grid mGrid;

    protected override void Show(HellBattleRankVO somebody)
    {
        mPlace.Show(somebody.order_num);
        // An empty place arrives as a record with nothing but its order_num, so user_id is 0 and
        // the person's part is hidden.
        mRank.Active = somebody.user_id != 0;
        mPerson.Show(somebody.hero_id, somebody.nickname, somebody.level, guild: somebody.fname);
        mLblNowNum.Text = $"总得星数：[ffff00]{somebody.floor}[-]";
        mLblSum.Text = $"总共进榜{somebody.total_day}天";
        RewardCells.Fill(mGrid, RewardCells.ByKind(ResourceValue.ParseAll(XmlModel.Get<XmlHellReward>(somebody.order_num)?.reward)));
        // This must follow Fill, because it hides the names on the cells that now stand in the
        // grid.
        foreach (var goods in mGrid.Object.GetBelow<UIGoodsItemRenderer>())
            goods.GoodName.Object.Active = false;
    }

    public void OnHero()
    {
        if (Record is { user_id: not 0 } somebody)
            CheckFormationPopup.Show(somebody.user_id, "", "", null);
    }
}
