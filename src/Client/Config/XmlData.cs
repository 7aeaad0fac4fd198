namespace Sixfold;

/// <summary>One unpacked table before parsing.</summary>
public sealed record XmlData(string name, string data);
