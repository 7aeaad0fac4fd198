/*
 * Decodes AMF3 bytes into plain values, arrays, dictionaries and ASObjects. ReadAMF3Data takes a
 * marker byte and picks the method for it; containers call back into it for their entries. All
 * calls share the position, the counters and the reference tables, so a reader serves one payload,
 * front to back. Strings, objects and classes enter their tables in reading order, because later
 * references name them by index. Broken limits raise InvalidDataException, missing bytes
 * EndOfStreamException.
 */
using System.Buffers.Binary;
using System.Text;

namespace Sixfold;

/// <summary>
/// Reads values of one payload. The payload comes from outside: it can neither nest without end, nor promise more values
/// than it has bytes, nor grow through references to itself.
/// </summary>
public sealed class AMFReader(ReadOnlyMemory<byte> data)
{
    const int MaxDepth = 100;
    const int MaxValues = 4_000_000;

    /// <summary>
    /// Throws on malformed bytes instead of putting replacement characters into the text.
    /// </summary>
    static readonly UTF8Encoding strictUtf8 = new(false, true);
    static readonly object boxedTrue = true;
    static readonly object boxedFalse = false;
    /// <summary>
    /// Boxes for 0 to 1023 are shared to save allocations; a boxed number cannot be changed through
    /// object, so sharing does no harm.
    /// </summary>
    static readonly object[] smallIntegers = Enumerable.Range(0, 1024).Select(number => (object)number).ToArray();

    readonly List<ObjectReference> mObjectReferences = [];
    readonly List<string> mStringReferences = [];
    readonly List<ClassDefinition> mClassDefinitions = [];
    int mPosition;
    int mDepth;
    int mValues;
    /// <summary>
    /// Entries that open arrays have announced but not yet begun to read. Each needs at least one
    /// byte.
    /// </summary>
    int mPromised;
    /// <summary>
    /// Entry count of the last finished object, at most 64, used as the starting capacity of the
    /// next.
    /// </summary>
    int mUsualEntries;

    /// <summary>How many values a decoded object holds, those behind its references counted each time; 0 while it is being read.</summary>
    struct ObjectReference
    {
        public object Value;
        public int Values;
    }

    int Left => data.Length - mPosition;

    public object? ReadAMF3Data() => ReadAMF3Data((AMF3TypeCode)ReadByte());

    public object? ReadAMF3Data(AMF3TypeCode marker)
    {
        // Counted before the kind is looked at, so nulls and references cost one as well.
        Count(1);
        return marker switch
        {
            AMF3TypeCode.Undefined or AMF3TypeCode.Null => null,
            AMF3TypeCode.BooleanFalse => boxedFalse,
            AMF3TypeCode.BooleanTrue => boxedTrue,
            AMF3TypeCode.Integer => Box(ReadAMF3Int()),
            AMF3TypeCode.Number => ReadDouble(),
            AMF3TypeCode.String => ReadAMF3String(),
            AMF3TypeCode.Array => ReadAMF3Array(),
            AMF3TypeCode.Object => ReadAMF3Object(),
            _ => throw new InvalidDataException($"values of kind {marker} are not supported"),
        };
    }

    /// <summary>1 to 4 bytes, 29 bits with their sign.</summary>
    public int ReadAMF3Int() => ReadHeader() << 3 >> 3;

    public double ReadDouble() => BinaryPrimitives.ReadDoubleBigEndian(Take(8));

    public string ReadAMF3String()
    {
        var header = ReadHeader();
        // A clear lowest bit means a reference: header 4 is index 2. A set one means that the text
        // follows, with its length in the higher bits.
        if ((header & 1) == 0)
        {
            var known = At(mStringReferences, header >> 1);
            // A long text costs extra each time it is referred to, one value per 1024 characters:
            // 5000 characters add 4.
            Count(known.Length >> 10);
            return known;
        }

        // Length 0. The empty text gets no index; adding it to the table would shift all later
        // references.
        if (header == 1)
            return "";
        var text = strictUtf8.GetString(Take(header >> 1));
        mStringReferences.Add(text);
        return text;
    }

    /// <summary>An array, or a dictionary when some entries have names.</summary>
    public object ReadAMF3Array()
    {
        var header = ReadHeader();
        if ((header & 1) == 0)
            return ReadObjectReference(header >> 1);

        var count = header >> 1;
        // The first name comes before the entries; an empty one marks a plain array.
        var key = ReadAMF3String();
        // Checked before the array is allocated. With 10 bytes left and 6 entries still owed to
        // outer arrays, this one may promise at most 4.
        if (count > Left - mPromised)
            throw new InvalidDataException("an array promises more values than there are bytes");
        mPromised += count;
        if (key.Length > 0)
            return ReadNamedArray(key, count);

        var array = new object?[count];
        // Opened before its entries are read, so that it gets a lower index than the objects
        // inside it.
        var reference = Open(array);
        for (var i = 0; i < count; i++)
            array[i] = ReadPromised();
        Close(reference);
        return array;
    }

