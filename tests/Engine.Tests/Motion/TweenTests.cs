namespace Sixfold.Tests;

public class TweenTests
{
    readonly Stage stage = new();
    readonly SceneObject card = new("card");

    void Run(float seconds)
    {
        for (var i = 0; i < MathF.Round(seconds * 60); i++)
            stage.Tick(Stage.TickLength);
    }

    [Fact]
    public void BeginningAgainKeepsDelayAndRunsOnceFromThePresentValue()
    {
        var move = Move.Begin(card, 1, new Vector2(100, 0));
        (move.Delay, move.Repeat) = (1, Repeat.PingPong);
        Run(1.5f);
        Assert.InRange(card.Position.X, 45, 55);

        Move.Begin(card, 1, new Vector2(0, 0), from: new Vector2(-500, 0));
        Run(0.9f);
        Assert.InRange(card.Position.X, 45, 55);
        Run(0.2f);
        Assert.InRange(card.Position.X, -500, -400);
        Run(1.5f);
        Assert.Equal(Vector2.Zero, card.Position);
    }

    [Fact]
    public void AOneShotHandlerThatBeginsAgainEndsTwice()
    {
        var ends = 0;
        var move = Move.Begin(card, 0.1f, new Vector2(10, 0));
        move.Ended.AddOnce(() =>
        {
            ends++;
            Move.Begin(card, 0.1f, Vector2.Zero).Ended.AddOnce(() => ends++);
        });
        Run(2);
        Assert.Equal(2, ends);
        Assert.Equal(Vector2.Zero, card.Position);
    }

    [Fact]
    public void OneThatAnotherBeginsAgainKeepsItsPace()
    {
        Move.Begin(card, 0.5f, new Vector2(100, 0));
        Move.Begin(new SceneObject("other"), 0.5f, Vector2.One).Ended.AddOnce(() => Move.Begin(card, 1, Vector2.Zero));
        Run(1);
        Assert.InRange(card.Position.X, 45, 55);
    }

    [Fact]
    public void AScreenMadeLateInATickIsFirstSeenAtItsBeginning()
    {
        var widget = card.Add<Widget>();
        card.Add<Fade>().From = 0;
        card.Active = false;
        IEnumerator<Wait?> Open()
        {
            yield return null;
            card.Active = true;
        }

        widget.StartRoutine(Open());
        var seen = 1f;
        stage.Tick(Stage.TickLength, () => seen = widget.Alpha);
        Assert.Equal(0, seen);
    }

    [Fact]
    public void TheCopyOfAMovingObjectMovesOn()
    {
        Move.Begin(card, 1, new Vector2(100, 0)).Ease = Easing.In;
        Run(0.5f);
        var copy = card.Copy();
        Run(0.6f);
        Assert.Equal(new Vector2(100, 0), copy.Position);
    }

    [Theory]
    [InlineData(Repeat.Once, 1.25f, 100, 1)]
    [InlineData(Repeat.Loop, 1.25f, 25, 0)]
    [InlineData(Repeat.PingPong, 1.25f, 75, 0)]
    [InlineData(Repeat.PingPong, 2.25f, 25, 0)]
    public void Repeats(Repeat repeat, float seconds, float expected, int ends)
    {
        var ended = 0;
        var move = Move.Begin(card, 1, new Vector2(100, 0));
        move.Repeat = repeat;
        move.Ended.Add(() => ended++);
        Run(seconds + 1 / 60f);
        Assert.Equal(expected, card.Position.X, 1f);
        Assert.Equal(ends, ended);
    }

    [Fact]
    public void WhatIsShownByAMotionsEndIsDrawnAtItsOwnStartFirst()
    {
        var popup = new SceneObject("popup") { Active = false, Scale = new Vector2(1) };
        var grow = popup.Add<Grow>();
        (grow.From, grow.To) = (new Vector2(0.5f), Vector2.One);
        Move.Begin(card, 0.1f, new Vector2(10, 0)).Ended.AddOnce(() => popup.Active = true);
        var drawn = new List<float>();
        for (var i = 0; i < 12; i++)
            stage.Tick(Stage.TickLength, () => drawn.Add(popup.IsShown ? popup.Scale.X : 0));
        Assert.Equal(0.5f, drawn.Find(static scale => scale > 0), 2f);
    }

    [Fact]
    public void WithoutDurationItJumpsToItsEnd()
    {
        var ended = 0;
        Grow.Begin(card, 0, new Vector2(2)).Ended.Add(() => ended++);
        var drawn = card.Scale;
        stage.Tick(Stage.TickLength, () => drawn = Vector2.Min(drawn, card.Scale));
        Assert.Equal(new Vector2(2), drawn);
        Run(0.1f);
        Assert.Equal(1, ended);
    }

    [Fact]
    public void HiddenItStandsStillAndGoesOnAfterwards()
    {
        Turn.Begin(card, 1, 720);
        Run(0.5f);
        card.Active = false;
        Run(3);
        Assert.InRange(card.Turn, 340, 380);
        card.Active = true;
        Run(0.6f);
        Assert.Equal(720, card.Turn);
    }

    [Fact]
    public void EasingsBeginAndEndWhereTheyShould()
    {
        foreach (var easing in Enum.GetValues<Easing>())
        {
            Assert.Equal(0, easing.At(0), 4);
            Assert.Equal(1, easing.At(1), 4);
        }
    }

    [Fact]
    public void ASpringArrivesAndItsHandlerMayBeginTheNext()
    {
        var panel = card.Add<Panel>();
        Spring.Begin(card, new Vector2(0, 300), 20, () => Spring.Begin(card, new Vector2(0, 100), 20));
        Run(3);
        Assert.Equal(new Vector2(0, 100), card.Position);
        Assert.Equal(-100, panel.ClipOffset.Y, 2);
    }
}
