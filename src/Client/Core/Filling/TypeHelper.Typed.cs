/*
 * Converts values whose type the compiler knows, so overload resolution picks the method and the
 * value needn't be boxed. For each target the optional forms replace null by false or zero and
 * hand over to the plain form, and one generic method serves the number types. Texts are parsed
 * without regard to the machine's culture. What doesn't fit the target throws instead of wrapping.
 * RecordField uses the text forms of ToInt32 and ToInt64 as its parsers.
 */
using System.Globalization;

namespace Sixfold;

// Each conversion exists for texts, booleans, every kind of number and their optional forms. A character counts as a number.
// Unlike loosely typed values, fractions are cut off here, not rounded.
public static partial class TypeHelper
{
    /// <summary>
    /// Spaces around the number and a leading sign are allowed, so " -12 " gives -12. An empty text
    /// or "1.5" is a FormatException, "128" an OverflowException. The other whole-number targets
    /// parse alike, within their own ranges.
    /// </summary>
    public static sbyte ToSByte(string? text) => text is null ? (sbyte)0 : sbyte.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static sbyte ToSByte(bool flag) => flag ? (sbyte)1 : (sbyte)0;

    /// <summary>
    /// The ?? makes a plain bool, so this calls the overload above and not itself.
    /// </summary>
    public static sbyte ToSByte(bool? flag) => ToSByte(flag ?? false);

    /// <summary>
    /// CreateChecked cuts towards zero and checks the range: -3.9 gives -3, 200 overflows.
    /// </summary>
    public static sbyte ToSByte<T>(T number) where T : struct, INumberBase<T> => sbyte.CreateChecked(number);

    /// <summary>
    /// With T.Zero in place of null the argument is a plain T, which leads to the overload above.
    /// </summary>
    public static sbyte ToSByte<T>(T? number) where T : struct, INumberBase<T> => ToSByte(number ?? T.Zero);

    public static short ToInt16(string? text) => text is null ? (short)0 : short.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static short ToInt16(bool flag) => flag ? (short)1 : (short)0;

    public static short ToInt16(bool? flag) => ToInt16(flag ?? false);

    public static short ToInt16<T>(T number) where T : struct, INumberBase<T> => short.CreateChecked(number);

    public static short ToInt16<T>(T? number) where T : struct, INumberBase<T> => ToInt16(number ?? T.Zero);

    public static int ToInt32(string? text) => text is null ? (int)0 : int.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static int ToInt32(bool flag) => flag ? (int)1 : (int)0;

    public static int ToInt32(bool? flag) => ToInt32(flag ?? false);

    /// <summary>
    /// 3.9 gives 3 here, but 4 when it comes boxed through the object overload. A long of
    /// 3000000000 overflows.
    /// </summary>
    public static int ToInt32<T>(T number) where T : struct, INumberBase<T> => int.CreateChecked(number);

    public static int ToInt32<T>(T? number) where T : struct, INumberBase<T> => ToInt32(number ?? T.Zero);

    public static long ToInt64(string? text) => text is null ? (long)0 : long.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static long ToInt64(bool flag) => flag ? (long)1 : (long)0;

    public static long ToInt64(bool? flag) => ToInt64(flag ?? false);

    public static long ToInt64<T>(T number) where T : struct, INumberBase<T> => long.CreateChecked(number);

    public static long ToInt64<T>(T? number) where T : struct, INumberBase<T> => ToInt64(number ?? T.Zero);

    /// <summary>
    /// The style allows a sign but the range doesn't: "-1" overflows.
    /// </summary>
    public static byte ToByte(string? text) => text is null ? (byte)0 : byte.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static byte ToByte(bool flag) => flag ? (byte)1 : (byte)0;

    public static byte ToByte(bool? flag) => ToByte(flag ?? false);

    public static byte ToByte<T>(T number) where T : struct, INumberBase<T> => byte.CreateChecked(number);

    public static byte ToByte<T>(T? number) where T : struct, INumberBase<T> => ToByte(number ?? T.Zero);

    public static uint ToUInt32(string? text) => text is null ? (uint)0 : uint.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static uint ToUInt32(bool flag) => flag ? (uint)1 : (uint)0;

    public static uint ToUInt32(bool? flag) => ToUInt32(flag ?? false);

    public static uint ToUInt32<T>(T number) where T : struct, INumberBase<T> => uint.CreateChecked(number);

    public static uint ToUInt32<T>(T? number) where T : struct, INumberBase<T> => ToUInt32(number ?? T.Zero);

