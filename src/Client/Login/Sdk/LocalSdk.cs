/*
 * Plays the channel's part against the local server: it logs in, takes payments and answers its
 * listener. Login uses the stored account or registers a new one, and success either way ends in
 * LoggedIn. Replies to the listener go through Answer, which posts them to the stage instead of
 * calling directly, as ISdk demands. The toolbar and further functions do nothing or give empty
 * values, and reports go to the log.
 */
using System.Globalization;
using System.Security.Cryptography;

namespace Sixfold;

/// <summary>
/// Stands in for a channel in test builds: one account, registered at the local server when it first logs in,
/// and payments that cost nothing.
/// </summary>
sealed class LocalSdk : ISdk
{
    const string account = "channelAccount";

    public ISdkListener? Listener { private get; set; }

    public string UserId => Account?.Name ?? "";

    public string DeviceId => "desktop";

    public int ChannelType => 0;

    public bool HasExitDialog => false;

    /// <summary>
    /// Stored as "name:secret". Anything but exactly two parts counts as no account, and Login then
    /// registers one; the hexadecimal names and secrets made there contain no colon.
    /// </summary>
    static (string Name, string Secret)? Account => Services.Credentials.Read(account)?.Split(':') is [var name, var secret] ? (name, secret) : null;

    public void Init() => Answer(static listener => listener.OnInitSuccess());

    public void ShowPrivacy() => Answer(static listener => listener.OnPrivacyAgreed());

    public void Login()
    {
        if (Account is { } known)
            LoggedIn(known.Name, known.Secret);
        else
            Register($"sdk{RandomNumberGenerator.GetHexString(8, true)}", RandomNumberGenerator.GetHexString(32, true));
    }

    public void Logout() => Answer(static listener => listener.OnLogoutSuccess());

    public void Pay(SdkOrder order, SdkRole role)
    {
        var payment = new SdkPayment("local_" + order.cpOrderId, order.cpOrderId, order.extrasParams);
        // The order's number begins with its buyer and his server; the role has the channel's number for both.
        var number = order.cpOrderId.Split('_');
        // An order "42_7_1001" gives user 42 and server 7. A part that is missing or no number
        // gives 0, the result TryParse leaves when it fails.
        _ = int.TryParse(number[0], CultureInfo.InvariantCulture, out var userId);
        _ = int.TryParse(number.ElementAtOrDefault(1), CultureInfo.InvariantCulture, out var serverId);
        TestPayment.Post(order, userId, serverId, reply =>
        {
            QuickMgr.PayTestCallback(reply);
            // A null reply, or one that does not begin with "ok", reaches the listener as a failed
            // payment.
            var isPaid = reply is string text && text.StartsWith("ok", StringComparison.Ordinal);
            Answer(listener =>
            {
                if (isPaid)
                    listener.OnPaySuccess(payment);
                else
                    listener.OnPayFailed(payment);
            });
        });
    }

    public void ReportCreated(SdkRole role) => Log.Info($"The channel hears of a new character, {role.gameRoleId}");

    public void ReportEntered(SdkRole role) => Log.Info($"The channel hears that {role.gameRoleId} entered");

    public void ReportChanged(SdkRole role) => Log.Info($"The channel hears of a change of {role.gameRoleId}");

    public void Exit() => Answer(static listener => listener.OnExitSuccess());

    public void ExitGame() => Services.Desktop.Quit();

    public string Call(int function) => "";

    public bool Supports(int function) => false;

    public string Setting(string key) => "";

    public void ShowToolbar()
    {
    }

    public void HideToolbar()
    {
    }

    public void OpenFloatingCentre()
    {
    }

    void Register(string name, string secret)
    {
        var form = new Dictionary<string, string> { ["username"] = name, ["password"] = secret, ["repassword"] = secret };
        HttpHelper.CreatePostHttpResponse(AccountService.Address("/api/tn_dev/register.php"), form, reply =>
        {
            // The credentials are written only after "ok:", so a failed registration stores
            // nothing and the next Login tries a new name.
            if (reply is not string text || !text.StartsWith("ok:", StringComparison.Ordinal))
            {
                Answer(static listener => listener.OnLoginFailed("no account"));
                return;
            }

            Services.Credentials.Write(account, $"{name}:{secret}");
            LoggedIn(name, secret);
        }, AccountService.Patience);
    }

    void LoggedIn(string name, string secret) =>
        Answer(listener => listener.OnLoginSuccess(new SdkUser { uid = name, userName = name, token = secret, channelToken = secret }));

    /// <summary>
    /// Listener is read when the posted action runs, not when it is posted: one set in the meantime
    /// is still answered, and without one the answer is dropped.
    /// </summary>
    void Answer(Action<ISdkListener> answer) => Stage.Current.Post(() =>
    {
        if (Listener is { } listener)
            answer(listener);
    });
}
