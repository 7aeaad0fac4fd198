namespace Sixfold.Engine;

/// <summary>
/// Makes a class or a member callable from scripts, under its own name.
/// On a class it covers all public members unless one carries <see cref="NotForScriptsAttribute"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct | AttributeTargets.Enum | AttributeTargets.Delegate
    | AttributeTargets.Method | AttributeTargets.Property | AttributeTargets.Field | AttributeTargets.Constructor)]
public sealed class ForScriptsAttribute : Attribute;

/// <summary>Keeps one public member of a <see cref="ForScriptsAttribute"/> class from scripts.</summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Property | AttributeTargets.Field | AttributeTargets.Constructor)]
public sealed class NotForScriptsAttribute : Attribute;
