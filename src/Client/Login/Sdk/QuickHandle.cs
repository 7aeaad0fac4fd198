/*
 * Links the channel's kit to the login flow. Once the channel define is known, the component hands
 * itself to QuickMgr as listener; from then on the kit's answers become changes to QuickMgr's
 * state, notices to the login model or log lines. The component keeps no state itself: readiness,
 * user and privacy consent are held through QuickMgr.
 */
namespace Sixfold;

/// <summary>Hears what the channel answers, and the back key. It outlives every scene.</summary>
public sealed class QuickHandle : Component, ISdkListener
{
    static QuickMgr Manager => QuickMgr.GetIns();

    protected override void OnCreated()
    {
        if (EnvUtil.IsEditor)
            return;
        StartRoutine(Begin());
        Object.Stage!.Input.BackPressed.Add(Manager.onExit);
    }

    protected override void OnDestroyed()
    {
        Object.Stage!.Input.BackPressed.Remove(Manager.onExit);
        Logger.Log("QuickHandle: the game ends");
    }

    /// <summary>Until its define is read nobody knows whether this build has a channel.</summary>
    IEnumerator<Wait?> Begin()
    {
        // Init picks the kit by this define, so calling it earlier would find none.
        while (string.IsNullOrEmpty(EnvUtil.ChannelDefine))
            yield return null;
        // This class is both a Component and an ISdkListener, so without the cast the call would
        // be ambiguous between the two overloads of Init.
        Manager.Init((ISdkListener)this);
    }

    void ISdkListener.OnInitSuccess()
    {
        // Set before the notice goes out, because Login turns down an observer that calls it while
        // the flag is still false.
        Manager.InitSuccess = true;
        ModelManager.GetModel<LoginModel>().NotifyAnObserver(QuickMgr.EVENT_QUICK_INIT_SUCCESS);
    }

    void ISdkListener.OnInitFailed(string message)
    {
        Manager.InitSuccess = false;
        Tell("init failed", message);
    }

    void ISdkListener.OnLoginSuccess(SdkUser? user)
    {
        // Stored first, since DealQuickLoginResult takes the user from the manager; a null user
        // ends there as a failed login.
        Manager.SetLoginInfo(user);
        Tell("toolbar", Manager.ShowToolbarWithResult());
        Manager.DealQuickLoginResult();
    }

    void ISdkListener.OnSwitchAccountSuccess(SdkUser user)
    {
        Manager.SetLoginInfo(user);
        Tell("account switched", $"{user.uid}, {user.userName}, {user.msg}");
        Manager.SwitchAccount();
    }

    void ISdkListener.OnLoginFailed(string message)
    {
        // A cancel leaves the stored user alone, while other failures clear it.
        if (message == "cancel")
        {
            Manager.DoLoginCancel();
            return;
        }

        Manager.SetLoginInfo(null);
        // The empty text makes DoLoginFailed use its default wording.
        Manager.DoLoginFailed("");
    }

    void ISdkListener.OnLogoutSuccess()
    {
        Manager.SetLoginInfo(null);
        GameManager.GetInstance().RetrunLogin();
    }

    void ISdkListener.OnSuccess(string text) => Tell("success", text);

    void ISdkListener.OnFailed(string text) => Tell("failed", text);

    void ISdkListener.OnPaySuccess(SdkPayment payment) => Tell("paid", payment);

    void ISdkListener.OnPayFailed(SdkPayment payment) => Tell("not paid", payment);

    void ISdkListener.OnPayCancel(SdkPayment payment) => Tell("payment cancelled", payment);

    void ISdkListener.OnExitSuccess() => Manager.ExitGame();

    void ISdkListener.OnPrivacyAgreed()
    {
        Manager.IsPrivateAgree = true;
        // InitCheck returns at once when the kit has already been started, so repeated consent
        // does not start it twice.
        Manager.InitCheck();
    }

    void ISdkListener.OnPrivacyRefused()
    {
        Manager.IsPrivateAgree = false;
        Services.Desktop.Quit();
    }

    void ISdkListener.OnCallSuccess(string text)
    {
        Tell("callback", text);
        // Goes past the guard in InitCheck, which lets the kit start only once.
        Manager.reInit();
    }

    void ISdkListener.OnCallFailed(string text) => Tell("callback failed", text);

    static void Tell(string what, object? detail) => Logger.Log($"QuickHandle {what}: {detail}");
}
