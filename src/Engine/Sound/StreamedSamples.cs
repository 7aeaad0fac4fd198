namespace Sixfold.Engine;

/// <summary>Decodes while it is read, and brings the file's rate and channels to the mixer's: stereo, left and right in turn. A higher pitch reads faster.</summary>
sealed class StreamedSamples : IDisposable
{
    readonly SoundSource source;
    readonly float[] block;
    readonly double step;
    int count;
    double position;
    (float Left, float Right) last;

    public StreamedSamples(byte[] file, float pitch)
    {
        source = SoundSource.Open(file);
        block = new float[2048 * source.Channels];
        step = (double)source.Rate / Mixer.Rate * pitch;
    }

    /// <summary>How many were written; fewer than asked only at the end.</summary>
    public int Read(Span<float> samples)
    {
        var written = 0;
        while (written + 1 < samples.Length)
        {
            var frame = (int)position;
            if (frame >= count && !Refill())
                break;
            frame = (int)position;
            var (next, share) = (Frame(frame), (float)(position - frame));
            var before = frame == 0 ? last : Frame(frame - 1);
            samples[written++] = float.Lerp(before.Left, next.Left, share);
            samples[written++] = float.Lerp(before.Right, next.Right, share);
            position += step;
        }

        return written;
    }

    /// <summary>The last sample before it stays the one that the first sample after it follows: a loop has no gap.</summary>
    public void Rewind()
    {
        source.Rewind();
        (count, position) = (0, 0);
    }

    public void Dispose() => source.Dispose();

    bool Refill()
    {
        while (position >= count)
        {
            if (count > 0)
                last = Frame(count - 1);
            position -= count;
            count = source.Read(block) / source.Channels;
            if (count == 0)
                return false;
        }

        return true;
    }

    (float Left, float Right) Frame(int index) =>
        (block[index * source.Channels], block[index * source.Channels + (source.Channels > 1 ? 1 : 0)]);
}
