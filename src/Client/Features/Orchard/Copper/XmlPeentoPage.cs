namespace Sixfold;

/// <summary>What stands where in a region, and what it costs to take it.</summary>
[ForScripts]
public sealed class XmlPeentoPage : IXmlRecord
{
    public int id;

    /// <summary>Pages with "|" between them, each "name_1,2,3": the kinds by their places.</summary>
    public string page_position;
    public string gold_consume;
    public string info;

    /// <summary>The same for a place that somebody holds.</summary>
    public string special_consume;

    /// <summary>When that holds.</summary>
    public string special_time;

    /// <summary>The kinds, page by page.</summary>
    [NotForScripts]
    public List<int[]> Pages => [.. page_position.Split('|').Select(static page => Array.ConvertAll(page[(page.IndexOf('_') + 1)..].Split(','), static kind => Util.Int(kind)))];
}
