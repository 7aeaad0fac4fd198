using System.Linq.Expressions;
using System.Reflection;

namespace Sixfold;

/// <summary>A field of one of the kinds that most fields have. When it is set often it gets code of its own for that.</summary>
sealed class RecordField<T>(FieldInfo info, Func<object?, T> convert, Func<string, T> parse) : RecordField(info)
{
    const int often = 500;

    Action<object, T>? set;
    int uses;

    public override void Set(object record, object? value) => Store(record, value is T same ? same : convert(value));

    public override void Set(object record, string text) => Store(record, parse(text));

    void Store(object record, T value)
    {
        if (set is not null)
            set(record, value);
        else if (++uses < often)
            Info.SetValue(record, value);
        else
            (set = Compile())(record, value);
    }

    Action<object, T> Compile()
    {
        var record = Expression.Parameter(typeof(object));
        var value = Expression.Parameter(typeof(T));
        var field = Expression.Field(Expression.Convert(record, Info.DeclaringType!), Info);
        return Expression.Lambda<Action<object, T>>(Expression.Assign(field, value), record, value).Compile();
    }
}
