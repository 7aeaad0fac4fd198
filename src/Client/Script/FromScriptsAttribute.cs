namespace Sixfold;

/// <summary>
/// A static field for a function that scripts may bring along, found by its way through their tables: "herohelper.calculateattribute".
/// All of them are filled when the scripts have started.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FromScriptsAttribute(string function) : Attribute
{
    public string Function { get; } = function;
}
