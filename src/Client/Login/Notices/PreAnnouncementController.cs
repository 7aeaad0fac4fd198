/*
 * Shows a popup about maintenance, a new version or both before the player logs in. Show loads it;
 * OnStart keeps it hidden, subscribes and asks the model according to its type. OnFront takes the
 * answer for type 0 and, when no server is stopped, moves on to the request of type 1, whose
 * answer OnOpen takes. Either one calls Open for the layout and then ShowNotice or ShowUpdate for
 * the texts, which come from mData, the latest answer.
 */
using static Sixfold.PreAnnouncementModel;

namespace Sixfold;

/// <summary>The notice before the login. It stays hidden until there is something to say, and goes when there is nothing.</summary>
[ForScripts]
[OnTemplate("PreAnnouncement/PreAnnouncementModule")]
public sealed class PreAnnouncementController : Controller
{
    const float buttonHeight = -214;
    const float besideOther = 123;

    /// <summary>By which the window grows to each side for two notices.</summary>
    const float growth = 160;

    /// <summary>
    /// Key in the notice and the heading above its text; the order here is the order on screen.
    /// </summary>
    static readonly (string Key, string Heading)[] sections = [("area", "更新范围"), ("time_str", "更新时间"), ("content", "更新内容"), ("reward_str", "停服补偿")];

    /// <summary>Opened by <see cref="Show"/>.</summary>
    static PreAnnouncementController? mInstance;

    /// <summary>The one that hears the answers.</summary>
    static PreAnnouncementController? latest;

    [Child("Window")] Sprite mWindow;
    [Child("Sheet")] Sprite mSheet;

    /// <summary>Below the maintenance when the new version takes the other one.</summary>
    [Child("StopSheet")] Sprite mStopSheet;
    [Child("StopTakingCanvas")] SceneObject mStopTakingCanvas;
    [Child("Title")] SceneObject mTitle;
    [Child("Title/Label")] Label mTitleLabel;
    [Child("StopTakingCanvas/Label")] Label mInfoLabel;
    [Child("UpdateCanvas")] SceneObject mUpdateCanvas;
    [Child("UpdateCanvas/UpdateLabel")] Label mUpdateLabel;
    [Child("UpdateCanvas/Canvas/VersionLabel")] Label mVersionLabel;
    [Child("UpdateCanvas/Canvas/UpdateInfoLabel")] Label mUpdateInfoLabel;
    [Child("UpdateCanvas/UpdateBtn")] SceneObject mUpdateBtn;
    [Child("UpdateCanvas/OnlineBtn")] SceneObject mOnlineBtn;
    [Child("Confirm")] SceneObject mConfirm;
    [Child("Confirm/Label")] Label mConfirmLabel;
    [Child("CloseBtn")] SceneObject mCloseBtn;

    string mUpdateURL = "";
    PreAnnouncementModel mModel;
    ASObject mData = [];

    public static void Show()
    {
        if (mInstance.Live() is not null || AssetManager.Instace.LoadAtModule("PreAnnouncement", "PreAnnouncementModule")?.Make() is not { } popup)
            return;
        PopupManager.AddPopup(popup);
        mInstance = popup.Get<PreAnnouncementController>();
    }

    public static void Hide()
    {
        mInstance.Live()?.OnClose();
        mInstance = null;
    }

    protected override void OnStart()
    {
        // One that still waits for an answer would open with this one.
        latest.Live()?.OnClose();
        latest = this;
        // Hidden and subscribed before the model is asked, so that an answer coming at once is
        // heard and its Open is not undone.
        Object.Active = false;
        mModel = ModelManager.GetModel<PreAnnouncementModel>();
        this.Observe(mModel, PreAnnouncementEventType.OPEN_PRE_ANNOUNCEMENT, OnOpen);
        this.Observe(mModel, PreAnnouncementEventType.OPEN_FRONTT, OnFront);
        this.Hear<ModuleClosed>(OnLeft);
        if (mModel.type == 1)
            mModel.OnPreAnnouncement();
        else if (mModel.type == 0)
            mModel.OnFront();
    }

    public void OnUpdate() => Services.Desktop.OpenAddress(mUpdateURL);

    public void OnOnline()
    {
        // Checked against the latest notice once more, since ShowUpdate shows the button by
        // another test, HasDeviceUpdate.
        if (CanUpdateItself(mData))
            mModel.AppUpdate(mData);
    }

    /// <summary>
    /// Serves both captions of the button: after the front notice it moves on to the version's
    /// notice, after a maintenance notice it asks again, and OnOpen closes the window once nothing
    /// is left to say.
    /// </summary>
    public void OnConfirm() => mModel.OnPreAnnouncement();

