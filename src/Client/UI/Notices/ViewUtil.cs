/*
 * Puts up ready-made questions and ties their answers to logging out, quitting or the caller's
 * callbacks. Both account dialogs end in Logout, which chooses the way out by build target. The
 * short network dialog goes through the full one, with its own default message and quitting as the
 * cancel answer.
 */
namespace Sixfold;

/// <summary>Ready-made dialogs.</summary>
[ForScripts]
public static class ViewUtil
{
    const uint both = Alert.YES | Alert.NO;

    static Alert? exit;

    public static void ShowBack2LoginDialog() => Alert.Ask("确定要注销当前账号并返回登录界面吗？", Logout, "提示");

    /// <summary>Asked again while it is open, it stays the only one.</summary>
    public static void ShowExitDialog()
    {
        // An exit dialog that is gone counts as none, so the question can be put again.
        if (exit.Live() is null)
            exit = Alert.Show("确定要退出游戏吗？", "提示", both, closeHandler: detail =>
            {
                if (detail == 1)
                    Services.Desktop.Quit();
            });
    }

    public static void ShowCrossAccountDialog() => Alert.Show("您的账号在另一设备登录，密码或已泄漏。建议前往用户中心更改密码，如有疑问请联系客服", "", Alert.YES, closeHandler: _ => Logout());

    public static void ShowNetworkErrorDialog(string message, SceneObject? parentTrans, Action? comfirmCb = null, Action? cancelCb = null)
    {
        ConnectAlert.Hide();
        // Answer 1 runs the confirm callback and any other the cancel callback; a missing callback
        // does nothing.
        var alert = Alert.Show(message, "网络错误", both, parentTrans, detail => (detail == 1 ? comfirmCb : cancelCb)?.Invoke());
        if (alert is null)
            return;
        alert.LabelYes = "重试";
        alert.LabelNo = "退出";
    }

    public static void ShowNetworkErrorDialog(SceneObject? transform, string message = "", Action? cb = null) =>
        ShowNetworkErrorDialog(message.Length > 0 ? message : "加载超时，请检查网络连接后重试", transform, cb, Services.Desktop.Quit);

    /// <summary>Builds of a channel SDK log out there, and it tells the game.</summary>
    static void Logout()
    {
        if (Config.Target is PlatformTarget.Quick or PlatformTarget.QuickIos)
            QuickMgr.GetIns().Logout();
        else
            GameManager.GetInstance().RetrunLogin();
    }
}
