/*
 * Converts between values on a Lua stack and UTF-8 JSON. Encode copies its value to the state's
 * scratch stack, where Write and its helpers walk it recursively; Decode lets PushValue build the
 * value there and moves it to the caller's stack when the text has been read to its end. Both put
 * the scratch stack back to its former top, also after a failure. The helpers rely on fixed places
 * above a table and must leave the stack as they found it, apart from the one value that a push
 * adds.
 */
using System.Buffers;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Sixfold.Engine;

/// <summary>JSON text from script values and back. Whole numbers keep all their digits.</summary>
static class ScriptJson
{
    /// <summary>
    /// The outermost table is written at depth 0, so 512 tables may lie in each other and the next
    /// one fails. This is also what ends the walk through a table that contains itself.
    /// </summary>
    const int MostDepth = 512;

    /// <summary>
    /// With SkipValidation the writer does not check the structure, so the code here must pair
    /// starts with ends and write a name before each value of an object.
    /// </summary>
    static readonly JsonWriterOptions writing = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, SkipValidation = true };
    static readonly JsonReaderOptions reading = new() { MaxDepth = MostDepth };

    /// <summary>The value at place 1 as JSON. A table with elements 1 to n and nothing else is an array, an empty one an object.</summary>
    public static ReadOnlySpan<byte> Encode(ScriptState state, nint L)
    {
        var text = new ArrayBufferWriter<byte>();
        // The copy is pushed first because the move takes the top value off L; place 1 keeps its
        // own.
        var scratch = state.Scratch;
        var top = Lua.Top(scratch);
        Lua.PushCopy(L, 1);
        Lua.Move(L, scratch, 1);
        try
        {
            // The writer is disposed on leaving the try block, which flushes it; only then does
            // text hold everything that WrittenSpan returns.
            using var writer = new Utf8JsonWriter(text, writing);
            Write(writer, state, scratch, top + 1, 0);
        }
        finally
        {
            Lua.SetTop(scratch, top);
        }

        return text.WrittenSpan;
    }

    /// <summary>Pushes the value of the JSON text at place 1.</summary>
    public static void Decode(ScriptState state, nint L)
    {
        if (Lua.Type(L, 1) != LuaType.Text)
            throw Shape.Of(typeof(string)).Mismatch(L, 1);
        var reader = new Utf8JsonReader(Lua.Bytes(L, 1), reading);
        var scratch = state.Scratch;
        var top = Lua.Top(scratch);
        try
        {
            reader.Read();
            PushValue(ref reader, state, scratch);
            // Reading once more checks what follows the value: blanks are fine, anything else
            // fails. The move comes after it, so a failure leaves nothing half built on L.
            if (reader.Read())
                throw new ScriptException("there is more than one value");
            Lua.Move(scratch, L, 1);
        }
        finally
        {
            Lua.SetTop(scratch, top);
        }
    }

    static void Write(Utf8JsonWriter writer, ScriptState state, nint L, int index, int depth)
    {
        switch (Lua.Type(L, index))
        {
            // A null pointer is what Decode gives for null, so null survives the way there and
            // back.
            case LuaType.Nil or LuaType.Pointer:
                writer.WriteNullValue();
                break;
            case LuaType.Boolean:
                writer.WriteBooleanValue(Lua.ToBoolean(L, index) != 0);
                break;
            case LuaType.Number:
                WriteNumber(writer, Lua.ToNumber(L, index));
                break;
            case LuaType.Text:
                writer.WriteStringValue(Lua.Bytes(L, index));
                break;
            case LuaType.Native:
                writer.WriteNumberValue(Values.Long(state, L, index));
                break;
            case LuaType.Table when depth < MostDepth:
                WriteTable(writer, state, L, index, depth + 1);
                break;
            case LuaType.Table:
                throw new ScriptException("a table lies too deep, or in itself");
            case var other:
                throw new ScriptException($"{Values.Describe(other)} cannot be written as JSON");
        }
    }

    static void WriteNumber(Utf8JsonWriter writer, double value)
    {
        if (!double.IsFinite(value))
            throw new ScriptException("an infinite number cannot be written as JSON");
        // 1e15 lies below 2^53, up to which a double holds whole numbers exactly, so the cast
        // loses no digits: 3.0 is written as 3.
        if (double.IsInteger(value) && Math.Abs(value) < 1e15)
            writer.WriteNumberValue((long)value);
        else
            writer.WriteNumberValue(value);
    }

    static void WriteTable(Utf8JsonWriter writer, ScriptState state, nint L, int index, int depth)
    {
        // The copy on top gives the helpers known places: the table at table, a key or element at
        // table + 1, the value of a key at table + 2.
        var table = Lua.Top(L) + 1;
        Lua.PushCopy(L, index);
        var count = (int)Lua.Length(L, table);
        if (count > 0 && HasOnly(L, table, count))
            WriteArray(writer, state, L, table, count, depth);
        else
            WriteObject(writer, state, L, table, depth);
        Lua.Pop(L);
    }

    static bool HasOnly(nint L, int table, int count)
    {
        // Next needs the previous key on top, so only the value is popped before going on. With a
        // length of 3 but nothing at place 2 just 2 keys are found, and the table becomes an
        // object; a text key or a key beyond the count ends the search at once.
        var found = 0;
        Lua.PushNil(L);
        while (Lua.Next(L, table) != 0)
        {
            Lua.Pop(L);
            if (++found <= count && Lua.Type(L, -1) == LuaType.Number)
                continue;
            Lua.Pop(L);
            return false;
        }

        return found == count;
    }

    static void WriteArray(Utf8JsonWriter writer, ScriptState state, nint L, int table, int count, int depth)
    {
        writer.WriteStartArray();
        for (var i = 1; i <= count; i++)
        {
            Lua.RawGetAt(L, table, i);
            Write(writer, state, L, table + 1, depth);
            Lua.Pop(L);
        }

        writer.WriteEndArray();
    }

    static void WriteObject(Utf8JsonWriter writer, ScriptState state, nint L, int table, int depth)
    {
        writer.WriteStartObject();
        Lua.PushNil(L);
        while (Lua.Next(L, table) != 0)
        {
            if (Lua.Type(L, table + 1) == LuaType.Text)
                writer.WritePropertyName(Lua.Bytes(L, table + 1));
            else
                writer.WritePropertyName(Values.Text(state, L, table + 1)!);
            // Write leaves the value in place; popping it uncovers the key from which Next goes
            // on. The order of the properties is that of Next, which Lua leaves open.
            Write(writer, state, L, table + 2, depth);
            Lua.Pop(L);
        }

        writer.WriteEndObject();
    }

    /// <summary>
    /// Expects the reader on the first token of a value, leaves it on the last one and pushes
    /// exactly one value.
    /// </summary>
    static void PushValue(ref Utf8JsonReader reader, ScriptState state, nint L)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.StartObject:
                PushObject(ref reader, state, L);
                break;
            case JsonTokenType.StartArray:
                PushArray(ref reader, state, L);
                break;
            case JsonTokenType.String:
                PushText(ref reader, L);
                break;
            // Whole numbers that fit 64 bits go through Values.Push as long; 1.5 or
            // 9223372036854775808 do not fit and become a double.
            case JsonTokenType.Number when reader.TryGetInt64(out var whole):
                Values.Push(state, L, whole);
                break;
            case JsonTokenType.Number:
                Lua.PushNumber(L, reader.GetDouble());
                break;
            case JsonTokenType.Null:
                // Setting nil in a Lua table would remove the entry, so a null pointer stands in:
                // [1,null,3] keeps three elements.
                Lua.PushPointer(L, 0);
                break;
            default:
                Lua.PushBoolean(L, reader.GetBoolean() ? 1 : 0);
                break;
        }
    }

    static void PushObject(ref Utf8JsonReader reader, ScriptState state, nint L)
    {
        Lua.PushTable(L, 0, 4);
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            PushText(ref reader, L);
            reader.Read();
            PushValue(ref reader, state, L);
            // The table lies at -3 under key and value, and RawSet takes both off. When a name
            // comes twice the later value wins.
            Lua.RawSet(L, -3);
        }
    }

    static void PushArray(ref Utf8JsonReader reader, ScriptState state, nint L)
    {
        // An empty array becomes an empty table, which Encode would write as an object.
        Lua.PushTable(L, 4, 0);
        for (var i = 1; reader.Read() && reader.TokenType != JsonTokenType.EndArray; i++)
        {
            PushValue(ref reader, state, L);
            Lua.RawSetAt(L, -2, i);
        }
    }

    static void PushText(ref Utf8JsonReader reader, nint L)
    {
        // ValueSpan holds the raw bytes, in which an escape such as \n is still two characters;
        // GetString resolves them. Without escapes the bytes go over directly.
        if (reader.ValueIsEscaped)
            Lua.PushText(L, reader.GetString());
        else
            Lua.PushBytes(L, reader.ValueSpan);
    }
}
