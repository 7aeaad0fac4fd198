using System.Text;

namespace Sixfold;

/// <summary>A reply's payload as scripts get it. Made without bytes it can be written. Numbers are little-endian.</summary>
[ForScripts]
public sealed class ByteBuffer
{
    readonly MemoryStream mStream;
    readonly BinaryReader mReader;
    readonly BinaryWriter mWriter;

    public ByteBuffer(byte[]? bytes = null)
    {
        mStream = bytes is null ? new MemoryStream() : new MemoryStream(bytes);
        mReader = new BinaryReader(mStream, Encoding.UTF8);
        mWriter = new BinaryWriter(mStream, Encoding.UTF8);
    }

    public int length => (int)mStream.Length;

    /// <summary>Where the next value is read or written.</summary>
    public int position
    {
        get => (int)mStream.Position;
        set => mStream.Position = value;
    }

    public byte ReadByte() => mReader.ReadByte();

    public short ReadShort() => mReader.ReadInt16();

    public int ReadInt() => mReader.ReadInt32();

    public long ReadLong() => mReader.ReadInt64();

    public float ReadFloat() => mReader.ReadSingle();

    public double ReadDouble() => mReader.ReadDouble();

    /// <summary>Its length comes before it, as one that was written here.</summary>
    public string ReadString() => mReader.ReadString();

    /// <summary>All from the present place on.</summary>
    public byte[] ReadBytes() => mReader.ReadBytes(length);

    public void WriteByte(byte value) => mWriter.Write(value);

    public void WriteShort(short value) => mWriter.Write(value);

    public void WriteInt(int value) => mWriter.Write(value);

    public void WriteLong(long value) => mWriter.Write(value);

    public void WriteFloat(float value) => mWriter.Write(value);

    public void WriteDouble(double value) => mWriter.Write(value);

    public void WriteString(string value) => mWriter.Write(value);

    public void WriteBytes(byte[] value) => mWriter.Write(value);
}
