namespace Sixfold;

/// <summary>What all journeys have come to: finds, robbers and bosses.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreTotal")]
public sealed class UIExploreTotal : SinglePopup<UIExploreTotal>
{
    [Child("ScrollView/ListContent")] UIListContent mList;

    public static void Show() => OpenOne();

    public void OnReport()
    {
        Close();
        UIExploreReport.Show();
    }

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        this.Observe(model, ExploreEventType.INIT_TOTAL_SUCCEED, _ => mList.DataProvider = new ListCollection(Tell(model.Total)));
        model.DoInitTotal();
        base.OnStart();
    }

    static ExploreTotalRow[] Tell(ExploreTotalValue total) =>
    [
        new($"共进行了[ffba00]{total.commonlist.proc}[-]次游历，其中击杀怪物[ffba00]{total.commonlist.win}[-]次，共获得：", total.commonlist.reward),
        new($"成功抢夺了其他军团玩家[ffba00]{total.pvplist.win.proc}[-]次，获得了：", total.pvplist.win.reward),
        new($"被其他军团玩家抢夺了[ffba00]{total.pvplist.lost.proc}[-]次，损失了：", total.pvplist.lost.reward),
        new($"发现BOSS怪物[ffba00]{total.bosslist.proc}[-]个，战胜[ffba00]{total.bosslist.win}[-]次，失败[ff6a52]{total.bosslist.lost}[-]次，共获得：", total.bosslist.reward),
    ];
}
