/*
 * Reads texts into values of a type known only at run time. Read tests the type in a fixed order,
 * from strings and enums through drawing types and lists to numbers and assets, and calls itself
 * for the items of a list. Null means that the text does not fit, and the builder logs it.
 * IsReference, ItemType and List also serve the builder for references, which it finds in the tree
 * and does not read here. Numbers use the invariant culture, so "1.5" means the same on every
 * machine.
 */
using System.Globalization;

namespace Sixfold.Engine;

/// <summary>Turns the texts of templates into values.</summary>
static class TemplateValue
{
    /// <summary>Types that name an object or component of the same template.</summary>
    public static bool IsReference(Type type) => type.IsAssignableTo(typeof(Mortal)) || (ItemType(type) is { } item && item.IsAssignableTo(typeof(Mortal)));

    /// <summary>What a list or array holds; none for anything else.</summary>
    public static Type? ItemType(Type type) => type.IsArray ? type.GetElementType()
        : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    public static object List(Type type, object?[] items)
    {
        var item = ItemType(type)!;
        var array = Array.CreateInstance(item, items.Length);
        // The items need an array of their exact type, as a List of float takes no object array;
        // copying unboxes them. The variable is typed Array, so the constructor below gets it as
        // one argument and not spread into many.
        items.CopyTo(array, 0);
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }

    /// <summary>Parts of a list, written with ";" between them.</summary>
    public static string[] Split(string text) => text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    /// <summary>None when the text is no value of this type.</summary>
    public static object? Read(Type type, string text)
    {
        // A nullable type reads like the type inside it. No text can set it to null, since null
        // stands for a misfit.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return text;
        if (type == typeof(bool))
            return bool.TryParse(text, out var yes) ? yes : null;
        // "top-left" reads as TopLeft. TryParse also accepts digits, so IsDefined turns away
        // numbers that no member has.
        if (type.IsEnum)
            return Enum.TryParse(type, text.Replace("-", ""), ignoreCase: true, out var named) && Enum.IsDefined(type, named!) ? named : null;
        if (type == typeof(Colour))
            return Colour.TryParse(text, out var colour) ? colour : null;
        // One number counts for both axes: "2" gives (2, 2), while three numbers do not fit.
        if (type == typeof(Vector2))
            return Numbers(text) switch { [var both] => new Vector2(both), [var x, var y] => new Vector2(x, y), _ => null };
        if (type == typeof(Area))
            return Numbers(text) is [var x, var y, var width, var height] ? new Area(new(x, y), new(width, height)) : null;
        // Exactly one space has to stand between the colours; two would make three parts, which do
        // not fit.
        if (type == typeof((Colour, Colour)))
            return text.Split(' ') is [var top, var bottom] && Colour.TryParse(top, out var first) && Colour.TryParse(bottom, out var second) ? (first, second) : null;
        if (type == typeof(Curve))
            return ReadCurve(text);
        // One item that does not fit spoils the whole list. A text without parts gives an empty
        // list.
        if (ItemType(type) is { } item)
            return Split(text).Select(part => Read(item, part)).ToArray() is var items && !items.Contains(null) ? List(type, items) : null;
        return type.IsPrimitive ? ReadNumber(type, text) : ReadAsset(type, text);
    }

    static object? ReadNumber(Type type, string text)
    {
        try
        {
            // Going through decimal lets whole-number types take fractions, rounded with halves to
            // the even side: "1.5" and "2.5" both give 2 for an int. A number outside the type's
            // range, such as "300" for a byte, overflows and becomes null below.
            return decimal.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? Convert.ChangeType(number, type, CultureInfo.InvariantCulture) : null;
        }
        catch (OverflowException)
        {
            return null;
        }
    }

    static object? ReadAsset(Type type, string text)
    {
        if (type == typeof(Template))
            return Assets.Load<Template>(Assets.TemplatePath(text));
        if (type == typeof(Atlas))
            return Assets.Load<Atlas>(Assets.AtlasPath(text));
        if (type == typeof(Image))
            return Assets.Load<Image>(text);
        if (type == typeof(SoundClip))
            return Assets.Load<SoundClip>(text);
        if (type == typeof(Clip))
            return Assets.Load<Clip>(text);
        // A type that is not listed here gives null and so is reported like a text that does not
        // fit.
        return type == typeof(SkeletonData) ? Assets.Load<SkeletonData>(text) : null;
    }

    static Curve? ReadCurve(string text)
    {
        try
        {
            return Curve.Parse(text);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <summary>Empty when one of them is no number.</summary>
    static float[] Numbers(string text)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[parts.Length];
        // No pattern in Read matches an empty array, so a single bad part makes the whole value
        // unfit.
        for (var i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                return [];
        return numbers;
    }
}
