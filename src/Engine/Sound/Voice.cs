namespace Sixfold.Engine;

/// <summary>One sound under way in the mixer.</summary>
sealed class Voice(SoundClip clip, float volume, float pitch, bool loop, float delay) : IDisposable
{
    int wait = (int)(Math.Max(0, delay) * Mixer.Rate);
    StreamedSamples? reader;
    float[] block = [];
    int count;
    int position;
    float strength = 1;
    volatile float fading;

    /// <summary>Set from any thread.</summary>
    public float Volume { get; set; } = volume;

    public bool IsOver { get; set; }

    public bool IsLoop => loop;

    /// <summary>Dies away within the seconds, or is never heard if it has not begun. Called from any thread.</summary>
    public void End(float seconds) => fading = 1 / (Math.Max(0.001f, seconds) * Mixer.Rate);

    /// <summary>Adds its samples; it is over when its clip is.</summary>
    public void MixInto(Span<float> output)
    {
        IsOver |= fading > 0 && reader is null;
        var start = Math.Min(wait, output.Length / 2);
        wait -= start;
        for (var i = start * 2; i < output.Length && !IsOver; i += 2)
        {
            if (position >= count && !Refill())
            {
                IsOver = true;
                return;
            }

            output[i] += block[position++] * Volume * strength;
            output[i + 1] += block[position++] * Volume * strength;
            strength -= fading;
            IsOver |= strength <= 0;
        }
    }

    public void Dispose() => reader?.Dispose();

    bool Refill()
    {
        reader ??= clip.Open(Math.Clamp(pitch, 0.05f, 8));
        if (block.Length == 0)
            block = new float[4096];
        (position, count) = (0, reader.Read(block));
        if (count == 0 && loop)
        {
            reader.Rewind();
            count = reader.Read(block);
        }

        return count > 0;
    }
}
