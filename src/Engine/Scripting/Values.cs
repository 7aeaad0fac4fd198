/*
 * Converts between the stack of the scripts and typed client values. Push and Read with a type
 * parameter treat int, double, float, bool and long themselves and hand other types to
 * ScriptState.Push and to Shape. Shape calls back into Number, Long and Text, so the rules for
 * numbers and texts stand here once. The rest serves calls from scripts: finding the object a
 * member is called on, gathering trailing arguments and wording errors.
 */
using System.Globalization;
using System.Text;

namespace Sixfold.Engine;

/// <summary>Values on their way between scripts and client. The compiled calls use these by the declared type, without boxing numbers.</summary>
static class Values
{
    // Beyond it not every whole number has a double of its own.
    const long MostExact = 1L << 53;

    /// <summary>
    /// The usual decoder would quietly put replacement characters for bytes that are no UTF-8.
    /// TextOrBytes needs the exception to know that it must give the bytes.
    /// </summary>
    static readonly UTF8Encoding strict = new(false, throwOnInvalidBytes: true);

    public static void Push<T>(ScriptState state, nint L, T value)
    {
        // For a value type the JIT settles these comparisons when it compiles, so one branch
        // remains and the cast through object costs no box. An int? is not an int and takes the
        // last branch.
        if (typeof(T) == typeof(int))
            Lua.PushNumber(L, (int)(object)value!);
        else if (typeof(T) == typeof(double))
            Lua.PushNumber(L, (double)(object)value!);
        else if (typeof(T) == typeof(float))
            Lua.PushNumber(L, (float)(object)value!);
        else if (typeof(T) == typeof(bool))
            Lua.PushBoolean(L, (bool)(object)value! ? 1 : 0);
        else if (typeof(T) == typeof(long))
            Push(state, L, (long)(object)value!);
        else
            state.Push(L, value);
    }

    /// <summary>
    /// The short ways know no null: nil throws for int, double, float and long, and is false for
    /// bool. An int? goes to its Shape, where nil becomes null. For an int 2.9 becomes 2, and
    /// 3000000000 throws an OverflowException.
    /// </summary>
    public static T? Read<T>(ScriptState state, nint L, int index)
    {
        if (typeof(T) == typeof(int))
            return (T)(object)checked((int)Number(state, L, index));
        if (typeof(T) == typeof(double))
            return (T)(object)Number(state, L, index);
        if (typeof(T) == typeof(float))
            return (T)(object)(float)Number(state, L, index);
        if (typeof(T) == typeof(bool))
            return (T)(object)(Lua.ToBoolean(L, index) != 0);
        if (typeof(T) == typeof(long))
            return (T)(object)Long(state, L, index);
        return (T?)Shape.Of(typeof(T)).Read(state, L, index);
    }

    /// <summary>
    /// 9007199254740992 still goes as a plain number. 9007199254740993 would be rounded to it as a
    /// double, so it goes as a wide one.
    /// </summary>
    public static void Push(ScriptState state, nint L, long value)
    {
        if (value is >= -MostExact and <= MostExact)
            Lua.PushNumber(L, value);
        else
            state.PushWide(L, value);
    }

