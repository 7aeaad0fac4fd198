/*
 * Decides how script values fit a client type and turns them into it. KindOf sorts a type once
 * into a ShapeKind, and the finished Shape is shared through a cache. Fit only scores a value and
 * Read converts it; both branch on the same kind, so a new kind needs an arm in each. Numbers and
 * texts are converted by Values, which comes back here for types it has no short way for and for
 * the wording of its errors.
 */
using System.Collections.Concurrent;

namespace Sixfold.Engine;

enum ShapeKind
{
    Any,
    Boolean,
    Whole,
    Real,
    Choice,
    Text,
    Bytes,
    Function,
    Callback,
    Table,
    Class,
    Object,
}

/// <summary>What values of one client type are to scripts: which script values fit them, and how they are read.</summary>
sealed class Shape
{
    static readonly ConcurrentDictionary<Type, Shape> shapes = new();

    readonly Type bare;
    readonly ShapeKind kind;
    readonly bool takesNil;

    Shape(Type type)
    {
        bare = Nullable.GetUnderlyingType(type) ?? type;
        // Reference types and nullable ones take nil. For int? the bare type is int and differs
        // from the type, so this is true; for int both are the same and it is false.
        takesNil = !type.IsValueType || bare != type;
        kind = KindOf(bare);
    }

    /// <summary>
    /// A shape depends on its type alone and does not change, so all states can share it. If two
    /// threads make one at once, both get the one that was stored.
    /// </summary>
    public static Shape Of(Type type) => shapes.GetOrAdd(type, static type => new(type));

    /// <summary>How well the script value at this place suits the type: 0 not at all, 4 exactly.</summary>
    public int Fit(ScriptState state, nint L, int index) => Lua.Type(L, index) switch
    {
        LuaType.None or LuaType.Nil or LuaType.Pointer => takesNil ? 3 : 0,
        LuaType.Boolean => One(ShapeKind.Boolean, 4),
        LuaType.Number => FitNumber(Lua.ToNumber(L, index)),
        LuaType.Native => kind switch { ShapeKind.Whole => 4, ShapeKind.Real or ShapeKind.Any => 2, _ => 0 },
        LuaType.Text => kind switch { ShapeKind.Text => 4, ShapeKind.Bytes => 3, ShapeKind.Any => 2, ShapeKind.Choice => 1, _ => 0 },
        LuaType.Function => kind switch { ShapeKind.Function => 4, ShapeKind.Callback => 3, ShapeKind.Any => 2, _ => 0 },
        LuaType.Table => FitTable(state, L, index),
        LuaType.Userdata => FitObject(state.ObjectAt(L, index)),
        _ => 0,
    };

    /// <summary>
    /// Reads more freely than Fit scores: for a Boolean any value but nil and false is true, even
    /// the number 0, though Fit gives that number 0 points. Not every failure is a ScriptException:
    /// an unknown enum name gives an ArgumentException, and a number out of range an
    /// OverflowException.
    /// </summary>
    public object? Read(ScriptState state, nint L, int index)
    {
        var found = Lua.Type(L, index);
        // A pointer is the null of JSON texts.
        if (found is LuaType.None or LuaType.Nil or LuaType.Pointer)
            return takesNil ? null : throw Mismatch(L, index);
        // An arm whose `when` fails ends in ReadObject. That is how a Callback can also take a
        // client delegate that the script holds as an object, while other misfits throw there.
        return kind switch
        {
            ShapeKind.Any => state.ValueAt(L, index),
            ShapeKind.Boolean => Lua.ToBoolean(L, index) != 0,
            ShapeKind.Whole => ReadWhole(Values.Long(state, L, index)),
            ShapeKind.Real => Convert.ChangeType(Values.Number(state, L, index), bare),
            ShapeKind.Choice => found == LuaType.Text ? Enum.Parse(bare, Values.Text(state, L, index)!) : Enum.ToObject(bare, Values.Long(state, L, index)),
            ShapeKind.Text => bare == typeof(char) ? Values.Text(state, L, index)![0] : Values.Text(state, L, index),
            ShapeKind.Bytes when found == LuaType.Text => Lua.Bytes(L, index).ToArray(),
            ShapeKind.Function when found == LuaType.Function => state.FunctionAt(L, index),
            ShapeKind.Callback when found == LuaType.Function => state.FunctionAt(L, index).As(bare),
            ShapeKind.Table when found == LuaType.Table => state.TableAt(L, index),
            ShapeKind.Class when found == LuaType.Table && state.ClassAt(L, index) is { } named => named,
            _ => ReadObject(state, L, index, found),
        };
    }

    /// <summary>
    /// Makes the exception but leaves the throwing to the caller. A boolean where a double is
    /// wanted gives "a number is needed here, not true or false".
    /// </summary>
    public ScriptException Mismatch(nint L, int index) => new($"{Name} is needed here, not {Values.Describe(Lua.Type(L, index))}");

