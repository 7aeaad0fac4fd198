/*
 * Drives the account window in its two modes, binding a guest to a name and changing a password,
 * and checks what is kept on the device and what the server accepts. Fill opens the window, types
 * and presses the button. Name and guest mark are kept in Services.Preferences, the password in
 * Services.Credentials. Both should change when the server has agreed, and not before.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class BindingTests : IDisposable
{
    const string window = "BindAccountWindow(Clone)";

    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void AGuestGetsANameAndThenAnotherPassword()
    {
        host.Enter("游客");
        Config.Target = PlatformTarget.GuestStore;
        var login = ModelManager.GetModel<LoginModel>();
        Fill("bindAccount", "moshan", "lamplight");
        // The default of 1 makes a missing mark fail too: the 0 must really have been written.
        Assert.Equal(("moshan", 0), (Services.Preferences.GetText("username"), Services.Preferences.GetInt("isGuest", 1)));

        // The old password is wrong: the window stays, and so does what is kept.
        Fill("changePassword", "workbench1", "moonlight");
        Assert.NotNull(host.Root.Find(window));
        Assert.Equal("lamplight", Services.Credentials.Read("password"));
        // The refused window is still open and has to go before Fill shows a new one.
        BindAccountController.Hide();

        Fill("changePassword", "lamplight", "moonlight");
        Assert.Null(host.Root.Find(window));
        Assert.Equal("moonlight", Services.Credentials.Read("password"));
        // Asks the server itself, which shows that the new password counts there and not just on
        // the device.
        Assert.Equal("ok", ((ASObject)host.Ask(99, 1, new() { ["userName"] = "moshan", ["passWord"] = "moonlight" })["info"]!)["type"]);
        Assert.DoesNotContain(host.Lines, static line => line.Contains("lamplight") || line.Contains("moonlight"));
        Assert.Equal("moshan", login.LoginAccount.username);
    }

    [Fact]
    public void ANameThatCountedWithoutAnAnswerIsTheGuestsWithTheNextTap()
    {
        host.Enter("游客");
        Config.Target = PlatformTarget.GuestStore;
        // Answers are held back for 15 seconds. After 16 the server has had the request, but the
        // client has not taken the name over.
        host.Server.Switches.Delay = TimeSpan.FromSeconds(15);
        Fill("bindAccount", "moshan", "lamplight");
        host.Run(16);
        Assert.NotEqual("moshan", Services.Preferences.GetText("username"));
        host.Server.Switches.Delay = default;
        // The window still holds what was typed. The same name and password must now succeed,
        // though the name is already bound.
        host.Tap(window + "/Bind/Bind");
        host.RunUntil(static () => Services.Preferences.GetText("username") == "moshan");
    }

    /// <summary>
    /// In the mode changePassword the name field takes the old password, so name is that password
    /// there. Both password fields get the same text.
    /// </summary>
    void Fill(string mode, string name, string password)
    {
        BindAccountController.Show(mode);
        host.Run(0.5f);
        foreach (var (field, text) in new[] { ("Username", name), ("Password1", password), ("Password2", password) })
            host.Find($"{window}/Bind/Form/{field}/Input").Get<Engine.Input>()!.Text = text;
        host.Tap(window + "/Bind/Bind");
        host.Run(0.5f);
    }
}
