namespace Sixfold.Engine;

/// <summary>Plays clips on this object's children, one at a time.</summary>
public sealed class Clips : Motion
{
    /// <summary>Those a template brings along; each is known by its own name.</summary>
    public List<Clip> All = [];

    /// <summary>Name of the clip that plays at every showing; "" waits for code.</summary>
    public string Play = "";
    public float Speed = 1;

    /// <summary>Moves once in so many ticks, all such clips in the same ones. What never ends costs a picture each time.</summary>
    public int Every = 1;

    readonly Dictionary<string, Clip> named = [];
    [Copied] Clip? current;
    [Copied] float time;
    float owed;

    protected internal override MotionOrder Order => MotionOrder.Clip;

    public Clip? Find(string name) => named.GetValueOrDefault(name) ?? All.Find(clip => clip.Name == name);

    public void Add(Clip clip, string name) => named[name] = clip;

    public bool IsPlaying(string name) => IsRunning && current is not null && ReferenceEquals(current, Find(name));

    /// <summary>Length in seconds; 0 for an unknown name.</summary>
    public float LengthOf(string name) => Find(name)?.Length ?? 0;

    /// <summary>From its beginning; false for an unknown name.</summary>
    public bool Start(string name)
    {
        if (Find(name) is not { } clip)
            return false;
        current = clip;
        (time, owed) = (Speed < 0 ? clip.Length : 0, 0);
        clip.Apply(Object, time);
        Run();
        return true;
    }

    /// <summary>Shows the beginning of a clip without playing it.</summary>
    public void Rewind(string name)
    {
        Find(name)?.Apply(Object, 0);
        if (IsPlaying(name))
            time = 0;
    }

    public void Stop() => Halt();

    protected internal override void OnShown()
    {
        if (Play.Length > 0 && !Start(Play))
            Log.Warning($"{Object.FullPath} has no clip \"{Play}\"");
    }

    protected override void Advance(float elapsed)
    {
        owed += elapsed;
        if (Object.Stage!.Ticks % Every != 0)
            return;
        var clip = current!;
        time += owed * Speed;
        owed = 0;
        if (clip.Repeat != Repeat.Once && clip.Length > 0)
        {
            clip.Apply(Object, Wrapped(clip));
            return;
        }

        clip.Apply(Object, Math.Clamp(time, 0, clip.Length));
        if (time < 0 || time >= clip.Length)
            Halt();
    }

    float Wrapped(Clip clip)
    {
        var rounds = time / clip.Length;
        var share = rounds - MathF.Floor(rounds);
        return clip.Length * (clip.Repeat == Repeat.PingPong && (int)MathF.Floor(rounds) % 2 != 0 ? 1 - share : share);
    }
}
