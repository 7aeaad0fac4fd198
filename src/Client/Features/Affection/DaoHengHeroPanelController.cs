/*
 * Offers heroes of one race at a time: a new Data or a touched tab runs CommitData, which lists
 * those whose race equals mRace.
 */
namespace Sixfold;

/// <summary>Who can be fed, country by country.</summary>
[ForScripts]
[OnTemplate("DaoHeng/DaoHengModule", "DaoHengHeroPanel")]
public class DaoHengHeroPanelController : Controller
{
    [Child("HeroPanel/Grid")] UIListLayout mHeroes;
    [Child("Border/Tab")] KindTabs mTabs;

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
        mIsInit = true;
        // The tabs are made from the races in mData at this moment: 3, 1, 3 gives 1 and 3.
        mTabs.Show(ResourceType.HeroBid, [.. mData.Select(static hero => hero.race).Distinct().Order()], OnTab);
    }

    public void OnReturn() => Object.Active = false;

    public virtual void CommitData()
    {
        // Data that arrives before OnStart is only kept, and OnStart makes the tabs from it.
        if (mIsInit)
            mHeroes.DataProvider = new ListCollection(mData.FindAll(hero => hero.race == mRace));
    }

    void OnTab(int race)
    {
        mRace = race;
        CommitData();
    }
}
