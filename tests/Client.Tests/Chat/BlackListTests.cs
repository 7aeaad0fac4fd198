/*
 * Puts two people on the black list, lets the first go through the chat's own screen and its
 * confirmation, and checks that the second remains.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public sealed class BlackListTests
{
    /// <summary>The way there is the scripts'.</summary>
    [Fact]
    public void TheListOpensFromTheChatAndLetsPeopleGo()
    {
        using var host = new ClientHost(new HostOptions { IsFirstStart = true });
        // The scripts set this hook while they load, and the way to the list needs them; 120
        // bounds the wait.
        host.RunUntil(static () => ModuleManager.LuaModuleOpen is not null, 120);
        host.Run(0.5f);
        host.Enter("墨白");
        var chat = ModelManager.GetModel<ChatModel>();
        chat.AddBlackUser("7", "甲");
        chat.AddBlackUser("8", "乙");
        var screen = host.OpenModule(ModuleName.Chat);
        host.Run(0.5f);
        host.Tap(screen.Find("Bottom/BlackList")!);
        host.Run(0.5f);
        host.Tap(screen.Find("Blackuser/Center/ScrollView/Layout/BlackuserItemRender(Clone)/Remove")!);
        host.Run(0.3f);
        host.Tap("Alert(Clone)/ButtonGrid/Yes");
        host.Run(0.3f);
        host.Tap(screen.Find("Blackuser/Center/Close")!);
        Assert.Equal(["乙"], chat.BlackuserList.Select(user => user.username));
        // A second model has to load the list for itself, so this shows that the removal was
        // stored.
        Assert.Equal(["乙"], new ChatModel().BlackuserList.Select(user => user.username));
    }
}
