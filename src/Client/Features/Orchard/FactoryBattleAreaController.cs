namespace Sixfold;

/// <summary>The trees of a region, page by page.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryBattleAreaView")]
public sealed partial class FactoryBattleAreaController : Controller
{
    const int besideLock = 8;

    [Child("Bottom/Tab")] SceneObject mTab;
    [Child("Center/List/Grid")] UIListContent mListContent;
    [Child("Bottom/Page/Background/List/Grid")] UIListContent mListBtnPage;
    [Child("Bottom/Times")] Label mLblRewardTimes;
    [Child("Bottom/FreeTimes")] Label mLblFreeTimes;

    readonly FactoryModel mFactoryModel = ModelManager.GetModel<FactoryModel>();

    ListCollection mListCollection = new();
    PageTurner mPages;
    int mRegion = 1;

    /// <summary>The player is asked once whether to light the furnace.</summary>
    bool mIsShowWork = true;

    static int Level => GlobalModel.GetUser().level;

    /// <summary>Whether the first list is there.</summary>
    public bool IsInit { get; set; }

    /// <summary>The next list that is asked for leads to its region and page.</summary>
    public bool IsNeedJump { get; set; }

    protected override void OnStart()
    {
        mListContent.eventHandler = (_, tree) => Inspect((FactoryPageInfoValue)tree!);
        mPages = new PageTurner(mListContent, mListBtnPage, static cell => (cell.Get<FactoryPanelController>()?.Data as FactoryPanelValue)?.page ?? 0,
            page => mFactoryModel.DoGetFactoryList(mRegion, page));
        foreach (var tab in mTab.Children.Skip(OrchardRegion.Of(Level)))
        {
            tab.Find("Lock")!.Active = true;
            tab.Find("Label")!.X = besideLock;
        }

        Listen();
        mRegion = Math.Max(1, OrchardRegion.Of(Level));
        ShowRegion();
        mFactoryModel.DoOpenFactoryWork(1);
        mFactoryModel.DoGetFactoryList(mRegion, 1);
    }

    /// <summary>Without this screen nobody would hear that the basket was taken, and there is no other way out of its popup.</summary>
    protected override void OnDestroyed() => FactoryRewardPopup.Hide();

    void ShowRegion() => mTab.Children[mRegion - 1].Get<Toggle>()!.SetSilently(true);

    void OnList(OpenFactoryInfoListValue list)
    {
        // Trees may have been given up meanwhile.
        if (list.page > list.totalpage)
        {
            mFactoryModel.DoGetFactoryList(list.region, list.totalpage);
            return;
        }

        var areOthers = list.region != mRegion || list.totalpage != mListCollection.Count;
        if (areOthers)
            CreatePages(list);
        foreach (var tree in list.pageinfo)
            (tree.nowtime, tree.isOwner) = (list.nowtime, tree.accountid == list.accountid);
        var page = (FactoryPanelValue)mListCollection[list.page - 1]!;
        page.info = list;
        mListCollection.UpdateItem(page);
        ShowTimes(list);
        IsInit = true;
        // What comes by itself is about the page where the player is.
        var isJump = IsNeedJump && !SocketManager.IsUnasked;
        if (areOthers || isJump)
            mPages.Show(list.page);
        IsNeedJump &= !isJump;

        if (list.bag is { } bag && (bag.silver > 0 || bag.exp > 0))
            FactoryRewardPopup.Show(list, FactoryRewardPopup.Waiting, OnBag);
        else
            AskToWork();
    }

    /// <summary>What was seen of another region is gone.</summary>
    void CreatePages(OpenFactoryInfoListValue list)
    {
        mRegion = list.region;
        ShowRegion();
        mListCollection = new ListCollection(Enumerable.Range(1, list.totalpage).Select(page => new FactoryPanelValue { page = page, region = list.region }).ToArray());
        mPages.Fill(mListCollection, list.region);
    }

    void ShowTimes(OpenFactoryInfoListValue list)
    {
        mLblRewardTimes.Text = $"今日剩余有奖抢夺次数: {list.fight.ElementAtOrDefault(rewarded)}";
        mLblFreeTimes.Text = $"今日剩余免费抢夺次数: {list.fight.ElementAtOrDefault(free)}";
    }

    public void OnRegion(Toggle tab)
    {
        if (!tab.IsOn || !IsInit)
            return;
        var region = mTab.Children.ToList().IndexOf(tab.Object) + 1;
        if (region > OrchardRegion.Of(Level))
        {
            LabelAlert.Show(OrchardRegion.Closed);
            ShowRegion();
            return;
        }

        LabelAlert.Show($"进入{tab.Text}");
        if (region != mRegion)
            mFactoryModel.DoGetFactoryList(region, 1);
    }
}
