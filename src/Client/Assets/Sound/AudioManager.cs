namespace Sixfold;

/// <summary>One track of music and one sound effect at a time, each with its switch.</summary>
[ForScripts]
public sealed class AudioManager
{
    /// <summary>Seconds before a former piece begins again. What follows a fight at once, such as the next one, has a piece of its own, and that one is then never heard.</summary>
    const float pause = 0.5f;

    static AudioManager? mInstance;

    readonly SoundPlayer mMusicSource;
    readonly SoundPlayer mEffectSource;
    string mMusicPlaying = "";
    string mMusicBackup = "";
    bool mIsMusic = true;
    bool mIsEffect = true;

    AudioManager()
    {
        var audio = new SceneObject("Audio") { IsPersistent = true };
        mMusicSource = audio.Add<SoundPlayer>();
        mMusicSource.Loop = true;
        mMusicSource.FadeOut = 1.2f;
        mEffectSource = audio.Add<SoundPlayer>();
        Button.SoundWanted = PlaySound;
        Button.UsualSound = "normal_button";
    }

    /// <summary>Switching on begins the present track again.</summary>
    public bool IsMusic
    {
        get => mIsMusic;
        set
        {
            mIsMusic = value;
            if (value)
                PlayMusic(mMusicPlaying, true);
            else
                StopMusic();
        }
    }

    public bool IsSound
    {
        get => mIsEffect;
        set
        {
            mIsEffect = value;
            if (!value)
                mEffectSource.Stop();
        }
    }

    /// <summary>The track to return to.</summary>
    public string Backup
    {
        set => mMusicBackup = value;
    }

    public static AudioManager GetInstance() => mInstance is { } made && made.mMusicSource != null ? made : mInstance = new AudioManager();

    public static void PlayButtonSound() => GetInstance().PlaySound("normal_button");

    public void PlaySound(string name) => PlaySound("Sound", name, 1);

    public void PlaySound(string folder, string name, float pitch) => PlaySound(Find(folder, name), pitch);

    public void PlaySound(string name, float delay) => PlaySound("Sound", name, 1, delay);

    public void PlaySound(string folder, string name, float pitch, float delay)
    {
        if (mIsEffect)
            Play(Find(folder, name), pitch, delay);
    }

    public void PlaySound(SoundClip? clip, float pitch)
    {
        if (mIsEffect)
            Play(clip, pitch, 0);
    }

    public void StopSound() => mEffectSource.Stop();

    /// <param name="name">Of the track.</param>
    /// <param name="save">Returns to this one later, unless it is missing.</param>
    public void PlayMusic(string name, bool save) => PlayMusic(name, save, 0);

    /// <summary>For the piece that comes with the program, while there are no bundles yet.</summary>
    internal void PlayMusic(SoundClip clip) => PlayMusic(clip.Name, clip, true);

    public void StopMusic() => mMusicSource.Stop();

    public void PlayMusicBack() => PlayMusic(mMusicBackup, true, pause);

    public void SetMusicVolume(float volume) => mMusicSource.Volume = mIsEffect ? volume : 1;

    void PlayMusic(string name, bool save, float delay)
    {
        if (!string.IsNullOrEmpty(name) && (name != mMusicPlaying || !mMusicSource.IsPlaying))
            PlayMusic(name, mIsMusic ? Find("Music", name) : null, save, delay);
    }

    void PlayMusic(string name, SoundClip? clip, bool save, float delay = 0)
    {
        mMusicPlaying = name;
        if (save && (clip is not null || !mIsMusic))
            mMusicBackup = name;
        if (clip is null || !mIsMusic)
            return;
        mMusicSource.Clip = clip;
        mMusicSource.Volume = 1;
        mMusicSource.Play(delay);
    }

    void Play(SoundClip? clip, float pitch, float delay)
    {
        if (clip is null)
            return;
        mEffectSource.Clip = clip;
        mEffectSource.Volume = 1;
        mEffectSource.Pitch = pitch;
        mEffectSource.Play(delay);
    }

    static SoundClip? Find(string folder, string name)
    {
        var path = AssetURI.GetAudioPath(folder, name);
        var clip = AssetManager.Instace.LoadAudioClip(path);
        if (clip is null && AssetManager.Instace.HasRecord)
            Log.Error($"There is no sound {path}");
        return clip;
    }
}
