/*
 * Runs the screen of one dojo, whose id is kept in the model as WarJodo. OnStart listens to the
 * model, the player's actions send requests through it, and the answers come back as events. A
 * refresh brings a whole new dojo to draw, a bought fight is only counted up here, and after
 * fights the dojo and the victory gifts are asked for again.
 */
using System.Globalization;

namespace Sixfold;

/// <summary>A dojo from within: six opponents, and how the guilds stand.</summary>
[ForScripts]
[OnTemplate("WarFamily/WarFamilyBattleSelectView")]
public sealed class WarFamilyBattleSelectController : Cell<WarHeroInfoValue>
{
    const int levelForAll = 15;

    [Child("Title")] Label mTitle;
    [Child("Opponents")] SceneObject mOpponents;
    [Child("RefreshLabel")] UIAddSpriteAtLabel mRefreshLabel;
    [Child("Times")] Label mTimes;
    [Child("OneKeyBattle")] Button mAll;
    [Child("Mine")] Label mMine;
    [Child("ScrollView/ListContent")] UIListContent mListContent;

    static WarFamilyModel Model => ModelManager.GetModel<WarFamilyModel>();

    static UserValue User => GlobalModel.GetUser();

    protected override void OnStart()
    {
        // The six cells stand in the template already, so each gets its handler once, here.
        foreach (var opponent in mOpponents.GetBelow<UIWarFamilyBattleSelectItemRenderer>(true))
            opponent.eventHandler = Handler;
        this.Observe(Model, WarFamilyEventType.REFRESH_WAR_FAMILY_BATTLE_INFO, dojo =>
        {
            LabelAlert.Show("刷新成功");
            // Setting Data gives the cell its new record, which Show then draws.
            Data = dojo;
        });
        this.Observe(Model, WarFamilyEventType.OPEN_WAR_FAMILY_INFO, _ => ShowForAll());
        this.Observe(Model, WarFamilyEventType.GOLD_WAR_FAMILY_BATTLE_NUM, _ => OnBought());
        this.Observe(Model, WarFamilyEventType.BATTLE_WAR_FAMILY_ARMY, fight => OnFight((WarBattleValue)fight!));
        this.Observe(Model, WarFamilyEventType.BATTLE_WAR_FAMILY_AUTO, _ =>
        {
            LabelAlert.Show("挑战完成");
            AskAgain();
        });
        base.OnStart();
    }

    public void OnClose() => Object.Active = false;

    /// <summary>
    /// Serves the cells and the detail popup alike: CHOSEN opens the popup with this same handler,
    /// and any other name starts the fight. Data that isn't an opponent is ignored.
    /// </summary>
    public void Handler(string name, object? data)
    {
        if (data is not HeroInfoValue opponent)
            return;
        if (name == UIWarFamilyBattleSelectItemRenderer.CHOSEN)
            WarFamilyBattleSelectDetailPopup.Show(opponent, Handler);
        else
            Model.DoBattleWarFamilyArmy(Model.WarJodo, opponent.id);
    }

    protected override void Show(WarHeroInfoValue dojo)
    {
        var own = dojo.selfInfo;
        mTitle.Text = XmlModel.Get<XmlAllTeamFight>(Model.WarJodo)?.name ?? "";
        // Beaten opponents come only as ids, so each one is marked before the cells are filled.
        foreach (var opponent in dojo.heroInfo)
            opponent.isWin = own.failHeroId.Contains(opponent.id);
        mOpponents.GetBelow<UIWarFamilyBattleSelectItemRenderer>(true).ShowEach(dojo.heroInfo);
        // With no free refresh left, the label tells the price instead of the number.
        mRefreshLabel.Write(own.refreshNum < 1 ? "刷新次数：{gold} 200" : $"次数：{own.refreshNum}");
        ShowTimes();
        ShowForAll();
        // This has to come before the list and the player's place below, as both read the index
        // that it sets.
        own.Number();
        mListContent.DataProvider = new ListCollection(own.info);
        // 0 stands for no guild as well as for a guild that isn't in the list, and both read as
        // unranked.
        var place = own.familyVO?.index ?? 0;
        mMine.Text = $"我的军团：{(place == 0 ? "[ff5040]未上榜[-]" : $"[ffd36a]第{place}名[-]")}　积分 [ffd36a]{own.familyVO?.score ?? 0}[-]";
    }

    void ShowForAll()
    {
        // Level 14 dims the button and 15 doesn't. Once the model says it is decided, the button
        // is refused at any level.
        mAll.IsDim = User.vip_lv < levelForAll;
        if (Model.IsDecided)
            mAll.Refuse(ButtonState.Over);
        else
            mAll.Offer(mAll.IsDim ? $"VIP{levelForAll}一键挑战" : "一键挑战");
    }

    public void OnRefresh() => Model.DoRefreshWarFamilyBattleInfo(Model.WarJodo);

    public void OnRankReward() => WarFamilyBattleRankRewardPopup.Show(Model.WarJodo);

    /// <summary>
    /// Needs a record, so OnBought checks for one before it calls this.
    /// </summary>
    void ShowTimes() => mTimes.Text = $"剩余挑战次数：{Record!.selfInfo.battleNum}";

    public void OnAdd()
    {
        // The prices stand between | signs, one for each purchase, with the amount after the
        // comma. After one purchase, "1,50|1,100" gives index 1 and so 100. The limit is tested
        // first, so the price is read only while a purchase is left.
        if (XmlModel.Get<XmlVip>(User.vip_lv) is not { } vip || Record is not { selfInfo.battleNumGold: var bought } || bought >= vip.all_time)
            LabelAlert.Show("购买次数不足" + UserText.OfHigherVip("，提高Vip等级可增加购买次数"));
        else
            Alert.Ask($"是否消耗 {int.Parse(vip.all_cost.Split('|')[bought].Split(',')[1], CultureInfo.InvariantCulture)}元宝 购买一次挑战次数", Model.DoGoldWarFamilyBattleNum, "提示");
    }

    void OnBought()
    {
        LabelAlert.Show("购买挑战次数成功");
        if (Record is not { selfInfo: var own })
            return;
        // Both numbers change: the first picks the next price and counts towards the limit, the
        // second is the one on the screen.
        own.battleNumGold++;
        own.battleNum++;
        ShowTimes();
    }

    public void OnAll()
    {
        // The same level as in ShowForAll; below it the player is asked whether to go to the
        // recharge popup.
        if (User.vip_lv >= levelForAll)
            Model.DoBattleWarFamilyAuto(Model.WarJodo);
        else
            Alert.Ask($"一键挑战需要达到Vip{levelForAll}或以上，是否前往提升Vip等级", static () => RechargePopup.Show(1), "提示");
    }

    void OnFight(WarBattleValue fight)
    {
        // The detail popup goes before the report of the fight is requested by its key.
        WarFamilyBattleSelectDetailPopup.Hide();
        ModelManager.GetModel<ReportModel>().DoReport(fight.info.battle_key);
        AskAgain();
    }

    /// <summary>
    /// A fight changes both the dojo and the day's victories, so both are requested.
    /// </summary>
    static void AskAgain()
    {
        Model.DoOpenWarFamilyBattleInfo(Model.WarJodo);
        Model.DoOpenWarFamilyWinAward();
    }
}
