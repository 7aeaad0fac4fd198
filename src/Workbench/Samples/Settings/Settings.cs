/*
 * Stages the settings screens for samples: the tagged methods take a ClientHost and bring it to
 * one state, by setting preferences, user data or static Config before the module opens, or by
 * opening a popup directly.
 */
namespace Sixfold.Workbench.Samples;

static class Settings
{
    [Sample("Setting/SettingModule", "music off")]
    static void Quiet(ClientHost host)
    {
        Services.Preferences.Set("Music", 0);
        host.OpenModule("Setting");
    }

    [Sample("Setting/SettingModule", "a guest's edition, everything on offer")]
    static void Guest(ClientHost host)
    {
        host.Enter();
        GlobalModel.GetUser().ext_icon = [.. Enumerable.Repeat(1, 35)];
        (Config.Target, Config.IsReport) = (PlatformTarget.GuestStore, true);
        // Config is static, so the guest store and report mode hold only during this call; what
        // the module reads later finds None and false.
        host.OpenModule("Setting");
        (Config.Target, Config.IsReport) = (PlatformTarget.None, false);
    }

    [Sample("Setting/SharePopup")]
    static void Share(ClientHost host)
    {
        host.Enter("断桥不断雪呀");
        SharePopup.Show(2, "长明君", null);
    }

    [Sample("Setting/ThanksPopup")]
    static void Thanks(ClientHost host) => host.Tap(host.OpenModule("Setting").Find("Background/ButtonGrid2/Thanks/Button")!);
}
