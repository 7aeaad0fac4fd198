/*
 * Conversion is a recursion around ChangeType: it picks a converter by the target type, and the
 * list, dictionary and array builders call it again for their elements. ToObject sorts out what is
 * neither an array nor a basic type, and ToRecord hands each value to the matching field. No state
 * is kept between calls. Containers are built anew, except an array that already has the wanted
 * type, which comes back as the same instance.
 */
using System.Collections;
using System.Globalization;

namespace Sixfold;

/// <summary>
/// Turns loosely typed values, from replies and from table attributes, into values of a declared type.
/// Fails rather than guesses; whoever fills a record logs the failure and goes on with the next field.
/// </summary>
[ForScripts]
public static partial class TypeHelper
{
    [NotForScripts]
    public static object? ChangeType(object? value, Type targetType)
    {
        if (targetType.IsArray && value is null or Array)
            return ToArray((Array?)value, targetType);
        // An enum takes the branch of its underlying number type. Types without a branch, such as
        // UInt16, Decimal or DateTime, go on to ToObject and its general conversion.
        return Type.GetTypeCode(targetType) switch
        {
            TypeCode.Boolean => ConvertToBoolean(value),
            TypeCode.Char => ConvertToChar(value),
            TypeCode.SByte => ConvertToSByte(value),
            TypeCode.Byte => ConvertToByte(value),
            TypeCode.Int16 => ConvertToInt16(value),
            TypeCode.Int32 => ConvertToInt32(value),
            TypeCode.UInt32 => ConvertToUInt32(value),
            TypeCode.Int64 => ConvertToInt64(value),
            TypeCode.Single => ConvertToSingle(value),
            TypeCode.Double => ConvertToDouble(value),
            TypeCode.String => ConvertToString(value),
            _ => ToObject(value, targetType),
        };
    }

    static object? ToObject(object? value, Type targetType)
    {
        if (targetType == typeof(object))
            return value;
        var target = RecordType.Of(targetType);
        // The order of the cases counts: a list that already has the target type is still rebuilt,
        // because its elements may need converting. Only what matches no container is passed
        // through or given to Convert, with the invariant culture, so that "1.5" reads alike on
        // every machine.
        return value switch
        {
            ASObject fields => ToRecord(fields, target),
            IList items when target.ElementType is not null || typeof(IList).IsAssignableFrom(targetType) => ToList(items, target),
            IDictionary entries when typeof(IDictionary).IsAssignableFrom(targetType) => ToDictionary(entries, target),
            null when !targetType.IsValueType => null,
            null => throw new InvalidCastException($"Null cannot be converted to {targetType.FullName}."),
            _ when targetType.IsInstanceOfType(value) => value,
            _ => Convert.ChangeType(value, targetType, CultureInfo.InvariantCulture),
        };
    }

    static object ToRecord(ASObject fields, RecordType target)
    {
        var record = target.New();
        // A field that the source doesn't name keeps what New gave it, and a name without a field
        // is only reported.
        foreach (var (name, value) in fields)
            if (target.Field(name) is { } field)
                field.Set(record, value);
            else
                ObjectHelper.Unknown?.Invoke(target.Type, name);
        return record;
    }

    static object ToList(IList items, RecordType target)
    {
        var list = (IList)target.New();
        // With a known element type, entries that convert to null are left out, so later ones move
        // up: a, null, b becomes a, b. Without one, nulls stay.
        foreach (var item in items)
            if (target.ElementType is not { } type)
                list.Add(item);
            else if (ChangeType(item, type) is { } converted)
                list.Add(converted);
        return list;
    }

    static object ToDictionary(IDictionary entries, RecordType target)
    {
        var dictionary = (IDictionary)target.New();
        var types = target.Type.GetGenericArguments();
        foreach (DictionaryEntry entry in entries)
        {
            // Keys that become equal through conversion make Add throw, which ends the whole
            // conversion.
            if (types.Length == 2)
                dictionary.Add(ChangeType(entry.Key, types[0])!, ChangeType(entry.Value, types[1]));
            else
                dictionary.Add(entry.Key, entry.Value);
        }

        return dictionary;
    }

    static Array? ToArray(Array? source, Type targetType)
    {
        if (source is null || source.GetType() == targetType)
            return source;
        var elementType = targetType.GetElementType()!;
        CheckShape(source.GetType(), targetType);
        if (source.Rank == 1 && source.GetLowerBound(0) == 0)
        {
            // Unlike in ToList, the length and each position are kept, nulls included.
            var result = Array.CreateInstance(elementType, source.Length);
            for (var i = 0; i < source.Length; i++)
                result.SetValue(ChangeType(source.GetValue(i), elementType), i);
            return result;
        }

        return ToSameShape(source, elementType);
    }

    static void CheckShape(Type source, Type target)
    {
        var from = source.GetElementType()!;
        var to = target.GetElementType()!;
        // Only the element types are compared: int[][] to long[][] passes, int[] to long[][]
        // throws. Deeper levels are checked when ChangeType reaches the inner arrays.
        if (from.IsArray != to.IsArray || (from.IsArray && from.GetArrayRank() != to.GetArrayRank()))
            throw new InvalidCastException($"Can not convert array of type '{source.FullName}' to array of '{target.FullName}'.");
    }

    static Array ToSameShape(Array source, Type elementType)
    {
        var dimensions = Enumerable.Range(0, source.Rank).ToArray();
        var first = Array.ConvertAll(dimensions, source.GetLowerBound);
        var result = Array.CreateInstance(elementType, Array.ConvertAll(dimensions, source.GetLength), first);
        // The loop below reads before it tests any bound, so an empty array must not get there.
        if (source.Length == 0)
            return result;
        // Counts up like a clock whose last digit turns fastest.
        var place = (int[])first.Clone();
        // For 2 by 3 from zero, place runs (0,0), (0,1), (0,2); the next step exceeds the last
        // bound, resets it and carries to (1,0). After (1,2) every dimension overflows, dimension
        // reaches -1 and both loops end.
        for (var dimension = source.Rank - 1; dimension >= 0;)
        {
            result.SetValue(ChangeType(source.GetValue(place), elementType), place);
            for (dimension = source.Rank - 1; dimension >= 0 && ++place[dimension] > source.GetUpperBound(dimension); dimension--)
                place[dimension] = first[dimension];
        }

        return result;
    }
}
