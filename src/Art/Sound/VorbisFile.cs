/*
 * Encodes a recording as Ogg Vorbis in memory. Write puts three header packets first, then feeds
 * the samples block by block; Drain moves finished packets into the Ogg stream, and Flush moves
 * finished pages into the file.
 */
using OggVorbisEncoder;

namespace Sixfold.Art.Sound;

static class VorbisFile
{
    const int block = 4096;

    /// <summary>The encoder uses up so many samples to find its feet; they never come out again.</summary>
    const int lead = 1024;

    public static byte[] Write(Recording recording, float quality, bool loops)
    {
        var info = VorbisInfo.InitVariableBitRate(2, Recording.Rate, quality);
        var stream = new OggStream(1);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        using var file = new MemoryStream();
        // Forced out, so that the audio begins on a fresh page, as Ogg Vorbis demands.
        Flush(stream, file, true);

        var state = ProcessingState.Create(info);
        float[][] samples = [Lead(recording.Left, loops), Lead(recording.Right, loops)];
        for (var start = 0; start < samples[0].Length; start += block)
        {
            state.WriteData(samples, Math.Min(block, samples[0].Length - start), start);
            Drain(state, stream, file);
        }
        // Must come before the last Drain, which collects what the encoder still holds back.
        state.WriteEndOfStream();
        Drain(state, stream, file);
        Flush(stream, file, true);
        return file.ToArray();
    }

    /// <summary>
    /// A loop is led in by its own last samples, so that the encoder settles on what is heard just
    /// before the start; it must therefore hold at least 1024. Other sounds get silence.
    /// </summary>
    static float[] Lead(float[] sound, bool loops) => [.. loops ? sound[^lead..] : new float[lead], .. sound];

    static void Drain(ProcessingState state, OggStream stream, MemoryStream file)
    {
        while (!stream.Finished && state.PacketOut(out var packet))
        {
            stream.PacketIn(packet);
            Flush(stream, file, false);
        }
    }

    static void Flush(OggStream stream, MemoryStream file, bool force)
    {
        while (stream.PageOut(out var page, force))
        {
            file.Write(page.Header);
            file.Write(page.Body);
        }
    }
}
