namespace Sixfold;

/// <summary>A function of the scripts. Equal when it is the same function there; void once the scripts' state is closed.</summary>
public interface IScriptFunction
{
    object?[]? Call(params object?[] args);
}
