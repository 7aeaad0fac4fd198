namespace Sixfold.Engine;

/// <summary>Plays one clip at a time; a new one replaces the old. Silent without a device.</summary>
public sealed class SoundPlayer : Component
{
    public SoundClip? Clip { get; set; }

    /// <summary>0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Faster is higher.</summary>
    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    public bool IsPlaying => false;

    public void Play(float delay = 0)
    {
    }

    public void Stop()
    {
    }

    /// <summary>Mixes a clip in, free of any player.</summary>
    public static void PlayOnce(SoundClip clip, float volume = 1, float pitch = 1)
    {
    }
}

/// <summary>A sound from the bundles.</summary>
public sealed class SoundClip
{
    public string Name { get; init; } = "";

    /// <summary>Seconds.</summary>
    public float Length { get; init; }
}
