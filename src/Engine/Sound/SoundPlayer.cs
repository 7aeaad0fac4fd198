namespace Sixfold.Engine;

/// <summary>Plays one clip at a time; a new one replaces the old. Its time is the stage's, so it ends without a device, too.</summary>
public sealed class SoundPlayer : Component
{
    Voice? voice;

    /// <summary>When the clip's first sample was heard, or would have been.</summary>
    double beganAt;
    float length;

    public SoundClip? Clip { get; set; }

    /// <summary>Plays at every showing.</summary>
    public bool PlaysWhenShown { get; set; }

    [Copied] float volume = 1;

    /// <summary>1 is the clip's own; twice as loud is the most.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = Math.Clamp(value, 0, 2);
            if (voice is not null)
                voice.Volume = volume;
        }
    }

    /// <summary>Faster is higher.</summary>
    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Seconds in which a sound dies away when it is stopped or replaced; cut at once it would click.</summary>
    public float FadeOut { get; set; } = 0.01f;

    public bool IsPlaying => voice is not null && (Loop || Heard < length);

    /// <summary>Seconds into the clip, as it plays.</summary>
    public float Position => IsPlaying ? Math.Max(0, (float)(Heard % length)) : 0;

    double Heard => (Object.Stage!.RealTime - beganAt) * Math.Max(0.05f, Pitch);

    public void Play(float delay = 0)
    {
        Stop();
        if (Clip is null || Object.Stage is not { } stage)
            return;
        beganAt = stage.RealTime + delay;
        length = Clip.Length;
        voice = new Voice(Clip, volume, Pitch, Loop, delay);
        Mixer.Add(voice);
    }

    public void Stop()
    {
        voice?.End(FadeOut);
        voice = null;
    }

    /// <summary>Mixes a clip in, free of any player.</summary>
    public static void PlayOnce(SoundClip clip, float volume = 1, float pitch = 1) => Mixer.Add(new Voice(clip, volume, pitch, false, 0));

    protected internal override void OnShown()
    {
        if (PlaysWhenShown)
            Play();
    }

    protected internal override void OnDestroyed() => Stop();
}
