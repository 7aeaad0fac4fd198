/*
 * Runs the settings window: two sound switches, the account buttons and the switch for the VIP
 * entry in the city. OnStart first decides through ShowEntries which buttons this edition and
 * player get, and Layout then places those that are left. Switches are kept in
 * Services.Preferences and passed on at once to AudioManager or CityModel. Most buttons only hand
 * over to another module, a popup or the platform.
 */
namespace Sixfold;

/// <summary>Music, sound, the account, and a few words to the world.</summary>
[ForScripts]
[OnTemplate("Setting/SettingModule")]
public sealed class SettingController : Controller
{
    /// <summary>
    /// Stored as 1 while the entry is hidden and as 0 while it is shown.
    /// </summary>
    internal const string HideVipOnly = "isHideVipOnly";
    const string show = "显示Vip";
    const string hide = "不显示Vip";
    const float column = 118;
    const float line = 84;

    [Child("Background/Window")] Sprite mWindow;
    [Child("Background/Sprite/Grid/Music/Toggle")] Toggle mMusic;
    [Child("Background/Sprite/Grid/Sound/Toggle")] Toggle mSound;
    [Child("Background/ButtonGrid")] SceneObject mAccountButtons;
    [Child("Background/ButtonGrid/Notice")] SceneObject mNotice;
    [Child("Background/ButtonGrid/Center")] SceneObject mCenter;
    [Child("Background/ButtonGrid/Binding")] SceneObject mBinding;
    [Child("Background/ButtonGrid/Binding/Button")] Button mBindingButton;
    [Child("Background/ButtonGrid2")] SceneObject mButtons;
    [Child("Background/ButtonGrid2/Exchange")] SceneObject mExchange;
    [Child("Background/ButtonGrid2/Login")] SceneObject mLogin;
    [Child("Background/ButtonGrid2/Report")] SceneObject mReport;
    [Child("Background/ButtonGrid2/Share")] SceneObject mShare;
    [Child("Background/ButtonGrid2/VipOnly/Button")] Button mVipOnlyButton;

    // A toggle tells its state once when it starts.
    bool mFirstMusic = true;
    bool mFirstSound = true;

    protected override void OnStart()
    {
        ShowEntries();
        // A player without a stored choice starts with music and sound on. The handlers are added
        // only after the stored state has been set.
        mMusic.IsOn = Services.Preferences.GetInt("Music", 1) == 1;
        mSound.IsOn = Services.Preferences.GetInt("Sound", 1) == 1;
        mMusic.Changed.Add(OnMusic);
        mSound.Changed.Add(OnSound);
    }

    public void OnExchange() => ModuleGate.Open(ModuleName.ActiveNum);

    public void OnReport() => ModuleGate.Open(ModuleName.Report);

    public void OnLogin() => ViewUtil.ShowBack2LoginDialog();

    public void OnCenter() => PlatformManager.GetInstance().Center("");

    public void OnThanks() => Load("ThanksPopup")?.Make(Object);

    public void OnShare() => SharePopup.Show(1, "", null);

    public void OnBack() => ModuleManager.Hide();

    void ShowEntries()
    {
        mNotice.Active = false;
        mCenter.Active = Edition.HasUserCentre;
        mBinding.Active = Edition.BindsAccounts;
        mExchange.Active = GlobalModel.GetUser().GetMark(Marks.GiftCodes) == 1;
        mLogin.Active = Edition.LogsOut;
        mReport.Active = Config.IsReport;
        mShare.Active = Edition.Shares;
        // TurnsGuests goes before IsGuest. When neither is set, the button keeps the text that it
        // had.
        if (Edition.TurnsGuests)
            mBindingButton.Text = "游客转正";
        else if (Edition.IsGuest)
            mBindingButton.Text = SavedAccount.IsGuest ? "绑定账号" : "修改密码";
        mVipOnlyButton.Text = Services.Preferences.GetInt(HideVipOnly) == 1 ? show : hide;
        // Comes last because Layout counts only active entries; one switched on or off later would
        // leave a gap or an overlap until Layout runs again.
        Layout();
    }

    /// <summary>What is on offer fills lines of two, and the window ends below the last.</summary>
    void Layout()
    {
        var entries = mButtons.Children.Concat(mAccountButtons.Children).Where(static entry => entry.Active).ToList();
        // Even indexes go left and odd ones right, and a last entry without a neighbour goes to
        // the middle. With five entries the fourth lies at (118, -84) and the fifth at (0, -168).
        for (var i = 0; i < entries.Count; i++)
            entries[i].Position = new Vector2(i == entries.Count - 1 && i % 2 == 0 ? 0 : i % 2 == 0 ? -column : column, -line * (i / 2));
        // Rounds the number of lines up: five entries give (5 + 1) / 2 = 3 lines, which is 252 of
        // height.
        mWindow.Height = mWindow.Object.Y - mButtons.Y + line * ((entries.Count + 1) / 2);
    }

    void OnMusic(Toggle toggle)
    {
        // The toggle's first call only repeats the state that OnStart set, so it is neither stored
        // nor passed on.
        if (IsFirst(ref mFirstMusic))
            return;
        Services.Preferences.Set("Music", toggle.IsOn ? 1 : 0);
        AudioManager.GetInstance().IsMusic = toggle.IsOn;
    }

    void OnSound(Toggle toggle)
    {
        if (IsFirst(ref mFirstSound))
            return;
        Services.Preferences.Set("Sound", toggle.IsOn ? 1 : 0);
        AudioManager.GetInstance().IsSound = toggle.IsOn;
    }

    /// <summary>
    /// The assignment yields false, so the first call clears the flag and returns true. Later calls
    /// stop at the cleared flag and return false.
    /// </summary>
    static bool IsFirst(ref bool flag) => flag && !(flag = false);

    /// <summary>For scripts that offer it. No picture of the day follows from here.</summary>
    public void OnNotice()
    {
        ModelManager.GetModel<BulletinBoardModel>().IsLoginShow = false;
        ModuleManager.Show(ModuleName.BulletinBoard);
    }

    public void OnBinding()
    {
        // Outside guest editions the platform does the binding and this window stays open.
        // Otherwise the game's own form opens, for binding or for a new password, and the settings
        // are hidden.
        if (!Edition.IsGuest)
        {
            PlatformManager.GetInstance().ExtraFunction("bind");
            return;
        }

        BindAccountController.Show(SavedAccount.IsGuest ? "bindAccount" : "changePassword");
        ModuleManager.Hide();
    }

    public void OnVipOnly()
    {
        // The button names what a press will do, so its text doubles as the current state. If it
        // reads "显示Vip" the entry is hidden now; the press shows it, stores 0 and turns the text
        // to "不显示Vip". A changed wording must therefore stay in the two constants.
        var isShown = mVipOnlyButton.Text == show;
        mVipOnlyButton.Text = isShown ? hide : show;
        Services.Preferences.Set(HideVipOnly, isShown ? 0 : 1);
        var city = ModelManager.GetModel<CityModel>();
        city.UpdateVisible(ModuleName.VipOnly, isShown);
        // Only the city knows whether there is anything to show.
        city.NotifyAnObserver(CityEventType.VIP_ONLY_ACTIVITY_LEVEL);
    }
}