    string Name => kind switch
    {
        ShapeKind.Boolean => "true or false",
        ShapeKind.Whole or ShapeKind.Real => "a number",
        ShapeKind.Text or ShapeKind.Bytes => "a text",
        ShapeKind.Function or ShapeKind.Callback => "a function",
        ShapeKind.Table => "a table",
        _ => $"a {bare.Name}",
    };

    static ShapeKind KindOf(Type type)
    {
        if (type == typeof(object))
            return ShapeKind.Any;
        // This must come before the type code, which for an enum is that of its underlying number
        // and would make it Whole.
        if (type.IsEnum)
            return ShapeKind.Choice;
        if (type == typeof(byte[]))
            return ShapeKind.Bytes;
        if (type == typeof(ScriptFunction))
            return ShapeKind.Function;
        if (type == typeof(ScriptTable))
            return ShapeKind.Table;
        if (type == typeof(Type))
            return ShapeKind.Class;
        // Delegate itself is no subclass of Delegate, so it becomes an Object and not a Callback.
        if (type.IsSubclassOf(typeof(Delegate)))
            return ShapeKind.Callback;
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Boolean => ShapeKind.Boolean,
            TypeCode.String or TypeCode.Char => ShapeKind.Text,
            TypeCode.Single or TypeCode.Double or TypeCode.Decimal => ShapeKind.Real,
            TypeCode.Object or TypeCode.DateTime or TypeCode.DBNull => ShapeKind.Object,
            _ => ShapeKind.Whole,
        };
    }

    /// <summary>
    /// Any gets 2 for whatever it takes, so an exact type always scores above plain object.
    /// </summary>
    int One(ShapeKind exact, int score) => kind == exact ? score : kind == ShapeKind.Any ? 2 : 0;

    /// <summary>
    /// The number 3 scores 4 for a long and 3 for a double; 2.5 scores 4 for a double but 1 for a
    /// long, since Read would cut it to 2. 3000000000 scores 1 for an int, where reading it would
    /// overflow, and 4 for a long.
    /// </summary>
    int FitNumber(double number) => kind switch
    {
        ShapeKind.Whole when bare == typeof(int) && Math.Abs(number) > int.MaxValue => 1,
        ShapeKind.Whole => double.IsInteger(number) ? 4 : 1,
        ShapeKind.Real => double.IsInteger(number) ? 3 : 4,
        ShapeKind.Choice => double.IsInteger(number) ? 2 : 0,
        ShapeKind.Any => 2,
        ShapeKind.Text => 1,
        _ => 0,
    };

    /// <summary>
    /// A class table is a table too, so it scores 4 both for Type and for ScriptTable. Any other
    /// table scores 0 for Type.
    /// </summary>
    int FitTable(ScriptState state, nint L, int index) => kind switch
    {
        ShapeKind.Class => state.ClassAt(L, index) is null ? 0 : 4,
        ShapeKind.Table => 4,
        ShapeKind.Object when Collections.CanMake(bare) => 3,
        ShapeKind.Any => 2,
        _ => 0,
    };

    int FitObject(object? value)
    {
        if (kind == ShapeKind.Any)
            return 2;
        // A destroyed object counts as nil, but with 1 it stays below the 3 of a real nil.
        if (value is null or Mortal { IsDestroyed: true })
            return takesNil ? 1 : 0;
        // The exact class scores above a base class or an interface of the value.
        return value.GetType() == bare ? 4 : bare.IsInstanceOfType(value) ? 3 : 0;
    }

    object? ReadObject(ScriptState state, nint L, int index, LuaType found)
    {
        // When no collection can be made of the table, the next check throws the mismatch, as a
        // table is not Userdata.
        if (found == LuaType.Table && Collections.Make(bare, state, L, index) is { } made)
            return made;
        if (found != LuaType.Userdata)
            throw Mismatch(L, index);
        var value = state.ObjectAt(L, index);
        // This comes before the type check, so a destroyed object of any class reads as null.
        if (value is Mortal { IsDestroyed: true })
            return null;
        return bare.IsInstanceOfType(value) ? value : throw new ScriptException($"{Name} is needed here, not a {value?.GetType().Name ?? "foreign object"}");
    }

    /// <summary>
    /// In the checked context 300 for a byte, or -1 for a ulong, throws an OverflowException
    /// instead of wrapping round. The cast to object makes the whole switch an object, so each arm
    /// boxes its own type and an int does not arrive as a long.
    /// </summary>
    object ReadWhole(long value) => checked(Type.GetTypeCode(bare) switch
    {
        TypeCode.Int32 => (int)value,
        TypeCode.Int64 => (object)value,
        TypeCode.Byte => (byte)value,
        TypeCode.SByte => (sbyte)value,
        TypeCode.Int16 => (short)value,
        TypeCode.UInt16 => (ushort)value,
        TypeCode.UInt32 => (uint)value,
        _ => (ulong)value,
    });
}
