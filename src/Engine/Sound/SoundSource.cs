/*
 * Turns a sound file held in memory into float samples, channels in turn, at the file's own rate
 * and channel count. Open picks the decoder by the first four bytes, and its constructor reads
 * just enough to know format and length. After that Read moves forward through the sound until it
 * returns 0, and Rewind makes the next Read begin at the start again. StreamedSamples converts the
 * result for the mixer.
 */
using System.Buffers.Binary;
using NVorbis;

namespace Sixfold.Engine;

/// <summary>A decoder for one sound file: Ogg Vorbis or plain WAV, told by its first bytes.</summary>
abstract class SoundSource : IDisposable
{
    public abstract int Channels { get; }

    public abstract int Rate { get; }

    /// <summary>Seconds.</summary>
    public abstract float Length { get; }

    /// <summary>
    /// Counts single samples, not frames: 100 stereo frames are 200.
    /// </summary>
    public abstract int Read(Span<float> samples);

    public abstract void Rewind();

    public abstract void Dispose();

    public static SoundSource Open(byte[] file)
    {
        if (file.AsSpan().StartsWith("OggS"u8))
            return new Vorbis(file);
        if (file.AsSpan().StartsWith("RIFF"u8))
            return new Wave(file);
        throw new InvalidDataException("neither Ogg Vorbis nor WAV");
    }

    /// <summary>What there is to know stands in its first and last page, so the decoder begins only with whoever listens.</summary>
    sealed class Vorbis : SoundSource
    {
        readonly byte[] file;
        readonly long total;
        float[] buffer = [];
        VorbisReader? decoder;

        /// <summary>The decoder goes on a little beyond the last sample.</summary>
        long left;

        public Vorbis(byte[] file)
        {
            this.file = file;
            // The first Ogg page has a header of 28 bytes, then a packet of 30: a type byte,
            // "vorbis" at 29, the version, channels at 39 and rate at 40. With fewer than 58 bytes
            // these reads could leave the array.
            if (file.Length < 58 || !file.AsSpan(29).StartsWith("vorbis"u8) || Channels == 0 || Rate <= 0)
                throw new InvalidDataException("an Ogg file without Vorbis");
            // Six bytes into a page header stands its position, which in the last page is the
            // number of frames in the whole sound: 441000 at a rate of 44100 make 10 seconds.
            left = total = BinaryPrimitives.ReadInt64LittleEndian(file.AsSpan(file.AsSpan().LastIndexOf("OggS"u8) + 6));
        }

        public override int Channels => file[39];

        public override int Rate => BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(40));

        public override float Length => (float)total / Rate;

        VorbisReader Decoder => decoder ??= new(new MemoryStream(file, writable: false));

        public override int Read(Span<float> samples)
        {
            if (buffer.Length < samples.Length)
                buffer = new float[samples.Length];
            // Counted in frames, then turned back into samples: with 4096 asked in stereo and 500
            // frames left, min(2048, 500) * 2 = 1000 are read.
            var count = Decoder.ReadSamples(buffer, 0, (int)Math.Min(samples.Length / Channels, left) * Channels);
            buffer.AsSpan(0, count).CopyTo(samples);
            left -= count / Channels;
            return count;
        }

        /// <summary>Near the beginning the decoder seeks by some blocks too far, and a loop would tick: a new one begins exactly there.</summary>
        public override void Rewind()
        {
            // Goes back together with the decoder, or Read would stop too early in the next round.
            left = total;
            decoder?.Dispose();
            decoder = null;
        }

        public override void Dispose() => decoder?.Dispose();
    }

    sealed class Wave : SoundSource
    {
        readonly ReadOnlyMemory<byte> data;
        int position;

        public Wave(byte[] file)
        {
            // Chunks follow the 12 bytes of the RIFF header, each with a name and a size of four
            // bytes before its content.
            for (var at = 12; at + 8 <= file.Length;)
            {
                var size = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at + 4));
                // A size that is negative or runs past the end is cut to what the file still
                // holds, so a shortened file plays as far as it goes.
                if (size < 0 || size > file.Length - at - 8)
                    size = file.Length - at - 8;
                var chunk = file.AsSpan(at + 8, size);
                if (file.AsSpan(at, 4).SequenceEqual("fmt "u8) && size >= 16)
                    ReadFormat(chunk);
                else if (file.AsSpan(at, 4).SequenceEqual("data"u8))
                    data = file.AsMemory(at + 8, size);
                // Chunks begin at even offsets: one of 5 bytes takes 8 + 5 + 1 = 14.
                at += 8 + size + size % 2;
            }

            // Channels stays 0 unless a format chunk was read, and Length and Read divide by it.
            if (Channels == 0)
                throw new InvalidDataException("a WAV file without a format");
        }

        public override int Channels => channels;

        public override int Rate => rate;

        /// <summary>
        /// Two bytes a sample: 176400 bytes in stereo at 44100 are 1 second.
        /// </summary>
        public override float Length => data.Length / 2f / channels / rate;

        int channels;
        int rate;

        void ReadFormat(ReadOnlySpan<byte> chunk)
        {
            var (kind, bits) = (BinaryPrimitives.ReadInt16LittleEndian(chunk), BinaryPrimitives.ReadInt16LittleEndian(chunk[14..]));
            channels = BinaryPrimitives.ReadInt16LittleEndian(chunk[2..]);
            rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]);
            if (kind != 1 || bits != 16 || channels is < 1 or > 8 || rate is < 1000 or > 400000)
                throw new InvalidDataException($"a WAV file of kind {kind} with {bits} bits; only plain 16 bit ones are read");
        }

        public override int Read(Span<float> samples)
        {
            // Asks for whole frames only, so 7 samples in stereo become 6; an odd last byte of the
            // data is left out.
            var count = Math.Min(samples.Length - samples.Length % channels, (data.Length - position) / 2);
            var bytes = data.Span[position..];
            // Brings 16 bits into -1 to just below 1: 16384 becomes 0.5.
            for (var i = 0; i < count; i++)
                samples[i] = BinaryPrimitives.ReadInt16LittleEndian(bytes[(i * 2)..]) / 32768f;
            position += count * 2;
            return count;
        }

        public override void Rewind() => position = 0;

        public override void Dispose()
        {
        }
    }
}
