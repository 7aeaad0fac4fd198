/*
 * Follows received bytes until they are replies: FrameReader cuts the stream into frames,
 * ReplyDecoder turns a frame into a SocketProtocol, and the tests examine the records that come
 * out. Feed joins the two and collects the results in records. Recorded supplies six good frames
 * with different payload types, which the tests join, cut, mix with bad ones or damage. xUnit
 * makes a new instance for each test, so decoder and records start fresh.
 */
using Sixfold.LocalServer;

namespace Sixfold.Tests;

/// <summary>Bytes from the network, as they should be and as they should not.</summary>
public class RepliesTests
{
    /// <summary>
    /// The num of 4e9 lies above the largest int, 2,147,483,647, so forcing it into an int on the
    /// way would show.
    /// </summary>
    static readonly ASObject heroes = new()
    {
        ["actionResult"] = new ASObject { ["result"] = 1, ["msg"] = "好" },
        ["herolist"] = Enumerable.Range(1, 20).Select(number => new ASObject { ["htid"] = number, ["hero_name"] = "墨客", ["num"] = 4e9, ["isNew"] = false }).ToArray(),
    };

    readonly ReplyDecoder decoder = new();
    readonly List<SocketProtocol> records = [];

    /// <summary>
    /// Sn runs from 1 to 6 in sending order, by which the tests recognise lost, doubled or swapped
    /// frames.
    /// </summary>
    static byte[][] Recorded() =>
    [
        Frame.Write(1, 2, 1, 1_700_000_000_123, Payload.Object(heroes)),
        Frame.Write(2, 2, 1, 1, PayloadType.PackedObject, GZip.Compress(AMFCoder.Encode(heroes))),
        Frame.Write(3, 1, 2, 0, PayloadType.Bytes, [1, 2, 3]),
        Frame.Write(4, 9, 1, 0, (PayloadType)77, ProtobufCoder.Encode(new ResourceValue { bid = 9, num = 5 })!),
        Frame.Write(5, 42, 2, 0, PayloadType.MoreBytes, ProtobufCoder.Encode(new ResourceValue { bid = 9, num = 5 })!),
        Frame.Write(6, 2, 24, 0, PayloadType.PackedMessage, GZip.Compress([7, 7])),
    ];

    /// <summary>
    /// Keys join module and command. Frames 4 and 5 are therefore read as ResourceValue, while 3
    /// and 6 have no type and must keep their bare bytes.
    /// </summary>
    public RepliesTests() => decoder.Types["9-1"] = decoder.Types["42-2"] = typeof(ResourceValue);

    /// <summary>
    /// False means that the reader gives up the stream; a single bad reply still yields true and a
    /// record with an error.
    /// </summary>
    bool Feed(FrameReader frames, ReadOnlySpan<byte> bytes) => frames.Add(bytes, frame => records.Add(decoder.Decode(frame)));

    [Fact]
    public void EveryKindOfPayloadReachesTheGameAsItShould()
    {
        Assert.True(Feed(new FrameReader(SocketClient.ReplyHeader), Recorded().SelectMany(frame => frame).ToArray()));
        Assert.All(records, record => Assert.Equal(EReplyStatus.Received, record.Status));
        Assert.Equivalent(heroes, records[0].Response);
        Assert.Equal((1, 2, 1, 1_700_000_000_123), (records[0].Sn, records[0].Dest, records[0].Cmd, records[0].Time));
        Assert.Equivalent(heroes, records[1].Response);
        Assert.Equal([1, 2, 3], records[2].ResponseBytes!.ReadBytes());
        Assert.Null(records[2].Response);
        // The range covers indexes 3 and 4 only.
        Assert.All(records[3..5], record => Assert.Equal(5, ((ResourceValue)((ASObject)record.Response!)["data"]!).num));
        Assert.NotNull(records[4].ResponseBytes);
        Assert.Null(records[5].Response);
        Assert.Equal([7, 7], records[5].ResponseBytes!.ReadBytes());
    }

    [Fact]
    public void FramesMayBeCutAtEveryByte()
    {
        var bytes = Recorded().SelectMany(frame => frame).ToArray();
        // At 0 and at the full length one of the two pieces is empty, which must do no harm
        // either.
        for (var cut = 0; cut <= bytes.Length; cut++)
        {
            records.Clear();
            var frames = new FrameReader(SocketClient.ReplyHeader);
            Assert.True(Feed(frames, bytes.AsSpan(0, cut)) && Feed(frames, bytes.AsSpan(cut)));
            Assert.Equal([1, 2, 3, 4, 5, 6], records.Select(record => record.Sn));
        }
    }

