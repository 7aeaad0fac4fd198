/*
 * Lists all heroes in the exchange table whose quality equals the given aptitude. Show stores the
 * aptitude and calls InvalidNow; CommitData picks the rows, fits the window to them and fills the
 * list.
 */
namespace Sixfold;

/// <summary>Everybody of an aptitude, one of whom may be offered some time.</summary>
[ForScripts]
[OnTemplate("HeroExchange/HeroExchangeListPopup")]
public sealed class HeroExchangeListPopup : SinglePopup<HeroExchangeListPopup>
{
    /// <summary>From the window's edge to the middle of the first line.</summary>
    const int firstLine = 70;

    [Child] FittingWindow mWindow;
    [Child("ScrollView")] Panel mView;
    [Child("ScrollView/ListContent")] UIListLayoutTiled mList;

    int mQualifications;

    public static void Show(int qualifications, SceneObject? parent)
    {
        if (OpenOne(parent) is not { } popup)
            return;
        popup.mQualifications = qualifications;
        popup.InvalidNow();
    }

    protected override void OnStart()
    {
        mList.EventHandler = UIGoodsItemRenderer.ShowTapped;
        base.OnStart();
    }

    protected override void CommitData()
    {
        // The rows hold only template numbers, so each is wrapped in a HeroValue made for display,
        // which is not a hero the player owns.
        var heroes = XmlModel.GetAll<XmlHeroExchange>().Where(row => row.quality == mQualifications).Select(static row => new HeroValue { hero_id = row.hero_id, num = 1 }).ToArray();
        mWindow.Fit(RewardCells.LinesOf(heroes.Length) * mList.cellHeight);
        // Places the list 70 below the upper edge of the view's clip, which must therefore be set.
        mList.Object.Y = mView.Clip!.Value.High.Y - firstLine;
        mList.DataProvider = new ListCollection(heroes);
    }
}
