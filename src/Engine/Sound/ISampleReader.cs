namespace Sixfold.Engine;

/// <summary>Stereo samples at the mixer's rate, left and right in turn.</summary>
interface ISampleReader : IDisposable
{
    /// <summary>How many were written; fewer than asked only at the end.</summary>
    int Read(Span<float> samples);

    void Rewind();
}

sealed class LoadedSamples(float[] all) : ISampleReader
{
    int position;

    public int Read(Span<float> samples)
    {
        var count = Math.Min(samples.Length, all.Length - position);
        all.AsSpan(position, count).CopyTo(samples);
        position += count;
        return count;
    }

    public void Rewind() => position = 0;

    public void Dispose()
    {
    }
}