    /// <summary>
    /// Takes exponents and thousands separators: "1,234.5" gives 1234.5. Parsing "1e39" yields
    /// infinity rather than an exception, so the check for finite numbers turns it into an
    /// overflow; "NaN" ends the same way.
    /// </summary>
    public static float ToSingle(string? text) => text is null ? 0
        : float.Parse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture) is var number && float.IsFinite(number) ? number
        : throw new OverflowException();

    public static float ToSingle(bool flag) => flag ? 1 : 0;

    public static float ToSingle(bool? flag) => ToSingle(flag ?? false);

    /// <summary>
    /// Large whole numbers lose digits without an exception: 16777217 becomes 16777216.
    /// </summary>
    public static float ToSingle<T>(T number) where T : struct, INumberBase<T> => float.CreateChecked(number);

    public static float ToSingle<T>(T? number) where T : struct, INumberBase<T> => ToSingle(number ?? T.Zero);

    /// <summary>
    /// Infinity is caught as for float, only further out: "1e309" overflows.
    /// </summary>
    public static double ToDouble(string? text) => text is null ? 0
        : double.Parse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture) is var number && double.IsFinite(number) ? number
        : throw new OverflowException();

    public static double ToDouble(bool flag) => flag ? 1 : 0;

    public static double ToDouble(bool? flag) => ToDouble(flag ?? false);

    /// <summary>
    /// Whole numbers are exact up to 2^53; 9007199254740993 becomes 9007199254740992.
    /// </summary>
    public static double ToDouble<T>(T number) where T : struct, INumberBase<T> => double.CreateChecked(number);

    public static double ToDouble<T>(T? number) where T : struct, INumberBase<T> => ToDouble(number ?? T.Zero);

    public static long ToInt64(DateTime time) => time.Ticks;

    /// <summary>
    /// Null gives 0, the same as DateTime.MinValue, so the two can't be told apart afterwards.
    /// </summary>
    public static long ToInt64(DateTime? time) => time?.Ticks ?? 0;

    public static long ToInt64(TimeSpan span) => span.Ticks;

    public static long ToInt64(TimeSpan? span) => span?.Ticks ?? 0;

    /// <summary>Days since the year 1.</summary>
    public static double ToDouble(DateTime time) => new TimeSpan(time.Ticks).TotalDays;

    public static double ToDouble(DateTime? time) => ToDouble(time ?? DateTime.MinValue);

    /// <summary>
    /// Whole and partial days: 36 hours give 1.5.
    /// </summary>
    public static double ToDouble(TimeSpan span) => span.TotalDays;

    public static double ToDouble(TimeSpan? span) => span?.TotalDays ?? 0;

    /// <summary>
    /// Only "true" and "false" are taken, in any case and with spaces around them. "1" throws,
    /// although the character '1' is true.
    /// </summary>
    public static bool ToBoolean(string? text) => text is not null && bool.Parse(text);

    /// <summary>
    /// This overload is preferred to the generic one, so '0' is false although its code is 48.
    /// Letters outside both lists are refused.
    /// </summary>
    public static bool ToBoolean(char letter) => letter switch
    {
        '\0' or '0' or 'F' or 'N' or 'f' or 'n' => false,
        '\u0001' or '1' or 'T' or 'Y' or 't' or 'y' => true,
        _ => throw Refuse(letter),
    };

    public static bool ToBoolean(char? letter) => ToBoolean(letter ?? '\0');

    public static bool ToBoolean(bool? flag) => flag ?? false;

    /// <summary>
    /// Anything but zero is true, so 0.5 is too; nothing is cut off first.
    /// </summary>
    public static bool ToBoolean<T>(T number) where T : struct, INumberBase<T> => !T.IsZero(number);

    public static bool ToBoolean<T>(T? number) where T : struct, INumberBase<T> => ToBoolean(number ?? T.Zero);

    /// <summary>A text of one character gives it, any other the character 0.</summary>
    public static char ToChar(string? text) => text is { Length: 1 } ? text[0] : '\0';

    /// <summary>
    /// Gives the characters 1 and 0, not the digits; ToBoolean reads both back.
    /// </summary>
    public static char ToChar(bool flag) => flag ? '\u0001' : '\0';

    public static char ToChar(bool? flag) => ToChar(flag ?? false);

    /// <summary>
    /// Goes through ushort for its range of 0 to 65535: 65 gives 'A', while -1 and 65536 overflow.
    /// </summary>
    public static char ToChar<T>(T number) where T : struct, INumberBase<T> => (char)ushort.CreateChecked(number);

    public static char ToChar<T>(T? number) where T : struct, INumberBase<T> => ToChar(number ?? T.Zero);

    /// <summary>
    /// Fifteen digits hide binary rounding, so 0.1 + 0.2 gives 0.3, but the text may not parse back
    /// to the very same number.
    /// </summary>
    public static string ToString(double number) => number.ToString("G15", CultureInfo.InvariantCulture);

    public static string ToString(float number) => number.ToString("G7", CultureInfo.InvariantCulture);

    /// <summary>
    /// Null stays null here, while the loose overload makes it an empty text.
    /// </summary>
    public static string? ToString(Type? type) => type?.FullName;

    /// <summary>
    /// The cast leads to the overload that switches on the type; without it this method would call
    /// itself.
    /// </summary>
    public static string ToString<T>(T value) where T : struct => ToString((object)value);

    /// <summary>
    /// An optional without a value boxes to null and so gives an empty text.
    /// </summary>
    public static string ToString<T>(T? value) where T : struct => ToString((object?)value);
}
