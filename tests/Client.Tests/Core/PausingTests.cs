using Sixfold.Workbench;

namespace Sixfold.Tests;

/// <summary>What the window and its keys do to the game.</summary>
public sealed class PausingTests : IDisposable
{
    readonly ClientHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void TheGameHearsOfPausesAlsoAfterAReturnToLogin()
    {
        // With it comes the start-up screen, to which the game returns.
        _ = host.Server;
        GameManager.GetInstance().RetrunLogin();
        host.Tick();
        host.Tick();
        var heard = new List<object?>();
        var store = ModelManager.GetModel<GlobalModel>();
        store.AddObserver(GlobalEventType.PAUSE, heard.Add);
        store.AddObserver(GlobalEventType.FOCUS, heard.Add);
        host.Stage.Paused.Invoke(true);
        host.Stage.FocusChanged.Invoke(false);
        Assert.Equal([true, false], heard);
    }

    [Fact]
    public void EscapeAsksOnceBeforeTheGameEnds()
    {
        // Not the one that a window before this has had.
        _ = new PlatformManager();
        host.Stage.Input.Press(Key.Back);
        host.Run(0.5f);
        host.Stage.Input.Press(Key.Back);
        host.Run(0.5f);
        var question = Assert.Single(host.Root.Children, static child => child.Name == "Alert(Clone)");
        Assert.False(host.Desktop.HasQuit);
        host.Tap(question.Find("ButtonGrid/Yes")!);
        Assert.True(host.Desktop.HasQuit);
    }
}
