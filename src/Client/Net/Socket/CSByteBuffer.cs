/*
 * Keeps one array with a read position and a write end, where position <= end <= capacity must
 * hold. Writing doesn't make room and reading doesn't ask whether enough has come, so callers look
 * at BytesAvailable or BytesRemaining first, or call Compact or Reserve.
 */
namespace Sixfold;

/// <summary>Bytes of a connection: written at the end, read from the position. Numbers are big-endian.</summary>
public sealed class CSByteBuffer(int size)
{
    byte[] mData = new byte[size];
    int mPosition;
    int mLen;

    public int Length => mLen;

    public int BytesAvailable => mLen - mPosition;

    public int BytesRemaining => mData.Length - mLen;

    public int Position
    {
        get => mPosition;
        set => mPosition = value;
    }

    /// <summary>
    /// A view of the array, not a copy: later writes after Clear show through it.
    /// </summary>
    public ReadOnlyMemory<byte> Written => mData.AsMemory(0, mLen);

    public void Clear() => mPosition = mLen = 0;

    /// <summary>Makes room by dropping what was read.</summary>
    public void Compact()
    {
        if (mPosition == 0)
            return;
        mData.AsSpan(mPosition, BytesAvailable).CopyTo(mData);
        // Must come before the position is reset, as BytesAvailable depends on it: end 10 and
        // position 4 leave 6.
        mLen = BytesAvailable;
        mPosition = 0;
    }

    /// <summary>Grows when the bytes would not fit.</summary>
    public void Reserve(int count)
    {
        if (BytesRemaining < count)
            Array.Resize(ref mData, mLen + count);
    }

    public void Write(ReadOnlySpan<byte> bytes)
    {
        bytes.CopyTo(mData.AsSpan(mLen));
        mLen += bytes.Length;
    }

    public void Write<T>(T value) where T : IBinaryInteger<T> => mLen += value.WriteBigEndian(mData, mLen);

    public T Read<T>() where T : IBinaryInteger<T>
    {
        var length = T.Zero.GetByteCount();
        mPosition += length;
        return T.ReadBigEndian(mData.AsSpan(mPosition - length, length), isUnsigned: false);
    }

    public byte[] Read(int length)
    {
        mPosition += length;
        return mData[(mPosition - length)..mPosition];
    }
}
