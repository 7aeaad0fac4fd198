using System.Collections.Concurrent;

namespace Sixfold.Engine;

/// <summary>
/// Runs a scene: time, the steps of its components, and what other threads hand over.
/// Engine objects belong to the thread that ticks; <see cref="Post"/> is the only way in for others.
/// </summary>
public sealed partial class Stage
{
    /// <summary>Logic runs in ticks of this length.</summary>
    public const float TickLength = 1f / 60;

    const int startRounds = 8;

    /// <summary>Five seconds, in ticks.</summary>
    const int tidyEvery = 300;

    readonly ConcurrentQueue<Action> posted = new();

    public Stage()
    {
        Current = this;
        Top = new SceneObject("", null, this);
        Input = new InputSystem(this);
    }

    /// <summary>The stage that was made last.</summary>
    public static Stage Current { get; private set; } = null!;

    /// <summary>Above every object; not part of the scene.</summary>
    internal SceneObject Top { get; }

    public InputSystem Input { get; }

    internal RoutineList Routines { get; } = new();

    /// <summary>0 pauses everything that counts time, 1 is normal.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Seconds of all ticks so far, with the time scale.</summary>
    public double Time { get; private set; }

    /// <summary>Seconds of all ticks so far, whatever the time scale.</summary>
    public double RealTime { get; private set; }

    /// <summary>Ticks so far.</summary>
    public long Ticks { get; private set; }

    /// <summary>Length of the running tick, with the time scale.</summary>
    public float Elapsed { get; private set; }

    /// <summary>Runs at the beginning of the next tick. From any thread.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>One step of the game. The picture is drawn inside it, when one is due, so that end-of-tick work comes after it.</summary>
    public void Tick(float length, Action? draw = null)
    {
        Elapsed = length * TimeScale;
        Time += Elapsed;
        RealTime += length;
        Ticks++;

        RunPosted();
        HandOutWindowEvents();
        Input.Dispatch();
        StartWaiting();
        RunFrames(Elapsed);
        Routines.Advance(Elapsed, endOfTick: false);
        RunMotions(Elapsed);
        for (var round = 0; round < startRounds && IsAnyoneWaiting; round++)
            StartWaiting();
        ShowBegun();
        RunLate(Elapsed);
        if (draw is not null)
            Draw(draw);
        Routines.Advance(Elapsed, endOfTick: true);
        FinishDestroyed();
        LoadPendingScene();
        if (releaseUnused)
            ReleaseUnusedNow();
        if (Ticks % tidyEvery == 0)
            PictureMemory.Tidy(DrawList);
    }

    static void Draw(Action draw)
    {
        try
        {
            draw();
        }
        catch (Exception exception)
        {
            Log.Error("The picture can't be drawn", exception);
        }
    }

    void RunPosted()
    {
        for (var count = posted.Count; count > 0 && posted.TryDequeue(out var action); count--)
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                Log.Error("Posted work failed", exception);
            }
        }
    }

    internal static void Guard(Component component, Action<Component> step)
    {
        try
        {
            step(component);
        }
        catch (Exception exception)
        {
            Log.Error($"A step of {component.GetType().Name} on {component.Object.FullPath} failed", exception);
        }
    }
}
