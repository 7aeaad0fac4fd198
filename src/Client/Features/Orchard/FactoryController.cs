/*
 * Holds the orchard's four views behind their tabs and keeps the player's own tree and reputation
 * up to date above them. OnTab makes a view when it is first chosen and keeps it in mViews; later
 * it is only shown and asked to refresh through AskAgain. The list kept by FactoryModel is shared
 * state: each new one redraws the top line, a good deed changes it in place, and a jump writes its
 * target into it before the list is asked for again.
 */
namespace Sixfold;

/// <summary>The orchard: trees, the furnace, reports and the shop, under a line that says how the player stands.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryModule")]
public sealed class FactoryController : Controller
{
    /// <summary>What a good deed adds.</summary>
    const int praise = 20;

    const string rules = """
        [000000]1.桃树分为40级、80级、110级区域，需要达到对应的等级才能前往对应区域。

        2.每人同时只能占领一个桃树，桃树会产出铜币和蜜桃（收集后自动对精炼炉升级），一个桃树只可容纳一个玩家（小桃树除外）。

        3.向别人已占领的桃树发起攻击并胜利（小桃树除外），则可抢夺别人桃树，被抢夺者被强制放弃桃树。抢夺他人桃树成功同时会获得部分被抢玩家已生产的资源。抢夺他人桃树会导致自身口碑变差，抢夺者与被抢者的战力差距越大口碑丢失越大，口碑越差被抢夺时损失的资源越多。经过一段时间后口碑会逐渐回复。每人每日只有3次有奖抢夺机会，3次以上再抢夺他人桃树不会再有奖励。

        4.成功占领桃树4小时后，玩家的所有属性降低[CB1708FF]10%[-]。最高降低[CB1708FF]90%[-]战力。

        5.桃树生产的资源会暂存在桃树，需要玩家手动领取才能获得资源（包括主动放弃桃树和被抢夺桃树）

        6.桃树占领后会一直生产，但只会产出24小时的资源，超过24小时后该桃树的资源不会再增加。占领时间越长，将会获得生产熟练度提升而增加资源收益。

        7.桃树线路偶尔出现彩蛋，桃树生产效率[2AB300]翻倍[-]或[2AB300]减半[-]。

        8.精炼炉需要启动才能进行加工生产，生产期间可以持续获得桃元资源。精炼炉获得蜜桃后将会升级精炼炉等级，精炼炉等级越高桃元产量越高。但精炼炉生产持续不断消耗蜜桃，蜜桃不足以维持时精炼炉将会降级。精炼炉等级上限与人物等级相关，40级以下精炼炉等级上限5级，51级到80级等级上限10级，110级以上等级上限20级。

        9.每周日[2AB300]24:00[-]会进行桃树废弃处理，会根据上周争夺桃树的人数进行动态调整，会增加新的桃树或小桃树。若发生桃树废弃，则后面的桃树会统一合并到小桃树中（已生产的奖励不变）
        """;

    /// <summary>In the order of their tabs.</summary>
    static readonly string[] templates = ["FactoryBattleAreaView", "FactoryProcesseView", "FactoryBattleReportView", "FactoryStoreView"];

    [Child("Center")] SceneObject mGoCenter;
    [Child("Top/Tab")] SceneObject mTab;
    [Child("Top/MyFactory/FactoryMyItemRender")] UIFactoryMyItemRenderer mMyFactory;
    [Child("Top/MyFactory/PublicPraise")] Label mLblPublicPraise;
    [Child("Top/MyFactory/Title")] Label mLblTitle;

    readonly SceneObject?[] mViews = new SceneObject?[templates.Length];
    readonly FactoryModel mFactoryModel = ModelManager.GetModel<FactoryModel>();

    /// <summary>
    /// Null until the first tab has been chosen once.
    /// </summary>
    FactoryBattleAreaController? Trees => mViews[0]?.Get<FactoryBattleAreaController>();

    protected override void OnStart()
    {
        mMyFactory.eventHandler = (_, own) => Inspect((FactoryUserInfoValue)own!);
        this.Observe(mFactoryModel, FactoryTypeEvent.GET_FACTORY_LIST_SUCCESSED, list => GetFactoryListSucceed((OpenFactoryInfoListValue)list!));
        this.Observe(mFactoryModel, FactoryTypeEvent.JUMP_TO_WORK, _ => JumpToWork());
        this.Observe(mFactoryModel, FactoryTypeEvent.CHANGE_PUBLIC_PRAISE_SUCCEED, _ => ChangePublicPraiseSucceed());
        this.Observe(mFactoryModel, FactoryTypeEvent.JUMP_TO_POSITION_STEP_1, JumpToPositionStep1);
    }

