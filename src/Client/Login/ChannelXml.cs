using System.Globalization;
using System.Xml;

namespace Sixfold;

/// <summary>Walks the elements of a channel's files in their order, whatever their nesting.</summary>
sealed class ChannelXml : IDisposable
{
    readonly XmlReader reader;

    public ChannelXml(string text) => reader = XmlReader.Create(new StringReader(text), new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });

    public string Name => reader.LocalName;

    public string? this[string attribute] => reader.GetAttribute(attribute);

    public bool Next()
    {
        while (reader.Read())
            if (reader.NodeType == XmlNodeType.Element)
                return true;
        return false;
    }

    public void Dispose() => reader.Dispose();

    /// <summary>Off only when it says "0".</summary>
    public bool Switch(string attribute) => this[attribute] != "0";

    public int Required(string attribute) =>
        int.TryParse(this[attribute], CultureInfo.InvariantCulture, out var number) ? number : throw Malformed(attribute);

    public long RequiredLong(string attribute) =>
        long.TryParse(this[attribute], CultureInfo.InvariantCulture, out var number) ? number : throw Malformed(attribute);

    /// <summary>The other value when it is missing or empty.</summary>
    public int Integer(string attribute, int otherwise) => string.IsNullOrEmpty(this[attribute]) ? otherwise : Required(attribute);

    FormatException Malformed(string attribute) => new($"<{Name}> needs a number in \"{attribute}\" and has \"{this[attribute]}\"");
}
