using System.Collections;
using System.Text;

namespace Sixfold;

/// <summary>
/// Fills records and lists from replies by field name. What does not fit is logged and left out; the rest is filled all the same.
/// </summary>
[ForScripts]
public static class ObjectHelper
{
    /// <summary>Told of each field that a record doesn't have, with the record's class: replies carry more than one record needs, or a name is misspelt.</summary>
    internal static Action<Type, string>? Unknown;

    /// <summary>A new record or list, filled; never null.</summary>
    [NotForScripts]
    public static T Get<T>(object? value) where T : new()
    {
        var made = new T();
        SetValue(made, value);
        return made;
    }

    /// <summary>Another record with the same values.</summary>
    [NotForScripts]
    public static T Copy<T>(T record) where T : class, new()
    {
        var copy = new T();
        foreach (var field in RecordType.Of(typeof(T)).Fields)
            field.SetExactly(copy, field.Get(record));
        return copy;
    }

    /// <summary>An object fills the fields of a record; an array replaces what a list holds.</summary>
    public static void SetValue(object instance, object? value)
    {
        switch (value)
        {
            case ASObject fields:
                FillRecord(instance, fields);
                break;
            case object?[] items when instance is IList list:
                FillList(list, items);
                break;
            default:
                Logger.Log("Do not support data format!!");
                break;
        }
    }

    static void FillRecord(object instance, ASObject fields)
    {
        var type = RecordType.Of(instance.GetType());
        foreach (var (name, value) in fields)
        {
            if (type.Field(name) is not { } field)
            {
                Unknown?.Invoke(type.Type, name);
                continue;
            }

            try
            {
                field.Set(instance, value);
            }
            catch (Exception exception)
            {
                Logger.Log($"{exception.Message}\n{type.Type.FullName}.{name} set value failed.");
            }
        }
    }

    static void FillList(IList list, object?[] items)
    {
        var type = RecordType.Of(list.GetType()).ElementType ?? typeof(object);
        list.Clear();
        foreach (var item in items)
        {
            try
            {
                list.Add(TypeHelper.ChangeType(item, type) ?? throw new InvalidCastException());
            }
            catch (Exception)
            {
                Logger.Log(type.FullName + " set value failed!!");
            }
        }
    }

    /// <summary>Stores a value that has the field's type already.</summary>
    public static void SetValue(object instance, string fieldName, object? value) =>
        Try(instance, fieldName, " set value failed!!", field => field.SetExactly(instance, value));

    /// <summary>Adds to a 32-bit field.</summary>
    public static void ChangeValue(object instance, string fieldName, object? value) =>
        Try(instance, fieldName, " change value failed!!", field => field.SetExactly(instance, unchecked((int)field.Get(instance)! + (int)value!)));

    public static object? GetValue(object instance, string fieldName)
    {
        object? found = null;
        Try(instance, fieldName, " get value failed!!", field => found = field.Get(instance));
        return found;
    }

    static void Try(object instance, string fieldName, string failure, Action<RecordField> action)
    {
        try
        {
            action(RecordType.Of(instance.GetType()).Field(fieldName) ?? throw new MissingFieldException(fieldName));
        }
        catch (Exception)
        {
            Logger.Log(fieldName + failure);
        }
    }

    /// <summary>Payloads stay out of the log.</summary>
    public static string GetString(object? element, int depth) => "";

    public static string GetString(ASObject element, int depth) => GetString('{', '}', element.Select(entry => (entry.Key, entry.Value)), depth, false);

    public static string GetString(int[] element, int depth) => GetItems(element, depth);

    public static string GetString(object?[] element, int depth) => GetItems(element, depth);

    public static string GetString(string[] element, int depth) => GetItems(element, depth);

    public static string GetString(object element, Type type, int depth) =>
        GetString('{', '}', RecordType.Of(type).Fields.Select(field => (field.Name, field.Get(element))), depth, false);

    static string GetItems(IEnumerable elements, int depth) =>
        GetString('[', ']', elements.Cast<object?>().Select((item, index) => (index.ToString(), item)), depth, true);

    static string GetString(char open, char close, IEnumerable<(string, object?)> entries, int depth, bool isInsideCollection)
    {
        var text = new StringBuilder().Append(open).Append('\n');
        foreach (var (name, value) in entries)
            text.Append(GetIndent(depth)).Append(GetPropertyName(name, isInsideCollection)).Append(GetString(value, depth + 1)).Append('\n');
        return text.Append(GetIndent(depth - 1)).Append(close).ToString();
    }

    public static string GetIndent(int depth) => new(' ', 4 * Math.Max(depth, 0));

    public static string GetPropertyName(string name, bool isInsideCollection) =>
        name.Length == 0 ? "" : isInsideCollection ? $"/*{name}*/: " : name + ": ";
}
