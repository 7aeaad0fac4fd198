/*
 * Lets the player browse the places that make copper, by region and page. ShowRegion builds empty
 * pages from the layout in XmlPeentoPage, Turn moves to one of them, Request asks the server about
 * it, and OnPage lays the holders over the empty places. mRegion, mPages and mListCollection have
 * to describe the same region, because OnPage checks each answer against them. Searching and
 * jumping to an own place both end in Turn.
 */
namespace Sixfold;

/// <summary>Places that make copper, region by region. Scripts open it.</summary>
[ForScripts]
[OnTemplate("Copper/CopperModule")]
public sealed class CopperController : Controller
{
    const int kinds = 3;
    const string rules = "[000000]1.成功击败工厂的占领者可抢夺占领该工厂。\n\n2.占领工厂后可根据占领时间获得大量铜币奖励，越高级的工厂收益越高。\n\n3.每位玩家可同时占领2座工厂，分别为普通区域或高级区域中的任意1座工厂，铜币区域中的1座工厂。\n\n4.占领工厂需要消耗5点耐力。占领铜币区域中的工厂需要额外消耗250铜币。";

    /// <summary>
    /// Indexed by mRegion - 1. The length also serves as the number of the copper region, 3, in
    /// ShowOwn and OnClickSearch, so that region has to stay last.
    /// </summary>
    static readonly string[] regionNames = ["[00ff00]普通区域[-]", "[ff00ff]高级区域[-]", "[ff6600]铜币区域[-]"];

    [Child("List/Grid")] UIListContent mList;
    [Child("Page/Grid")] SceneObject mRegions;
    [Child("Page/Background/List/Grid")] UIListContent mNumbers;
    [Child("Border/Top/Own")] SceneObject mOwn;
    [Child("Border/Top/BtnSearch/OtherNavigations")] SceneObject mSearch;
    [Child("Border/Top/BtnSearch/OtherNavigations/Bg")] SceneObject mSearchBody;
    [Child("CopperInfo")] CopperInfoPanelController mCopperInfo;
    [Child("MailPanel")] CopperMailPanelController mMailPanel;
    [Child("CopperMsg")] CopperMsgPanelController mCopperMsg;

    readonly CopperModel mCopperModel = ModelManager.GetModel<CopperModel>();

    ListCollection mListCollection = new();
    PageTurner mPages;
    int mRegion = 1;

    /// <summary>The next page says where it is.</summary>
    bool mIsOther;

    /// <summary>
    /// One array for each page, with the kind of each place in order; a region without a record has
    /// no pages.
    /// </summary>
    List<int[]> Layout => XmlModel.Get<XmlPeentoPage>(mRegion)?.Pages ?? [];

    protected override void OnStart()
    {
        mList.eventHandler = (_, place) => Show((CopperPageInfoVO)place!);
        // Pages that the player turns are requested with true, so the answer announces where he
        // is.
        mPages = new PageTurner(mList, mNumbers, static cell => (cell.Get<CopperPanelController>()?.Data as CopperPanelVO)?.id ?? 0, page => Request(page, true));
        foreach (var cell in mOwn.GetBelow<CopperUserInfoItemRenderer>(true))
            cell.eventHandler = (_, own) => GoTo((CopperUserInfoVO)own!);
        foreach (var cell in mSearch.GetBelow<CopperItemRendererController>(true))
            cell.eventHandler = (_, kind) => Find((CopperPageInfoVO)kind!);
        this.Observe(mCopperModel, CopperTypeEvent.PAGE, page => OnPage((ASObject)page!));
        // The answer is used only for its page, which is looked up in the region that is open.
        this.Observe(mCopperModel, CopperTypeEvent.FOUND, found => Turn(((ASObject)found!).Int("page_id")));
        this.Observe(mCopperModel, CopperTypeEvent.REPORTS, reports =>
        {
            mMailPanel.Page++;
            mMailPanel.Data = (List<CopperMailVO>)reports!;
        });
        this.Observe(mCopperModel, CopperTypeEvent.LOG, log => mCopperMsg.Data = (List<CopperMsgVO>)log!);
        this.Observe(mCopperModel, CopperTypeEvent.CHANGED, _ => AskAgain());
        this.Observe(ModelManager.GetModel<GlobalModel>(), GlobalEventType.ANSWER_LOST, _ => mCopperInfo.Object.Active = false);
        // Doesn't ask at once because ShowRegion below sends the first request; the repeated ones
        // pass false and so announce nothing.
        this.KeepAsking(() => Request(mPages.Page, false), atOnce: false);
        ShowRegion(1);
    }

    /// <summary>
    /// After a change the open panel may describe a state that is over, so it is closed and the
    /// page is read again.
    /// </summary>
    void AskAgain()
    {
        mCopperInfo.Object.Active = false;
        Request(mPages.Page, false);
    }

    public void OnRegion(Toggle tab)
    {
        // The tab's position plus one is the region, so the tabs must stand in the order of
        // regionNames. Choosing the open region again does nothing.
        if (tab.IsOn && mRegions.Children.ToList().IndexOf(tab.Object) + 1 is var region && region != mRegion)
        {
            mIsOther = true;
            mRegion = region;
            ShowRegion(1);
        }
    }

    /// <summary>Nobody holds anything until the server has said so.</summary>
    void ShowRegion(int page)
    {
        // Page ids start at 1, so page n sits at index n - 1; OnPage relies on that.
        mListCollection = new ListCollection(Layout.Select((places, index) => new CopperPanelVO { id = index + 1, list = EmptyPage(places, index + 1) }).ToArray());
        mPages.Fill(mListCollection, mRegion);
        Turn(page);
    }

