/*
 * Runs one client's socket with two loops side by side: ReceiveAll cuts the bytes into frames and
 * hands them to the world, and SendAll empties the outbox that Send fills. Either loop's end
 * brings the other down, and Run then leaves the world and disposes the socket. Send is also where
 * the switches act, by losing, damaging or cutting frames before they are queued.
 */
using System.Net.Sockets;

namespace Sixfold.LocalServer;

/// <summary>One client: requests in, replies and pushes out in their order.</summary>
public sealed class Connection
{
    /// <summary>
    /// In bytes, 64 MiB or 67,108,864. A client with more than this waiting is closed.
    /// </summary>
    const int MostWaiting = 64 << 20;

    readonly Socket socket;
    readonly Switches switches;
    readonly TimeProvider clock;
    readonly Session session;
    readonly Outbox outbox;
    /// <summary>
    /// Once set it stays set, and Send queues no further frame.
    /// </summary>
    bool isCut;

    internal Connection(Socket socket, World world, Switches switches, bool isClosed)
    {
        this.socket = socket;
        this.switches = switches;
        clock = world.Clock;
        session = new Session(world, this, isClosed);
        outbox = new Outbox(world.Options.Clock, SendFrame);
    }

    /// <summary>Something came that was not read yet, be it the end.</summary>
    internal bool HasNews
    {
        get
        {
            try
            {
                // Waits for nothing. Poll is also true when the other side has closed, which is
                // why the end counts as news.
                return socket.Poll(0, SelectMode.SelectRead);
            }
            catch (ObjectDisposedException)
            {
                return false;
            }
        }
    }

    internal async Task Run()
    {
        session.World.Enter(session);
        var sending = Task.Run(SendAll);
        try
        {
            await ReceiveAll();
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // The client is gone, or was cut off; the next connection is a new one.
        }
        catch (Exception exception)
        {
            Log.Warning($"A client sent something unreadable and was cut off: {exception.Message}");
            // Closing makes a send still under way fail, so that SendAll can end.
            Close();
        }
        finally
        {
            session.World.Leave(session);
            // Completes the queue. Otherwise SendAll would go on waiting for frames and the await
            // below would not return. The socket is disposed last, when neither loop uses it.
            outbox.Drop();
            await sending;
            socket.Dispose();
        }
    }

    async Task ReceiveAll()
    {
        var frames = new FrameReader(SocketClient.RequestHeader, isStrict: true);
        var buffer = new byte[8192];
        // A length of 0 means that the client has closed its side. One read may hold part of a
        // frame or several, so the reader lives outside the loop and keeps what is unfinished.
        while (await socket.ReceiveAsync(buffer) is var length and > 0)
            if (!frames.Add(buffer.AsSpan(0, length), frame => session.World.Handle(session, Frame.Read(frame))))
                throw new InvalidDataException("no frame has such a length");
    }

    async Task SendAll()
    {
        try
        {
            await outbox.SendAll();
            // Reached when the outbox was finished or dropped. Shutting down both ways also ends
            // the receive that ReceiveAll waits in.
            socket.Shutdown(SocketShutdown.Both);
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            Close();
        }
        finally
        {
            outbox.Drop();
        }
    }

    /// <summary>
    /// SendAsync may take fewer bytes than offered: if 60 of 100 go, the loop offers the last 40.
    /// </summary>
    async Task SendFrame(byte[] frame)
    {
        for (ReadOnlyMemory<byte> rest = frame; rest.Length > 0;)
            rest = rest[await socket.SendAsync(rest)..];
    }

    /// <summary>
    /// Number 0 marks a push; other numbers belong to replies. Only replies can be lost or damaged,
    /// while a delay or a cut strikes both.
    /// </summary>
    internal void Send(int number, int module, int command, Payload payload)
    {
        if (isCut)
        {
            if (number != 0)
                outbox.Lose();
            return;
        }

        if (number != 0 && switches.Lost.Contains((module, command)))
        {
            outbox.Lose();
            return;
        }

        var frame = Frame.Write(number, module, command, clock.GetUtcNow().ToUnixTimeMilliseconds(), payload);
        // Remove makes the damage happen once for each entry. The byte overwritten is the first of
        // the payload, so both headers stay readable.
        if (number != 0 && switches.Damaged.Remove((module, command)))
            frame[SocketClient.HEAD_LENGTH + SocketClient.ReplyHeader] = 0xff;
        if (switches.CutNext)
        {
            switches.CutNext = false;
            isCut = true;
            // A frame of 101 bytes keeps its first 50. isCut then lets this half leave and ends
            // the connection below.
            frame = frame[..(frame.Length / 2)];
        }

        outbox.Add(frame, switches.Delay);
        if (outbox.Waiting > MostWaiting)
        {
            Log.Warning("A client did not take what it was sent and was cut off");
            isCut = true;
            Close();
            return;
        }

        if (isCut)
            EndAfterSending();
    }

    internal void EndAfterSending() => outbox.Finish();

    /// <summary>At once, as a lost network does it.</summary>
    internal void Close() => socket.Close(0);
}
