/*
 * Shows one stone on two pages, one for feeding and one for washing, below a row of heads.
 * CommitData builds the heads and then calls ShowStone, which empties the choice, refills the list
 * and ends in ShowEater. Choosing another head goes straight to ShowEater, so the list and the
 * chosen food stay. Changing the tab goes through ShowStone and drops them. OpenType is read only
 * in OnStart and has to be set before that.
 */
namespace Sixfold;

/// <summary>Where a stone eats others, or is washed. With a hero's stone come his other ones, as heads to choose from.</summary>
[ForScripts]
[OnTemplate("Stone/StoneUpgradeRender")]
public sealed partial class StoneUpgradeController : UIScriptBehaviour
{
    const int ofHero = 1;

    [Child("Strength")] SceneObject mStrengthGO;
    [Child("Strength/StoneUpgradeDesc")] StoneDescUpgradeRender mDescUpgradeRender;
    [Child("Strength/StoneListMutiUpgradeRender")] StoneListMutiUpgradeRender mListRender;
    [Child("Wash")] SceneObject mWashGO;
    [Child("Wash/StoneDescWashRender")] StoneDescWashRender mWashRender;
    [Children("TitleBg/Grid")] Toggle[] mToggles = [];
    [Child("HeadPanel/ScrollView/ListContent")] UIListContent mListContent;

    readonly StoneModel mModel = ModelManager.GetModel<StoneModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();

    /// <summary>What the stone is to eat, as it was chosen.</summary>
    readonly List<StoneValue> mSelectList = [];

    /// <summary>The stone as it was when it was chosen.</summary>
    readonly StoneValue mBefore = new();

    StoneChangeRender? mChangeRender;

    /// <summary>1 shows the stone among those of its hero.</summary>
    public int HeadType { get; set; }

    /// <summary>The page that opens first.</summary>
    public StonePromoteType OpenType { get; set; }

    public TypeEventHandler? Handler { get; set; }

    /// <summary>
    /// The cast does not accept other data, so CommitData and OnTab test mData before they use
    /// this.
    /// </summary>
    StoneValue Stone => (StoneValue)mData!;

    /// <summary>
    /// 0 when the stone has no entry, and then no level is too low for washing.
    /// </summary>
    int LevelToWash => XmlModel.Get<XmlFushi>(Stone.item_id)?.need_lv ?? 0;

    protected override void OnStart()
    {
        mDescUpgradeRender.eventHandler = mListRender.eventHandler = mWashRender.eventHandler = EventHandler;
        mListContent.eventHandler = EventHandler;
        this.Observe(mModel, StoneEventType.UPGRADE_SUCCESS, OnUpgraded);
        this.Observe(mModel, StoneEventType.CHANGE_STONE_PROPERY_SUCCESS, _ => OnMoved());
        this.Observe(mGlobalModel, GlobalEventType.ANSWER_LOST, _ => OnAnswerLost());
        base.OnStart();
        // The tabs tell their pages.
        foreach (var tab in mToggles)
            tab.Changed.Add(OnTab);
        // Comes after the handlers are attached, so that OnTab can hear it and switch the page, or
        // refuse.
        if (OpenType == StonePromoteType.Wash)
            mToggles[1].IsOn = true;
    }

    protected override void OnDestroyed() => mSelectList.Clear();

    protected override void CommitData()
    {
        if (mData is not StoneValue)
            return;
        ShowHeads();
        ShowStone();
    }

    void ShowStone()
    {
        // Emptied before ShowEater, whose Sum then shows no experience from an earlier choice.
        mSelectList.Clear();
        mListRender.Data = mData;
        ShowEater();
    }

    /// <summary>What was chosen for the one before can be for this one, too.</summary>
    void ShowEater()
    {
        // The values are copied into mBefore, not the reference, so that OnUpgraded can still
        // compare the old level when the stone itself has changed.
        mBefore.Copy(Stone);
        mListRender.Eater = Stone;
        mDescUpgradeRender.Data = mWashRender.Data = mData;
        Sum();
    }

    void ShowHeads()
    {
        var heads = new ListCollection();
        // The suit of a worn stone serves as the position of its hero. Without a hero, the row
        // holds just this stone.
        var hero = HeadType == ofHero ? mGlobalModel.GetHeroByHPos(Stone.suit) : null;
        if (hero is null)
            heads.Add(new EquipPromoteItemValue { equip = Stone, isSelected = true });
        else
        {
            heads.Add(hero);
            var worn = mGlobalModel.GetStoneByHPos(hero.hpos);
            for (var socket = 1; socket <= StoneRules.Sockets; socket++)
            {
                // Sockets count from 1. An empty one gets a blank stone, so that the row still has
                // a head for it, and Choose answers a click on that with a message.
                var stone = worn.Find(one => XmlModel.Get<XmlFushi>(one.item_id)?.minor_type == socket) ?? new StoneValue();
                // Written on the stone itself because StonePromoteComparer sorts by it, and a
                // blank stone has no item from which the socket could be read.
                stone.minorType = socket;
                heads.Add(new EquipPromoteItemValue { equip = stone, isSelected = stone.etid == Stone.etid });
            }

            heads.Sort(StonePromoteComparer.Instance.Compare);
        }

        mListContent.DataProvider = heads;
    }

    void OnTab(Toggle tab)
    {
        // The tab that is being left reports too, and only the one now on may switch the pages.
        if (!tab.IsOn || mData is not StoneValue)
            return;
        var isWash = tab == mToggles[1];
        // If washing needs level 10, a stone at level 9 gets the message and is sent back to the
        // first tab, while one at level 10 passes.
        if (isWash && Stone.level < LevelToWash)
        {
            LabelAlert.Show($"符石需要强化{LevelToWash}级或以上才能洗练");
            // Turning on the first tab leads back into OnTab for that tab, so this call must not
            // go on to show the washing page.
            mToggles[0].IsOn = true;
            return;
        }

        mStrengthGO.Active = !isWash;
        mWashGO.Active = isWash;
        ShowStone();
    }

    void Choose(StoneValue stone)
    {
        // The tests run in this order because a blank stone has no item to look up. The level
        // matters only while the washing page is open, and a click on the stone already shown does
        // nothing.
        if (stone.etid < 1)
            LabelAlert.Show("该部位未装备符石");
        else if (mWashGO.Active && XmlModel.Get<XmlFushi>(stone.item_id)?.need_lv is { } needed && stone.level < needed)
            LabelAlert.Show($"该符石需强化至{needed}级以上才可以洗练");
        else if (stone.etid != Stone.etid)
        {
            mData = stone;
            var heads = mListContent.DataProvider!;
            foreach (var head in heads.OfType<EquipPromoteItemValue>())
            {
                // The heads are marked anew in place instead of being rebuilt by ShowHeads, so the
                // row keeps its items and their order.
                head.isSelected = head.equip == stone;
                heads.UpdateItem(head);
            }

            ShowEater();
        }
    }

    public void OnClose()
    {
        Object.Destroy();
        Handler?.Invoke(StoneEventType.HideSelectRender, null);
    }
}
