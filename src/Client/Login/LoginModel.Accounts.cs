/*
 * Registers accounts, fetches visitor accounts and logs in at the partner by posting forms, and
 * turns the replies into LoginEventType notifications. The public methods choose the address and
 * the fields, Post sends them, and a callback for each kind of reply parses it. mIsPosting is
 * shared by the forms, and mLoginAccount carries the account from a request to what follows it.
 * GetGameVersion bypasses Post, so it neither blocks a form nor shows the connect alert.
 */
using System.Text.Json;

namespace Sixfold;

/// <summary>Accounts are made, and some also logged in, over the web.</summary>
public sealed partial class LoginModel
{
    /// <summary>The visitor's account that was asked for is to be used at once.</summary>
    bool mIsAgainGetAccount;

    /// <summary>One form at a time: a button that is pressed again sends nothing.</summary>
    bool mIsPosting;

    public void GetVisitorAccount()
    {
        // Nothing is asked for before a server with a host is chosen.
        if (string.IsNullOrEmpty(mChannelValue.host))
            return;
        // One text is both sent and signed; a second reading of the clock could differ from the
        // signed one.
        var timestamp = $"{TimeHelper.ConvertDateTimeInt(Services.Clock.GetLocalNow().DateTime)}";
        Post(AccountService.Address("/api/appstore/taste.php"), GetVisitorAccountCallback, ("timestamp", timestamp), ("token", AccountService.Sign(timestamp)));
    }

    public void DoRegister(string username, string password) => Register("/api/appstore/register.php", username, password);

    public void DoPemblarRegister(string username, string password) => Register("/api/pembla/register.php", username, password);

    public void DoQ9Register(string username, string password) => Register("/api/q9/register.php", username, password);

    /// <summary>Test builds register where their content comes from.</summary>
    public void DoTestRegister(string username, string password) =>
        Post(new Uri(new Uri(BuildSettings.Current.TestContent), "/api/tn_dev/register.php").AbsoluteUri, RegisterCallback,
            ("username", username), ("password", password), ("repassword", password));

    public void DoAppleStoreTivrenRegister(string username, string password) =>
        PostToPartner("/register.php", RegisterTivrenCallback, username, password, ("muid", mUdid ?? ""));

    public void DoAppStoreTivrenLogin(AccountValue account)
    {
        // Kept before the request, because LoginTivrenCallback receives only the reply and passes
        // this account on with LoginSucceed.
        mLoginAccount = account;
        PostToPartner("/login.php", LoginTivrenCallback, account.username, account.password);
    }

    public void GetGameVersion(string url) => HttpHelper.CreatePostHttpResponse(url, [], GetGameVersionCallback, AccountService.Patience);

    /// <summary>Sends a form whose answer the player waits for. None in time counts as a failure.</summary>
    internal void Post(string url, EventHandler callback, params (string Key, string Value)[] fields)
    {
        // The dropped call gets no answer: its callback isn't run.
        if (mIsPosting)
            return;
        mIsPosting = true;
        ConnectAlert.Show(false);
        var timers = UpdateManager.GetInstance();
        // Patience is in milliseconds, and 10,000 / 1000 gives a delay of 10 seconds.
        timers.DelayCall(GiveUp, AccountService.Patience / 1000f, null);
        HttpHelper.CreatePostHttpResponse(url, fields.ToDictionary(static field => field.Key, static field => field.Value), End, AccountService.Patience);

        // Has a name so that End can hand the same function to RemoveDelayCall.
        void GiveUp(object? sender) => End(HttpHelper.Failed);

        void End(object? answer)
        {
            // The timer and the request's own timeout are equally long, so both may report. The
            // first one clears the flag, and the other returns here while no form is out.
            if (!mIsPosting)
                return;
            // Cleared before the callback runs, as a form that the callback posts would otherwise
            // be dropped.
            mIsPosting = false;
            timers.RemoveDelayCall(GiveUp);
            ConnectAlert.Hide();
            callback(answer);
        }
    }

    void Register(string path, string username, string password) =>
        Post(AccountService.Address(path), RegisterCallback, ("username", username), ("password", password), ("token", AccountService.Sign(username)));

