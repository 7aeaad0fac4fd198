/*
 * Turns the model's login events into what the screen shows: labels, alerts, the server's notice
 * and the next module. Observe registers the handlers. Failures of login and of entry both end in
 * OnEnterFailed, which first frees the enter button. A chosen server hides the notice and asks for
 * the version text, which comes back through OnGetGameVersion.
 */
namespace Sixfold;

public sealed partial class LoginController
{
    /// <summary>
    /// A guest gets the fixed guest text, which is then also the key of the agreement mark; data is
    /// not read in that case.
    /// </summary>
    void OnLoginSucceed(object? data) =>
        mAccountLabel.Text = Edition.IsGuest && SavedAccount.IsGuest ? guest : ((AccountValue)data!).username;

    void OnUpdateUsername(object? data) => mAccountLabel.Text = ((AccountValue)data!).username;

    void OnLoginFailed(object? data)
    {
        DebugUtil.LogColor("OnLoginFailed:" + data);
        OnEnterFailed(data);
    }

    void OnEnterFailed(object? data)
    {
        OnResetLogin(null);
        // A login that the player broke off has nothing to say.
        if (data is string { Length: > 0 } message)
            Alert.Show(message);
    }

    /// <summary>An attempt is over, whatever it came to.</summary>
    void OnResetLogin(object? data)
    {
        ConnectAlert.Hide();
        Lock(false);
    }

    void OnDoEnterGame(object? data) => OnEnter();

    void OnCreateCharacter(object? data) => ModuleManager.Show(ModuleName.Create);

    void OnEnterSucceed(object? data)
    {
        SavedServers.Remember(mModel);
        ModuleManager.Show(ModuleName.Load);
    }

    void OnSetChannel(object? data)
    {
        var server = (ChannelValue)data!;
        mChannelLabel.Text = server.name ?? "";
        mChannelFlag.Picture = "flag_" + server.flag;
        mChannelFlag.UseNaturalSize();
        mChannelFlag.Enabled = true;
        ModuleManager.Show(ModuleName.PreAnnouncement, null, false);
        if (Edition.TellsServer)
            PlatformManager.GetInstance().ExtraFunction("1001,0");
        ShowNotice(false);
        mModel.GetGameVersion($"http://{Config.PreHost}/api/gameapi/getGameVersion.php");
    }

    void OnGetGameVersion(object? data)
    {
        // The text goes into the label before ShowNotice, which reads the label's height. An empty
        // text or "Array" counts as no notice.
        var text = (data as string ?? "").Replace("<br>", "");
        mLblTips.Text = text;
        ShowNotice(text.Length > 0 && text != "Array");
    }

    /// <summary>The version moves up when there is a notice below it.</summary>
    void ShowNotice(bool isShown)
    {
        mLblTips.Object.Active = isShown;
        // A notice 60 high puts the version at Y -175; without one it stands at -240.
        mVersionLabel.Object.Position = isShown ? versionPlace with { Y = mLblTips.Height - 235 } : versionPlace;
    }
}
