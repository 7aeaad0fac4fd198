/*
 * Presses the enter button in several editions and writes down, in order, what the player meets:
 * protocol window, account window, alert or channel. Edition, stored name, consent and binding are
 * set before the login module is shown. This build has no channel, so an attempt to reach one ends
 * in ResetLogin, and that event is noted as "channel". After the tap the windows are looked for in
 * the order in which they can follow one another.
 */
using Sixfold.Workbench;
using static Sixfold.PlatformTarget;

namespace Sixfold.Tests;

/// <summary>What editions of the game do differently when the player wants in.</summary>
public sealed class EditionTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(None, "", false, 0, "AccountWindow")]
    [InlineData(Publisher1, "lin", false, 0, "channel")]
    [InlineData(AppStore, "lin", false, 0, "ProtocolWindow channel")]
    [InlineData(AppStore, "lin", true, 0, "channel")]
    [InlineData(AppStore, "Music", false, 0, "ProtocolWindow channel")]
    [InlineData(Binding, "lin", true, 102, "channel")]
    [InlineData(Binding, "lin", false, 101, "ProtocolWindow AccountWindow")]
    [InlineData(GuestPartner, "lin", true, 0, "Alert")]
    public void EnterLeadsWhereTheEditionWants(PlatformTarget edition, string account, bool hasAgreed, int binding, string way)
    {
        host.Expect("this build has no channel");
        host.ChooseServer();
        Config.Target = edition;
        var preferences = Services.Preferences;
        preferences.Set("isGuest", 0);
        if (account.Length > 0)
            preferences.Set("username", account);
        // Consent is read from a preference that has the account's name as its key; with it, the
        // protocol window is left out.
        if (hasAgreed)
            preferences.Set(account, 1);
        // The state of the binding lies under the account's name with "!bind" after it.
        preferences.Set(account + "!bind", binding);
        ModuleManager.Show("Login");
        host.Run(1);
        var login = ModelManager.GetModel<LoginModel>();
        // Set after the module is shown, just before the tap that depends on it.
        login.ChannelValue.bind = 1;
        var taken = new List<string>();
        // Heard during the tap on the enter button or on the protocol's button, so "channel" falls
        // behind "ProtocolWindow" when consent comes first.
        login.AddObserver(LoginEventType.ResetLogin, _ => taken.Add("channel"));
        host.Tap("Login/Bottom/EnterButton");
        host.Run(0.5f);
        if (host.Root.Find("Login/ProtocolWindow(Clone)") is not null)
        {
            taken.Add("ProtocolWindow");
            host.Tap("Login/ProtocolWindow(Clone)/Bottom/Button");
            host.Run(0.5f);
        }

        if (host.Root.Find("Login/AccountWindow(Clone)") is { } window)
        {
            taken.Add("AccountWindow");
            // The account window offers binding in that one edition and hides the button in the
            // others.
            Assert.Equal(edition == Binding, window.Find("NormalGame/Bind")!.Active);
        }

        if (host.Root.Find("Alert(Clone)") is not null)
            taken.Add("Alert");
        Assert.Equal(way, string.Join(' ', taken));
        // Whatever the way, the button must not stay blocked, or the player couldn't try again.
        Assert.True(host.Find("Login/Bottom/EnterButton").Get<Button>()!.Usable);
        // Agreeing must not write under the bare name: a player called Music would otherwise
        // create a preference with the key Music.
        Assert.False(preferences.Has("Music"));
    }
}
