namespace Sixfold;

/// <summary>The raw payload that scripts get. Its typed reads are little-endian.</summary>
[ForScripts]
public sealed class ByteBuffer(byte[] data)
{
    readonly BinaryReader mReader = new(new MemoryStream(data, false));

    public readonly int length = data.Length;

    public byte ReadByte() => mReader.ReadByte();

    public short ReadShort() => mReader.ReadInt16();

    public int ReadInt() => mReader.ReadInt32();

    public long ReadLong() => mReader.ReadInt64();

    public float ReadFloat() => mReader.ReadSingle();

    public double ReadDouble() => mReader.ReadDouble();

    /// <summary>From the present position.</summary>
    public byte[] ReadBuffer() => mReader.ReadBytes(length);
}
