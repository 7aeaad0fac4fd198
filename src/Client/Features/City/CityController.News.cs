/*
 * Keeps the city's screen in step with the models. Hear registers the handlers, AskForNews
 * requests what is not known yet, and ShowOffers sets the buttons that depend on player and
 * edition. Most handlers hand over to the methods that show, lock or mark buttons by name. The
 * invite button and the two siege buttons share one place, so MakeRoomForInvite runs whenever one
 * of them may have appeared.
 */
namespace Sixfold;

/// <summary>What the city hears while it stands.</summary>
public sealed partial class CityController
{
    static readonly Vector2 inviteAlone = new(0, 465);
    static readonly Vector2 besideInvite = new(-50, 465);
    const int plateMargin = 14;

    /// <summary>
    /// Read through Live, because the field still refers to the popup after it has been destroyed.
    /// </summary>
    SceneObject? mInvitePopup;

    void Hear()
    {
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_HASPAY, _ => ShowFirstCharge());
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_POWER_CHANGE, OnPowerChange);
        // Both siege buttons depend on fields of the user, so they are set anew whenever the
        // user's data has changed.
        this.Observe(mGlobalModel, GlobalEventType.UPDATE_USER_AFTER, _ => ShowSiege());
        this.Observe(mGlobalModel, GlobalEventType.PAUSE, OnPause);
        // Entered again after a lost connection, which may have kept news from the player.
        this.Observe(ModelManager.GetModel<LoginModel>(), LoginEventType.EnterSucceed, _ => ShowMarked());
        // The button belonging to the mark is redrawn first; two marks have a further effect.
        this.Hear<Marked>(marked =>
        {
            ShowMarked(marked.Mark);
            if (marked.Mark == Marks.CupGame)
                OfferCups();
            // The stage shares this mark, and has a surprise of its own that says whether it waits.
            if (marked.Mark == Marks.Offers)
                Questions.AskAgain(mModel.CheckHeroShowAc);
        });
        // Who left yesterday's cups alone is marked already.
        this.Hear<DayBegan>(_ =>
        {
            if (!CupPlayController.IsOpen)
                OfferCups();
        });

        // The flag is in the model already, so only the choice between red dot and new mark is
        // made again.
        HearMark(CityEventType.UPDATE_FLAG, mark => GetNavigation(mark.name).ForEach(ShowNew));
        HearMark(CityEventType.UPDATE_NEW, mark => SetNavigationNewFlag(mark.name, mark.value));
        HearMark(CityEventType.UPDATE_VISIBLE, mark => SetNavigationVisible(mark.name, mark.value));
        HearMark(CityEventType.UPDATE_ENABLE, mark => SetNavigationEnbale(mark.name, mark.value));
        // The event has to carry an int; null or another type makes the cast throw.
        this.Observe(mModel, CityEventType.UPDATE_TIME, seconds => ShowRewardTime((int)seconds!));
        this.Observe(mModel, CityEventType.SHOW_INVITE, _ => ShowInvite());
        this.Observe(mModel, CityEventType.HIDE_INVITE, _ => HideInvite());
        this.Observe(mModel, CityEventType.HERO_SHOW_ACTIVITY, data => mBtnHeroShowActivity.Data = data);
        this.Observe(mModel, CityEventType.HERO_SHOW_ACTIVITY_LEVEL, _ =>
        {
            ShowHeroShow();
            Questions.AskAgain(mModel.CheckHeroShowAc);
        });
        this.Observe(mModel, CityEventType.VIP_ONLY_ACTIVITY_LEVEL, _ => ShowVipOnly());
        // Locks, new marks and the first payment's buttons all depend on the level, so all are
        // worked out again.
        this.Observe(mGlobalModel, GlobalEventType.USER_LEVELUP, _ =>
        {
            OnNavigationLock();
            ShowFirstCharge();
        });
        this.Observe(mModel, CityEventType.SHOW_HAND_UP, _ => ShowModule(ModuleName.HandUp));
        this.Observe(mModel, CityEventType.SHOW_MODULE_AND_HIDE_HAND_UP, module =>
        {
            ShowModule((string)module!);
            AudioManager.GetInstance().PlayMusic("main_bg", false);
        });
        // Without a list or a leader in it, null is passed on and the place is drawn as vacant.
        this.Observe(mModel, CityEventType.OPEN_SERVER_LEADER_SUCCEED, data => ShowLeader(((OpenDistrictLeaderValue)data!).listvo?.leader));
    }

    /// <summary>
    /// Spares the four mark events the same cast; their data must be a CityNavigationValue.
    /// </summary>
    void HearMark(string name, Action<CityNavigationValue> draw) => this.Observe(mModel, name, data => draw((CityNavigationValue)data!));

    void AskForNews()
    {
        mGlobalModel.DoUpdatePower();
        this.KeepAsking(mModel.CheckServerLeader);
        this.KeepAsking(mModel.CheckHeroShowAc);
        // Observers hear only later changes, so a time that the model already holds is drawn here.
        if (mModel.RewardTime is { } seconds)
            ShowRewardTime(seconds);
    }

    /// <summary>Buttons that depend on the player, the edition and the server.</summary>
    void ShowOffers()
    {
        SetNavigationVisible(ModuleName.MonthCard, Config.IsShowVip);
        SetNavigationVisible(ModuleName.AbilityRank, Config.IsShowVip);
        // Without a text to show there is no button, since its press opens just that text.
        SetNavigationVisible(ModuleName.BuyOut, GameConst.AdSpecialText.Length > 0);
        SetNavigationVisible(ModuleName.SevenDay, mModel.IsHasSevenDay);
        SetNavigationVisible(ModuleName.FestivalActivity, mModel.IsHasFestivalDay);
        ShowFirstCharge();
        ShowHeroShow();
    }

    /// <summary>Nobody waits for what cannot be had yet.</summary>
    void ShowRewardTime(int seconds)
    {
        // Below the level the label keeps its text. From there on, 0 or less reads as ready to
        // collect, and anything above as the time left.
        if (ModuleGate.IsReached(ModuleName.OnlineReward))
            mRewardLabel.Text = seconds < 1 ? "可领取" : TimeHelper.GetString(seconds);
    }

    void ShowFirstCharge()
    {
        // Both buttons lead to the first payment, so both go by the gate of FirstCharge and
        // disappear once haspay is 1.
        foreach (var name in (ReadOnlySpan<string>)[ModuleName.FirstCharge, firstGift])
            SetNavigationVisible(name, Config.IsShowVip && User.haspay != 1 && ModuleGate.IsReached(ModuleName.FirstCharge));
    }

    void ShowHeroShow() => SetNavigationVisible(ModuleName.HeroShowActivity, Config.IsShowVip && ModuleGate.IsReached(ModuleName.HeroShowActivity));

    /// <summary>Only for those whom the server invites, and who did not hide it in the settings.</summary>
    void ShowVipOnly() => SetNavigationVisible(ModuleName.VipOnly, Services.Preferences.GetInt(SettingController.HideVipOnly) == 0 && Config.IsShowVip
        && User.GetMark(Marks.VipOnly) == 1 && ModuleGate.IsReached(ModuleName.VipOnly, isOpenWithout: false));

    void ShowLeader(CandinfoValue? leader)
    {
        // A missing leader and one whose cuid is 0 both count as none.
        var isThere = leader is { cuid: not 0 };
        mSprServerLeader.Object.Active = mLeaderPlate.Object.Active = isThere;
        mBtnServerLeaderBg.Normal = isThere ? "server_leader_icon" : "shizhangjingxuan";
        // Emptied before the early return, so that no former leader's name stays behind.
        mLblServerLeader.Text = "";
        if (!isThere)
            return;
        mSprServerLeader.Picture = XmlModel.Get<XmlHero>(leader!.hero_id)?.head_icon ?? "";
        // The nickname goes through LiteralLine so that brackets in it are not read as colours;
        // "[-]" ends the yellow before the guild's own colour begins.
        mLblServerLeader.Text = ColorConfig.YellowString + Label.LiteralLine(leader.nickname) + "[-] " + UserText.Guild(leader.family_name, ColorConfig.OrangeString, "\n");
        // Measured after the text is set, since the plate has to fit the new lines, with 14 units
        // to spare.
        mLeaderPlate.Height = mLblServerLeader.PrintedSize.Y + plateMargin;
    }

    /// <summary>While a screen is open; a battle shows its own numbers.</summary>
    static void OnPowerChange(object? data)
    {
        // Shows nothing for other data, with no module open, in the city itself or during a
        // battle.
        if (data is not ASObject powers || ModuleManager.Current.Live() is not { } module || module.Name == ModuleName.City || ModelManager.GetModel<BattleModel>().IsBattle)
            return;
        // From 1200 to 1500 gives 300, the other way round -300; no change opens nothing.
        var change = powers.Long("new") - powers.Long("old");
        if (change != 0)
            CityGetPowerAlert.Show(change);
    }

    void ShowInvite()
    {
        // With the popup already open, the button that leads to it is not needed.
        if (mInvitePopup.Live() is not null)
            return;
        mInviteButton.Active = true;
        MakeRoomForInvite();
    }

    /// <summary>Whichever of them comes first.</summary>
    void MakeRoomForInvite()
    {
        if (!mInviteButton.Active)
            return;
        foreach (var other in (ReadOnlySpan<SceneObject>)[mGroupWarSignButton, mGroupWarPartyButton])
        {
            if (!other.Active)
                continue;
            // The invite button goes to X 50 and the siege button to X -50, at the same height.
            // With no siege button active, the invite button stays where it is.
            mInviteButton.Position = inviteAlone with { X = 50 };
            other.Position = besideInvite;
        }
    }

    void HideInvite()
    {
        // Back to the middle, so that it does not reappear shifted when no siege button stands
        // beside it.
        mInviteButton.Position = inviteAlone;
        mInviteButton.Active = false;
    }

    public void OnClickInvite()
    {
        // At most one popup exists at a time; another is made only after the last one is gone.
        if (mInvitePopup.Live() is null)
            mInvitePopup = Load("CityInvitePopup")?.Make(Object);
    }
}
