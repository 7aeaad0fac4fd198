namespace Sixfold;

/// <summary>A kind of place where copper is made.</summary>
[ForScripts]
public sealed class XmlPeento : IXmlRecord
{
    public int id;
    public string icon;

    /// <summary>24 copper an hour for each.</summary>
    public int base_output;

    /// <summary>Hours that one holds it.</summary>
    public int base_time;
    public int extend_time;
    public string info;
    public string extend_cost;
}
