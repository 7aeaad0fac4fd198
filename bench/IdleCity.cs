namespace Sixfold.Bench;

/// <summary>Bytes that the city allocates in a tick while nobody touches it, people and lamps included but neither the news nor the button that counts down, since every new text takes some. Should be 0.</summary>
sealed class IdleCity : IBenchLine
{
    const int ticks = 600;

    public string Name => "bytes allocated by an idle tick of the city";

    public double Measure()
    {
        using var host = CityTick.OpenCity();
        host.Root.GetBelow<BroadcastController>().ForEach(static news => news.Object.Destroy());
        host.Root.GetBelow<HeroShowBtnController>().ForEach(static button => button.Object.Destroy());
        using var canvas = new SkiaSharp.SKNoDrawCanvas(Screen.Width, Screen.Height);
        void Draw() => host.Stage.Draw(canvas);
        Action draw = Draw;
        host.Stage.Tick(Stage.TickLength, draw);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < ticks; i++)
            host.Stage.Tick(Stage.TickLength, draw);
        return (double)(GC.GetAllocatedBytesForCurrentThread() - before) / ticks;
    }
}
