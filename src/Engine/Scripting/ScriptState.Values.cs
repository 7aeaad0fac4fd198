/*
 * Carries values between the client and the stack of the scripts. Push picks a way by the runtime
 * type of a value, and ValueAt picks one by the script type; each kind of value has its own helper
 * for either direction. Client objects go through `objects`, script functions and tables through
 * `values` and the registry. Whatever happens, a push leaves one value, nil if need be, because
 * callers count on the height of the stack.
 */
using System.Buffers.Binary;

namespace Sixfold.Engine;

public sealed unsafe partial class ScriptState
{
    readonly HeldObjects objects = new();
    readonly HeldValues values = new();

    internal void Push(nint L, object? value)
    {
        switch (value)
        {
            // This case stands first, so that a destroyed object is nil to scripts and never
            // reaches PushObject.
            case null or Mortal { IsDestroyed: true }:
                Lua.PushNil(L);
                break;
            case string text:
                Lua.PushText(L, text);
                break;
            case byte[] bytes:
                Lua.PushBytes(L, bytes);
                break;
            case bool flag:
                Lua.PushBoolean(L, flag ? 1 : 0);
                break;
            case ScriptHandle handle:
                PushHandle(L, handle);
                break;
            // A delegate that only leads to a script function goes back as that function, not as a
            // client object around it.
            case Delegate { HasSingleTarget: true, Target: ScriptFunction function }:
                PushHandle(L, function);
                break;
            case Type type:
                PushClass(L, type);
                break;
            // Strings and booleans are IConvertible as well, so their cases must come before this
            // one. An enum goes this way as its number. A DateTime cannot be converted to a number
            // and goes on as an object.
            case IConvertible number and not DateTime:
                PushNumber(L, number);
                break;
            default:
                PushObject(L, value);
                break;
        }
    }

    /// <summary>A script value as the client sees it when nothing says which type is wanted.</summary>
    internal object? ValueAt(nint L, int index) => Lua.Type(L, index) switch
    {
        LuaType.Boolean => Lua.ToBoolean(L, index) != 0,
        LuaType.Number => Lua.ToNumber(L, index),
        LuaType.Text => Values.TextOrBytes(Lua.Bytes(L, index)),
        LuaType.Function => FunctionAt(L, index),
        LuaType.Table => (object?)ClassAt(L, index) ?? TableAt(L, index),
        LuaType.Userdata => ObjectAt(L, index) is Mortal { IsDestroyed: true } ? null : ObjectAt(L, index),
        LuaType.Native => WideAt(L, index),
        _ => null,
    };

    internal object? ObjectAt(nint L, int index) => objects.At(L, index);

    internal ScriptFunction FunctionAt(nint L, int index) => values.At(this, L, index, static (state, number) => new ScriptFunction(state, number));

    internal ScriptTable TableAt(nint L, int index) => values.At(this, L, index, static (state, number) => new ScriptTable(state, number));

    /// <summary>A whole number that a script number cannot hold: the scripts see it as a value of its own that counts and compares like one.</summary>
    internal void PushWide(nint L, long value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        BinaryPrimitives.WriteInt64LittleEndian(bytes, value);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Wide);
        Lua.PushBytes(L, bytes);
        CallBase(L);
    }

    /// <summary>
    /// The base function under Narrow gives the eight bytes of a wide number as a text, in the
    /// little-endian order that PushWide writes. Any other result, also the nil of a failed call,
    /// means null. The stack ends as it began.
    /// </summary>
    internal long? WideAt(nint L, int index)
    {
        Lua.PushCopy(L, index);
        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Narrow);
        Lua.PushCopy(L, -2);
        CallBase(L);
        long? value = Lua.Type(L, -1) == LuaType.Text ? BinaryPrimitives.ReadInt64LittleEndian(Lua.Bytes(L, -1)) : null;
        Lua.Pop(L, 2);
        return value;
    }

    internal void PushHandle(nint L, ScriptHandle handle)
    {
        // A number has a meaning only in the state that gave it; in another one it could pick a
        // stranger's value.
        if (handle.State != this || IsClosed)
        {
            Lua.PushNil(L);
            return;
        }

        Lua.RawGetAt(L, Lua.Registry, RegistryKey.Values);
        Lua.RawGetAt(L, -1, handle.Number);
        Lua.Remove(L, -2);
    }

    void PushNumber(nint L, IConvertible number)
    {
        // ToInt64 would overflow here, so 9223372036854775808 goes as a text of its digits. A char
        // becomes a text of one letter, not its code.
        if (number is ulong and > long.MaxValue)
            Lua.PushText(L, number.ToString(null));
        else if (number is char letter)
            Lua.PushText(L, [letter]);
        else if (number is float or double or decimal)
            Lua.PushNumber(L, number.ToDouble(null));
        else
            Values.Push(this, L, number.ToInt64(null));
    }

    void PushObject(nint L, object value)
    {
        if (objects.TryPush(L, value))
            return;
        PushMetatable(L, value.GetType());
        // Without a metatable the nil in its place is already the result, and the object is not
        // added to `objects`.
        if (Lua.Type(L, -1) != LuaType.Table)
            return;
        objects.PushNew(L, value);
        // The stack holds the metatable and above it the object. SetMetatable takes the copy, then
        // the first one is removed from below, so that the object alone remains.
        Lua.PushCopy(L, -2);
        _ = Lua.SetMetatable(L, -2);
        Lua.Remove(L, -2);
    }

    /// <summary>A function of the base script with its arguments gives one value; nil when the script that runs has left it no room.</summary>
    static bool CallBase(nint L, int arguments = 1)
    {
        // A failed call leaves its error where the result would be. Nil replaces it, so callers
        // find one value either way.
        if (Lua.Call(L, arguments, 1, 0) == 0)
            return true;
        Lua.Pop(L);
        Lua.PushNil(L);
        return false;
    }
}
