namespace Sixfold;

/// <summary>Under these names the managers of the root object are registered.</summary>
[ForScripts]
public static class ManagerName
{
    public const string Lua = "LuaScriptMgr";
    public const string Thread = "ThreadManager";
    public const string Panel = "PanelManager";
    public const string Message = "MessageManager";
}
