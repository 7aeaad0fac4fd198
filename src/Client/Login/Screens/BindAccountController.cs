/*
 * Runs the window in which a guest binds a name and password, or a player changes a password. Show
 * sets the static mOpenType before the window opens, and OnStart words the labels by it.
 * OnBindAccount checks the input and posts it to the account server; the reply goes through
 * Answer, which on success saves the account locally and closes the window. Show knows binding as
 * "bindAccount", but SaveAccount as "bind", so the two texts can't be exchanged.
 */
namespace Sixfold;

/// <summary>Gives a guest's account a name and a password, or a named account another password.</summary>
[ForScripts]
[OnTemplate("Setting/BindAccountWindow")]
public sealed class BindAccountController : UIAutoCommitBehaviour
{
    const string binding = "bindAccount";

    static BindAccountController? mInstance;

    /// <summary>"bindAccount"; anything else changes the password.</summary>
    static string mOpenType = "";

    [Child("Bind/Form/Username/Label")] Label mNameCaption;
    [Child("Bind/Form/Password1/Label")] Label mPasswordCaption;
    /// <summary>
    /// Holds the new name when binding but the old password when changing, which is why OnStart
    /// hides its text then.
    /// </summary>
    [Child("Bind/Form/Username/Input")] Input mUsername;
    [Child("Bind/Form/Password1/Input")] Input mPassword1;
    [Child("Bind/Form/Password2/Input")] Input mPassword2;
    [Child("Bind/Title")] Label mTitle;
    [Child("Bind/Bind/Label")] Label mBindLabel;

    LoginModel mModel;

    static bool IsBinding => mOpenType == binding;

    public static void Show(string type)
    {
        // A live window is not made twice, and mOpenType is written only together with a new one.
        if (mInstance.Live() is null && AssetManager.Instace.LoadAtModule("BindAccountWindow", "Setting")?.Make().Get<BindAccountController>() is { } window)
        {
            mInstance = window;
            mOpenType = type;
            window.Open();
        }

        mInstance.Live()?.InvalidNow();
    }

    public static void Hide()
    {
        mInstance.Live()?.OnClose();
        mInstance = null;
    }

    /// <summary>Keeps what was typed and closes the window.</summary>
    /// <param name="type">"bind" for a new name.</param>
    public static void SaveAccount(string type)
    {
        // Saving comes before Hide, since OnSave reads the input fields of the window.
        mInstance.Live()?.OnSave(type);
        Hide();
    }

    public void Open() => PopupManager.AddPopup(Object);

    public void OnSave(string type)
    {
        var isNew = type == "bind";
        // On a password change the name field holds the old password, so the name comes from the
        // model.
        var account = new AccountValue { username = isNew ? mUsername.Text : mModel.LoginAccount.username, password = mPassword1.Text };
        SavedAccount.Password = account.password;
        // A lost connection logs in again with it.
        mModel.SetAccount(account);
        if (!isNew)
            return;
        SavedAccount.Name = account.username;
        SavedAccount.IsGuest = false;
    }

    protected override void OnStart()
    {
        mModel = ModelManager.GetModel<LoginModel>();
        mNameCaption.Text = IsBinding ? "账号：" : "旧密码：";
        mPasswordCaption.Text = IsBinding ? "密码：" : "新密码：";
        mUsername.Placeholder = IsBinding ? "点击输入账号" : "点击输入旧密码";
        mUsername.IsPassword = !IsBinding;
        mPassword1.Placeholder = IsBinding ? "点击输入密码" : "点击输入新密码";
        mTitle.Text = IsBinding ? "绑定账号" : "修改密码";
        mBindLabel.Text = IsBinding ? "确认绑定" : "确认修改";
        base.OnStart();
    }

    public void OnBindAccount()
    {
        // The repeated password needs no check for emptiness: it must equal the first, which is
        // not empty.
        if (mUsername.Text.Length == 0 || mPassword1.Text.Length == 0)
            Alert.Show(IsBinding ? "账号或密码不能为空！" : "新密码或旧密码不能为空！");
        else if (mPassword1.Text != mPassword2.Text)
            Alert.Show("两次密码不一致！");
        else if (!Edition.IsGuest)
            return;
        else if (IsBinding)
            DoBindAccount();
        else
            DoChangePassword();
    }

    public void OnClose() => PopupManager.RemovePopup(Object);

    void DoBindAccount() => Post(mModel.LoginAccount.password, mUsername.Text, BindAccountCallback);

    void DoChangePassword() => Post(mUsername.Text, mModel.LoginAccount.username, ChangePasswordCallback);

    /// <summary>
    /// Binding sends the stored password and the typed name; a change sends the typed old password
    /// and the unchanged name. The token signs the old and the new name joined: "g1" bound to "amy"
    /// signs "g1amy", a password change signs "g1g1".
    /// </summary>
    void Post(string password, string name, EventHandler callback)
    {
        var oldName = mModel.LoginAccount.username;
        mModel.Post(AccountService.Address("/api/appstore/u.editlogin.php"), callback,
            ("oName", oldName), ("oPwd", password), ("newNmae", name), ("newPwd", mPassword2.Text), ("token", AccountService.Sign(oldName + name)));
    }

    void BindAccountCallback(object? reply) => Answer(reply, "bind", "绑定账号成功");

    void ChangePasswordCallback(object? reply) => Answer(reply, "changePassword", "修改密码成功");

    /// <summary>"ok", or the reason as the third field.</summary>
    static void Answer(object? reply, string type, string success)
    {
        if (reply is not string { Length: > 0 } text)
            return;
        var fields = text.Split(':');
        if (fields[0] == "ok")
        {
            SaveAccount(type);
            LabelAlert.Show(success);
        }
        else
        {
            // "error:3:name taken" shows "name taken"; a reply of fewer than three fields shows
            // the general message.
            LabelAlert.Show(fields.ElementAtOrDefault(2) ?? "修改失败，请检查网络！");
        }
    }
}
