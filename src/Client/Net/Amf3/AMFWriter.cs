/*
 * Turns a tree of values into AMF3 bytes in one growing buffer. WriteAMF3Data picks a writer by
 * runtime type, and the array and object writers call it again for what they hold. Repeated texts,
 * containers and class descriptions shrink to numbers from three separate tables. A reader
 * rebuilds these tables by counting, so the order in which things are registered is part of the
 * format.
 */
using System.Buffers;
using System.Buffers.Binary;
using System.Collections;
using System.Globalization;
using System.Text;

namespace Sixfold;

/// <summary>Writes values of one payload.</summary>
public sealed class AMFWriter
{
    /// <summary>
    /// Counts arrays and objects open at the same time: the 100th level still passes, the 101st
    /// throws.
    /// </summary>
    const int MaxDepth = 100;
    const int MinInteger = -(1 << 28);
    const int MaxInteger = (1 << 28) - 1;

    readonly ArrayBufferWriter<byte> mBytes = new(256);
    /// <summary>
    /// Compares by identity, so two equal but separate lists are both written in full.
    /// </summary>
    readonly Dictionary<object, int> mObjectReferences = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<string, int> mStringReferences = [];
    readonly Dictionary<string, (int Index, ClassDefinition Definition)> mClassDefinitions = [];
    /// <summary>
    /// Not the size of mClassDefinitions: unnamed objects use up numbers too, and a class whose
    /// members change takes another one.
    /// </summary>
    int mClassCount;
    int mDepth;

    public byte[] ToArray() => mBytes.WrittenSpan.ToArray();

    public void WriteAMF3Data(object? value)
    {
        switch (value)
        {
            case null: WriteMarker(AMF3TypeCode.Null); break;
            case bool flag: WriteMarker(flag ? AMF3TypeCode.BooleanTrue : AMF3TypeCode.BooleanFalse); break;
            case Enum: throw new NotSupportedException($"{value.GetType().Name} cannot be sent; send its number");
            // A uint above int.MaxValue makes the conversion throw an OverflowException.
            case sbyte or byte or short or ushort or int or uint: WriteAMF3Int(Convert.ToInt32(value)); break;
            // Whole numbers beyond 2^53 may lose their last digits as a double.
            case long or ulong or float or double or decimal: WriteAMF3Double(Convert.ToDouble(value)); break;
            case string text: WriteAMF3String(text); break;
            case char letter: WriteAMF3String(letter.ToString()); break;
            case IDictionary entries: WriteAMF3Object(entries); break;
            case IList items: WriteAMF3Array(items); break;
            default: throw new NotSupportedException($"{value.GetType().Name} cannot be sent");
        }
    }

    public void WriteAMF3Int(int value)
    {
        if (value is < MinInteger or > MaxInteger)
        {
            WriteAMF3Double(value);
            return;
        }

        WriteMarker(AMF3TypeCode.Integer);
        // Keeps the low 29 bits of the two's complement: -1 becomes 0x1FFFFFFF and goes out as FF
        // FF FF FF.
        WriteHeader(value & 0x1FFFFFFF);
    }

    public void WriteAMF3Double(double value)
    {
        WriteMarker(AMF3TypeCode.Number);
        BinaryPrimitives.WriteDoubleBigEndian(mBytes.GetSpan(8), value);
        mBytes.Advance(8);
    }

    public void WriteAMF3String(string text)
    {
        WriteMarker(AMF3TypeCode.String);
        WriteAMF3UTF(text);
    }

    /// <summary>A text in full the first time, then by its number.</summary>
    void WriteAMF3UTF(string text)
    {
        if (text.Length == 0)
        {
            // Length 0 with the low bit set. The empty text takes no number, so it must stay out
            // of the table.
            WriteHeader(1);
        }
        else if (mStringReferences.TryGetValue(text, out var index))
        {
            WriteHeader(index << 1);
        }
        else
        {
            mStringReferences.Add(text, mStringReferences.Count);
            var length = Encoding.UTF8.GetByteCount(text);
            // The low bit tells a text in full from a number. The length is in bytes, not
            // characters: "é" has two, so its header is 5.
            WriteHeader(length << 1 | 1);
            mBytes.Advance(Encoding.UTF8.GetBytes(text, mBytes.GetSpan(length)));
        }
    }

