namespace Sixfold;

/// <summary>A story told before a fight.</summary>
[ForScripts]
public sealed class XmlStory : IXmlRecord
{
    public int id;
}
