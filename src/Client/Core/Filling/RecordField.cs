using System.Reflection;

namespace Sixfold;

/// <summary>One public field of a record.</summary>
sealed class RecordField(FieldInfo info)
{
    public FieldInfo Info => info;

    public string Name => info.Name;

    public Type Type => info.FieldType;

    public object? Get(object record) => info.GetValue(record);

    /// <summary>Converts the value to the field's type. What fails leaves the field as it was.</summary>
    public void Set(object record, object? value) => info.SetValue(record, TypeHelper.ChangeType(value, info.FieldType));

    /// <summary>Takes a value of the field's type, or a smaller number that widens to it.</summary>
    public void SetExactly(object record, object? value) => info.SetValue(record, value);
}
