namespace Sixfold.ContentBuilder.Package;

/// <summary>One file of a package.</summary>
/// <param name="Name">By which the client finds it: a table's file name, or a script's.</param>
/// <param name="Type">"xml" for tables and their map, "lua" for scripts.</param>
/// <param name="Data">Its contents.</param>
/// <param name="IsCompressed">Compressing takes a second for each megabyte.</param>
public sealed record PackageFile(string Name, string Type, byte[] Data, bool IsCompressed = false);
