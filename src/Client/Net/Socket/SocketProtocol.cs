namespace Sixfold;

/// <summary>One message on its way out, or one reply or report on its way to the game.</summary>
public sealed class SocketProtocol
{
    /// <summary>What a record of the receive queue is.</summary>
    public EReplyStatus Status;

    /// <summary>The number of the request; of a report about the connection, its error.</summary>
    public int Sn;
    public int Dest;
    public int Cmd;

    /// <summary>Why the reply can't be read; 0 for all others.</summary>
    public int Error;

    /// <summary>The server's clock in milliseconds; 0 for none.</summary>
    public long Time;
    public byte[] Request = [];
    public object? Response;

    /// <summary>Bytes that it takes up while it waits.</summary>
    public int Size;

    /// <summary>The payload as it came, for replies that are no plain objects.</summary>
    public ByteBuffer? ResponseBytes;
}
