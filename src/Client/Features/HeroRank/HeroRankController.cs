/*
 * Switches between the overview of races (mReady) and a single race (mRace), and opens the popups
 * that go with them. Buttons mostly just send a request through HeroRankModel; the views change
 * when the answer arrives as an event. AskAgain repeats the request that suits the view on show.
 * The report and the store share mPopup, so while one is open the other doesn't appear.
 */
namespace Sixfold;

/// <summary>The hero ranking: first what runs and what there is besides, then one of the races.</summary>
[ForScripts]
[OnTemplate("HeroRank/HeroRankModule")]
public sealed class HeroRankController : Controller
{
    [Child("ReadyView")] HeroRankReadyController mReady;
    [Child("PointRaceView")] HeroRankPointRaceController mRace;

    readonly HeroRankModel mModel = ModelManager.GetModel<HeroRankModel>();

    /// <summary>A list that comes earlier is one that the city has asked for.</summary>
    bool mIsReady;

    /// <summary>Two quick taps open one.</summary>
    SceneObject? mPopup;

    protected override void OnStart()
    {
        mRace.Object.Active = false;
        this.Observe(mModel, HeroRankEventType.OPEN_HERO_RANK_SUCCEED, races => ShowRaces((OpenArenaValue)races!));
        this.Observe(mModel, HeroRankEventType.OPEN_HERO_RANK_BATTLE_SUCCEED, _ => ShowRace());
        this.Observe(mModel, HeroRankEventType.GET_HERO_RANK_TOP_BATTLE_REPORT_SUCCEED, fights => ShowTopBattles((List<ArenaTopReportItemValue>)fights!));
        this.Observe(mModel, HeroRankEventType.GET_HERO_RANK_FAMOUS_SUCCEED, people => HeroRankFamousPopup.Show((List<HeroRankFamousItemValue>)people!));
        this.Observe(mModel, HeroRankEventType.OPEN_HERO_RANK_STORE_SUCCEED, _ => ShowStore());
        this.KeepAsking(AskAgain);
    }

    void AskAgain()
    {
        // The visible view decides: within a race its data are refreshed, otherwise the list of
        // races.
        if (mRace.Object.IsShown)
            mModel.DoOpenHeroRankBattle(mModel.BattleType, 1);
        else
            mModel.DoOpenHeroRank();
    }

    void ShowRaces(OpenArenaValue races)
    {
        mIsReady = true;
        mReady.Data = races;
    }

    void ShowRace()
    {
        // A race is shown only after the list of races has arrived once.
        if (!mIsReady)
            return;
        mReady.Object.Active = false;
        mRace.Object.Active = true;
        mRace.Show();
        // The rewards belong to the race just opened, so they are asked for by its BattleType.
        mModel.DoOpenHeroRankReward(mModel.BattleType);
    }

    void ShowTopBattles(List<ArenaTopReportItemValue> fights)
    {
        // The Live() check comes first, so a second answer creates no further window while one is
        // open.
        if (mPopup.Live() is not null || this.Host<HeroRankTopBattleReportController>("HeroRankTopBattles", ModuleName.HeroRank) is not { } popup)
            return;
        mPopup = popup.Object;
        popup.Data = fights;
    }

    public void OnStore()
    {
        // A store list already held by the model is shown at once; otherwise ShowStore runs when
        // the answer comes.
        if (mModel.ShopArenaListValue is null)
            mModel.DoOpenHeroRankStore();
        else
            ShowStore();
    }

    void ShowStore()
    {
        if (mPopup.Live() is null && !SocketManager.IsUnasked)
            mPopup = this.Host<HeroRankStoreController>("HeroRankStore", ModuleName.HeroRank)?.Object;
    }

    public void OnTopBattles() => mModel.DoGetHeroRankTopBattleRecord();

    public void OnFamous() => mModel.DoGetHeroRankFamous();

    public void OnBackReadyView()
    {
        // The views are swapped before the request, without waiting for the fresh list.
        mRace.Object.Active = false;
        mReady.Object.Active = true;
        mModel.DoOpenHeroRank();
    }

    public void OnClose() => ModuleManager.Back(Object, ModuleName.Activity);
}
