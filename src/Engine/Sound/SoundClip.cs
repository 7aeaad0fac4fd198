namespace Sixfold.Engine;

/// <summary>A sound from the bundles, whatever format it came in. Short ones are decoded once, long ones while they play.</summary>
public sealed class SoundClip
{
    const float longest = 8;

    readonly byte[] file;
    float[]? samples;

    SoundClip(string name, byte[] file, float length)
    {
        Name = name;
        this.file = file;
        Length = length;
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>None, and a line in the log, when nothing here can decode it.</summary>
    public static SoundClip? Read(string name, byte[] file)
    {
        try
        {
            using var source = SoundSource.Open(file);
            return new SoundClip(name, file, source.Length);
        }
        catch (Exception exception)
        {
            Log.Error($"The sound {name} can't be decoded", exception);
            return null;
        }
    }

    /// <summary>Stereo samples at the mixer's rate, from the beginning.</summary>
    internal ISampleReader Open()
    {
        if (Length > longest)
            return new StreamedSamples(file);
        return new LoadedSamples(samples ??= Decode());
    }

    float[] Decode()
    {
        using var reader = new StreamedSamples(file);
        var all = new List<float>((int)(Length * Mixer.Rate * 2) + 2);
        Span<float> block = stackalloc float[4096];
        for (var read = reader.Read(block); read > 0; read = reader.Read(block))
            all.AddRange(block[..read]);
        return [.. all];
    }
}
