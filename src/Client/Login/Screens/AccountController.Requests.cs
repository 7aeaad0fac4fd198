namespace Sixfold;

public sealed partial class AccountController
{
    public void OnLogin()
    {
        var account = Typed;
        OnClose();
        if (account.username.Length == 0 || account.password.Length == 0)
        {
            Alert.Show("账号或密码不能为空!!", closeHandler: _ => Object.Live()?.Active = true);
            return;
        }

        mIsTrying = true;
        if (Edition.IsLocalAccount)
        {
            mModel.SetAccount(account);
            mModel.NotifyAnObserver(LoginEventType.UpdateUsernameAfterRegisterSucceed, account);
            mModel.NotifyAnObserver(LoginEventType.OnDoEnterGame);
        }
        else if (Edition.IsAccountPlatform)
        {
            if (Edition.IsGuest)
                LoginModel.isFastLogin = false;
            mModel.SetAccount(account);
            mModel.DoPlatformLogin("");
        }
        else
        {
            mModel.DoAccountLogin(account);
        }
    }

    public void OnRegisterLogin()
    {
        // Another press of the key would send the form from behind the message that follows.
        mNewPassword2.HasFocus = false;
        var (username, password) = (mNewUsername.Text, mNewPassword.Text);
        if (username.Length == 0 || password.Length == 0)
        {
            Alert.Show("账号或密码不能为空！");
            return;
        }

        if (password != mNewPassword2.Text)
        {
            Alert.Show("两次密码不一致！");
            return;
        }

        if (Edition.HasPartner)
        {
            mModel.DoAppleStoreTivrenRegister(username, password);
        }
        else if (Edition.IsAppStore || Edition.IsGuest)
        {
            if (Edition.IsGuest)
                LoginModel.isFastLogin = false;
            mModel.DoRegister(username, password);
        }
        else if (Edition.IsAccountPlatform || Edition.OffersBinding)
        {
            mModel.DoPemblarRegister(username, password);
        }
        else
        {
            mModel.DoTestRegister(username, password);
        }
    }

    public void OnFastEnterGame()
    {
        if (!Edition.IsGuest)
            return;
        LoginModel.isFastLogin = true;
        mModel.DoFastLogin(mModel.LoginAccount);
    }

    public void OnClickConfirmBind()
    {
        mModel.isBindAccound = false;
        ConnectAlert.Show(false);
        mModel.DoPlatformLogin("sdk");
    }

    public void OnClickCancelBind()
    {
        AccountMarks.SetBinding(mUsername.Text, AccountMarks.Settled);
        mModel.NotifyAnObserver(LoginEventType.OnDoEnterGame);
    }

    void OnRegisterSucceed(object? message)
    {
        LabelAlert.Show(message as string ?? "");
        mUsername.Text = mNewUsername.Text;
        mPassword.Text = mNewPassword.Text;
        if (Edition.OffersBinding)
        {
            var account = Typed;
            SavedAccount.Write(account);
            AccountMarks.SetBinding(account.username, AccountMarks.Offered);
            mModel.SetAccount(account);
            mModel.NotifyAnObserver(LoginEventType.UpdateUsernameAfterRegisterSucceed, account);
        }

        mNewUsername.Text = mNewPassword.Text = mNewPassword2.Text = "";
        if (Edition.HasPartner)
            Services.Preferences.Set("IsOldPlayer", 0);
        OnLogin();
    }

    void OnRegisterFailed(object? message) => Alert.Show(message as string ?? "");

    /// <summary>What was typed here and not accepted is there again to be put right.</summary>
    void OnLoginFailed(object? message)
    {
        if (mIsTrying)
            Object.Active = true;
        mIsTrying = false;
    }

    void OnLoginSucceed(object? account)
    {
        mIsTrying = false;
        if (Edition.IsGuest)
            SavedAccount.IsGuest = LoginModel.isFastLogin;
        SavedAccount.Write((AccountValue)account!);
        OnClose();
    }
}
