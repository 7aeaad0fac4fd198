using System.Runtime.InteropServices;
using System.Text;

namespace Sixfold.Engine;

/// <summary>
/// The functions of the LuaJIT library that the script layer calls. None of them may raise an error when it is called
/// outside <see cref="Call"/>: that would end the process. Pushing raises one when a script has filled its stack; client code
/// that a script calls has 20 free places, and work that needs more is done on <see cref="ScriptState.Scratch"/>.
/// Functions marked as free of transitions never collect garbage.
/// </summary>
static unsafe class Lua
{
    public const int Registry = -10000;
    public const int Globals = -10002;
    public const int AllResults = -1;

    const string Library = LuaLibrary.Name;

    public static int Upvalue(int number) => Globals - number;

    [DllImport(Library, EntryPoint = "luaL_newstate")]
    public static extern nint NewState();

    [DllImport(Library, EntryPoint = "lua_close")]
    public static extern void Close(nint L);

    [DllImport(Library, EntryPoint = "luaL_openlibs")]
    public static extern void OpenLibraries(nint L);

    [DllImport(Library, EntryPoint = "lua_pcall")]
    public static extern int Call(nint L, int arguments, int results, int handler);

    [DllImport(Library, EntryPoint = "lua_gc")]
    public static extern int Collect(nint L, int what, int data);

    [DllImport(Library, EntryPoint = "luaL_loadbufferx")]
    static extern int Load(nint L, byte* code, nint length, byte* name, nint mode);

    [DllImport(Library, EntryPoint = "lua_pushlstring")]
    static extern void PushBytes(nint L, byte* bytes, nint length);

    [DllImport(Library, EntryPoint = "lua_pushcclosure")]
    public static extern void PushFunction(nint L, delegate* unmanaged[Cdecl]<nint, int> function, int upvalues);

    [DllImport(Library, EntryPoint = "lua_createtable")]
    public static extern void PushTable(nint L, int items, int entries);

    [DllImport(Library, EntryPoint = "lua_newuserdata")]
    public static extern void* PushNewUserdata(nint L, nint size);

    [DllImport(Library, EntryPoint = "lua_rawset")]
    public static extern void RawSet(nint L, int table);

    [DllImport(Library, EntryPoint = "lua_rawseti")]
    public static extern void RawSetAt(nint L, int table, int index);

    [DllImport(Library, EntryPoint = "lua_setmetatable")]
    public static extern int SetMetatable(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_newthread")]
    public static extern nint PushNewThread(nint L);

    /// <summary>Takes values from the top of one stack and pushes them on another.</summary>
    [DllImport(Library, EntryPoint = "lua_xmove")]
    public static extern void Move(nint from, nint to, int count);

    [DllImport(Library, EntryPoint = "lua_gettop"), SuppressGCTransition]
    public static extern int Top(nint L);

    [DllImport(Library, EntryPoint = "lua_settop"), SuppressGCTransition]
    public static extern void SetTop(nint L, int top);

    [DllImport(Library, EntryPoint = "lua_type"), SuppressGCTransition]
    public static extern LuaType Type(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_pushvalue"), SuppressGCTransition]
    public static extern void PushCopy(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_remove"), SuppressGCTransition]
    public static extern void Remove(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_pushnil"), SuppressGCTransition]
    public static extern void PushNil(nint L);

    [DllImport(Library, EntryPoint = "lua_pushnumber"), SuppressGCTransition]
    public static extern void PushNumber(nint L, double value);

    [DllImport(Library, EntryPoint = "lua_pushboolean"), SuppressGCTransition]
    public static extern void PushBoolean(nint L, int value);

    [DllImport(Library, EntryPoint = "lua_pushlightuserdata"), SuppressGCTransition]
    public static extern void PushPointer(nint L, nint pointer);

    [DllImport(Library, EntryPoint = "lua_tonumber"), SuppressGCTransition]
    public static extern double ToNumber(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_toboolean"), SuppressGCTransition]
    public static extern int ToBoolean(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_touserdata"), SuppressGCTransition]
    public static extern nint ToPointer(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_objlen"), SuppressGCTransition]
    public static extern nint Length(nint L, int index);

    [DllImport(Library, EntryPoint = "lua_rawget"), SuppressGCTransition]
    public static extern void RawGet(nint L, int table);

    [DllImport(Library, EntryPoint = "lua_rawgeti"), SuppressGCTransition]
    public static extern void RawGetAt(nint L, int table, int index);

    // A number would be turned into text in place, which collects garbage: only for values that are texts.
    [DllImport(Library, EntryPoint = "lua_tolstring"), SuppressGCTransition]
    static extern byte* ToText(nint L, int index, nint* length);

    // Raises an error for a key that is not in the table: only with keys that came from here, on an unchanged table.
    [DllImport(Library, EntryPoint = "lua_next"), SuppressGCTransition]
    public static extern int Next(nint L, int table);

    public static void Pop(nint L, int count = 1) => SetTop(L, -count - 1);

    /// <summary>The bytes of a text; they live as long as the text lies on the stack.</summary>
    public static ReadOnlySpan<byte> Bytes(nint L, int index)
    {
        nint length;
        var bytes = ToText(L, index, &length);
        return new(bytes, (int)length);
    }

    public static void PushBytes(nint L, ReadOnlySpan<byte> bytes)
    {
        fixed (byte* start = bytes)
            PushBytes(L, start, bytes.Length);
    }

    public static void PushText(nint L, ReadOnlySpan<char> text)
    {
        const int most = 512;
        if (text.Length <= most / 3)
        {
            var buffer = stackalloc byte[most];
            PushBytes(L, buffer, Encoding.UTF8.GetBytes(text, new Span<byte>(buffer, most)));
            return;
        }

        var bytes = new byte[Encoding.UTF8.GetByteCount(text)];
        Encoding.UTF8.GetBytes(text, bytes);
        PushBytes(L, bytes);
    }

    /// <summary>Pushes the code as a function, or a message and gives false.</summary>
    public static bool Load(nint L, ReadOnlySpan<byte> code, string name)
    {
        fixed (byte* start = code)
        fixed (byte* label = Encoding.UTF8.GetBytes(name + '\0'))
            return Load(L, start, code.Length, label, 0) == 0;
    }
}