    void PostToPartner(string path, EventHandler callback, string username, string password, params (string, string)[] more)
    {
        var passwd = MD5.GetMd5String(password);
        // Whole seconds since 1970 in UTC; a half is rounded up, so 12.5 is sent as "13".
        var time = $"{Math.Round((Services.Clock.GetUtcNow() - DateTimeOffset.UnixEpoch).TotalSeconds, MidpointRounding.AwayFromZero):0}";
        // The signed fields stand in alphabetical order with the key at the end, and must have the
        // same values as the ones sent. The platform and the fields in more are not part of the
        // signature.
        var sign = MD5.GetMd5String($"appid=1004&passwd={passwd}&time={time}&username={username}{BuildSettings.Current.PartnerKey}");
        Post(BuildSettings.Current.PartnerAccounts + path, callback,
            [("username", username), ("passwd", passwd), ("appid", "1004"), ("time", time), ("sign", sign), ("platform", "2"), .. more]);
    }

    /// <summary>"ok:name:password".</summary>
    void GetVisitorAccountCallback(object? reply)
    {
        if (reply is not string { Length: > 0 } text)
            return;
        // "ok:guest7:abc" gives the name guest7 and the password abc, and further fields are
        // ignored. Other text resets the login.
        if (text.Split(':') is not ["ok", var username, var password, ..])
        {
            LabelAlert.Show("获取游客账号失败");
            NotifyAnObserver(LoginEventType.ResetLogin);
            return;
        }

        mLoginAccount.username = username;
        mLoginAccount.password = password;
        // Without the flag the account is only kept for later; with it the platform login follows
        // at once.
        if (!mIsAgainGetAccount)
            return;
        LabelAlert.Show("获取游客账号成功");
        DoPlatformLogin("");
        mIsAgainGetAccount = false;
    }

    /// <summary>"ok:message", or the message as the third field.</summary>
    void RegisterCallback(object? reply)
    {
        if (reply is not string text || text == HttpHelper.Failed)
        {
            NotifyAnObserver(LoginEventType.RegisterFailed, "注册失败，请检查网络！");
            return;
        }

        Logger.Log("注册返回: " + text);
        // "ok:done" reports "done", and "error:3:taken" reports "taken". A missing field gives an
        // empty message.
        var fields = text.Split(':');
        if (fields[0] == "ok")
            NotifyAnObserver(LoginEventType.RegisterSucceed, fields.ElementAtOrDefault(1) ?? "");
        else
            NotifyAnObserver(LoginEventType.RegisterFailed, fields.ElementAtOrDefault(2) ?? "");
    }

    void RegisterTivrenCallback(object? reply)
    {
        if (PartnerRefusal(reply, "注册失败，请检查网络！") is { } refusal)
            NotifyAnObserver(LoginEventType.RegisterFailed, refusal);
        else
            NotifyAnObserver(LoginEventType.RegisterSucceed, "注册成功");
    }

    void LoginTivrenCallback(object? reply)
    {
        if (PartnerRefusal(reply, "登录失败，请检查网络！") is { } refusal)
        {
            NotifyAnObserver(LoginEventType.LoginFailed, refusal);
            return;
        }

        // The partner has agreed at this point; the login through QuickMgr comes on top of it.
        NotifyAnObserver(LoginEventType.LoginSucceed, mLoginAccount);
        QuickMgr.GetIns().Login("sdk");
    }

    /// <summary>None when the partner agreed: its "retcode" is 1, somewhere in the reply. Else what "res" says.</summary>
    static string? PartnerRefusal(object? reply, string withoutReply)
    {
        if (reply is not string text || text == HttpHelper.Failed)
            return withoutReply;
        var values = new ASObject();
        try
        {
            // Text that isn't JSON is only logged. Without a "retcode" among the values it then
            // counts as a refusal.
            Json.ReadValues(text, values);
        }
        catch (JsonException)
        {
            Log.Warning("The partner's accounts answered something else than JSON");
        }

        // A refusal without "res" gives an empty text and not null, since null tells the callers
        // that the partner agreed.
        return values["retcode"] is "1" ? null : values["res"] as string ?? "";
    }

    void GetGameVersionCallback(object? reply)
    {
        // A failed request is dropped without a notification, so observers hear only of real
        // replies.
        if (!ReferenceEquals(reply, HttpHelper.Failed))
            NotifyAnObserver(LoginEventType.GetGameVersion, reply);
    }
}
