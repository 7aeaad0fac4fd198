namespace Sixfold;

/// <summary>Cuts the received bytes of one connection into frames, wherever the network split or joined them.</summary>
/// <param name="isStrict">What doesn't begin with a frame is no client: a web page may have sent it.</param>
public sealed class FrameReader(int headerLength, bool isStrict = false)
{
    readonly CSByteBuffer mRecvBuffer = new(SocketClient.MAX_RECV_BUFFER_SIZE);

    /// <summary>Hands out every frame that these bytes complete, without magic and length. False ends the connection: its frames cannot be read.</summary>
    public bool Add(ReadOnlySpan<byte> chunk, Action<byte[]> found)
    {
        while (chunk.Length > 0)
        {
            if (mRecvBuffer.BytesRemaining < chunk.Length)
                mRecvBuffer.Compact();
            // The longest frame fills the buffer; what follows it waits until it is out.
            var count = Math.Min(mRecvBuffer.BytesRemaining, chunk.Length);
            mRecvBuffer.Write(chunk[..count]);
            chunk = chunk[count..];
            if (!Scan(found))
                return false;
        }

        return true;
    }

    bool Scan(Action<byte[]> found)
    {
        while (mRecvBuffer.BytesAvailable >= SocketClient.HEAD_LENGTH)
        {
            // Garbage is skipped four bytes at a time until a frame begins.
            if (mRecvBuffer.Read<int>() != SocketClient.PACKAGE_HEAD)
            {
                if (isStrict)
                    return false;
                continue;
            }

            var length = mRecvBuffer.Read<int>();
            if (length < headerLength || length > SocketClient.MAX_RECV_BUFFER_SIZE - SocketClient.HEAD_LENGTH)
                return false;
            if (mRecvBuffer.BytesAvailable < length)
            {
                mRecvBuffer.Position -= SocketClient.HEAD_LENGTH;
                break;
            }

            found(mRecvBuffer.Read(length));
        }

        return true;
    }
}
