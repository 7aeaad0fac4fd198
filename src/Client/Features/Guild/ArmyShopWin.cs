namespace Sixfold;

/// <summary>The guild's shop, with its rare goods and its plain ones.</summary>
[ForScripts]
[OnTemplate("ArmyGroup/ArmyShopWin")]
public sealed class ArmyShopWin : GuildWindow
{
    /// <summary>How far other goods spring down as they come, and how fast.</summary>
    const int swing = 200;
    const int strength = 30;

    [Child("Tabs/Fine")] Toggle mTabTreasure;
    [Child("Info")] Label mInfo;
    [Child("Mine")] Label mMine;
    [Child("Time")] Countdown mTime;
    [Child("ScrollView")] ScrollView mPanel;
    [Child("ScrollView/ListContent")] UIListLayoutVertical mListContent;

    /// <summary>The tab whose goods are shown; none before the first answer.</summary>
    bool? mIsFine;

    protected override void OnStart()
    {
        mListContent.EventHandler = OnBuy;
        this.Observe(Model, ArmyGroupEventType.OPEN_STORE_FINE_SUCC, shop => ShowGoods((FamilyShopValue)shop!, true));
        this.Observe(Model, ArmyGroupEventType.OPEN_STORE_COMMON_SUCC, shop => ShowGoods((FamilyShopValue)shop!, false));
        base.OnStart();
    }

    /// <summary>The building was entered: its goods may have changed.</summary>
    protected override void CommitData() => AskForGoods();

    public void OnTab(Toggle tab)
    {
        if (tab.IsOn && mIsStart)
            AskForGoods();
    }

    internal void AskForGoods() => eventHandler?.Invoke(mTabTreasure.IsOn ? ArmyGroupEventType.OPEN_STORE_FINE : ArmyGroupEventType.OPEN_STORE_COMMON, null);

    void ShowGoods(FamilyShopValue shop, bool isFine)
    {
        // An answer for the other tab comes too late.
        if (isFine != mTabTreasure.IsOn || mData is not FamilyTeachInfoValue building)
            return;
        mInfo.Text = $"[ffc900]商店级别：[-]{building.lv}\n{Describe(building)}";
        mMine.Text = $"[c9c2b4]个人贡献[-] {StringHelper.Short(shop.devote)}";
        mTime.Begin(shop.ctime, isFine ? "刷新倒计时:{0}" : "重置倒计时:{0}", AskForGoods);
        mListContent.DataProvider = shop.shopListVO;
        if (mIsFine != isFine)
            mPanel.Sway(-swing, strength, strength);
        mIsFine = isFine;
    }

    static void OnBuy(string type, object? data)
    {
        if (type == ArmyGroupEventType.BUY_FAMILY_FINE)
            Model.OnBuyFamilyFine((ASObject)data!);
        else if (type == ArmyGroupEventType.BUY_FAMILY_COMMON)
            Model.OnBuyFamilyCommon((ASObject)data!);
    }
}
