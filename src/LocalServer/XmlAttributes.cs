using System.Xml.Linq;

namespace Sixfold.LocalServer;

static class XmlAttributes
{
    /// <summary>Empty when the attribute is not there.</summary>
    public static string Text(this XElement element, string attribute) => (string?)element.Attribute(attribute) ?? "";

    public static string[] Words(this XElement element, string attribute) => element.Text(attribute).Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
