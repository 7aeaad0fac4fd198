using Sixfold.Engine;

namespace Sixfold.ContentBuilder.Tables;

/// <summary>What the rows of a table may say: the fields of its record class, in the forms that they take.</summary>
sealed class Columns
{
    readonly Type record;
    readonly Dictionary<string, Type> types = [];

    Columns(Type record)
    {
        this.record = record;
        var sample = Activator.CreateInstance(record);
        foreach (var field in Helper.GetFields(record))
            if (field.GetValue(sample) is Array numbered)
                for (var i = 1; i <= numbered.Length; i++)
                    types[field.Name + i] = field.FieldType.GetElementType()!;
            else
                types[field.Name] = field.FieldType;
    }

    /// <summary>None for a table that only others than the client read.</summary>
    public static Columns? Of(string table) => typeof(IXmlRecord).Assembly.GetType($"Sixfold.{table}") is { } record ? new Columns(record) : null;

    /// <summary>Players would never hear of a cell that fits nowhere.</summary>
    public void Check(string name, string text)
    {
        if (!types.TryGetValue(name, out var type))
            throw new FormatException($"{record.Name} has no field '{name}'");
        if (text.Length > 0 && type != typeof(string))
            try
            {
                TypeHelper.ChangeType(text, type);
            }
            catch (Exception exception) when (exception is FormatException or OverflowException or InvalidCastException)
            {
                throw new FormatException($"{name}=\"{text}\" is no {type.Name}");
            }
    }
}
