namespace Sixfold.Engine;

/// <summary>
/// A jointed figure: its parts become sprites below this object, moved by the curves of its motions.
/// Track 0 loops its motion; a motion on track 1 plays over it, once or until another one waits, and further ones queue behind.
/// </summary>
[ForScripts]
public sealed class Skeleton : Motion
{
    readonly Track[] tracks = [new(0), new(1)];
    readonly Queue<(string Motion, bool IsLoop)> queue = new();
    [Copied] SkeletonData? data;
    [Copied] string skin = "";
    SceneObject? parts;

    /// <summary>A running track, as the events tell it.</summary>
    [ForScripts]
    public sealed class Track(int number)
    {
        public int Number { get; } = number;

        public string Motion { get; internal set; } = "";

        internal SkeletonData.Motion? Playing;
        internal float Time;
        internal bool IsLoop;
    }

    public event Action<Track>? Started;

    /// <summary>A loop, or a motion played once, has reached its end.</summary>
    public event Action<Track>? Completed;

    /// <summary>A motion was replaced or cleared.</summary>
    public event Action<Track>? Ended;

    /// <summary>A named moment of a motion.</summary>
    public event Action<Track, string>? Custom;

    public SkeletonData? Data
    {
        get => data;
        set
        {
            data = value;
            Build();
        }
    }

    public string Skin
    {
        get => skin;
        set
        {
            skin = value;
            Dress();
        }
    }

    public Colour Tint
    {
        set
        {
            foreach (var sprite in parts.Live()?.GetBelow<Sprite>() ?? [])
                sprite.Tint = value;
        }
    }

    protected internal override MotionOrder Order => MotionOrder.Skeleton;

    protected internal override void OnStart()
    {
        parts ??= Object.Find("Parts");
        if (parts == null)
            Build();
    }

    /// <summary>Loops a motion on track 0, or plays it on track 1; false for an unknown name.</summary>
    public bool Play(string motion, int track = 0, bool isLoop = false)
    {
        if (track > 0 && tracks[1].Playing is not null)
        {
            queue.Enqueue((motion, isLoop));
            return data?.Find(motion) is not null;
        }

        return Begin(tracks[Math.Clamp(track, 0, 1)], motion, isLoop || track <= 0);
    }

    public void Clear(int track)
    {
        queue.Clear();
        End(tracks[track]);
    }

    bool Begin(Track track, string name, bool isLoop)
    {
        if (data?.Find(name) is not { } motion)
            return false;
        End(track);
        (track.Playing, track.Motion, track.Time, track.IsLoop) = (motion, name, 0, isLoop);
        Started?.Invoke(track);
        Run();
        return true;
    }

    void End(Track track)
    {
        if (track.Playing is null)
            return;
        track.Playing = null;
        Ended?.Invoke(track);
    }

    protected override void Advance(float elapsed)
    {
        foreach (var track in tracks)
            if (track.Playing is { } motion)
                Advance(track, motion, elapsed);
        if (tracks[0].Playing is null && tracks[1].Playing is null)
            Halt();
    }

    void Advance(Track track, SkeletonData.Motion motion, float elapsed)
    {
        var before = track.Time;
        track.Time += elapsed;
        RaiseEvents(track, motion, before);
        if (parts.Live() is { } root)
            motion.Clip.Apply(root, MathF.Min(track.Time, motion.Clip.Length));
        if (track.Time < motion.Clip.Length)
            return;
        track.Time = motion.Clip.Length > 0 ? track.Time % motion.Clip.Length : 0;
        Completed?.Invoke(track);
        if (!ReferenceEquals(track.Playing, motion))
            return;
        if (track.IsLoop && (track.Number == 0 || queue.Count == 0))
        {
            // What lies before the place where the next round has got to.
            RaiseEvents(track, motion, 0);
            return;
        }

        End(track);
        while (queue.TryDequeue(out var next) && !Begin(track, next.Motion, next.IsLoop))
        {
        }
    }

    void RaiseEvents(Track track, SkeletonData.Motion motion, float before)
    {
        foreach (var (time, name) in motion.Events)
            if (time >= before && time < track.Time)
                Custom?.Invoke(track, name);
    }

    void Build()
    {
        parts.Live()?.Destroy();
        parts = null;
        if (data is null || Object?.Stage is null)
            return;
        parts = new SceneObject("Parts", Object);
        foreach (var part in data.Parts)
        {
            var place = new SceneObject(part.Name, parts.Find(part.Parent) ?? parts) { Position = part.Position, Turn = part.Turn };
            place.Add<Sprite>().Depth = part.Depth;
        }

        Dress();
    }

    void Dress()
    {
        if (data is null || parts.Live() is not { } root)
            return;
        foreach (var part in data.Parts)
            if (root.Find<Sprite>(part.Path) is { } sprite)
            {
                sprite.Atlas = data.Atlas;
                sprite.Picture = data.PictureOf(part, skin);
                sprite.UseNaturalSize();
            }
    }
}
