namespace Sixfold;

/// <summary>The trees of a region, page by page.</summary>
[ForScripts]
[OnTemplate("Factory/FactoryBattleAreaView")]
public sealed partial class FactoryBattleAreaController : Controller
{
    public Template panel;
    public Template button;

    [Child("Bottom/Tab")] SceneObject mTab;
    [Child("Center/List/Grid")] UIListContent mListContent;
    [Child("Center/List/Grid")] CentreOnChild mCenter;
    [Child("Bottom/Times")] Label mLblRewardTimes;
    [Child("Bottom/FreeTimes")] Label mLblFreeTimes;
    [Child("Bottom/Page/Background/List/Grid")] UIListContent mListBtnPage;

    readonly FactoryModel mFactoryModel = ModelManager.GetModel<FactoryModel>();

    ListCollection mListCollection = new();
    ListCollection mCollectionPage = new();
    int mRegion = 1;
    int mPage = 1;

    /// <summary>The player is asked once whether to light the furnace.</summary>
    bool mIsShowWork = true;

    static int Level => GlobalModel.GetUser().level;

    /// <summary>Whether the first list is there.</summary>
    public bool IsInit { get; private set; }

    protected override void OnStart()
    {
        mListContent.ItemRenderer = panel;
        mListContent.eventHandler = (_, tree) => Inspect((FactoryPageInfoValue)tree!);
        mCenter.Picked.Add(page => OnMoveFinish(page.Get<FactoryPanelController>()?.Data as FactoryPanelValue));
        mListBtnPage.ItemRenderer = button;
        mListBtnPage.eventHandler = (_, entry) => Turn(((ASObject)entry!).Int("page"));
        foreach (var (index, tab) in mTab.Children.Index())
            tab.Find("Lock")!.Active = index >= OrchardRegion.Of(Level);
        Listen();
        mRegion = Math.Max(1, OrchardRegion.Of(Level));
        ShowRegion();
        mFactoryModel.DoOpenFactoryWork(1);
        mFactoryModel.DoGetFactoryList(mRegion, mPage);
    }

    /// <summary>Shows another page, also of another region.</summary>
    public void GoTo(int region, int page)
    {
        mPage = page;
        mFactoryModel.DoGetFactoryList(region, page);
    }

    void ShowRegion() => mTab.Children[mRegion - 1].Get<Toggle>()!.SetSilently(true);

    void OnList(OpenFactoryInfoListValue list)
    {
        if (list.region != mRegion || list.totalpage != mListCollection.Count)
            CreatePages(list);
        if (list.page > list.totalpage)
            return;
        foreach (var tree in list.pageinfo)
            (tree.nowtime, tree.isOwner) = (list.nowtime, tree.accountid == list.accountid);
        var page = (FactoryPanelValue)mListCollection[list.page - 1]!;
        page.info = list;
        mListCollection.UpdateItem(page);
        ShowTimes(list);
        IsInit = true;
        if (list.page == mPage)
            ShowPage();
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
        var pages = Enumerable.Range(1, list.totalpage).ToArray();
        mListCollection = new ListCollection(Array.ConvertAll(pages, page => new FactoryPanelValue { page = page, region = list.region }));
        mCollectionPage = new ListCollection(Array.ConvertAll(pages, page => CopperBtnPageItemRenderer.Entry(page, list.region, mPage)));
        mListContent.DataProvider = mListCollection;
        mListBtnPage.DataProvider = mCollectionPage;
    }

    void ShowPage()
    {
        foreach (ASObject entry in mCollectionPage)
        {
            entry["is_on"] = mPage;
            mCollectionPage.UpdateItem(entry);
        }

        mListContent.MoveTo(mPage - 1);
        mListBtnPage.MoveTo(mPage - 1);
    }

    void ShowTimes(OpenFactoryInfoListValue list)
    {
        mLblRewardTimes.Text = $"今日剩余有奖抢夺次数: {list.fight.ElementAtOrDefault(rewarded)}";
        mLblFreeTimes.Text = $"今日剩余免费抢夺次数: {list.fight.ElementAtOrDefault(free)}";
    }

    void OnMoveFinish(FactoryPanelValue? page)
    {
        if (IsInit && page is not null && page.page != mPage)
            Turn(page.page);
    }

    void Turn(int page)
    {
        mPage = page;
        ShowPage();
        mFactoryModel.DoGetFactoryList(mRegion, page);
    }

    public void OnRegion(Toggle tab)
    {
        if (!tab.IsOn || !IsInit)
            return;
        var region = mTab.Children.ToList().IndexOf(tab.Object) + 1;
        if (region > OrchardRegion.Of(Level))
        {
            LabelAlert.Show("需要更高等级才能进入该区域");
            ShowRegion();
            return;
        }

        LabelAlert.Show($"进入{tab.Text}");
        if (region != mRegion)
            GoTo(region, 1);
    }
}