    /// <summary>
    /// A text counts as a number if it parses whole, with a point in every culture: "1e3" gives
    /// 1000, while "1,000" is refused. A wide number may lose its last digits in the double.
    /// </summary>
    public static double Number(ScriptState state, nint L, int index)
    {
        var type = Lua.Type(L, index);
        if (type == LuaType.Number)
            return Lua.ToNumber(L, index);
        if (type == LuaType.Native)
            return Long(state, L, index);
        if (type == LuaType.Text && double.TryParse(Lua.Bytes(L, index), NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            return number;
        throw Shape.Of(typeof(double)).Mismatch(L, index);
    }

    /// <summary>
    /// Wide numbers and whole texts are read without a double between, so "9007199254740993" keeps
    /// its last digit. "2.5" is no long; it goes through Number and is cut to 2.
    /// </summary>
    public static long Long(ScriptState state, nint L, int index)
    {
        var type = Lua.Type(L, index);
        if (type == LuaType.Native && state.WideAt(L, index) is { } wide)
            return wide;
        if (type == LuaType.Text && long.TryParse(Lua.Bytes(L, index), CultureInfo.InvariantCulture, out var number))
            return number;
        // A Native that is no wide number must throw here. Number would send it back to this
        // method without end. The checked cast throws for NaN and for what a long cannot hold.
        return type == LuaType.Native ? throw Shape.Of(typeof(long)).Mismatch(L, index) : checked((long)Number(state, L, index));
    }

    /// <summary>
    /// Fifteen digits hide the rounding of doubles: 0.1 + 0.2 gives "0.3". Bytes that are no UTF-8
    /// become replacement characters here and do not throw.
    /// </summary>
    public static string? Text(ScriptState state, nint L, int index) => Lua.Type(L, index) switch
    {
        LuaType.None or LuaType.Nil or LuaType.Pointer => null,
        LuaType.Text => Encoding.UTF8.GetString(Lua.Bytes(L, index)),
        LuaType.Number => Lua.ToNumber(L, index).ToString("G15", CultureInfo.InvariantCulture),
        LuaType.Native => Long(state, L, index).ToString(CultureInfo.InvariantCulture),
        _ => throw Shape.Of(typeof(string)).Mismatch(L, index),
    };

    /// <summary>A text where the bytes are one, else the bytes: either can be turned into the other without loss.</summary>
    public static object TextOrBytes(ReadOnlySpan<byte> bytes)
    {
        try
        {
            return strict.GetString(bytes);
        }
        catch (DecoderFallbackException)
        {
            return bytes.ToArray();
        }
    }

    /// <summary>The object on which a script called a member.</summary>
    public static T Self<T>(ScriptState state, nint L) where T : class =>
        state.ObjectAt(L, 1) as T ?? throw NoSelf(typeof(T));

    /// <summary>
    /// The type must match exactly, and the value stays in the box that ObjectAt gives.
    /// </summary>
    public static object SelfBox(ScriptState state, nint L, Type type) =>
        state.ObjectAt(L, 1) is { } value && value.GetType() == type ? value : throw NoSelf(type);

    /// <summary>
    /// This relies on None and Nil having the lowest values of LuaType.
    /// </summary>
    public static bool IsAbsent(nint L, int index) => Lua.Type(L, index) <= LuaType.Nil;

    /// <summary>All values from this place on, for a parameter that takes any number of them.</summary>
    public static T?[] Rest<T>(ScriptState state, nint L, int index)
    {
        // Both ends count: with the top at 5 and the index at 3 there are three values. With the
        // top at 1 it is -1, which is why the length below is held at 0.
        var count = Lua.Top(L) - index + 1;
        // One client array of the fitting type is itself the whole list and is not wrapped in
        // another.
        if (count == 1 && state.ObjectAt(L, index) is T?[] whole)
            return whole;
        var rest = new T?[Math.Max(count, 0)];
        for (var i = 0; i < rest.Length; i++)
            rest[i] = Read<T>(state, L, index + i);
        return rest;
    }

    /// <summary>
    /// The words complete the sentence of Shape.Mismatch. Native is called a number because wide
    /// numbers arrive as that type.
    /// </summary>
    public static string Describe(LuaType type) => type switch
    {
        LuaType.None or LuaType.Nil => "nil",
        LuaType.Boolean => "true or false",
        LuaType.Number or LuaType.Native => "a number",
        LuaType.Text => "a text",
        LuaType.Table => "a table",
        LuaType.Function => "a function",
        LuaType.Thread => "a routine",
        _ => "an object",
    };

    /// <summary>
    /// A call with a dot passes no object by itself, so the first place holds something else or
    /// nothing; the message names the colon for that reason.
    /// </summary>
    public static ScriptException NoSelf(Type type) => new($"this is a member of {type.Name}: call it on one, with a colon");
}