    [Fact]
    public void TheLongestFrameFitsWhateverFollowsIt()
    {
        var longest = Frame.Write(7, 1, 2, 0, PayloadType.Bytes, new byte[SocketClient.MAX_RECV_BUFFER_SIZE - SocketClient.HEAD_LENGTH - SocketClient.ReplyHeader]);
        var frames = new FrameReader(SocketClient.ReplyHeader);
        // Pieces of 5120 bytes ignore the frame borders, so one piece can hold the end of a frame
        // and the start of the next.
        foreach (var chunk in ((byte[][])[Recorded()[2], longest, longest, Recorded()[2]]).SelectMany(frame => frame).Chunk(5120))
            Assert.True(Feed(frames, chunk));
        Assert.Equal([3, 7, 7, 3], records.Select(record => record.Sn));
    }

    /// <summary>
    /// The last three begin with the marker of a frame, so the length behind it is examined: 0x17
    /// is 23, 0x64001 is 409,601. Such a length ends the reading, and the good frame behind it is
    /// not delivered.
    /// </summary>
    [Theory]
    [InlineData("00 01 02 03", 1, 1)] // garbage is skipped four bytes at a time
    [InlineData("00 01 02 03 04 05 06 07 08 09 0A 0B", 1, 1)]
    [InlineData("88 30 1C 24 FF FF FF FF", 0, 0)] // a negative length
    [InlineData("88 30 1C 24 00 00 00 17", 0, 0)] // shorter than its header
    [InlineData("88 30 1C 24 00 06 40 01", 0, 0)] // longer than the buffer
    public void WhatStandsBeforeAFrameDecides(string before, int readable, int count)
    {
        var bytes = Convert.FromHexString(before.Replace(" ", "")).Concat(Recorded()[0]).ToArray();
        Assert.Equal(readable == 1, Feed(new FrameReader(SocketClient.ReplyHeader), bytes));
        Assert.Equal(count, records.Count);
    }

    [Fact]
    public void UnreadableFramesCostOnlyThemselves()
    {
        // In order: a payload type and a command without a known type, an object that cannot be
        // read, and one that unpacks to a byte more than allowed. The good frame at the end proves
        // that reading goes on.
        byte[][] frames =
        [
            Frame.Write(1, 9, 2, 0, (PayloadType)77, [8, 1]),
            Frame.Write(1, 9, 1, 0, PayloadType.Object, [8, 1]),
            Frame.Write(1, 9, 1, 0, PayloadType.PackedObject, GZip.Compress(new byte[GZip.MaxUnpacked + 1])),
            Recorded()[0],
        ];
        Assert.True(Feed(new FrameReader(SocketClient.ReplyHeader), frames.SelectMany(frame => frame).ToArray()));
        Assert.Equal([-3, -2, -2, 0], records.Select(record => record.Error));
    }

    [Fact]
    public void NoDamageBringsTheClientDown()
    {
        var random = new Random(6);
        var recorded = Recorded();
        var before = Environment.CpuUsage.TotalTime;
        // Each damaged reply is logged.
        Console.SetOut(TextWriter.Null);
        for (var i = 0; i < 100_000; i++)
        {
            // The range makes a copy, so damage does not pile up in recorded. The head is cut off
            // because Decode takes a frame without it.
            var frame = recorded[random.Next(recorded.Length)][SocketClient.HEAD_LENGTH..];
            for (var damage = random.Next(1, 6); damage > 0; damage--)
                frame[random.Next(frame.Length)] = (byte)random.Next(256);
            var record = decoder.Decode(frame);
            // Filling a record is tried in every twentieth round at most, and only if an object
            // could still be read.
            if (record.Response is ASObject reply && i % 20 == 0)
                ObjectHelper.Get<AwakeBagVO>(reply);
        }

        // Processor time is measured instead of elapsed time, so a busy machine does not fail the
        // test.
        Assert.InRange(Environment.CpuUsage.TotalTime - before, TimeSpan.Zero, TimeSpan.FromSeconds(30));
    }
}