    public void OnClose() => PopupManager.RemovePopup(Object);

    /// <summary>Whoever was faster than the answer is in the game, where a notice without a cross would lock him out.</summary>
    void OnLeft(ModuleClosed closed)
    {
        if (closed.Name == ModuleName.Login)
            OnClose();
    }

    void OnFront(object? data)
    {
        mData = (ASObject)data!;
        if (Flag(mData, "stop_server") == 0)
        {
            // With type 1 a later OnStart skips the front notice.
            mModel.type = 1;
            mModel.OnPreAnnouncement();
            return;
        }

        Open(hasTwo: false);
        mCloseBtn.Active = Flag(mData, "is_show_close") == 1;
        if (Flag(mData, "stop_server") == 1)
            ShowNotice("游戏公告", "我知道了");
    }

    void OnOpen(object? data)
    {
        mData = (ASObject)data!;
        var (isStopped, isOld) = (Flag(mData, "stop_server"), Flag(mData, "is_update_flag"));
        if (isStopped == 0 && isOld == 0)
        {
            OnClose();
            return;
        }

        Open(hasTwo: isStopped == 1 && isOld == 1);
        // Without the key the cross keeps its state; ShowUpdate may still override it.
        if (mData.ContainsKey("is_show_close"))
            mCloseBtn.Active = Flag(mData, "is_show_close") == 1;
        mTitleLabel.Text = "刷新";
        if (isStopped == 1)
            ShowNotice("停服维护", "刷新");
        // Must come after ShowNotice: with both notices the title set here wins, the confirm
        // button goes and the force flag decides about the cross.
        if (isOld == 1)
            ShowUpdate();
    }

    void Open(bool hasTwo)
    {
        Object.Active = true;
        mStopTakingCanvas.Active = false;
        mUpdateCanvas.Active = false;
        // For two notices the window grows by 320, from 680 to 1000: title and cross go up by 160,
        // to 452 and 470, while the sheet and the update part go down by 160, to -136 and -206.
        var more = hasTwo ? growth : 0;
        mWindow.Height = 680 + more * 2;
        mTitle.Y = 292 + more;
        mCloseBtn.Y = 310 + more;
        mSheet.Object.Y = 24 - more;
        mUpdateCanvas.Y = -46 - more;
        mStopSheet.Object.Active = hasTwo;
        if (hasTwo)
            mStopTakingCanvas.Get<Panel>()?.ClipHeight(mStopSheet.Height - 56, mStopSheet.Object.Y);
        else
            mStopTakingCanvas.Get<Panel>()?.ClipHeight(404, 22);
    }

    void ShowNotice(string title, string confirm)
    {
        mConfirm.Active = true;
        mStopTakingCanvas.Active = true;
        mTitleLabel.Text = title;
        mConfirmLabel.Text = confirm;
        // Contents leaves its first colour open, so the closing mark is added here.
        mInfoLabel.Text = Contents() + "[-]";
        mStopTakingCanvas.Get<ScrollView>()?.Reset();
    }

    void ShowUpdate()
    {
        var version = Text(mData, "cur_version_id");
        mConfirm.Active = false;
        mUpdateCanvas.Active = true;
        mTitleLabel.Text = "游戏版本更新";
        mUpdateLabel.Text = $"[480A00]检测到游戏有最新版本({version}),请更新[-]";
        mVersionLabel.Text = version + "版本更新内容";
        mUpdateInfoLabel.Text = Contents() + "[-]\n";
        mUpdateURL = Text(mData, "is_update_url");
        mCloseBtn.Active = Flag(mData, "is_force_update_flag") != 1;

        var hasAddress = mUpdateURL.Length > 0;
        // The second button needs an address, an update for this device and an is_update_sdk other
        // than 1. Beside it the update button stands at x 123, alone at 0; without an address
        // neither shows.
        var hasOther = hasAddress && HasDeviceUpdate(mData) && Flag(mData, "is_update_sdk") != 1;
        mUpdateBtn.Active = hasAddress;
        mOnlineBtn.Active = hasOther;
        mUpdateBtn.Position = new Vector2(hasOther ? besideOther : 0, buttonHeight);
        mUpdateInfoLabel.Object.GetAbove<ScrollView>()?.Reset();
    }

    /// <summary>
    /// Reads only mData, so with both notices the maintenance and the update show the same text. A
    /// section without text loses its heading too.
    /// </summary>
    string Contents() => "[480A00]" + Text(mData, "abstract") + string.Concat(sections.Select(section =>
        Text(mData, section.Key) is { Length: > 0 } text ? $"\n[009900]【{section.Heading}】[-]\n[480A00]{text}[-]" : ""));
}
