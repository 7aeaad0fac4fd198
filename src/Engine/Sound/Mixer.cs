namespace Sixfold.Engine;

/// <summary>Adds all voices up. Whoever has a sound device reads from here; without one nothing is decoded.</summary>
static class Mixer
{
    public const int Rate = 44100;

    static readonly Lock gate = new();
    static readonly List<Voice> voices = [];

    /// <summary>Music that has begun before anybody could read it.</summary>
    static Voice? early;

    /// <summary>Set while somebody reads.</summary>
    public static bool HasDevice
    {
        get;
        set
        {
            lock (gate)
            {
                field = value;
                if (!value || early is null)
                    return;
                voices.Add(early);
                early = null;
            }
        }
    }

    /// <summary>How many sounds have begun so far, loops such as music left out, and also while nobody reads.</summary>
    public static int Begun { get; private set; }

    public static void Add(Voice voice)
    {
        if (!voice.IsLoop)
            Begun++;
        lock (gate)
        {
            if (HasDevice)
                voices.Add(voice);
            else if (voice.IsLoop)
                early = voice;
        }
    }

    /// <summary>Fills the samples; called on the sound device's thread.</summary>
    public static void Read(Span<float> samples)
    {
        samples.Clear();
        lock (gate)
        {
            foreach (var voice in voices)
                Mix(voice, samples);
            voices.RemoveAll(static voice =>
            {
                if (voice.IsOver)
                    voice.Dispose();
                return voice.IsOver;
            });
        }

        foreach (ref var sample in samples)
            sample = Math.Clamp(sample, -1, 1);
    }

    static void Mix(Voice voice, Span<float> samples)
    {
        try
        {
            voice.MixInto(samples);
        }
        catch (Exception exception)
        {
            voice.IsOver = true;
            Log.Error("A sound broke off", exception);
        }
    }
}
