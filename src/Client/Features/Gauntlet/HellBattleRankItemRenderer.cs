namespace Sixfold;

/// <summary>One of yesterday's first, with what his place has brought him.</summary>
[ForScripts]
[OnTemplate("HellBattle/HellBattleRankItemRenderer")]
public sealed class HellBattleRankItemRenderer : Cell<HellBattleRankVO>
{
    const int medals = 3;

    [Child] Sprite mBackground;
    [Child("LabelRank")] Label mLblRank;
    [Child("imgRank")] Sprite mImgRank;
    [Child("Rank")] SceneObject mRank;
    [Child("Rank/Person")] Person mPerson;
    [Child("Rank/LabelNowNum")] Label mLblNowNum;
    [Child("Rank/LabelSum")] Label mLblSum;
    [Child("Reward")] Grid mGrid;

    protected override void Show(HellBattleRankVO somebody)
    {
        ShowPlace(somebody.order_num);
        mRank.Active = somebody.user_id != 0;
        mPerson.Show(somebody.hero_id, somebody.nickname, somebody.level, guild: somebody.fname);
        mLblNowNum.Text = $"总得星数：[ffff00]{somebody.floor}[-]";
        mLblSum.Text = $"总共进榜{somebody.total_day}天";
        RewardCells.Fill(mGrid, RewardCells.ByKind(ResourceValue.ParseAll(XmlModel.Get<XmlHellReward>(somebody.order_num)?.reward)));
        foreach (var goods in mGrid.Object.GetBelow<UIGoodsItemRenderer>())
            goods.GoodName.Object.Active = false;
    }

    void ShowPlace(int place)
    {
        mBackground.Picture = "rank_item_bg" + (place <= medals ? $"{place}" : "");
        mImgRank.Object.Active = place <= medals;
        mImgRank.Picture = $"rank_num_{Math.Min(place, medals)}";
        mLblRank.Object.Active = place > medals;
        mLblRank.Text = $"{place}";
    }

    public void OnHero()
    {
        if (Record is { user_id: not 0 } somebody)
            CheckFormationPopup.Show(somebody.user_id, "", "", null);
    }
}
