namespace Sixfold.Engine;

/// <summary>Client code that scripts call: reads its arguments from the stack, pushes its results and gives their number.</summary>
delegate int ScriptCode(ScriptState state, nint L);
