using SkiaSharp;
using Sixfold.Workbench;

namespace Sixfold.Bench;

/// <summary>A tick of the living city with its drawing, against a bare replay of the same calls to the canvas.</summary>
sealed class CityTick : IBenchLine
{
    const int ticks = 300;

    public string Name => "tick of the city";

    public double Measure()
    {
        using var host = OpenCity();
        using var canvas = new SKNoDrawCanvas(Screen.Width, Screen.Height);
        using var recorder = new SKPictureRecorder();
        host.Stage.Draw(recorder.BeginRecording(new SKRect(0, 0, Screen.Width, Screen.Height)));
        using var calls = recorder.EndRecording();

        void Own()
        {
            for (var i = 0; i < ticks; i++)
                host.Stage.Tick(Stage.TickLength, () => host.Stage.Draw(canvas));
        }

        void Bare()
        {
            for (var i = 0; i < ticks; i++)
                calls.Playback(canvas);
        }

        Own();
        Bare();
        return Timing.Ratio(Own, Bare);
    }

    /// <summary>When nothing is asked any more, and the first reward no longer counts down.</summary>
    public static ClientHost OpenCity()
    {
        var host = new ClientHost(new HostOptions { Player = "top", IsTolerant = true });
        host.Enter();
        ModuleManager.Show(ModuleName.City);
        host.Run(70);
        return host;
    }
}
