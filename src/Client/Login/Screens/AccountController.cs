namespace Sixfold;

/// <summary>The window in which players log in, register, begin as guests and are offered to bind their account.</summary>
[ForScripts]
[OnTemplate("Login/AccountWindow")]
public sealed partial class AccountController : Component
{
    [Child("FastGame")] SceneObject mFastGame;
    [Child("NormalGame")] SceneObject mNormalGame;
    [Child("NormalGame/Login")] SceneObject mLoginForm;
    [Child("NormalGame/Login/Form/Username/Input")] Input mUsername;
    [Child("NormalGame/Login/Form/Password/Input")] Input mPassword;
    [Child("NormalGame/Register")] SceneObject mRegisterForm;
    [Child("NormalGame/Register/Form/Username/Input")] Input mNewUsername;
    [Child("NormalGame/Register/Form/Password1/Input")] Input mNewPassword;
    [Child("NormalGame/Register/Form/Password2/Input")] Input mNewPassword2;
    [Child("NormalGame/Bind")] SceneObject mBindForm;

    LoginModel mModel;
    bool mIsTrying;

    AccountValue Typed => new() { username = mUsername.Text, password = mPassword.Text };

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<LoginModel>();
        this.Observe(mModel, LoginEventType.LoginSucceed, OnLoginSucceed);
        this.Observe(mModel, LoginEventType.LoginFailed, OnLoginFailed);
        this.Observe(mModel, LoginEventType.RegisterSucceed, OnRegisterSucceed);
        this.Observe(mModel, LoginEventType.RegisterFailed, OnRegisterFailed);
        foreach (var input in (ReadOnlySpan<Input>)[mNewUsername, mNewPassword, mNewPassword2])
            input.Placeholder = "输入小写字母和数字";
        var saved = Edition.IsGuest && SavedAccount.IsGuest ? new AccountValue() : SavedAccount.Read();
        mUsername.Text = saved.username;
        mPassword.Text = saved.password;
        AddHandlers();
        ShowPanel();
        if (saved.username.Length == 0)
            OnRegister();
        if (mModel.isBindAccound)
            OnBind();
    }

    void AddHandlers()
    {
        mPassword.Submitted.Add(OnLogin);
        mNewPassword2.Submitted.Add(OnRegisterLogin);
    }

    /// <summary>Who wants an account can type at once.</summary>
    public void OnRegister()
    {
        ShowForm(mRegisterForm);
        mNewUsername.HasFocus = true;
    }

    public void OnBackToLogin()
    {
        ShowForm(mLoginForm);
        mUsername.HasFocus = true;
    }

    public void OnBind()
    {
        mModel.isBindAccound = false;
        ShowForm(mBindForm);
    }

    public void OnGoRegister()
    {
        mFastGame.Active = false;
        mNormalGame.Active = true;
        OnRegister();
    }

    /// <summary>Hides the window; it opens again with its first form.</summary>
    public void OnClose()
    {
        PopupManager.RemovePopup(Object, false);
        ShowForm(mLoginForm);
        ShowPanel();
    }

    void ShowForm(SceneObject form)
    {
        mLoginForm.Active = form == mLoginForm;
        mRegisterForm.Active = form == mRegisterForm;
        mBindForm.Active = form == mBindForm;
    }

    void ShowPanel()
    {
        mFastGame.Active = SavedAccount.IsGuest;
        mNormalGame.Active = !SavedAccount.IsGuest;
    }
}
