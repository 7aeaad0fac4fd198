namespace Sixfold;

/// <summary>
/// The main city: the home of the game from the end of loading until the return to login. Modules open over it.
/// Its buttons are named like the modules they open; <see cref="CityModel"/> marks them by these names.
/// </summary>
[ForScripts]
public sealed partial class CityController : Controller
{
    const float buttonScale = 0.8f;

    /// <summary>Whatever greets the player comes first.</summary>
    const float cupPause = 2;

    public SceneObject anchorTop;
    public SceneObject anchorBottom;

    /// <summary>Modules are put below it.</summary>
    public SceneObject anchorModule;

    readonly List<SceneObject> mNavigations = [];

    [Child("PocketCity/Background")] Picture mBg;
    [Child("PocketCity")] Panel mPoketCity;
    [Child("AnchorTop/SubNavigations")] SceneObject mTopButtons;
    [Child("AnchorTop/SubNavigations/Grid")] Grid mGrid;
    [Child("AnchorTop/SubNavigations/Grid/OnlineReward/Time")] Label mRewardLabel;
    [Child("AnchorTop/SubNavigations/Grid/HeroShowActivity")] HeroShowBtnController mBtnHeroShowActivity;
    [Child("AnchorTop/ServerLeader")] Button mBtnServerLeaderBg;
    [Child("AnchorTop/ServerLeader/Head")] Sprite mSprServerLeader;
    [Child("AnchorTop/ServerLeader/Plate")] Sprite mLeaderPlate;
    [Child("AnchorTop/ServerLeader/Name")] Label mLblServerLeader;
    [Child("AnchorBottom/SubNavigations")] SceneObject mBottomButtons;
    [Child("AnchorBottom/SubNavigations/More")] SceneObject mMore;
    [Child("AnchorBottom/SubNavigations/More/OtherNavigations")] SceneObject mOtherNavigations;
    [Child("AnchorBottom/SubNavigations/More/OtherNavigations/Buttons")] SceneObject mOtherButtons;
    [Child("AnchorBottom/InviteButton")] SceneObject mInviteButton;
    [Child("AnchorBottom/GroupWarSignButton")] SceneObject mGroupWarSignButton;
    [Child("AnchorBottom/GroupWarPartyButton")] SceneObject mGroupWarPartyButton;

    CityModel mModel;
    GlobalModel mGlobalModel;

    static UserValue User => GlobalModel.GetUser();

    protected override void OnCreated()
    {
        mIsCorss = false;
        NotificationHelper.CleanNotification();
        if (!Config.IsLogined)
            Scenes.LoadMain();
    }

    protected override void OnStart()
    {
        if (!Config.IsLogined)
            return;
        AudioManager.GetInstance().PlayMusic("main_bg", true);
        // The first answer begins the fights that go on while the player stands here.
        ModelManager.GetModel<HandUpModel>().DoHandUpBattleList();
        (ModuleManager.City, ModuleManager.CityTop, ModuleManager.CityBottom, ModuleManager.Parent) = (Object, anchorTop, anchorBottom, anchorModule);
        mModel = ModelManager.GetModel<CityModel>();
        mGlobalModel = ModelManager.GetModel<GlobalModel>();
        mPoketCity.Clip = new Area(Vector2.Zero, new Vector2(Config.RealWidth + (int)Config.RealWidth / 4, Config.RealHeight + 2));
        mBg.Image = AssetManager.Instace.LoadTexture(AssetURI.GetBackgroundPath("zhujiemian"));

        Place();
        CollectButtons();
        Hear();
        AskForNews();
        ShowOffers();
        ShowMarked();
        mModel.RaiseWaiting();
        if (mModel.Invites is { Count: > 0 })
            ShowInvite();
        mGrid.Place();
        if (BuildSettings.Current.CityReport is { Length: > 0 } report)
            PlatformManager.GetInstance().ExtraFunction(report);
        CheckGuide();
        OfferCups();
    }

    /// <summary>As soon as nothing else lies over the town: neither the tutorial nor a popup nor another screen.</summary>
    void OfferCups()
    {
        if (User.GetMark(Marks.CupGame) == 1)
            UIDelayCall.Begin(mPoketCity.Object, cupPause, () =>
            {
                if (IsUncovered)
                    CupPlayController.Show();
                else
                    OfferCups();
            });
    }

    /// <summary>Popups take the touches of the whole screen. The point lies beside all buttons.</summary>
    bool IsUncovered => !ModelManager.GetModel<GuideModel>().IsLeading
        && ReferenceEquals(Stage.Current.Input.TargetAt(Vector2.Zero), mPoketCity.Object);

    /// <summary>Brings the buttons of both bars to the size and the rows of this screen.</summary>
    void Place()
    {
        foreach (var button in mTopButtons.Children)
            Shrink(button, static y => y switch { -120 => -90, -240 => -180, _ => y });
        mTopButtons.Position = new Vector2(-240, -220);
        foreach (var button in mBottomButtons.Children)
            if (button.Name is not ("More" or "Chat" or "Mail"))
                Shrink(button, static y => y switch { 110 => 80, 220 => 170, 0 => -10, _ => y });
        mMore.Position = new Vector2(0, -10);
        mMore.Find("Other")!.Scale = new Vector2(buttonScale);
        mInviteButton.Get<Widget>()!.Size = new Vector2(80);
        mInviteButton.Find<Widget>("Sprite")!.Size = new Vector2(110);
        mInviteButton.Position = new Vector2(0, 415);
    }

    static void Shrink(SceneObject button, Func<float, float> row)
    {
        button.Scale = new Vector2(buttonScale);
        button.Y = row(button.Y);
    }
}
