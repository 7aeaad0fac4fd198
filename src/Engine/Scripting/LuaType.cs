/*
 * Values must equal lua_type's results; Items.Set relies on their order.
 */
namespace Sixfold.Engine;

enum LuaType
{
    None = -1,
    Nil,
    Boolean,
    Pointer,
    Number,
    Text,
    Table,
    Function,
    Userdata,
    Thread,
    Code,
    Native,
}
