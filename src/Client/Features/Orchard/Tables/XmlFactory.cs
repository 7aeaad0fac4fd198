namespace Sixfold;

/// <summary>A kind of tree.</summary>
[ForScripts]
public sealed class XmlFactory : IXmlRecord
{
    public int id;

    /// <summary>Its picture.</summary>
    public int quality;

    /// <summary>What it bears in an hour in the first, second and third region.</summary>
    public string output_50;
    public string output_80;
    public string output_110;
    public string name;

    /// <param name="region">From 1.</param>
    [NotForScripts]
    public string OutputIn(int region) => region switch { 1 => output_50, 2 => output_80, _ => output_110 };
}
