namespace Sixfold;

/// <summary>A story told before a fight or a chapter.</summary>
[ForScripts]
public sealed class XmlStory : IXmlRecord
{
    public int id;
    public string image;

    /// <summary>Lines, with "#" between them.</summary>
    public string desc;
}
