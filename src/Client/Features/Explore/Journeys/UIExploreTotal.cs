/*
 * Shows the sums of all journeys in four rows of changing height, stacked from the top in a window
 * that is fitted to them. The sums held by the model are drawn at once, then asked for anew, and
 * the answer draws them again.
 */
namespace Sixfold;

/// <summary>What all journeys have come to: finds, robbers and bosses.</summary>
[ForScripts]
[OnTemplate("Explore/ExploreTotal")]
public sealed class UIExploreTotal : JourneyPopup<UIExploreTotal>
{
    const int gap = 6;

    [Child("ScrollView")] Panel mView;
    [Child("ScrollView/Rows")] SceneObject mPlace;
    [Children("ScrollView/Rows")] UIExploreRewardRender[] mRows = [];
    [Child] FittingWindow mWindow;

    public void OnReport()
    {
        Close();
        Tell(ExploreEventType.CLICK_REPORT);
    }

    protected override void OnStart()
    {
        var model = ModelManager.GetModel<ExploreModel>();
        this.Observe(model, ExploreEventType.INIT_TOTAL_SUCCEED, _ => Draw(model.Total));
        Draw(model.Total);
        model.DoInitTotal();
        base.OnStart();
    }

    void Draw(ExploreTotalValue total)
    {
        // The template must hold at least four rows, as each sum has its fixed index. Stack comes
        // last because a row's height depends on its words and goods.
        mRows[0].Data = new ExploreTotalRow($"共进行了[ffff00]{total.commonlist.proc}[-]次游历，其中击杀怪物[ffff00]{total.commonlist.win}[-]次", "共获得", total.commonlist.reward);
        mRows[1].Data = new ExploreTotalRow($"共遭遇并成功抢夺了其他军团玩家[ffff00]{total.pvplist.win.proc}[-]次", "获得了", total.pvplist.win.reward);
        mRows[2].Data = new ExploreTotalRow($"共被其他军团玩家抢夺了[ffff00]{total.pvplist.lost.proc}[-]次", "损失了", total.pvplist.lost.reward);
        mRows[3].Data = new ExploreTotalRow($"共发现BOSS怪物[ffff00]{total.bosslist.proc}[-]个，成功战胜[ffff00]{total.bosslist.win}[-]次，失败[ffff00]{total.bosslist.lost}[-]次", "共获得灵珠[ff8ad0](灵珠在获得后将会直接存入到军团中,无军团的玩家无法获得灵珠)[-]", total.bosslist.reward);
        Stack();
    }

    void Stack()
    {
        float length = 0;
        foreach (var row in mRows)
        {
            // Y falls downwards: rows of 40 and 144 stand at 0 and -46, and the length ends at
            // 196, with a gap after the last row too.
            row.Object.Y = -length;
            length += row.Height + gap;
        }

        mWindow.Fit(length);
        // Half a gap, 3 units, stays free above the first row.
        mPlace.Y = mView.Clip!.Value.High.Y - gap / 2;
    }
}
