namespace Sixfold;

/// <summary>Hears what a channel answers.</summary>
interface ISdkListener
{
    void OnInitSuccess();

    void OnInitFailed(string message);

    void OnLoginSuccess(SdkUser? user);

    /// <summary>The player changed the account within the channel's own screens.</summary>
    void OnSwitchAccountSuccess(SdkUser user);

    /// <param name="message">"cancel" when the player thought better of it.</param>
    void OnLoginFailed(string message);

    void OnLogoutSuccess();

    void OnSuccess(string text);

    void OnFailed(string text);

    void OnPaySuccess(SdkPayment payment);

    void OnPayFailed(SdkPayment payment);

    void OnPayCancel(SdkPayment payment);

    void OnExitSuccess();

    void OnPrivacyAgreed();

    void OnPrivacyRefused();

    void OnCallSuccess(string text);

    void OnCallFailed(string text);
}
