namespace Sixfold;

/// <summary>All journeys in numbers, and their last fights, each to be seen again.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreReport")]
public sealed class UIExploreReport : SinglePopup<UIExploreReport>
{
    [Child("Total")] Label mTotal;
    [Child("ScrollView/ListContent")] UIListContent mList;

    public Template? row;

    public static void Show() => OpenOne();

    public void OnClose() => Close();

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        mList.ItemRenderer = row;
        this.Observe(model, ExploreEventType.INIT_TOTAL_SUCCEED, _ => mTotal.Text = Tell(model.Total));
        this.Observe(model, ExploreEventType.INIT_REPORT_SUCCEED, _ => mList.DataProvider = new ListCollection(model.Reports));
        model.DoInitTotal();
        model.DoInitReport();
        base.OnStart();
    }

    static string Tell(ExploreTotalValue total) =>
        $"共进行了[ffba00]{total.commonlist.proc}[-]次游历，其中击杀怪物[ffba00]{total.commonlist.win}[-]次\n"
        + $"共发现BOSS怪物[ffba00]{total.bosslist.proc}[-]个，成功战胜[ffba00]{total.bosslist.win}[-]次，失败[ff6a52]{total.bosslist.lost}[-]次\n"
        + $"击退抢夺[ffba00]{total.pvplist.win.proc}[-]次，被抢夺[ff6a52]{total.pvplist.lost.proc}[-]次";
}