    /// <summary>A view is made when its tab is chosen first, and asks for itself then.</summary>
    public void OnTab(Toggle tab)
    {
        // The tab that is left reports its change as well; only the one that is now on counts.
        if (!tab.IsOn)
            return;
        foreach (var view in mViews)
            view?.Active = false;
        // The tab's place among its siblings picks both the template and the slot in mViews, so
        // tabs and templates must stay in the same order.
        var index = mTab.Children.ToList().IndexOf(tab.Object);
        if (mViews[index] is not { } shown)
        {
            // If nothing could be loaded the slot stays null, and the next choice tries again.
            mViews[index] = Load(templates[index])?.Make(mGoCenter);
            return;
        }

        shown.Active = true;
        AskAgain(index);
    }

    void AskAgain(int tab)
    {
        switch (tab)
        {
            // Region and page come from the kept list, which JumpToPositionStep1 may have
            // overwritten with its target. Before the first list is there nothing is asked, since
            // the view has already asked by itself.
            case 0 when Trees is { IsInit: true } && mFactoryModel.OpenFactoryInfoListValue is { } list:
                mFactoryModel.DoGetFactoryList(list.region, list.page);
                break;
            case 1:
                mFactoryModel.DoOpenFactoryWork(0);
                break;
            case 2:
                // The count has to go back before page 1 is asked for: the answer moves it on by
                // one, so the next question is for page 2.
                mViews[tab]!.Get<FactoryBattleReportController>()!.Page = 1;
                mFactoryModel.DoOpenFactoryMail(1);
                break;
            case 3:
                mFactoryModel.DoOpenFactoryShop();
                break;
        }
    }

    /// <summary>
    /// Switching the toggle on is what brings OnTab about; setting it silently would leave the view
    /// unchanged.
    /// </summary>
    void Choose(int tab) => mTab.Children[tab].Get<Toggle>()!.IsOn = true;

    void Inspect(FactoryUserInfoValue own) => mFactoryModel.DoCheckFactoryInfo(own.region_id, own.page_id, own.page_pos);

    void GetFactoryListSucceed(OpenFactoryInfoListValue list)
    {
        // Only the first tree is shown; without one the cell gets null.
        mMyFactory.Data = list.selfinfo.FirstOrDefault();
        UpdateUserInfo(list);
    }

    void UpdateUserInfo(OpenFactoryInfoListValue list)
    {
        // The clamped value is written back, so that the popup shows the same number and the next
        // good deed adds to it.
        list.kb = Reputation.Clamp(list.kb);
        mLblPublicPraise.Text = $"口碑: {list.kb}";
        mLblTitle.Text = Reputation.GradeOf(list.kb) is { } grade ? $"{Reputation.Colour(list.kb)}({grade.name})[-]" : "";
        FactoryPublicPraisePopup.Data(list);
    }

    public void ChangePublicPraiseSucceed()
    {
        if (mFactoryModel.OpenFactoryInfoListValue is not { } list)
            return;
        // The kept list is changed without a new request. A kb of 50 becomes 70, before
        // UpdateUserInfo clamps and shows it.
        list.kb += praise;
        UpdateUserInfo(list);
    }

    /// <param name="data">The <see cref="FactoryTopListValue"/> whose tree the player wants to see.</param>
    public void JumpToPositionStep1(object? data)
    {
        // Without the view's first list there is nothing to write the target into, so only the tab
        // is opened.
        if (Trees is not { IsInit: true } trees || mFactoryModel.OpenFactoryInfoListValue is not { } list || data is not FactoryTopListValue row)
        {
            Choose(0);
            return;
        }

        // A zero in any of the three numbers means that the player holds no tree. After that the
        // region is checked: who has only region 1 open is refused a tree in region 2.
        var refusal = row.region_id == 0 || row.page_id == 0 || row.page_pos == 0 ? "该玩家不在占领状态"
            : row.region_id > OrchardRegion.Of(GlobalModel.GetUser().level) ? OrchardRegion.Closed : null;
        // The target goes into the kept list, where AskAgain reads it, and IsNeedJump makes the
        // tree view turn to that page when the answer comes. On a refusal both stay as they were.
        if (refusal is not null)
            LabelAlert.Show(refusal);
        else
            (list.region, list.page, trees.IsNeedJump) = (row.region_id, row.page_id, true);
        // A tab that is chosen asks for the list by itself.
        if (!trees.Object.IsShown)
            Choose(0);
        else if (refusal is null)
            AskAgain(0);
    }

    void JumpToWork()
    {
        mFactoryModel.DoOverFactoryTime(1, 1);
        Choose(1);
    }

    public void OnBack() => ModuleManager.Back(Object, ModuleName.Activity);

    public void OnDesc() => ExplainPopup.Show(rules);

    public void OnScoreRank() => FactoryRankPopup.Show();

    public void OnBattleRank() => FactoryBattleRankPopup.Show();

    public void OnCheck()
    {
        if (mFactoryModel.OpenFactoryInfoListValue is { } list)
            FactoryPublicPraisePopup.Show(list);
    }
}
