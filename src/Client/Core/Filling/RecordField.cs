using System.Reflection;

namespace Sixfold;

/// <summary>One public field of a record.</summary>
class RecordField(FieldInfo info)
{
    /// <summary>Whether those who read the field are ready for nothing in it.</summary>
    readonly Lazy<bool> takesNull = new(() => new NullabilityInfoContext().Create(info).WriteState != NullabilityState.NotNull);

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

    /// <summary>Converts the value to the field's type. What fails leaves the field as it was, and so does null where the field is declared without it.</summary>
    public virtual void Set(object record, object? value)
    {
        var converted = TypeHelper.ChangeType(value, Type);
        if (converted is not null || takesNull.Value)
            info.SetValue(record, converted);
    }

    public virtual void Set(object record, string text) => Set(record, (object)text);

    /// <summary>Takes a value of the field's type, or a smaller number that widens to it.</summary>
    public void SetExactly(object record, object? value) => info.SetValue(record, value);
}
