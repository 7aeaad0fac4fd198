/*
 * Feeds made-up replies of the account services to LoginModel and listens to the events it raises.
 * The first test writes the reply to a file and lets a replaced Services.Web read it for whatever
 * is posted, so parsing and events run as usual without a network. The second hands out a request
 * that never ends, to see how long a form stays blocked and how its failure is told.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the account services answer becomes one event of the login model.</summary>
public sealed class AccountReplyTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("register", "ok:注册成功", "RegisterSucceed 注册成功")]
    [InlineData("register", "x:x:账号已存在", "RegisterFailed 账号已存在")]
    [InlineData("register", "<html>", "RegisterFailed ")]
    [InlineData("register", null, "RegisterFailed 注册失败，请检查网络！")]
    [InlineData("partner register", """{"retcode":"1"}""", "RegisterSucceed 注册成功")]
    [InlineData("partner register", """{"a":{"res":"名字太短","retcode":2}}""", "RegisterFailed 名字太短")]
    [InlineData("partner login", """{"retcode":1,"res":""}""", "LoginSucceed lin")]
    [InlineData("partner login", "<html>", "LoginFailed ")]
    [InlineData("partner login", null, "LoginFailed 登录失败，请检查网络！")]
    [InlineData("visitor", "ok:guest7:secret7", "guest7")]
    [InlineData("visitor", "no", "ResetLogin ")]
    public void EachReplyIsOneEvent(string request, string? reply, string heard)
    {
        host.Expect("this build has no channel");
        host.ChooseServer();
        // The partner requests need an address to be sent to; the replaced web below never visits
        // it.
        BuildSettings.Current = BuildSettings.Current with { PartnerAccounts = "https://partner" };
        var file = Path.Combine(host.Desktop.DataFolder, "reply.txt");
        // With no reply the file is missing, so the request itself fails. That is how the cases
        // with null come to the message about the network.
        if (reply is not null)
            File.WriteAllText(file, reply);
        Services.Web = new OtherWeb(post: (web, _) => web.Get("file://" + file));
        var login = ModelManager.GetModel<LoginModel>();
        var events = new List<string>();
        // Observers are set before the request, or an early event would be missed. An account is
        // noted by its name, other data as it is, and null leaves nothing after the space.
        foreach (var name in (string[])["RegisterSucceed", "RegisterFailed", "LoginSucceed", "LoginFailed", "ResetLogin"])
            login.AddObserver(name, data => events.Add($"{name} {(data is AccountValue account ? account.username : data)}"));
        switch (request)
        {
            case "register":
                login.DoTestRegister("lin", "secret1");
                break;
            case "partner register":
                login.DoAppleStoreTivrenRegister("lin", "secret1");
                break;
            case "partner login":
                login.DoAppStoreTivrenLogin(new AccountValue { username = "lin", password = "secret1" });
                break;
            default:
                login.GetVisitorAccount();
                break;
        }

        host.Run(0.5f);
        // A visitor's success raises none of these events, so the name he was given is compared
        // instead: "ok:guest7:secret7" makes guest7.
        Assert.Equal(heard, events.Count > 0 ? events[0] : login.LoginAccount.username);
    }

    [Fact]
    public void AFormIsSentOnceHoweverOftenItsButtonIsPressedAndItsEndIsTold()
    {
        host.ChooseServer();
        var posts = 0;
        // The request handed out is never completed, so only the client's own time limit can end
        // it.
        Services.Web = new OtherWeb(post: (_, _) =>
        {
            posts++;
            return new WebRequest();
        });
        var login = ModelManager.GetModel<LoginModel>();
        var failures = new List<object?>();
        login.AddObserver(LoginEventType.RegisterFailed, failures.Add);
        login.DoTestRegister("lin", "secret1");
        host.Run(5);
        // Pressed after 5 seconds, while the first request is still open: no second post may
        // follow. By 11 seconds the failure must have been told, once.
        login.DoTestRegister("lin", "secret1");
        host.Run(6);
        Assert.Equal((1, "注册失败，请检查网络！"), (posts, Assert.Single(failures)));
        // The failure opens the form again, so this press does post.
        login.DoTestRegister("lin", "secret1");
        Assert.Equal(2, posts);
    }
}
