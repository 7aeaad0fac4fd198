namespace Sixfold;

/// <summary>A place to travel to.</summary>
[ForScripts]
public sealed class XmlSearching : IXmlRecord
{
    public int id;
    public string res_type;

    /// <summary>1 green to 4 orange.</summary>
    public int quality;

    /// <summary>kind,id,count.</summary>
    public string gift;

    /// <summary>How often it is offered.</summary>
    public string weight;
    public string first;
    public string claim;

    /// <summary>Gold for taking the gift twice.</summary>
    public string cost;
    public string name;

    /// <summary>Seconds of rest after it.</summary>
    public int cd_time;
}
