using System.Reflection;

namespace Sixfold;

/// <summary>One public field of a record.</summary>
class RecordField(FieldInfo info)
{
    /// <summary>Whether those who read the field are ready for nothing in it, and for nothing in a place of its array.</summary>
    readonly Lazy<(bool Itself, bool Rows)> takesNull = new(() =>
    {
        var declared = new NullabilityInfoContext().Create(info);
        return (declared.WriteState != NullabilityState.NotNull, declared.ElementType?.WriteState != NullabilityState.NotNull);
    });

    public FieldInfo Info => info;

    public string Name { get; } = info.Name;

    public Type Type { get; } = info.FieldType;

    public static RecordField Of(FieldInfo info) => Type.GetTypeCode(info.FieldType) switch
    {
        _ when info.FieldType.IsEnum => new RecordField(info),
        TypeCode.Int32 => new RecordField<int>(info, TypeHelper.ToInt32, TypeHelper.ToInt32),
        TypeCode.Int64 => new RecordField<long>(info, TypeHelper.ToInt64, TypeHelper.ToInt64),
        TypeCode.String => new RecordField<string>(info, TypeHelper.ToString, static text => text),
        _ => new RecordField(info),
    };

    public object? Get(object record) => info.GetValue(record);

    /// <summary>
    /// Converts the value to the field's type. What fails leaves the field as it was, and so does null where the field is declared without it;
    /// of an array only such rows are left out.
    /// </summary>
    public virtual void Set(object record, object? value)
    {
        var converted = TypeHelper.ChangeType(value, Type);
        if (converted is object?[] rows && Array.IndexOf(rows, null) >= 0 && !takesNull.Value.Rows)
            converted = WithoutNull(rows);
        if (converted is not null || takesNull.Value.Itself)
            info.SetValue(record, converted);
    }

    static Array WithoutNull(object?[] rows)
    {
        object[] left = [.. rows.OfType<object>()];
        var same = Array.CreateInstance(rows.GetType().GetElementType()!, left.Length);
        left.CopyTo(same, 0);
        return same;
    }

    public virtual void Set(object record, string text) => Set(record, (object)text);

    /// <summary>Takes a value of the field's type, or a smaller number that widens to it.</summary>
    public void SetExactly(object record, object? value) => info.SetValue(record, value);
}
