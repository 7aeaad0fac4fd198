namespace Sixfold;

/// <summary>What the client needs of the scripts' state. The host registers itself as the manager "LuaScriptMgr".</summary>
public interface IScriptHost
{
    /// <summary>A global table, or none.</summary>
    ScriptTable? GetTable(string name);

    /// <summary>A function by its dotted name, or none.</summary>
    ScriptFunction? GetFunction(string name);

    object?[]? CallFunction(string name, params object?[] args);

    /// <summary>Collects the scripts' garbage.</summary>
    void LuaGC();

    void Close();
}
