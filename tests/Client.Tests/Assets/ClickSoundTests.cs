/*
 * Checks which sound is heard by looking at the clip of the last SoundPlayer under "Audio", after
 * a tap on a goods cell and while a pointer turns.
 */
using Sixfold.Workbench;

namespace Sixfold.Tests;

public class ClickSoundTests
{
    [Theory]
    [InlineData("", null)]
    [InlineData("answers", "normal_button")]
    [InlineData("plays", "upup")]
    public void ATouchIsHeardWhenItDoesSomething(string cell, string? heard)
    {
        using var host = new ClientHost();
        var audio = AudioManager.GetInstance();
        var goods = UIGoodsItemRenderer.Make(host.Root);
        // Without a handler a tap stays silent. A handler that plays nothing gets the usual button
        // sound, and one that plays its own sound keeps that.
        goods.eventHandler = cell switch
        {
            "answers" => (_, _) => { },
            "plays" => (_, _) => audio.PlaySound("upup"),
            _ => null,
        };
        host.Run(0.1f);

        host.Tap(goods.Object);

        Assert.Equal(heard, host.Stage.Find("Audio")!.GetBelow<SoundPlayer>().Last().Clip?.Name);
    }

    [Fact]
    public void AWheelTicksAsItTurnsToItsPlace()
    {
        using var host = new ClientHost();
        _ = AudioManager.GetInstance();
        var heard = host.Stage.Find("Audio")!.GetBelow<SoundPlayer>().Last();
        var pointer = new SceneObject("Pointer", host.Root);
        pointer.Add<Ticking>();
        Turn.Begin(pointer, 1, -360);
        host.Run(0.5f);
        Assert.Equal("tick", heard.Clip?.Name);

        host.Run(1);
        // Cleared because it still holds the tick from before. Setting the angle directly, without
        // a running Turn, must not bring it back.
        heard.Clip = null;
        pointer.Turn = 0;
        host.Run(0.1f);
        Assert.Null(heard.Clip);
    }
}
