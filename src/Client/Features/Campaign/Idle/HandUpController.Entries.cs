/*
 * Ties the edge buttons of the road screen to other features. StartEntries registers buttons with
 * Lead, which notes the module in mModules and adds the click, then subscribes to the models and
 * draws the first state. From then on events call the small methods that work out whether a button
 * is wanted and hand that to Show, where the module's gate is added. A click raises
 * SHOW_MODULE_AND_HIDE_HAND_UP through Go, or opens a popup or the campaign.
 */
namespace Sixfold;

/// <summary>Buttons at both edges that lead to other features. Those that have nothing behind them yet stay away.</summary>
public sealed partial class HandUpController
{
    /// <summary>
    /// The last level without the star button: the check is for more than 8, so it can appear from
    /// 9 on.
    /// </summary>
    const int giftLevel = 8;

    [Child("Foreground/Top/Left")] Grid mLeft;
    [Child("Foreground/Top/Right")] Grid mRight;
    [Child("Foreground/Bottom/Dungeon")] Button mBtnDungeon;
    [Child("Foreground/Top/Left/BecomeStrong")] Button mBtnMission;
    [Child("Foreground/Top/Left/CollectStarButton")] Button mBtnCollectStar;
    [Child("Foreground/Top/Left/CollectStarButton/Sprite")] SceneObject mGiftLight;
    [Child("Foreground/Top/Left/HandupSevenDay")] Button mBtnSevenDay;
    [Child("Foreground/Top/Left/HandupFestivalActivity")] Button mBtnHandupFestivalActivity;
    [Child("Foreground/Top/Left/LevelGift")] Button mLevelGift;
    [Child("Foreground/Top/Left/DayOfflineAward")] Button mBtnDayOfflineAward;
    [Child("Foreground/Top/Right/Boss")] Button mBtnBoss;
    [Child("Foreground/Top/Right/ShopSale")] Button mBtnShopSale;
    [Child("Foreground/Top/Right/VipLimit")] Button mVipLimit;
    [Child("Foreground/Top/Right/FirstGift")] Button mBtnFirstGift;
    [Child("Foreground/Top/Right/DayCharge")] Button mBtnChargeDay;
    [Child("Foreground/Top/Right/ChargeAgain")] Button mBtnChargeAgain;
    [Child("Foreground/Top/Right/TwoCharge")] Button mBtnTwoCharge;
    [Child("Foreground/Top/Right/HeroActivity")] Button mBtnHeroActivity;
    [Child("Foreground/Center/InviteButton")] Button mInviteButton;

    /// <summary>Where the buttons lead.</summary>
    readonly Dictionary<Button, string> mModules = [];

    DungeonCollectStar? collectStarGO;
    SceneObject? mInvitePopup;

    /// <summary>Fills the place of the screen with another one.</summary>
    void Go(string module) => mCityModel.NotifyAnObserver(CityEventType.SHOW_MODULE_AND_HIDE_HAND_UP, module);

    /// <summary>
    /// The calls to Lead have to come before ShowEntries: Show looks for a button's module in
    /// mModules, and one that isn't registered yet would be shown without its gate.
    /// </summary>
    void StartEntries()
    {
        Lead(mBtnMission, ModuleName.BecomeStrong);
        Lead(mBtnSevenDay, ModuleName.SevenDay);
        Lead(mBtnHandupFestivalActivity, ModuleName.FestivalActivity);
        Lead(mLevelGift, ModuleName.LevelGift);
        Lead(mBtnDayOfflineAward, ModuleName.DayOfflineAward);
        Lead(mBtnBoss, ModuleName.BossBattle);
        Lead(mBtnHeroActivity, ModuleName.HeroShowActivity);
        Lead(mBtnFirstGift, ModuleName.HeroShowActivity, ModuleName.FirstCharge);
        Lead(mBtnChargeDay, ModuleName.HeroShowActivity, ModuleName.RechargeRelax, 6);
        Lead(mBtnChargeAgain, ModuleName.HeroShowActivity, ModuleName.RechargeRelax, 6);
        Lead(mBtnTwoCharge, ModuleName.HeroShowActivity, ModuleName.RechargeRelax, 75);
        // Observers stand before the question below goes out, so that its answer finds a listener.
        HearOfEntries();
        this.KeepAsking(mDungeonModel.DoDungeonCollectStar, isDaily: true);
        ShowEntries();
        mInviteButton.Object.Active = mCityModel.Invites is { Count: > 0 };
    }

