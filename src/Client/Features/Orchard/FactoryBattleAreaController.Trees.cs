/*
 * Answers what FactoryModel tells about trees and sends on what the player decides. A click asks
 * for a tree's details, whose answer opens the detail popup; taking or picking the tree closes it
 * again. Picking leads on to the reward popup and from there to the level-up popup. The region,
 * the pages and mIsShowWork are shared with the rest of the class, whose OnStart calls Listen
 * once, before it asks for the first list.
 */
namespace Sixfold;

/// <summary>What happens with a tree.</summary>
public sealed partial class FactoryBattleAreaController
{
    // Places in the counts of a day.
    const int bought = 0;
    const int free = 4;
    const int rewarded = 5;

    void Listen()
    {
        this.Observe(mFactoryModel, FactoryTypeEvent.GET_FACTORY_LIST_SUCCESSED, list => OnList((OpenFactoryInfoListValue)list!));
        this.Observe(mFactoryModel, FactoryTypeEvent.CHECK_FACTORY_INFO_SUCCEED, tree => FactoryDetailPopup.Show((CheckFactoryPosInfoValue)tree!));
        this.Observe(mFactoryModel, FactoryTypeEvent.OCCUP_FACTORY_POS_SUCCESSED, result => OnTaken((OccupFactoryBattleValue)result!));
        this.Observe(mFactoryModel, FactoryTypeEvent.DROP_FACTORY_SUCCEED, OnPicked);
        this.Observe(mFactoryModel, FactoryTypeEvent.GET_FACTORY_BAG_SUCCEED, _ =>
        {
            // While a basket waits, OnList shows it in place of the question about the furnace, so
            // that question is put here, once the basket is fetched.
            FactoryRewardPopup.Hide();
            AskToWork();
        });
        // It is offered again with the next list.
        this.Observe(mFactoryModel, FactoryTypeEvent.GET_FACTORY_BAG_FAILED, _ => FactoryRewardPopup.Hide());
        this.Observe(mFactoryModel, FactoryTypeEvent.BUY_FACTORY_PROC_SUCCEED, _ => OnBought());
        // The tree may have changed hands, and the popup would offer what can't be done any more.
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => FactoryDetailPopup.Hide());
        // Not at once, because OnStart asks for the first list itself.
        this.KeepAsking(AskAgain, atOnce: false);
    }

    void AskAgain() => mFactoryModel.DoGetFactoryList(mRegion, mPages.Page);

    void Inspect(FactoryPageInfoValue tree) => mFactoryModel.DoCheckFactoryInfo(tree.region_id, tree.page_id, tree.page_pos);

    void OnTaken(OccupFactoryBattleValue result)
    {
        FactoryDetailPopup.Hide();
        // An empty battle_key means that there was no fight: the tree was free and is now the
        // player's. With a key, only a win of 1 changes the owner.
        if (result.win == 1 || result.battle_key.Length == 0)
            MarkAsOwn(result);
        if (result.battle_key.Length == 0)
            return;
        var battle = ModelManager.GetModel<BattleModel>();
        // The reward has to be registered before the replay starts, as it is shown when the fight
        // is over.
        if (result.silver > 0 || result.exp > 0)
            battle.AfterFight(_ => RewardPopup.Show([ResourceValue.Silver(result.silver), ResourceValue.Of(MajorType.Peach, result.exp)]));
        battle.StartFactoryBattleReportBattle(result.battle_key);
    }

    /// <summary>At once; the page is asked for, too.</summary>
    void MarkAsOwn(OccupFactoryBattleValue result)
    {
        // Pages count from 1 and the collection from 0, so page 3 is looked up at index 2. A page
        // whose list hasn't arrived has no info and is left alone.
        if (result.page_id >= mListCollection.Count || mListCollection[result.page_id - 1] is not FactoryPanelValue { info: { } list } page
            || list.pageinfo.Find(tree => tree.page_pos == result.page_pos) is not { } tree)
            return;
        var user = GlobalModel.GetUser();
        (tree.accountid, tree.nickname, tree.family_name, tree.level) = (list.accountid, user.nickname, user.family_name ?? "", user.level);
        (tree.start_time, tree.isOwner) = (result.nowtime, true);
        mListCollection.UpdateItem(page);
    }

    void OnPicked(object? harvest)
    {
        FactoryDetailPopup.Hide();
        FactoryRewardPopup.Show(harvest!, FactoryRewardPopup.Received, (type, _) =>
        {
            // The callback may run when this screen is already gone, and then nothing more is
            // opened.
            if (type == "OnClickClose" && !IsDestroyed)
                FactoryLevelUpPopup.Show(null);
        });
    }

    void OnBag(string type, object? data)
    {
        if (type == "OnClickGetReward")
            mFactoryModel.DoGetFactoryBag();
    }

    void AskToWork()
    {
        // Before the furnace's state has arrived nothing is asked and the flag stays set, so a
        // later list tries again.
        if (!mIsShowWork || mFactoryModel.OpenFactoryWorkInfoValue is not { ctime: < 1 })
            return;
        mIsShowWork = false;
        FactoryStartWorkPopup.Show((type, _) =>
        {
            if (type == "OnClickStart")
                mFactoryModel.NotifyAnObserver(FactoryTypeEvent.JUMP_TO_WORK, null);
        });
    }

    public void OnClickAddFreeTimes()
    {
        if (mFactoryModel.OpenFactoryInfoListValue is not { } list || XmlModel.Get<XmlVip>(GlobalModel.GetUser().vip_lv) is not { } vip)
            return;
        // The price depends on how many were bought today; a price of 0 means that no more can be
        // had.
        var price = new ExtraAttempts(vip.factory_fighttime, vip.factory_fighttimecost).Price(list.fight.ElementAtOrDefault(bought));
        if (price == 0)
            LabelAlert.Show("今天购买次数已用完");
        else
            Alert.Ask($"是否花费{price}元宝购买一次抢夺次数", mFactoryModel.DoBuyFactoryProc, "提示");
    }

    void OnBought()
    {
        // Index 4 is written below, so a list with fewer than five counts is left as it is.
        if (mFactoryModel.OpenFactoryInfoListValue is not { fight.Count: > free } list)
            return;
        // Both counts are raised here without asking for a new list: one more bought, which sets
        // the next price, and one more free attempt to use.
        list.fight[bought]++;
        list.fight[free]++;
        ShowTimes(list);
    }
}
