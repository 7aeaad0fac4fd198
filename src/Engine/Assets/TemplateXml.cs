using System.Xml;
using System.Xml.Linq;

namespace Sixfold.Engine;

/// <summary>Reads the XML files in which people write templates and looks.</summary>
public static class TemplateXml
{
    /// <summary>The root element takes the name given when it has none.</summary>
    public static TemplateNode Read(string xml, string name)
    {
        using var reader = XmlReader.Create(new StringReader(xml));
        var root = XElement.Load(reader);
        return Read(root, root.Attribute("name")?.Value ?? name);
    }

    static TemplateNode Read(XElement element, string? name)
    {
        var node = new TemplateNode(element.Name.LocalName, name);
        foreach (var attribute in element.Attributes())
            if (attribute.Name.LocalName != "name")
                node.Fields.Add(new(attribute.Name.LocalName, attribute.Value));
        foreach (var child in element.Elements())
            node.Nodes.Add(Read(child, child.Attribute("name")?.Value));
        return node;
    }
}
