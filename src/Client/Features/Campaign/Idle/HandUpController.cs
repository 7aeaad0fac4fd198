/*
 * Connects the models' events with the methods that draw the home screen. OnStart subscribes,
 * starts the other parts of the controller, then draws once from what the models already hold.
 * After that the list's answer redraws the stage through ShowList, and the user timer refreshes
 * the running times through ShowClocks. Both compare gid with FirstStage, since the road earns
 * nothing by itself until the first stage is beaten.
 */
namespace Sixfold;

/// <summary>
/// The home screen: the line-up walks its road and fights by itself, earns while it does, and challenges the leader of the next stage.
/// </summary>
[ForScripts]
[OnTemplate("HandUp/HandUpModule")]
public sealed partial class HandUpController : Controller
{
    /// <summary>
    /// Horizontal place of mBtnAuto while the sweep button stands beside it.
    /// </summary>
    const int besideSweep = 110;

    [Child("Foreground/Top/Title/Label")] Label mLblTitle;
    [Child("Foreground/Top/Resource")] Move mGoResource;
    [Child("Foreground/Top/Resource/Silver/Label")] Label mLblResouceSilverNow;
    [Child("Foreground/Top/Resource/Exp/Label")] Label mLblResouceExpNow;
    [Child("Foreground/Top/NextTime")] SceneObject mGoNextTime;
    [Child("Foreground/Top/NextTime/Label")] Label mLblNextTime;
    [Child("Foreground/Center/Mopup")] Button mBtnMopup;

    readonly HandUpModel mHandUpModel = ModelManager.GetModel<HandUpModel>();
    readonly BattleModel mBattleModel = ModelManager.GetModel<BattleModel>();
    readonly CityModel mCityModel = ModelManager.GetModel<CityModel>();
    readonly GlobalModel mGlobalModel = ModelManager.GetModel<GlobalModel>();
    readonly DungeonModel mDungeonModel = ModelManager.GetModel<DungeonModel>();
    readonly DayOfflineAwardModel mDayOfflineAwardModel = ModelManager.GetModel<DayOfflineAwardModel>();
    readonly NightFairModel mNightFairModel = ModelManager.GetModel<NightFairModel>();

    static UserValue User => GlobalModel.GetUser();

    /// <summary>Shows or hides the red dot of a button.</summary>
    public static void SetRedpot(SceneObject button, bool isRed) => RedDot.Show(button, isRed);

    public void OnGoBack() => ModuleManager.Back(Object);

    protected override void OnStart()
    {
        this.Observe(mHandUpModel, HandUpEventType.GET_HAND_UP_BATTLE_LIST_COMPLETE, _ => ShowList());
        this.Observe(ModelManager.GetModel<LoginModel>(), LoginEventType.EnterSucceed, _ => Report());
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_TIMER, _ => ShowClocks());
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, _ => ShowStrength());
        // It need not ask at once, because Report at the end of this method sends the first
        // request.
        this.KeepAsking(mHandUpModel.DoHandUpBattleList, atOnce: false, isDaily: true);
        // This also shows a fight that was asked for before the screen was ready, as ShowBattle
        // holds it back until then.
        StartFights();
        StartBoss();
        StartRewards();
        StartEntries();
        ShowStrength();
        ShowList();
        Report();
    }

    /// <summary>The stage, what it brings, and how far the next box is.</summary>
    void ShowList()
    {
        // Before the first answer there is nothing to draw; the observer calls again when the list
        // arrives.
        if (mHandUpModel.HandUpBattleListValue is not { } list)
            return;
        // A stage without a table row keeps the former title, rates and map, while everything
        // below is still refreshed.
        if (XmlModel.Get<XmlGuaji>(list.gid) is { } stage)
        {
            // Stages are numbered from the one after FirstStage: a gid 7 above it reads "第7关" and
            // the name, and FirstStage shows its name alone.
            mLblTitle.Text = list.gid > HandUpModel.FirstStage ? $"第{list.gid - HandUpModel.FirstStage}关 {stage.name}" : stage.name;
            mLblResouceSilverNow.Text = Hourly(stage.client_coin_num);
            mLblResouceExpNow.Text = Hourly(stage.client_exp_num);
            mBackground.NewMap = stage.fire_scene;
        }

        ShowNextTime();
        ShowBox(list);
        ShowGifts();
        mGoResource.Object.Active = mBtnMopup.Object.Active = list.gid > HandUpModel.FirstStage;
        // Alone, or both together, in the middle.
        mBtnAuto.Object.X = mBtnMopup.Object.Active ? besideSweep : 0;
        if (list.gid > HandUpModel.FirstStage)
            AskForOffers();
    }

    /// <summary>
    /// Above 10000 the amount is given in units of ten thousand with one decimal, so 25000 becomes
    /// "2.5万/小时", while 10000 itself is written out. Dividing by a double keeps the fraction.
    /// </summary>
    static string Hourly(int amount) => amount > 10000 ? $"{amount / 10000d:#0.0}万/小时" : $"{amount}/小时";

    void ShowNextTime()
    {
        // The model's clock lets ctime fall to -1 before it asks for the fight, so the label stops
        // at 0.
        if (mHandUpModel.HandUpBattleListValue is { } list)
            mLblNextTime.Text = list.gid > HandUpModel.FirstStage ? $"下次遇敌：{Math.Max(list.ctime, 0)}s" : "请先挑战Boss";
    }

    /// <summary>Every second.</summary>
    void ShowClocks()
    {
        // Nothing is counted here: HandUpModel keeps ctime up to date, and this only writes it
        // again.
        ShowNextTime();
        ShowStrength();
        ShowWorldBoss();
        if (FirstOffer is not null)
            ShowOfferTimes();
    }
}