    List<CopperPageInfoVO> EmptyPage(int[] places, int page) =>
        [.. places.Select((kind, index) => new CopperPageInfoVO { type = kind, region_id = mRegion, page_id = page, page_pos = index + 1, nickname = "空位" })];

    /// <summary>
    /// Passes mIsOther on as it stands: a caller who wants the page announced sets it first.
    /// </summary>
    void Turn(int page)
    {
        mPages.Show(page);
        Request(page, mIsOther);
    }

    void Request(int page, bool isOther)
    {
        mIsOther = isOther;
        mCopperModel.DoGetCopperRequest(new ASObject { ["region_id"] = mRegion, ["page_id"] = page });
    }

    void OnPage(ASObject data)
    {
        // Own places are drawn from each answer, even if the page part below is left out.
        ShowOwn((List<CopperUserInfoVO>)data["UserInfo"]!);
        // A region with no pages, or a page number past the last one, has nothing to fill.
        if (mPages.Page > mListCollection.Count || mListCollection[mPages.Page - 1] is not CopperPanelVO page)
            return;
        // Starts again from empty places, so one that its holder has given up, and that the answer
        // no longer names, shows as free.
        page.list = EmptyPage(Layout[page.id - 1], page.id);
        // Places of another region or page are dropped, as the player may have moved on before the
        // answer came. Positions count from 1, so on a page of six places 0 and 7 are skipped. The
        // kind is taken from the layout, and the time left becomes a point in time: server time
        // 1000 with 300 left gives 1300.
        foreach (var place in ((List<CopperPageInfoVO>)data["PageInfo"]!).Where(place => place.region_id == mRegion && place.page_id == page.id && place.page_pos > 0 && place.page_pos <= page.list.Count))
        {
            (place.type, place.ends) = (page.list[place.page_pos - 1].type, TimeHelper.ServerTime + place.end_time);
            page.list[place.page_pos - 1] = place;
        }

        mListCollection.UpdateItem(page);
        // Who reads about a place sees its new holder.
        if (mCopperInfo.Object.Active && mCopperInfo.Data is { } shown && (shown.region_id, shown.page_id) == (mRegion, page.id))
            mCopperInfo.Data = page.list[shown.page_pos - 1];
        if (mIsOther)
            LabelAlert.Show($"{regionNames[mRegion - 1]}{page.id}号资源区");
        // Cleared once used, so the next quiet refresh doesn't announce the page again.
        mIsOther = false;
    }

    /// <summary>The second one is for the region of copper.</summary>
    void ShowOwn(List<CopperUserInfoVO> places)
    {
        // The kind is looked up in the layout by region, page and position; if any of them isn't
        // found, kind 1 stands in.
        foreach (var place in places)
            place.type = XmlModel.Get<XmlPeentoPage>(place.region_id)?.Pages.ElementAtOrDefault(place.page_id - 1)?.ElementAtOrDefault(place.page_pos - 1) ?? 1;
        // The cell at index 1 takes the last place in region 3, the others the last place in any
        // other region. Without a match the cell gets null.
        foreach (var (index, cell) in mOwn.GetBelow<CopperUserInfoItemRenderer>(true).Index())
            cell.Data = places.FindLast(place => (place.region_id == regionNames.Length) == (index == 1));
    }

    void GoTo(CopperUserInfoVO own)
    {
        if (own.region_id == mRegion)
        {
            // Already on that page, the player sees it refreshed without an announcement.
            mIsOther = own.page_id != mPages.Page;
            Turn(own.page_id);
            return;
        }

        // Set before the tab and the pages, since ShowRegion builds from it and OnRegion compares
        // with it.
        mRegion = own.region_id;
        // Silently, because OnRegion would otherwise open page 1 instead of the page with the own
        // place.
        mRegions.Children[mRegion - 1].Get<Toggle>()!.SetSilently(true);
        mIsOther = true;
        ShowRegion(own.page_id);
    }

    void Show(CopperPageInfoVO place)
    {
        mCopperInfo.Object.Active = true;
        mCopperInfo.Data = place;
    }

    public void OnClickSearch()
    {
        // Region 1 offers kinds 1 to 3 and region 2 kinds 2 to 4, but region 3 starts one higher
        // and offers 4 to 6.
        var first = mRegion == regionNames.Length ? mRegion + 1 : mRegion;
        // The choices borrow the record of a place: search is 1, and the kind's description stands
        // where a holder's name would.
        mSearch.GetBelow<CopperItemRendererController>(true).ShowEach(Enumerable.Range(first, kinds).Select(kind => new CopperPageInfoVO { type = kind, region_id = mRegion, search = 1, nickname = XmlModel.Get<XmlPeento>(kind)?.info ?? "" }).ToList());
        mSearch.Fold(mSearchBody);
    }

    void Find(CopperPageInfoVO kind)
    {
        mCopperModel.DoFindpeentoRequest(new ASObject { ["tree_id"] = kind.type, ["region_id"] = kind.region_id });
        mSearch.Fold(mSearchBody);
    }

    public void OnMail() => mMailPanel.Show();

    public void OnCopperMsg()
    {
        // Opens right away; the entries follow when LOG is raised.
        mCopperMsg.Object.Active = true;
        mCopperModel.DoOpenServerOccupRequest();
    }

    public void OnExplain() => ExplainPopup.Show(rules);

    public void OnReturn() => ModuleManager.Back(Object, ModuleName.Activity);
}
