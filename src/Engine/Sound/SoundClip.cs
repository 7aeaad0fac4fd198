namespace Sixfold.Engine;

/// <summary>A sound from the bundles, whatever format it came in. It is decoded while it plays, so beginning it holds nobody up.</summary>
public sealed class SoundClip
{
    readonly byte[] file;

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
            Assets.ReportDamage($"The sound {name} can't be decoded: {exception.Message}");
            return null;
        }
    }

    /// <param name="pitch">Faster is higher.</param>
    internal StreamedSamples Open(float pitch) => new(file, pitch);
}
