namespace Sixfold.Engine;

/// <summary>A script could not be loaded or failed. The message carries the script's own trace.</summary>
public sealed class ScriptException(string message, Exception? inner = null) : Exception(message, inner);
