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
}
