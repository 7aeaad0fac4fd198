/*
 * Lists awakening items or heroes, whichever the bid in Data asks for. Fill sets title, row
 * template and list; after that a pushed change touches a single row, while a lost answer has the
 * list of items built anew. Taps in the rows and the closing go to the owner through onTrigger.
 */
using System.Collections;

namespace Sixfold;

/// <summary>The player's awakening items, or heroes who could awaken.</summary>
[ForScripts]
[OnTemplate("Awake/HeroAwake", "BagCanvas")]
public sealed class AwakeEquipBagCanvas : UIScriptBehaviour
{
    [Child("ListPanel")] ScrollView mScroll;
    [Child("ListPanel/ListContent")] UIListContent mList;
    [Child("Border/Tittle/Label")] Label mTitle;
    [Child("TipsPopup")] SceneObject mTips;
    [Child("TipsPopup/Label")] Label mTipsText;

    static GlobalModel Player => ModelManager.GetModel<GlobalModel>();

    /// <summary>
    /// Is 0 as long as Data holds no ASObject.
    /// </summary>
    int Kind => (Data as ASObject)?.Int("bid") ?? 0;

    protected override void OnStart()
    {
        this.Observe(Player, GlobalEventType.UPDATE_AWAKEEQUIP, OnUpdateAwakeEquip);
        this.Observe(Player, GlobalEventType.ANSWER_LOST, _ => OnAnswerLost());
        mList.eventHandler = OnListTrigger;
        base.OnStart();
    }

    protected override void CommitData()
    {
        if (Kind == ResourceType.HeroBid)
            Fill("选择武将", "AwakeHeroItemRenderer", Candidates());
        else if (Kind == ResourceType.AwakenEquipBid)
            Fill("觉醒背包", "AwakeDirectRenderer", Player.AwakeEquips);
    }

    /// <summary>Everybody who could awaken, but for the one who is shown.</summary>
    List<HeroValue> Candidates()
    {
        // Stays null when no awakening record came along; then no htid equals it, and nobody is
        // left out.
        var shown = ((Data as ASObject)?["data"] as AwakeVO)?.heroinfo?.htid;
        // FindAll makes a new list, so sorting it leaves the order of the player's own heroes
        // alone.
        var heroes = Player.Heroes.FindAll(hero => AwakeGate.IsReady(hero) && hero.htid != shown);
        heroes.Sort(HeroValueComparer.Instance);
        return heroes;
    }

    void Fill(string title, string row, IList things)
    {
        mTitle.Text = title;
        mList.ItemRenderer = AssetManager.Instace.LoadAtModule(row, ModuleName.Awake);
        mList.DataProvider = new ListCollection(things);
        mList.InvalidAnimateNow(1);
        ShowTips("当前未有觉醒材料");
    }

    void ShowTips(string text)
    {
        mTips.Active = mList.DataProvider is not { Count: > 0 };
        mTipsText.Text = text;
    }

    /// <summary>The list holds the stored records, which have changed already.</summary>
    void OnUpdateAwakeEquip(object? data)
    {
        if (mList.DataProvider is not { } items || data is not AwakeBagValue pushed)
            return;
        // The push merely names the item by etid; the count is read from the record in the list.
        // The else belongs to the inner test: at 0 the row goes, and KeepPlace wraps the removal.
        if (Kind == ResourceType.AwakenEquipBid && items.OfType<AwakeBagValue>().FirstOrDefault(item => item.etid == pushed.etid) is { } shown)
            if (shown.num > 0)
                items.UpdateItem(shown);
            else
                mScroll.KeepPlace(() => items.Remove(shown));
        ShowTips("当前未有觉醒道具");
    }

    /// <summary>Nobody has told what was melted down meanwhile.</summary>
    void OnAnswerLost()
    {
        if (Kind != ResourceType.AwakenEquipBid)
            return;
        // Which rows changed is unknown, so the whole list is replaced instead of single rows.
        mScroll.KeepPlace(() => mList.DataProvider = new ListCollection(Player.AwakeEquips));
        ShowTips("当前未有觉醒道具");
    }

    void OnListTrigger(string type, object? data)
    {
        if (type is AwakeEventType.ON_CLICK_AWAKEN_HERO_TO_AWAKE or AwakeEventType.ON_CLICK_AWAKE_EQUIP_SELL)
            onTrigger?.Invoke(type, data);
    }

    public void OnClickClose()
    {
        // On this event the owner shows the hero again, which opening the bag had hidden.
        onTrigger?.Invoke(AwakeEventType.ON_CLICK_CLOSE_AWAKE_EQUIP_BAG, null);
        Object.Active = false;
    }
}
