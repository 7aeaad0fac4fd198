/*
 * Converts values whose type is known only at run time, such as those RecordField gets from
 * replies. Each method switches on that type: null gives the default, the target type passes
 * unchanged, and texts go to the typed overload of the same name. What is left goes to Convert or
 * is refused, depending on the target. Failures are thrown, so callers that want to carry on must
 * catch them.
 */
using System.Globalization;

namespace Sixfold;

public static partial class TypeHelper
{
    /// <summary>
    /// The parameter is an object, so this and its siblings bind to the loose overloads below, not
    /// to the typed ones.
    /// </summary>
    public static bool ConvertToBoolean(object? value) => ToBoolean(value);

    public static byte ConvertToByte(object? value) => ToByte(value);

    public static char ConvertToChar(object? value) => ToChar(value);

    public static double ConvertToDouble(object? value) => ToDouble(value);

    public static short ConvertToInt16(object? value) => ToInt16(value);

    public static int ConvertToInt32(object? value) => ToInt32(value);

    public static long ConvertToInt64(object? value) => ToInt64(value);

    public static sbyte ConvertToSByte(object? value) => ToSByte(value);

    public static float ConvertToSingle(object? value) => ToSingle(value);

    public static string ConvertToString(object? value) => ToString(value);

    public static uint ConvertToUInt32(object? value) => ToUInt32(value);

    /// <summary>Whether <see cref="ToChar(object?)"/> takes it.</summary>
    public static bool CanToChar(object? value) => value is null or char or bool or string { Length: 1 };

    public static bool CanConvertToChar(object? value) => CanToChar(value);

    // Null is nothing: 0, false or the empty text.

    public static bool ToBoolean(object? value) => value switch
    {
        null => false,
        bool same => same,
        string text => ToBoolean(text),
        char letter => ToBoolean(letter),
        _ => throw Refuse(value),
    };

    /// <summary>
    /// A text whose length isn't one gives '\0' without an exception; CanToChar tells such a text
    /// from a fitting one. Boxed numbers are refused.
    /// </summary>
    public static char ToChar(object? value) => value switch
    {
        null => '\0',
        char same => same,
        string text => ToChar(text),
        bool flag => ToChar(flag),
        _ => throw Refuse(value),
    };

    /// <summary>
    /// Double and float must come before IFormattable, which they implement too: there 0.1 + 0.2
    /// would give 0.30000000000000004 instead of 0.3.
    /// </summary>
    public static string ToString(object? value) => value switch
    {
        null => "",
        string same => same,
        double number => ToString(number),
        float number => ToString(number),
        Type type => type.FullName ?? type.Name,
        IFormattable formattable => formattable.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString() ?? "",
    };

    /// <summary>
    /// Boxed numbers of other types are refused here, even those in range. A character above 127
    /// overflows.
    /// </summary>
    public static sbyte ToSByte(object? value) => value switch
    {
        null => 0,
        sbyte same => same,
        string text => ToSByte(text),
        bool flag => ToSByte(flag),
        char letter => checked((sbyte)letter),
        _ => throw Refuse(value),
    };

    /// <summary>
    /// Convert also takes booleans and rounds halves to the even neighbour: 2.5 gives 2, 3.5 gives
    /// 4. Numbers outside 0 to 255 overflow.
    /// </summary>
    public static byte ToByte(object? value) => value switch
    {
        null => 0,
        byte same => same,
        string text => ToByte(text),
        char letter => checked((byte)letter),
        _ => Convert.ToByte(value, CultureInfo.InvariantCulture),
    };

    public static short ToInt16(object? value) => value switch
    {
        null => 0,
        short same => same,
        string text => ToInt16(text),
        char letter => checked((short)letter),
        _ => Convert.ToInt16(value, CultureInfo.InvariantCulture),
    };

    /// <summary>
    /// A character gives its code, so '7' becomes 55, while the text "7" is parsed to 7.
    /// </summary>
    public static int ToInt32(object? value) => value switch
    {
        null => 0,
        int same => same,
        string text => ToInt32(text),
        char letter => letter,
        _ => Convert.ToInt32(value, CultureInfo.InvariantCulture),
    };

    public static uint ToUInt32(object? value) => value switch
    {
        null => 0,
        uint same => same,
        string text => ToUInt32(text),
        char letter => letter,
        _ => Convert.ToUInt32(value, CultureInfo.InvariantCulture),
    };

    /// <summary>
    /// Dates and spans need their own cases because Convert refuses both. They give ticks of 100
    /// nanoseconds, so one second is 10000000.
    /// </summary>
    public static long ToInt64(object? value) => value switch
    {
        null => 0,
        long same => same,
        int number => number,
        string text => ToInt64(text),
        char letter => letter,
        DateTime time => time.Ticks,
        TimeSpan span => span.Ticks,
        _ => Convert.ToInt64(value, CultureInfo.InvariantCulture),
    };

    public static float ToSingle(object? value) => value switch
    {
        null => 0,
        float same => same,
        string text => ToSingle(text),
        char letter => letter,
        _ => Convert.ToSingle(value, CultureInfo.InvariantCulture),
    };

    /// <summary>
    /// There is no way through Convert here, so a boxed int or float is refused. Spans count in
    /// days: 12 hours give 0.5.
    /// </summary>
    public static double ToDouble(object? value) => value switch
    {
        null => 0,
        double same => same,
        string text => ToDouble(text),
        bool flag => ToDouble(flag),
        char letter => letter,
        DateTime time => ToDouble(time),
        TimeSpan span => span.TotalDays,
        _ => throw Refuse(value),
    };

    /// <summary>
    /// Returns the exception instead of throwing it, so that it can stand in a switch arm. The
    /// value must not be null; the callers' null arms see to that.
    /// </summary>
    static InvalidCastException Refuse(object value) => new($"{value.GetType().FullName} has no such form.");
}
