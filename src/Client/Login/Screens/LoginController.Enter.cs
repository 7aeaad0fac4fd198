/*
 * Decides what the enter button does. OnEnter goes through its checks in order, and a question to
 * the player ends it there. The answer comes later through a callback, OnOldPlayerAnswered or
 * OnContinueGame, which takes the login up again. The account label serves as state here, since
 * both the test for a missing account and the agreement marks go by its text.
 */
namespace Sixfold;

public sealed partial class LoginController
{
    const string oldPlayers = "如果您是老玩家，要找回原游戏角色，请前往更新？(更新完毕,登录游戏根据提示进行操作即可恢复角色)";

    public void OnEnter()
    {
        if (Edition.HasAccountButton && ShownAccount == nobody)
        {
            OpenAccountWindow();
            return;
        }

        if (Edition.IsDefault && !EnvUtil.IsQuickPackage && mModel.LoginAccount is { username.Length: > 0, password.Length: 0 })
        {
            LabelAlert.Show("请重新输入密码");
            OpenAccountWindow();
            return;
        }

        if (Edition.OffersBinding)
        {
            if (HasAgreed())
                OfferBindingOrLogin();
            return;
        }

        if (Edition.HasPartner && mModel.ChannelValue.bind == 1)
        {
            Alert.Show(oldPlayers, flags: Alert.YES | Alert.NO, closeHandler: OnOldPlayerAnswered);
            return;
        }

        if (Edition.LocksEnter)
            Lock(true);
        if (Edition.IsDefault)
        {
            mModel.DoEnter();
            return;
        }

        if (Edition.IsGuest)
            LoginModel.isFastLogin = false;
        // When the agreement is still missing, HasAgreed releases the button locked above, and
        // OnContinueGame makes the login later.
        if (!Edition.AsksAgreement || HasAgreed())
            mModel.DoPlatformLogin("");
    }

    void OnOldPlayerAnswered(int detail)
    {
        if (detail == 1)
        {
            Services.Desktop.OpenAddress(BuildSettings.Current.Successor);
            return;
        }

        if (!HasAgreed())
            return;
        Lock(true);
        mModel.DoAppStoreTivrenLogin(mModel.LoginAccount);
    }

    /// <summary>Asks once for each account; the login goes on when the player has agreed.</summary>
    bool HasAgreed()
    {
        if (AccountMarks.HasAgreed(ShownAccount))
            return true;
        Lock(false);
        // An earlier window may have been left without an answer; its observer goes first, so that
        // one agreement starts one login.
        mModel.RemoveOnceObserver(LoginEventType.ContinueGame);
        mModel.AddOnceObserver(LoginEventType.ContinueGame, OnContinueGame);
        PopupManager.AddPopup(Load("ProtocolWindow")?.Make(), true, true, Object);
        return false;
    }

    void OnContinueGame(object? data)
    {
        AccountMarks.SetAgreed(ShownAccount);
        if (Edition.OffersBinding)
            OfferBindingOrLogin();
        else if (Edition.HasPartner)
            mModel.DoAppStoreTivrenLogin(mModel.LoginAccount);
        else
            mModel.DoPlatformLogin("");
    }

    void OfferBindingOrLogin()
    {
        // Only a server with bind 1 together with an account marked Offered leads to the binding
        // window.
        if (mModel.ChannelValue.bind != 1 || AccountMarks.Binding(ShownAccount) != AccountMarks.Offered)
        {
            mModel.DoPlatformLogin("");
            return;
        }

        mModel.isBindAccound = true;
        // Read before OpenAccountWindow, which assigns the field: a window that was already there
        // is sent to OnBind by hand.
        var isKept = mAccountWindow != null;
        OpenAccountWindow();
        if (isKept)
            mAccountWindow.Live()?.Get<AccountController>()?.OnBind();
    }

    void Lock(bool isLocked) => mEnterGame.Usable = !isLocked;
}
