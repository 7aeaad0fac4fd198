/*
 * Reads attributes of XML elements through extension methods that convert their text.
 */
using System.Xml.Linq;

namespace Sixfold.LocalServer;

static class XmlAttributes
{
    /// <summary>Empty when the attribute is not there.</summary>
    public static string Text(this XElement element, string attribute) => (string?)element.Attribute(attribute) ?? "";

    /// <summary>
    /// Throws when the attribute is missing or holds no whole number.
    /// </summary>
    public static int Number(this XElement element, string attribute) => (int)element.Attribute(attribute)!;

    public static string[] Words(this XElement element, string attribute) => element.Text(attribute).Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