    public void OnShopSale() => NightFairPopup.Show();

    void Lead(Button button, string module, string? page = null, int id = 0)
    {
        mModules[button] = module;
        // The boss's dot is set by ShowWorldBoss, and five buttons share HeroShowActivity, where
        // one dot for the module would light them all.
        if (module is not (ModuleName.BossBattle or ModuleName.HeroShowActivity))
            RedDot.Follow(button.Object, module);
        button.Clicked.Add(() =>
        {
            // The page is stored before Go, for the module to find when it opens. Without a page,
            // as for mBtnHeroActivity, the defaults stay as they were.
            if (page is not null)
                (ModelManager.GetModel<MoreActivityModel>().defaultModule, ModelManager.GetModel<MoreActivityModel>().defaultId) = (page, id);
            Go(module);
        });
    }

    void HearOfEntries()
    {
        this.Observe(mCityModel, CityEventType.UPDATE_VISIBLE, data => OnUpdateVisible((CityNavigationValue)data!));
        this.Observe(mCityModel, CityEventType.SHOW_INVITE, _ => mInviteButton.Object.Active = mInvitePopup == null);
        this.Observe(mCityModel, CityEventType.HIDE_INVITE, _ => mInviteButton.Object.Active = false);
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_HASPAY, _ => ShowCharges());
        this.Observe(mGlobalModel, GlobalEventType.USER_LEVELUP, _ => OnLevelup());
        this.Observe(mDungeonModel, DungeonEventType.GET_COLLECT_STAR_SUCCESS, _ => ShowGifts());
        this.Observe(mDungeonModel, DungeonEventType.ACTIVITY_DUNGEON_RESULT, _ => ShowLocks());
        this.Observe(mDayOfflineAwardModel, DayOfflineAwardTypeEvent.OPEN_DAY_OFFLINE_AWARD_SUCCEED, data => OnOfflineAward((List<int>)data!));
        this.Observe(ModelManager.GetModel<ShopModel>(), ShopEventType.RECHARGE_SUCCESS, _ => ShowCharges());
        this.Observe(mHandUpModel, HandUpEventType.VIP_LIMIT_CONS_GUIDE_SUCCESS, _ => ShowOfferTimes());
        this.Observe(mNightFairModel, GlobalEventType.SELECT, data => OnFair((OpenGuaJiShopValue)data!));
    }

    void ShowEntries()
    {
        Show(mBtnMission, true);
        ShowCarnival();
        ShowFestival();
        ShowLevelGift();
        ShowLocks();
        ShowCharges();
        ShowWorldBoss();
    }

    /// <summary>Nothing waits behind a lock.</summary>
    void ShowLocks()
    {
        Lock(mBtnMopup, SweepLevel);
        // Lock is true while the padlock stands, and a locked button gets no dot even if attempts
        // are left.
        var isOpen = !Lock(mBtnDungeon, DungeonController.ActivityLevel);
        RedDot.Show(mBtnDungeon.Object, isOpen && mDungeonModel.CheckActivityDungeonRed());
    }

    static bool Lock(Button button, int level)
    {
        var padlock = button.Object.Find("Locker")!;
        return FeatureLock.Show(level, padlock, padlock.Find<NumberSprite>("Number")!);
    }

    /// <summary>What leads to a feature is there from its level on.</summary>
    void Show(Button button, bool isWanted)
    {
        // A button without an entry in mModules, such as mVipLimit or mBtnShopSale, depends on
        // isWanted alone. A registered one also has to pass IsReached and Stands.
        isWanted &= !mModules.TryGetValue(button, out var module) || (ModuleGate.IsReached(module) && ModuleGate.Stands(module));
        // Both grids are placed again only after a real change, so repeated calls with the same
        // answer cost little.
        if (button.Object.Active == isWanted)
            return;
        button.Object.Active = isWanted;
        mLeft.Place();
        mRight.Place();
    }

    /// <summary>What is offered depends on what was paid before.</summary>
    void ShowCharges()
    {
        Button[] steps = [mBtnFirstGift, mBtnChargeDay, mBtnChargeAgain, mBtnTwoCharge, mBtnHeroActivity];
        // Index into steps: 0 until haspay is 1, then by money, where 0 gives 1, 29 gives 2, 79
        // gives 3 and 80 gives 4.
        var step = User.haspay != 1 ? 0 : User.money switch { < 1 => 1, < 30 => 2, < 80 => 3, _ => 4 };
        // At most one of the five is wanted. The first also asks for FirstCharge, since mModules
        // knows it under HeroShowActivity.
        for (var i = 0; i < steps.Length; i++)
            Show(steps[i], Config.IsShowVip && i == step && (i > 0 || ModuleGate.IsReached(ModuleName.FirstCharge)));
    }

    void ShowGifts()
    {
        var gift = XmlModel.Get<XmlCollectStar>(mDungeonModel.StarGetRewardStateAndId);
        // Without a gift star_need is null and the comparison false, so neither light nor dot
        // appears.
        var isReady = mHandUpModel.GetCurStarCount() >= gift?.star_need;
        Show(mBtnCollectStar, User.level > giftLevel && gift is not null);
        mGiftLight.Active = isReady;
        RedDot.Show(mBtnCollectStar.Object, isReady);
    }

    void ShowCarnival() => Show(mBtnSevenDay, mCityModel.IsHasSevenDay);

    /// <summary>At 0 it runs, but nothing waits there.</summary>
    void ShowFestival() =>
        Show(mBtnHandupFestivalActivity, User.GetMark(Marks.Festival) is var mark && (mark > 0 || (mark == 0 && mCityModel.IsHasFestivalDay)));

    void ShowLevelGift() => Show(mLevelGift, mCityModel.IsHasLevelGift);

    /// <summary>
    /// For carnival and level gift the mark just says that something changed, and the state is read
    /// from mCityModel; the festival takes the value sent along.
    /// </summary>
    void OnUpdateVisible(CityNavigationValue mark)
    {
        if (mark.name == ModuleName.SevenDay)
            ShowCarnival();
        if (mark.name == ModuleName.LevelGift)
            ShowLevelGift();
        if (mark.name == ModuleName.FestivalActivity)
            Show(mBtnHandupFestivalActivity, mark.value);
    }

    void OnLevelup()
    {
        // ShowEntries leaves the star gift out, and its button depends on the level too.
        ShowGifts();
        ShowEntries();
    }

    public void OnClickDungeon()
    {
        AudioManager.GetInstance().PlaySound("icon_button");
        if (User.level < DungeonController.ActivityLevel)
        {
            LabelAlert.Show($"{DungeonController.ActivityLevel}级开启日常副本");
            return;
        }

        // Set before the campaign opens, so that it can start at the activities.
        mDungeonModel.TabType = DungeonModel.ActivityTab;
        ModuleGate.Open(ModuleName.Dungeon);
    }

    public void OnClickCollectStar()
    {
        AudioManager.GetInstance().PlaySound("icon_button");
        // Hosted at the first click; while it exists, later clicks just hand the current data over
        // again.
        if (collectStarGO == null)
            collectStarGO = this.Host<DungeonCollectStar>("DungeonCollectStar");
        collectStarGO?.Data = mDungeonModel.mCollectStarData;
    }

    public void OnClickInvite()
    {
        // Hangs in the city while that is alive, otherwise in this screen; a popup that exists
        // isn't made twice.
        if (mInvitePopup == null)
            mInvitePopup = LoadAtModule("CityInvitePopup", ModuleName.City)?.Make(ModuleManager.City.Live() ?? Object);
    }
}
