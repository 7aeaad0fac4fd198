namespace Sixfold;

public sealed partial class LoginModel
{
    const int hasNoCharacter = 1;
    const int hasCharacter = 2;

    /// <summary>One step further into the game: logs in at the chosen server, then lets the player create a character or enters with it.</summary>
    public void DoEnter()
    {
        if (mLoginAccount.username.Length == 0)
        {
            NotifyAnObserver(LoginEventType.EnterFailed, "请先登录一个账号!!");
            return;
        }

        // Whoever was faster than the list of servers waits for it.
        if (!mIsListed && string.IsNullOrEmpty(mChannelValue.host))
        {
            mIsEarly = true;
            ConnectAlert.Show(false);
            return;
        }

        // A login ends with its connection.
        if (mLoginChannel is null || mLoginChannel != mChannelValue.name || !mSocketManager.IsConnected)
        {
            mIsEnter = true;
            DoAccountLogin(mLoginAccount);
            return;
        }

        GoOn();
    }

    void OnListed(object? data)
    {
        mIsListed = true;
        if (!mIsEarly)
            return;
        mIsEarly = false;
        ConnectAlert.Hide();
        DoEnter();
    }

    void GoOn()
    {
        switch (Parameter?.status)
        {
            case hasNoCharacter:
                NotifyAnObserver(LoginEventType.CreateCharacter);
                break;
            case hasCharacter:
                DoRawEnter();
                break;
            default:
                // The next try begins with a new login.
                mLoginChannel = null;
                NotifyAnObserver(LoginEventType.EnterFailed, "登录异常!!");
                break;
        }
    }

    public void DoAccountLogin(AccountValue account)
    {
        if (EnvUtil.IsEditor || (EnvUtil.IsTestPackage && !EnvUtil.IsQuickPackage))
            DoLogin(account);
        else
            QuickMgr.GetIns().Login("sdk");
    }

    /// <summary>Logs in at the chosen server itself.</summary>
    public void DoLogin(AccountValue account) => Login(new ASObject
    {
        ["userName"] = account.username,
        ["passWord"] = account.password,
        ["domin_name"] = mChannelValue.host,
        ["platform_id"] = Config.Platform,
    });

    /// <summary>This machine, or whatever a list names that nobody could change on its way.</summary>
    static bool IsTrusted(string? host) =>
        (Uri.TryCreate($"http://{host}", UriKind.Absolute, out var address) && address.IsLoopback) || AssetURI.IsEncrypted;

    /// <param name="nickname">For the server to judge.</param>
    /// <param name="sex">1 male, 2 female.</param>
    public void DoCreate(string nickname, int sex)
    {
        if (mLoginChannel is null)
        {
            mAfterLogin = () => DoCreate(nickname, sex);
            DoAccountLogin(mLoginAccount);
            return;
        }

        if (Parameter?.status == hasCharacter)
        {
            DoRawEnter();
            return;
        }

        isCreateCharacter = true;
        var request = Identity();
        request["userName"] = nickname;
        request["sex_id"] = sex;
        mSocketManager.PushMessage(1, 1, request);
        QuickMgr.GetIns().UpRoleInfoCreate(Parameter?.server_id ?? 0, Parameter?.user_id ?? 0, nickname, sex);
    }

    /// <summary>Enters with the character that the login record belongs to.</summary>
    public void DoRawEnter() => mSocketManager.PushMessage(1, 2, Identity());

    /// <summary>The server gets name and password as they are.</summary>
    void Login(ASObject request)
    {
        if (!IsTrusted(mChannelValue.host))
        {
            Log.Error($"Anybody could have named the server {mChannelValue.host}, so it gets no password");
            NotifyAnObserver(LoginEventType.LoginFailed, "服务器列表来源不安全，无法登录");
            return;
        }

        mSocketManager.Start(mChannelValue.host ?? "", mChannelValue.port);
        mSocketManager.PushMessage(99, 1, request);
    }

    ASObject Identity() => new()
    {
        ["p_uid"] = Parameter?.p_uid,
        ["p_name"] = Parameter?.p_name,
        ["user_id"] = Parameter?.user_id ?? 0,
        ["server_id"] = Parameter?.server_id ?? 0,
        ["sign"] = Parameter?.check_key,
        ["domin_name"] = mChannelValue.host,
    };

    void LoginCallback(ASObject? reply, ASObject? request)
    {
        Parameter = ObjectHelper.Get<UdidValue>(reply?["info"]);
        var result = ObjectHelper.Get<ActionResult>(reply?["actionResult"]);
        if (result.result != ActionResult.OK || Parameter.type != "ok")
        {
            mLoginChannel = null;
            mAfterLogin = null;
            NotifyAnObserver(LoginEventType.LoginFailed, result.msg);
            return;
        }

        mLoginChannel = mChannelValue.name;
        // An answer to no request of ours says nothing about the account.
        if (request is not null)
        {
            mLoginAccount.username = Given(request, "userName", static () => Edition.IsGuest ? "游客账号" : "username");
            mLoginAccount.password = Given(request, "passWord", static () => BuildSettings.Current.NoPassword);
        }

        NotifyAnObserver(LoginEventType.LoginSucceed, mLoginAccount);
        if (Edition.OffersBinding && mChannelValue.bind == 1)
            AccountMarks.SetBinding(mLoginAccount.username, AccountMarks.Settled);
        Config.ServerId = Parameter.server_id;
        if (mAfterLogin is { } goOn)
        {
            mAfterLogin = null;
            goOn();
        }
        else if (mIsEnter)
        {
            GoOn();
        }
    }

    static string Given(ASObject request, string key, Func<string> otherwise)
    {
        if (request[key] is string { Length: > 0 } given)
            return given;
        var made = otherwise();
        request[key] = made;
        return made;
    }

    void CreateCallback(ASObject? reply, ASObject? request)
    {
        var result = ObjectHelper.Get<ActionResult>(reply);
        if (result.result != ActionResult.OK)
        {
            Distrust();
            NotifyAnObserver(LoginEventType.CreateFailed, result.msg);
            return;
        }

        // When the way in fails, another try must not create a second one.
        Parameter?.status = hasCharacter;
        ModelManager.GetModel<GuideModel>().DoSavePoint(1001);
        DoRawEnter();
    }

    /// <summary>After a refusal the next try begins with a new login: the account may have been used elsewhere since.</summary>
    void Distrust() => mLoginChannel = null;

    void EnterCallback(ASObject? reply, ASObject? request)
    {
        var result = ObjectHelper.Get<ActionResult>(reply?["actionResult"]);
        if (result.result != ActionResult.OK)
        {
            Distrust();
            NotifyAnObserver(LoginEventType.EnterFailed, result.msg);
            return;
        }

        mIsEnter = false;
        ModelManager.GetModel<GlobalModel>().InitUser(reply!["playerVO"] as ASObject, false);
        Config.IsLogined = true;
        GlobalModel.GetUser().createTime = result.cold_time;
        NotifyAnObserver(LoginEventType.EnterSucceed);
    }
}
