/*
 * Carries the state of one component over to its copy, field by field. Of lists the fields that
 * IsCopied lets through, once per type, and the inner Copy decides by the kind of value what the
 * new component gets. References go through the Copier, so its pairs of originals and copies must
 * be complete before this runs.
 */
using System.Collections;
using System.Reflection;

namespace Sixfold.Engine;

/// <summary>Copies the fields of a component: values as they are, references re-aimed, lists and arrays made new.</summary>
static class CopiedFields
{
    static readonly Dictionary<Type, FieldInfo[]> fieldsOf = [];

    public static void Copy(Component from, Component to, Copier copier)
    {
        // Both components must be of the same type; fields left out keep what the new one already
        // holds.
        foreach (var field in Of(from.GetType()))
            field.SetValue(to, Copy(field.GetValue(from), copier));
    }

    /// <summary>
    /// Other classes fall through to the last case and are shared by both components. A struct is
    /// taken whole, so references inside it are not re-aimed.
    /// </summary>
    static object? Copy(object? value, Copier copier) => value switch
    {
        null or string or ValueType => value,
        Mortal mortal => copier.Aim(mortal),
        ICopied copied => copied.Copy(copier),
        Array array => CopyArray(array, copier),
        IList list when value.GetType() is { IsGenericType: true } type && type.GetGenericTypeDefinition() == typeof(List<>) => CopyList(list, copier),
        _ => value,
    };

    static Array CopyArray(Array array, Copier copier)
    {
        // The clone already does for value elements and for arrays of several dimensions; only
        // one-dimensional arrays of references are gone through item by item.
        var copy = (Array)array.Clone();
        if (array.Rank == 1 && !array.GetType().GetElementType()!.IsValueType)
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Copy(array.GetValue(i), copier), i);
        return copy;
    }

    static IList CopyList(IList list, Copier copier)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(Copy(item, copier));
        return copy;
    }

    static FieldInfo[] Of(Type type)
    {
        if (fieldsOf.TryGetValue(type, out var known))
            return known;
        var fields = new List<FieldInfo>();
        for (var level = type; level != typeof(Component) && level is not null; level = level.BaseType)
            fields.AddRange(level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly).Where(IsCopied));
        return fieldsOf[type] = [.. fields];
    }

    /// <summary>
    /// Read-only fields and delegates stay out even when public or marked, so a plain callback does
    /// not follow the copy.
    /// </summary>
    static bool IsCopied(FieldInfo field) => !field.IsInitOnly
        && !field.FieldType.IsAssignableTo(typeof(Delegate))
        && (field.IsPublic || field.IsDefined(typeof(CopiedAttribute)) || IsOfPublicProperty(field));

    /// <summary>Whether it stands behind a property that anyone may get and set.</summary>
    static bool IsOfPublicProperty(FieldInfo field) => field.Name.StartsWith('<')
        && field.DeclaringType!.GetProperty(field.Name[1..field.Name.IndexOf('>')]) is { GetMethod.IsPublic: true, SetMethod.IsPublic: true };
}
