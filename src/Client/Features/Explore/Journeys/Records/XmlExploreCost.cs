namespace Sixfold;

/// <summary>How long a journey can last.</summary>
[ForScripts]
public sealed class XmlExploreCost : IXmlRecord
{
    /// <summary>In seconds.</summary>
    public int Length;

    /// <summary>kind,id,count; empty when it is free.</summary>
    public string price;
}
