namespace Sixfold;

/// <summary>Listens for scripts to the life of any object.</summary>
[ForScripts]
public sealed class LuaListener : ScriptListener<LuaListener>;
