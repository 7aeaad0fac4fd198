using System.Xml;

namespace Sixfold;

/// <summary>Turns the text of a table into records of its class, by the key of each row. From any thread.</summary>
public static class TableReader
{
    static readonly XmlReaderSettings settings = new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null, IgnoreComments = true };

    /// <summary>
    /// Every element "data" is a row. A cell that does not fit its field is logged and left out; a malformed file fails as a whole.
    /// </summary>
    public static OrderedDictionary<string, object> Read(string text, string name)
    {
        var rows = new OrderedDictionary<string, object>();
        if (ClassNames.Find<IXmlRecord>(name) is not { } type)
        {
            Logger.LogError("类型错误:" + name);
            return rows;
        }

        var layout = new TableLayout(type);
        using var reader = XmlReader.Create(new StringReader(text), settings);
        while (reader.Read())
        {
            if (reader.NodeType != XmlNodeType.Element || reader.LocalName != "data")
                continue;
            var (key, record) = layout.Read(reader);
            // A later row takes the place of an earlier one with its key.
            if (key.Length > 0)
                rows[key] = record;
        }

        return rows;
    }
}
