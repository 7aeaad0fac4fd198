/*
 * Sends a running client successful answers that it never asked for and checks that it stays in
 * the city and starts no battle.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class StrayAnswerTests
{
    /// <summary>Late or sent twice: every pair of the game's modules answers, though nobody has asked.</summary>
    [Fact]
    public void AnswersThatBelongToNoRequestDoNoHarm()
    {
        using var host = new ClientHost(new HostOptions { Player = "begin" });
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(1);
        // With no models loaded nothing could react to the answers, and the test would prove
        // nothing.
        Assert.NotEmpty(ModelManager.All<Model>());
        ISocketListener socket = SocketManager.GetInstance();
        for (var module = 2; module <= 50; module++)
            for (var command = 1; command <= 60; command++)
                socket.OnReceive(new SocketProtocol { Dest = module, Cmd = command, Response = new ASObject { ["result"] = 1, ["actionResult"] = new ASObject { ["result"] = 1 } } });
        host.Run(1);
        Assert.True(host.Find("City").Active);
        Assert.False(ModelManager.GetModel<BattleModel>().IsBattle);
    }
}
