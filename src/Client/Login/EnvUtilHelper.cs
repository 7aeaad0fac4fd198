namespace Sixfold;

/// <summary>Somewhere for the routines of <see cref="EnvUtil"/> to run.</summary>
public sealed class EnvUtilHelper : Component;