    public void WriteAMF3Array(IList items)
    {
        WriteMarker(AMF3TypeCode.Array);
        if (!Open(items))
            return;
        WriteHeader(items.Count << 1 | 1);
        // The empty name ends the array's named entries, of which there are none, before the
        // counted items.
        WriteAMF3UTF("");
        foreach (var item in items)
            WriteAMF3Data(item);
        mDepth--;
    }

    public void WriteAMF3Object(IDictionary entries)
    {
        WriteMarker(AMF3TypeCode.Object);
        if (!Open(entries))
            return;
        if (entries is ASObject { IsTypedObject: true } typed)
            WriteTyped(typed);
        else
            WriteDynamic(entries);
        mDepth--;
    }

    void WriteDynamic(IDictionary entries)
    {
        // The header below describes the class in place, and the reader numbers that description.
        // Without this step later typed objects would point to the wrong class.
        mClassCount++;
        WriteHeader(0x0B);
        WriteAMF3UTF("");
        foreach (DictionaryEntry entry in entries)
        {
            var key = Convert.ToString(entry.Key, CultureInfo.InvariantCulture);
            // An empty name would be read as the end of the object.
            if (string.IsNullOrEmpty(key))
                throw new NotSupportedException("an entry without a name cannot be sent");
            WriteAMF3UTF(key);
            WriteAMF3Data(entry.Value);
        }

        WriteAMF3UTF("");
    }

    /// <summary>Objects of one class and the same members share its description.</summary>
    void WriteTyped(ASObject typed)
    {
        // The order of the members counts as well: a description with a, b doesn't serve an object
        // with b, a.
        if (mClassDefinitions.TryGetValue(typed.TypeName!, out var known) && typed.Keys.SequenceEqual(known.Definition.Members))
        {
            WriteHeader(known.Index << 2 | 1);
        }
        else
        {
            var definition = new ClassDefinition(typed.TypeName!, [.. typed.Keys], false);
            mClassDefinitions[typed.TypeName!] = (mClassCount++, definition);
            // Two members give 35: the count above four flag bits that say object and description
            // both follow in full.
            WriteHeader(definition.Members.Length << 4 | 3);
            WriteAMF3UTF(definition.ClassName);
            foreach (var member in definition.Members)
                WriteAMF3UTF(member);
        }

        foreach (var value in typed.Values)
            WriteAMF3Data(value);
    }

    /// <summary>Whether the value must be written in full; otherwise its number stands there now.</summary>
    bool Open(object value)
    {
        if (mObjectReferences.TryGetValue(value, out var index))
        {
            WriteHeader(index << 1);
            return false;
        }

        if (++mDepth > MaxDepth)
            throw new NotSupportedException("the value is nested too deep to be sent");
        // Registered before the contents are written, so a container that holds itself becomes a
        // number instead of endless nesting.
        mObjectReferences.Add(value, mObjectReferences.Count);
        return true;
    }

    void WriteMarker(AMF3TypeCode marker) => WriteByte((byte)marker);

    void WriteHeader(int value)
    {
        // From 2^21 on four bytes are needed, and the last one carries eight bits: 7 + 7 + 7 + 8 =
        // 29.
        if (value >= 0x200000)
        {
            WriteByte((byte)(value >> 22 | 0x80));
            WriteByte((byte)(value >> 15 | 0x80));
            WriteByte((byte)(value >> 8 | 0x80));
            WriteByte((byte)value);
            return;
        }

        // Seven bits a byte, highest first, with the top bit set while more follow: 300 becomes 82
        // 2C. The value must not be negative.
        if (value >= 0x4000)
            WriteByte((byte)(value >> 14 | 0x80));
        if (value >= 0x80)
            WriteByte((byte)(value >> 7 | 0x80));
        WriteByte((byte)(value & 0x7F));
    }

    void WriteByte(byte value)
    {
        mBytes.GetSpan(1)[0] = value;
        mBytes.Advance(1);
    }
}
