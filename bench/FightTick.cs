using System.Diagnostics;
using SkiaSharp;
using Sixfold.Workbench;

namespace Sixfold.Bench;

/// <summary>Ticks of a fight of two full line-ups with their pictures, against a bare replay of the same calls on the same surface.</summary>
sealed class FightTick : IBenchLine
{
    public string Name => "tick of a fight";

    public double Measure() => Fight.Play() is var (own, bare, _) ? own / bare : 0;
}

/// <summary>Pictures that a fight could show in a second on a machine without a GPU, each drawn as a whole. Should be 30 or more.</summary>
sealed class FightPictures : IBenchLine
{
    public string Name => "pictures a second of a fight without a GPU";

    public double Measure() => Fight.Play() is var (own, _, ticks) ? ticks / own.TotalSeconds : 0;
}

static class Fight
{
    const int ticks = 1200;
    const string opponent = "900034";

    /// <summary>Both ways take turns tick by tick, so that what else runs on the machine counts for both.</summary>
    public static (TimeSpan Own, TimeSpan Bare, int Ticks) Play()
    {
        using var host = new ClientHost(new HostOptions { IsTolerant = true });
        host.Enter();
        ModelManager.GetModel<BattleModel>().StartFriendBattle(opponent);
        host.RunUntil(() => host.Root.Find("Battle") is not null);
        host.Run(2);
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        var (own, bare) = (TimeSpan.Zero, TimeSpan.Zero);
        for (var i = 0; i < ticks; i++)
        {
            host.Clock.Advance(TimeSpan.FromSeconds(Stage.TickLength));
            own += Time(() => host.Stage.Tick(Stage.TickLength, () => host.Stage.Draw(surface.Canvas)));
            using var recorder = new SKPictureRecorder();
            host.Stage.Draw(recorder.BeginRecording(new SKRect(0, 0, Screen.Width, Screen.Height)));
            using var calls = recorder.EndRecording();
            bare += Time(() => calls.Playback(surface.Canvas));
        }

        return (own, bare, ticks);
    }

    static TimeSpan Time(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start);
    }
}
