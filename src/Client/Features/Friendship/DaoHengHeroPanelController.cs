/*
 * Lists the heroes who can be fed, one race at a time, with a tab for each race found in the data.
 * Setting Data or choosing a tab leads to CommitData, which filters by mRace. OnStart prepares the
 * list and the tabs first, and the return button merely hides the panel.
 */
namespace Sixfold;

/// <summary>Who can be fed, country by country.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengModule", "DaoHengHeroPanel")]
public class DaoHengHeroPanelController : Controller
{
    [Child("HeroPanel/Grid")] UIListLayout mHeroes;
    [Child("Border/Tab")] Grid mTabs;
    [Child("BtnReturn")] Button mReturn;

    List<DaoHengHeroValue> mData = [];
    int mRace;
    bool mIsInit;

    /// <summary>All whom the picker offers.</summary>
    public virtual List<DaoHengHeroValue> Data
    {
        get => mData;
        set
        {
            mData = value;
            CommitData();
        }
    }

    protected override void OnStart()
    {
        mHeroes.ItemRenderer = LoadAtModule("DaoHengItemRenderer", ModuleName.DaoHeng);
        mReturn.Clicked.Add(() => Object.Active = false);
        MakeTabs();
        mIsInit = true;
        CommitData();
    }

    public virtual void CommitData()
    {
        // Data may be set before OnStart has given the list its renderer; the value is then kept,
        // and OnStart commits it.
        if (mIsInit)
            mHeroes.DataProvider = new ListCollection(mData.FindAll(hero => hero.race == mRace));
    }

    void MakeTabs()
    {
        // Heroes of races 3, 1 and 3 give the tabs 1 and 3, with 1 chosen. Without heroes there
        // are no tabs and mRace is 0.
        int[] races = [.. mData.Select(static hero => hero.race).Distinct().Order()];
        mRace = races.FirstOrDefault();
        foreach (var race in races)
            if (LoadAtModule("ChartMinorItemRenderer", "Chart")?.Make(mTabs.Object).Get<ChartMinorItemRendererController>() is { } tab)
                (tab.eventHandler, tab.Data) = (OnTab, new ASObject { ["majorType"] = ResourceType.HeroBid, ["minor"] = race, ["is_on"] = mRace });
        mTabs.Place();
    }

    void OnTab(string type, object? data)
    {
        if (type != ChartMinorItemRendererController.CLICK || data is not ASObject chosen)
            return;
        mRace = chosen.Int("minor");
        // Every tab holds its own ASObject. The new choice is written into it without going
        // through the Data setter, so the tab has to be redrawn explicitly.
        foreach (var tab in mTabs.Object.GetBelow<ChartMinorItemRendererController>())
        {
            (tab.Data as ASObject)?["is_on"] = mRace;
            tab.InvalidNow();
        }

        CommitData();
    }
}
