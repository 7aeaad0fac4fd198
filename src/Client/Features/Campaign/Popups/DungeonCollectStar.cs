/*
 * Lets the player claim gifts for stars collected on the road, in two pages of one popup: the
 * claim page with its progress, and the choice between the plain gift and the one bought with
 * gold. The current gift is looked up from the model's StarGetRewardStateAndId at each use, so the
 * popup keeps no copy of it. Model events lead back to CommitData, which returns to the claim
 * page; the buttons end in Take, which sends the request.
 */
namespace Sixfold;

/// <summary>Gifts for beaten stages of the road. Gold buys a better one.</summary>
[ForScripts]
[OnTemplate("Dungeon/DungeonCollectStar")]
public sealed class DungeonCollectStar : UIAutoCommitBehaviour
{
    const string claim = "Background/DescBackground/NormalReward";
    const string choice = "Background/DescBackground/HasUpdateReward";

    [Child(claim)] SceneObject normalReward;
    [Child(claim + "/NormalDescLabel")] Label normalDescLabel;
    [Child(claim + "/StarProgress")] Bar starProgress;
    [Child(claim + "/StarProgress/ProgressLabel")] Label progressLabel;
    [Child(claim + "/GoodsItem")] UIGoodsItemRenderer goodsItem;
    [Child(claim + "/NormalGetButton")] Button normalGetButton;
    [Child(choice)] SceneObject hasUpdateReward;
    [Child(choice + "/UpdateDescLabel")] UIAddSpriteAtLabel updateDescLabel;
    [Child(choice + "/BuyButton/GoldIcon/Label")] Label buyButtonLabel;
    [Child(choice + "/GoodsItemNormal")] UIGoodsItemRenderer normalGoodsItem;
    [Child(choice + "/GoodsItemUpdate")] UIGoodsItemRenderer updateGoodsItem;
    [Child(choice + "/GiveItemLabel")] Label giveItemLabel;
    [Child(choice + "/HasGetLabel")] Label hasGetLabel;

    readonly DungeonModel mModel = ModelManager.GetModel<DungeonModel>();
    readonly HandUpModel mRoad = ModelManager.GetModel<HandUpModel>();

    /// <summary>One question for each opening, or a missing row would be asked for without end.</summary>
    bool mIsAsked;

    public ChangeHeroStarVO? Data
    {
        // The value itself is not kept; setting it only causes a redraw from the models.
        set => InvalidNow();
    }

    int CurAllStar => mRoad.GetCurStarCount();

    XmlCollectStar? Row => XmlModel.Get<XmlCollectStar>(mModel.StarGetRewardStateAndId);

    protected override void OnStart()
    {
        this.Observe(mModel, DungeonEventType.DUNGEON_COLLECT_STAR_RESULT, _ => InvalidNow());
        this.Observe(mModel, DungeonEventType.GET_COLLECT_STAR_SUCCESS, _ => OnGifts());
        AskForStages();
        foreach (var cell in (UIGoodsItemRenderer[])[goodsItem, normalGoodsItem, updateGoodsItem])
            cell.eventHandler = UIGoodsItemRenderer.ShowTapped;
        mInvalidate = true;
        base.OnStart();
    }

    /// <summary>After the last one there is nothing to show.</summary>
    void OnGifts()
    {
        if (Row is null)
            Object.Destroy();
        else
            InvalidNow();
    }

    /// <summary>They are known as soon as the home screen was open.</summary>
    void AskForStages()
    {
        // With the stage list already there, the star count can be read at once and no request is
        // needed.
        if (mRoad.HandUpBattleListValue is not null)
            return;
        this.Observe(mRoad, HandUpEventType.GET_HAND_UP_BATTLE_LIST_COMPLETE, _ => ShowStages());
        mRoad.DoHandUpBattleList();
    }

    void ShowStages()
    {
        // Redraws only while the claim page is up, since CommitData would otherwise throw the
        // player out of the choice between the two gifts.
        if (normalReward.Active)
            InvalidNow();
    }

    protected override void CommitData()
    {
        // The claim page is hidden while no row is known; the answer to the request below triggers
        // another commit, which shows it.
        normalReward.Active = Row is not null;
        hasUpdateReward.Active = false;
        if (Row is not { } row)
        {
            if (!mIsAsked)
                mModel.DoDungeonCollectStar();
            mIsAsked = true;
            return;
        }

        normalDescLabel.Text = $"[fffd00]挂机打赢首领收集星星达到[00ff00]{row.star_need}颗[ffffff]即可领取：";
        // The cast keeps the division from dropping its fraction: 15 of 20 stars fill 0.75 of the
        // bar, and 25 of 20 are held at 1.
        starProgress.Value = Math.Min((float)CurAllStar / row.star_need, 1);
        progressLabel.Text = $"{CurAllStar}/{row.star_need}";
        goodsItem.Data = mModel.GetResourceValue(row.reward1).ToValueByBID();
        normalGetButton.IsDim = CurAllStar < row.star_need;
    }

    public void OnClose() => Object.Destroy();

    public void OnGive() => Take(0);

    public void OnBuy() => Take(1);

    public void OnClickGetReward()
    {
        // Too few stars give only a notice. With enough, a row whose upgrad_can is zero or less is
        // claimed at once as the plain gift, and others open the choice first.
        if (Row is not { } row)
            return;
        if (CurAllStar < row.star_need)
            LabelAlert.Show("星星未足够，请继续努力收集！");
        else if (row.upgrad_can <= 0)
            Take(0);
        else
            ShowChoice(row);
    }

    void ShowChoice(XmlCollectStar row)
    {
        normalReward.Active = false;
        hasUpdateReward.Active = true;
        // The first name and quality describe the plain gift and the last ones the better gift, so
        // a list with a single entry serves for both.
        var (names, qualities) = (TableText.Words(row.casename)[0], TableText.Rows(row.reward_qua)[0]);
        // The doubled braces come out as single ones, so the label receives {daoju_05} literally,
        // followed by the price.
        updateDescLabel.Write($"[ffff00]花费{{daoju_05}}{row.upgrad_price}可将{ColorConfig.GetColorStr((int)qualities[0])}{names[0]}[ffff00]升级为{ColorConfig.GetColorStr((int)qualities[^1])}{names[^1]}");
        buyButtonLabel.Text = $"{row.upgrad_price}";
        normalGoodsItem.Data = mModel.GetResourceValue(row.reward1).ToValueByBID();
        updateGoodsItem.Data = mModel.GetResourceValue(row.reward2).ToValueByBID();
        giveItemLabel.Text = "仅获得" + names[0];
        hasGetLabel.Text = $"[ffff00]已有[ff6600]{mModel.mCollectStarData.hasNum}[ffff00]人领取";
    }

    /// <summary>
    /// Takes 0 for the plain gift and 1 for the bought one. The row and the stars are checked again
    /// here because OnGive and OnBuy come straight to it; the gift is named to the model by its
    /// star_need.
    /// </summary>
    void Take(int isGold)
    {
        if (Row is { } row && CurAllStar >= row.star_need)
            mModel.DoDungeonCollectStarReward(row.star_need, isGold);
    }
}