    Dictionary<string, object?> ReadNamedArray(string key, int count)
    {
        var entries = new Dictionary<string, object?>();
        var reference = Open(entries);
        // Named entries run until an empty name; the counted ones follow under "0", "1" and so on.
        // Add throws when a name occurs twice.
        for (; key.Length > 0; key = ReadAMF3String())
            entries.Add(key, ReadAMF3Data());
        for (var i = 0; i < count; i++)
            entries.Add(i.ToString(), ReadPromised());
        Close(reference);
        return entries;
    }

    object? ReadPromised()
    {
        // Lowered first, because the entry now being read is no longer owed and its own arrays may
        // use those bytes.
        mPromised--;
        return ReadAMF3Data();
    }

    /// <summary>The class name of an object is dropped.</summary>
    public object ReadAMF3Object()
    {
        var header = ReadHeader();
        if ((header & 1) == 0)
            return ReadObjectReference(header >> 1);

        // The second bit tells a new class definition from the index of an earlier one.
        var definition = (header & 2) == 0 ? At(mClassDefinitions, header >> 2) : ReadClassDefinition(header);
        var value = new ASObject();
        value.EnsureCapacity(mUsualEntries);
        var reference = Open(value);
        // Values of the class's members come first, without names and in the definition's order.
        // Dynamic entries follow as pairs up to an empty name; a repeated name overwrites the
        // earlier value.
        foreach (var member in definition.Members)
            value[member] = ReadAMF3Data();
        if (definition.IsDynamic)
            for (var key = ReadAMF3String(); key.Length > 0; key = ReadAMF3String())
                value[key] = ReadAMF3Data();
        Close(reference);
        mUsualEntries = Math.Min(value.Count, 64);
        return value;
    }

    ClassDefinition ReadClassDefinition(int header)
    {
        // Bit 4 marks an externalizable class, bit 8 a dynamic one, and the rest is the member
        // count: header 43 is a new dynamic class with 43 >> 4 = 2 members.
        if ((header & 4) != 0)
            throw new InvalidDataException("externalizable objects are not supported");
        var name = ReadAMF3String();
        var count = header >> 4;
        // Each name takes at least one byte, so a larger count is refused before the array is
        // allocated.
        if (count > Left)
            throw new InvalidDataException("a class promises more members than there are bytes");
        var members = new string[count];
        for (var i = 0; i < count; i++)
            members[i] = ReadAMF3String();
        var definition = new ClassDefinition(name, members, (header & 8) != 0);
        mClassDefinitions.Add(definition);
        return definition;
    }

    object ReadObjectReference(int index)
    {
        var reference = At(mObjectReferences, index);
        // Close stores at least 1, so 0 means that the object is still open and the reference
        // would form a cycle.
        if (reference.Values == 0)
            throw new InvalidDataException("an object contains itself");
        Count(reference.Values);
        return reference.Value;
    }

    /// <summary>Values behind references count each time, since whoever walks the result meets them each time.</summary>
    void Count(int values)
    {
        mValues += values;
        if (mValues > MaxValues)
            throw new InvalidDataException("the payload holds too many values");
    }

    (int Index, int Before) Open(object value)
    {
        if (++mDepth > MaxDepth)
            throw new InvalidDataException("the payload is nested too deep");
        mObjectReferences.Add(new ObjectReference { Value = value });
        return (mObjectReferences.Count - 1, mValues);
    }

    void Close((int Index, int Before) reference)
    {
        mDepth--;
        // The container was counted before Open noted the total, hence the 1: an array of three
        // numbers adds 3 and is stored as 4.
        mObjectReferences[reference.Index] = mObjectReferences[reference.Index] with { Values = mValues - reference.Before + 1 };
    }

    static T At<T>(List<T> references, int index) =>
        index < references.Count ? references[index] : throw new InvalidDataException("a reference to something that was not read");

    /// <summary>
    /// The cast turns negative numbers into large ones, so a single comparison checks both ends.
    /// </summary>
    static object Box(int number) => (uint)number < (uint)smallIntegers.Length ? smallIntegers[number] : number;

    /// <summary>
    /// Up to three bytes give 7 bits each, their high bit saying that another follows; a fourth
    /// gives all 8, so 29 in all. Bytes 0x81 0x00 give 1 &lt;&lt; 7 | 0 = 128. The result is never
    /// negative; ReadAMF3Int spreads the top bit as sign.
    /// </summary>
    int ReadHeader()
    {
        var value = 0;
        for (var i = 0; i < 3; i++)
        {
            var part = ReadByte();
            if (part < 0x80)
                return value << 7 | part;
            value = value << 7 | part & 0x7F;
        }

        return value << 8 | ReadByte();
    }

    byte ReadByte() => mPosition < data.Length
        ? data.Span[mPosition++]
        : throw new EndOfStreamException("the payload is cut short");

    ReadOnlySpan<byte> Take(int length)
    {
        // Refuses a false length before anything is sliced or turned into text.
        if (length > Left)
            throw new EndOfStreamException("the payload is cut short");
        mPosition += length;
        return data.Span.Slice(mPosition - length, length);
    }
}
